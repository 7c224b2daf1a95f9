import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PlainRoute } from '@/components/navigation/PlainScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { StepBack } from '@/components/navigation/StepBack';
import { PassengersNavigator } from '@/screens/checkout/PassengersNavigator';
import type { CheckoutRoutes } from '@/screens/checkout/routes';
import { PurchaseNavigator } from '@/screens/confirmation/PurchaseNavigator';
import { AssistCardOffersScreen } from '@/screens/extras/assistance/AssistCardOffersScreen';
import { GenericErrorScreen } from '@/screens/extras/assistance/GenericErrorScreen';
import { AncillariesScreen } from '@/screens/extras/checkout/AncillariesScreen';

const Stack = createNativeStackNavigator<CheckoutRoutes>();

/** The checkout is left by its own buttons, never by a swipe. */
export const CheckoutNavigator = () => (
  <Stack.Navigator
    initialRouteName="Passengers"
    UNSTABLE_router={returnToOpenRoute}
    screenOptions={{ headerShown: false, gestureEnabled: false }}
  >
    <Stack.Screen name="Ancillaries" getComponent={() => AncillariesScreen} />
    <Stack.Screen name="Payments" component={PlainRoute} />
    <Stack.Screen name="MercadoPago" component={PlainRoute} />
    <Stack.Screen name="Passengers" getComponent={() => PassengersNavigator} />
    <Stack.Screen name="Purchase" getComponent={() => PurchaseNavigator} />
    <Stack.Group
      screenOptions={{ headerShown: true }}
      screenLayout={({ children }) => <StepBack>{children}</StepBack>}
    >
      <Stack.Screen name="AssistCardOffersScreen" getComponent={() => AssistCardOffersScreen} />
      <Stack.Screen name="AssistCardErrorScreen" getComponent={() => GenericErrorScreen} />
    </Stack.Group>
  </Stack.Navigator>
);
