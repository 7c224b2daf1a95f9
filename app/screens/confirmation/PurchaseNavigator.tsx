import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { StepBack } from '@/components/navigation/StepBack';
import { FareConditionsScreen } from '@/screens/search/fareConditions/FareConditionsScreen';
import { FlightItineraryScreen } from '@/screens/search/itinerary/FlightItineraryScreen';
import { CheckoutPurchaseConfirmationScreen } from './CheckoutPurchaseConfirmationScreen';
import { PassengerDetailsScreen } from './PassengerDetailsScreen';
import { PurchaseDetailsScreen } from './PurchaseDetailsScreen';
import type { PurchaseRoutes } from './routes';

const Stack = createNativeStackNavigator<PurchaseRoutes>();

/** A paid trip: its confirmation, and the pages that tell more. */
export const PurchaseNavigator = () => (
  <Stack.Navigator
    initialRouteName="PurchaseConfirmation"
    UNSTABLE_router={returnToOpenRoute}
    screenOptions={{ gestureEnabled: false, headerTitleAlign: 'center' }}
  >
    <Stack.Screen name="PurchaseConfirmation" getComponent={() => CheckoutPurchaseConfirmationScreen} />
    <Stack.Group screenLayout={({ children }) => <StepBack>{children}</StepBack>}>
      <Stack.Screen name="PassengerDetails" getComponent={() => PassengerDetailsScreen} />
      <Stack.Screen name="BookingFareConditions" getComponent={() => FareConditionsScreen} />
      <Stack.Screen name="BookingFlightItinerary" getComponent={() => FlightItineraryScreen} />
      <Stack.Screen name="PurchaseDetails" getComponent={() => PurchaseDetailsScreen} />
    </Stack.Group>
  </Stack.Navigator>
);
