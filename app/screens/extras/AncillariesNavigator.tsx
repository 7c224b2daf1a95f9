import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ServerErrorScreen } from '@/components/errors/ServerErrorScreen';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { ExtrasDetailsScreen } from '@/screens/confirmation/PurchaseDetailsScreen';
import { TermsScreen } from '@/screens/info/TermsScreen';
import { AncillariesScreen } from './booking/AncillariesScreen';
import { AncillariesSummaryScreen } from './booking/AncillariesSummaryScreen';
import { CheckoutPurchaseConfirmationScreen } from './booking/CheckoutPurchaseConfirmationScreen';
import { CheckoutScreen } from './booking/CheckoutScreen';
import type { AncillariesRoutes } from './routes';

const Stack = createNativeStackNavigator<AncillariesRoutes>();

/** Extras for the booking that my trips have opened, up to their confirmation. */
export const AncillariesNavigator = () => (
  <Stack.Navigator
    initialRouteName="AncillariesBooking"
    UNSTABLE_router={returnToOpenRoute}
    screenOptions={{ headerTitleAlign: 'center' }}
  >
    <Stack.Screen name="AncillariesBooking" getComponent={() => AncillariesScreen} />
    <Stack.Screen name="ServerError" component={ServerErrorScreen} options={{ headerShown: false }} />
    <Stack.Screen name="AncillariesCheckout" getComponent={() => CheckoutScreen} />
    <Stack.Screen
      name="AncillariesPurchaseConfirmation"
      getComponent={() => CheckoutPurchaseConfirmationScreen}
    />
    <Stack.Screen name="PurchaseDetails" getComponent={() => ExtrasDetailsScreen} />
    <Stack.Screen name="SelectableList" getComponent={() => SelectableListScreen} />
    <Stack.Screen name="Terms" getComponent={() => TermsScreen} />
    <Stack.Screen name="AncillariesSummary" getComponent={() => AncillariesSummaryScreen} />
  </Stack.Navigator>
);
