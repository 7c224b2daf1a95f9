import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NoResults } from '@/components/errors/NoResults';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { PassengerDetailsScreen } from '../confirmation/PassengerDetailsScreen';
import { AncillariesNavigator } from '../extras/AncillariesNavigator';
import { AssistCardOffersScreen } from '../extras/assistance/AssistCardOffersScreen';
import { GenericErrorScreen } from '../extras/assistance/GenericErrorScreen';
import { FareConditionsScreen } from '../search/fareConditions/FareConditionsScreen';
import { FlightItineraryScreen } from '../search/itinerary/FlightItineraryScreen';
import { FlightDetailsScreen } from '../status/FlightDetailsScreen';
import { AddBookingScreen } from './add/AddBookingScreen';
import { BookingFlightDetailsScreen } from './BookingFlightDetailsScreen';
import { BookingScreen } from './booking/BookingScreen';
import { ExchangeNavigator } from './change/ExchangeNavigator';
import { ChangeSeatNavigator } from './changeSeat/ChangeSeatNavigator';
import { BookingsListScreen } from './list/BookingsListScreen';
import { MyBookingsErrorScreen } from './MyBookingsErrorScreen';
import type { MyBookingsRoutes } from './routes';
import { SeatsPurchaseNavigator } from './seats/SeatsPurchaseNavigator';

const Stack = createNativeStackNavigator<MyBookingsRoutes>();

/** Its screens have headers of their own, and its buttons lead out. */
const flow = { headerShown: false, gestureEnabled: false };

/** My trips: the list, each booking, and everything that can still be done with one. */
export const MyBookingsNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
    <Stack.Screen name="BookingsList" component={BookingsListScreen} />
    <Stack.Screen name="AddBooking" getComponent={() => AddBookingScreen} />
    <Stack.Screen
      name="Ancillaries"
      getComponent={() => AncillariesNavigator}
      options={{ headerShown: false }}
    />
    <Stack.Screen name="Booking" getComponent={() => BookingScreen} />
    <Stack.Screen name="BookingFlightDetails" getComponent={() => BookingFlightDetailsScreen} />
    <Stack.Screen name="BookingFareConditions" getComponent={() => FareConditionsScreen as never} />
    <Stack.Screen name="BookingFlightItinerary" getComponent={() => FlightItineraryScreen as never} />
    <Stack.Screen name="FlightStatusDetails" getComponent={() => FlightDetailsScreen} />
    <Stack.Screen
      name="PassengerDetails"
      getComponent={() => PassengerDetailsScreen as never}
      initialParams={{ isOfBooking: true }}
    />
    <Stack.Screen name="BookingFlightStatusNoResults" getComponent={() => NoResults} />
    <Stack.Screen name="ErrorScreen" getComponent={() => MyBookingsErrorScreen} />
    <Stack.Screen name="ChangeSeatNavigator" getComponent={() => ChangeSeatNavigator} options={flow} />
    <Stack.Screen name="ExchangeNavigator" getComponent={() => ExchangeNavigator} options={flow} />
    <Stack.Screen
      name="AssistCardOffersScreen"
      getComponent={() => AssistCardOffersScreen as never}
      options={{ gestureEnabled: false }}
    />
    <Stack.Screen name="AssistCardErrorScreen" getComponent={() => GenericErrorScreen as never} />
    <Stack.Screen name="SeatsPurchaseNavigator" getComponent={() => SeatsPurchaseNavigator} options={flow} />
  </Stack.Navigator>
);
