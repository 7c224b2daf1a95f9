import type { RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NoResults } from '@/components/errors/NoResults';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { AlternativeOffersScreen } from '@/screens/search/alternativeDates/AlternativeOffersScreen';
import { SearchFlightsScreen } from '@/screens/search/box/SearchFlightsScreen';
import { CitySuggestionsScreen } from '@/screens/search/cities/CitySuggestionsScreen';
import { DatesScreen } from '@/screens/search/dates/DatesScreen';
import { FareBreakdownScreen } from '@/screens/search/fareBreakdown/FareBreakdownScreen';
import { TaxDisclaimerScreen } from '@/screens/search/fareBreakdown/TaxDisclaimerScreen';
import { FareConditionsScreen } from '@/screens/search/fareConditions/FareConditionsScreen';
import { FareRulesScreen } from '@/screens/search/fareRules/FareRulesScreen';
import { FlexDatesScreen } from '@/screens/search/flexDates/FlexDatesScreen';
import { FlightDetailsScreen } from '@/screens/search/flightDetails/FlightDetailsScreen';
import { FlightItineraryScreen } from '@/screens/search/itinerary/FlightItineraryScreen';
import { LackOfMilesMessage } from '@/screens/search/messages/LackOfMilesMessage';
import { SessionExpiredErrorScreen } from '@/screens/search/messages/SessionExpiredErrorScreen';
import { MilesAndCurrencySliderScreen } from '@/screens/search/milesAndMoney/MilesAndCurrencySliderScreen';
import { PassengersScreen } from '@/screens/search/passengers/PassengersScreen';
import { SearchResultsScreen } from '@/screens/search/results/SearchResultsScreen';
import type { SearchRoutes } from '@/screens/search/routes';
import { SortingScreen } from '@/screens/search/sorting/SortingScreen';
import { FlightSummaryScreen } from '@/screens/search/summary/FlightSummaryScreen';
import { CheckoutNavigator } from './CheckoutNavigator';
import type { TabRoutes } from './routes';
import { useMessageSearch } from './useMessageSearch';

const Stack = createNativeStackNavigator<SearchRoutes>();

const hidden = { headerShown: false };
/** Its buttons lead on, and no swipe back. */
const lastStop = { headerShown: false, gestureEnabled: false };

/** The buy tab: from the search box to the flight summary, with the checkout as its last step. */
export function SearchFlightsNavigator({ route }: { route: RouteProp<TabRoutes, 'SearchFlights'> }) {
  useMessageSearch(route.params?.dataFromNotification);

  return (
    <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
      <Stack.Screen name="SearchFlightsScreen" getComponent={() => SearchFlightsScreen} />
      <Stack.Screen
        name="CitySuggestionsScreen"
        getComponent={() => CitySuggestionsScreen}
        options={hidden}
      />
      <Stack.Screen name="Passengers" getComponent={() => PassengersScreen} options={hidden} />
      <Stack.Screen name="Dates" getComponent={() => DatesScreen} options={hidden} />
      <Stack.Screen name="SearchResults" getComponent={() => SearchResultsScreen} />
      <Stack.Screen name="Sorting" getComponent={() => SortingScreen} />
      <Stack.Screen name="AlternativeOffers" getComponent={() => AlternativeOffersScreen} />
      <Stack.Screen name="SearchResultsFlex" getComponent={() => FlexDatesScreen} options={hidden} />
      <Stack.Screen name="SearchNoResults" component={NoResults} />
      <Stack.Screen name="MilesAndCurrencySliderScreen" getComponent={() => MilesAndCurrencySliderScreen} />
      <Stack.Screen name="FlightSummary" getComponent={() => FlightSummaryScreen} />
      <Stack.Screen name="FareBreakdown" getComponent={() => FareBreakdownScreen} />
      <Stack.Screen name="FlightItinerary" getComponent={() => FlightItineraryScreen} />
      <Stack.Screen name="FareRules" getComponent={() => FareRulesScreen} />
      <Stack.Screen name="LackOfMilesMessage" getComponent={() => LackOfMilesMessage} />
      <Stack.Screen name="FlightDetails" getComponent={() => FlightDetailsScreen} />
      <Stack.Screen name="FareConditions" getComponent={() => FareConditionsScreen} />
      <Stack.Screen name="Checkout" component={CheckoutNavigator} options={lastStop} />
      <Stack.Screen name="WebViewScreen" getComponent={() => TaxDisclaimerScreen} />
      <Stack.Screen
        name="SessionExpiredError"
        getComponent={() => SessionExpiredErrorScreen}
        options={lastStop}
      />
    </Stack.Navigator>
  );
}
