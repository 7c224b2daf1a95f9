import type { RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NoResults } from '../components/errors/NoResults';
import { AlternativeOffersScreen } from '../screens/search/alternativeDates/AlternativeOffersScreen';
import type { SearchRoutes } from '../screens/search/routes';
import { CheckoutNavigator } from './CheckoutNavigator';
import { PlainRoute } from './PlainScreen';
import { returnToOpenRoute } from './returnToOpenRoute';
import type { TabRoutes } from './routes';
import { useMessageSearch } from './useMessageSearch';

const Stack = createNativeStackNavigator<SearchRoutes>();

const hidden = { headerShown: false };

/** The buy tab: from the search box to the flight summary, with the checkout as its last step. */
export function SearchFlightsNavigator({ route }: { route: RouteProp<TabRoutes, 'SearchFlights'> }) {
  useMessageSearch(route.params?.dataFromNotification);

  return (
    <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
      <Stack.Screen name="SearchFlightsScreen" component={PlainRoute} />
      <Stack.Screen name="CitySuggestionsScreen" component={PlainRoute} options={hidden} />
      <Stack.Screen name="Passengers" component={PlainRoute} options={hidden} />
      <Stack.Screen name="Dates" component={PlainRoute} options={hidden} />
      <Stack.Screen name="SearchResults" component={PlainRoute} />
      <Stack.Screen name="Sorting" component={PlainRoute} />
      <Stack.Screen name="AlternativeOffers" getComponent={() => AlternativeOffersScreen} />
      <Stack.Screen name="SearchResultsFlex" component={PlainRoute} />
      <Stack.Screen name="SearchNoResults" component={NoResults} />
      <Stack.Screen name="MilesAndCurrencySliderScreen" component={PlainRoute} />
      <Stack.Screen name="FlightSummary" component={PlainRoute} />
      <Stack.Screen name="FareBreakdown" component={PlainRoute} />
      <Stack.Screen name="FlightItinerary" component={PlainRoute} />
      <Stack.Screen name="FareRules" component={PlainRoute} />
      <Stack.Screen name="LackOfMilesMessage" component={PlainRoute} />
      <Stack.Screen name="FlightDetails" component={PlainRoute} />
      <Stack.Screen name="FareConditions" component={PlainRoute} />
      <Stack.Screen
        name="Checkout"
        component={CheckoutNavigator}
        options={{ headerShown: false, gestureEnabled: false }}
      />
      <Stack.Screen name="WebViewScreen" component={PlainRoute} />
      <Stack.Screen name="SessionExpiredError" component={PlainRoute} options={hidden} />
    </Stack.Navigator>
  );
}
