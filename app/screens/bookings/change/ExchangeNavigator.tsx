import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NoResults } from '@/components/errors/NoResults';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { PurchaseDetailsScreen } from '@/screens/confirmation/PurchaseDetailsScreen';
import { TermsScreen } from '@/screens/info/TermsScreen';
import { PaymentLoaderScreen } from '@/screens/payment/wait/PaymentLoaderScreen';
import { FareConditionsScreen } from '@/screens/search/fareConditions/FareConditionsScreen';
import { FareRulesScreen } from '@/screens/search/fareRules/FareRulesScreen';
import { FlightDetailsScreen } from '@/screens/search/flightDetails/FlightDetailsScreen';
import { FlightItineraryScreen } from '@/screens/search/itinerary/FlightItineraryScreen';
import { SessionExpiredErrorScreen } from '@/screens/search/messages/SessionExpiredErrorScreen';
import { SortingScreen } from '@/screens/search/sorting/SortingScreen';
import { ServerErrorScreen } from '../seats/ServerErrorScreen';
import { CheckoutScreen } from './checkout/CheckoutScreen';
import { ConfirmationScreen } from './confirmation/ConfirmationScreen';
import { CalendarPicker } from './dates/CalendarPicker';
import { SelectDates } from './dates/SelectDates';
import { FlightResults } from './results/FlightResults';
import { type ExchangeRoutes, ExchangeScreen } from './routes';
import { ExchangeFareBreakdownScreen } from './summary/ExchangeFareBreakdownScreen';
import { FlightSummaryExchangeScreen } from './summary/FlightSummaryExchangeScreen';

const Stack = createNativeStackNavigator<ExchangeRoutes>();

const hidden = { headerShown: false };
/** Below them lies a payment that is over: their buttons lead on. */
const lastStop = { headerShown: false, gestureEnabled: false };

/** The flights of a booking move to other days. */
export const ExchangeNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
    <Stack.Screen name={ExchangeScreen.SelectDates} component={SelectDates} />
    <Stack.Screen name={ExchangeScreen.CalendarPicker} getComponent={() => CalendarPicker} options={hidden} />
    <Stack.Screen name={ExchangeScreen.FlightResults} getComponent={() => FlightResults} />
    <Stack.Screen name={ExchangeScreen.FlightItinerary} getComponent={() => FlightItineraryScreen as never} />
    <Stack.Screen name={ExchangeScreen.FareRules} getComponent={() => FareRulesScreen as never} />
    <Stack.Screen name={ExchangeScreen.Sorting} getComponent={() => SortingScreen as never} />
    <Stack.Screen name={ExchangeScreen.SearchNoResults} getComponent={() => NoResults} />
    <Stack.Screen
      name={ExchangeScreen.FlightSummaryExchangeScreen}
      getComponent={() => FlightSummaryExchangeScreen}
    />
    <Stack.Screen
      name={ExchangeScreen.ExchangeFlightDetailsScreen}
      getComponent={() => FlightDetailsScreen as never}
    />
    <Stack.Screen name={ExchangeScreen.FareBreakdown} getComponent={() => ExchangeFareBreakdownScreen} />
    <Stack.Screen name={ExchangeScreen.Checkout} getComponent={() => CheckoutScreen} />
    <Stack.Screen
      name={ExchangeScreen.ServerError}
      getComponent={() => ServerErrorScreen}
      options={lastStop}
    />
    <Stack.Screen name={ExchangeScreen.PaymentLoader} getComponent={() => PaymentLoaderScreen as never} />
    <Stack.Screen name={ExchangeScreen.FareConditions} getComponent={() => FareConditionsScreen as never} />
    <Stack.Screen name={ExchangeScreen.Terms} getComponent={() => TermsScreen} />
    <Stack.Screen
      name={ExchangeScreen.SessionExpiredError}
      getComponent={() => SessionExpiredErrorScreen}
      options={lastStop}
    />
    <Stack.Screen
      name={ExchangeScreen.Confirm}
      getComponent={() => ConfirmationScreen}
      options={{ gestureEnabled: false }}
    />
    <Stack.Screen name={ExchangeScreen.PurchaseDetails} getComponent={() => PurchaseDetailsScreen} />
  </Stack.Navigator>
);
