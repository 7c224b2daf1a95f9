import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PlainRoute } from '@/components/navigation/PlainScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { PassengersNavigator } from '@/screens/checkout/PassengersNavigator';
import type { CheckoutRoutes } from '@/screens/checkout/routes';
import { PurchaseNavigator } from '@/screens/confirmation/PurchaseNavigator';

const Stack = createNativeStackNavigator<CheckoutRoutes>();

const shown = { headerShown: true };

/** The checkout is left by its own buttons, never by a swipe. */
export const CheckoutNavigator = () => (
  <Stack.Navigator
    initialRouteName="Passengers"
    UNSTABLE_router={returnToOpenRoute}
    screenOptions={{ headerShown: false, gestureEnabled: false }}
  >
    <Stack.Screen name="Ancillaries" component={PlainRoute} />
    <Stack.Screen name="Payments" component={PlainRoute} />
    <Stack.Screen name="MercadoPago" component={PlainRoute} />
    <Stack.Screen name="Passengers" getComponent={() => PassengersNavigator} />
    <Stack.Screen name="Purchase" getComponent={() => PurchaseNavigator} />
    <Stack.Screen name="AssistCardOffersScreen" component={PlainRoute} options={shown} />
    <Stack.Screen name="AssistCardErrorScreen" component={PlainRoute} options={shown} />
  </Stack.Navigator>
);
