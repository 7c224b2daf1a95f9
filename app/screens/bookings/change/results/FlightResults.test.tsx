import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { getTokenValue } from '@/api/token';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { openScreens } from '@/components/openScreens';
import { press, renderInTest, settle } from '@/components/renderInTest';
import { flightTypes } from '@/config/flightTypes';
import { tripTo } from '@/screens/search/testStack';
import { fetchBrands } from '@/store/shopping/catalogs/brands';
import { getFilters, toggleField } from '@/store/shopping/searchFilters';
import type { ExchangeSearch } from '@/store/shopping/searchQueries';
import {
  type FareOffer,
  fetchExchangeFlightSearchResults,
  fetchSearchResults,
  fetchSearchResultsStart,
  fetchSearchResultsSuccess,
  selectOffer,
} from '@/store/shopping/searchResults';
import { requests, startedStore } from '@/store/startInTest';
import { setFaults } from '../../../../../sandbox/faults';
import { findBooking, openBookingSession } from '../../../../../sandbox/world/bookings';
import { FlightResults } from './FlightResults';

afterEach(() => setFaults([]));

const dayAhead = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10).replaceAll('-', '');

const beside = [
  'SelectDates',
  'FlightSummaryExchangeScreen',
  'SearchNoResults',
  'SessionExpiredError',
  'ServerErrorScreen',
  'NetworkErrorScreen',
];

/** The flights for a family that goes to Mendoza and back: the search goes out first, as from the new days. */
async function search(days: Partial<ExchangeSearch>) {
  const store = await startedStore();
  const booking = findBooking('VIAJES', 'Fernández');
  if (!booking) throw new Error('The family has no booking');
  const flightsSearchData: ExchangeSearch = {
    from: 'AEP',
    to: 'MDZ',
    flightType: flightTypes.ROUND_TRIP,
    ...days,
  };
  await store.dispatch(fetchBrands());
  // What was chosen and searched elsewhere before.
  store.dispatch(selectOffer({ id: 'old', combinableOffers: [] } as unknown as FareOffer, 'outbound'));
  store.dispatch(toggleField('awardBooking'));
  const token = openBookingSession(booking, 'Fernández');
  const search = store.dispatch(
    fetchExchangeFlightSearchResults(flightsSearchData, getTokenValue(store.getState()), token),
  );
  const app = await openScreens({ FlightResults }, { beside, params: { flightsSearchData }, store });
  await act(() => search);
  await settle();
  return app;
}

async function takeFare() {
  const [card] = screen.getAllByTestId('flight-offer-card');
  await press(within(card as never).getByText('Desde'));
  const [fare] = within(card as never).getAllByTestId('branded-offer');
  await press(fare as never);
  await settle();
}

const asksForPrice = () => requests.some((request) => request === 'post /v1/flights/offers/exchanges');

test('a way back alone: one press leads to the price, and nothing is asked for before', async () => {
  const { routes } = await search({ returnDate: dayAhead(40) });
  screen.getByText('VUELTA');
  expect(asksForPrice()).toBe(false);
  await takeFare();
  expect(routes()).toEqual(['FlightResults', 'FlightSummaryExchangeScreen']);
});

test('a price that can’t be had is asked for again', async () => {
  const { routes } = await search({ departureDate: dayAhead(30), returnDate: dayAhead(40) });
  await takeFare();
  expect(asksForPrice()).toBe(false);
  setFaults([{ path: '/v1/flights/offers/exchanges', status: 400, times: 1 }]);
  await takeFare();
  await press(screen.getByText('Reintentar'));
  await waitFor(() => expect(routes()).toEqual(['FlightResults', 'FlightSummaryExchangeScreen']));
});

test('flights that a search elsewhere has replaced are not offered for the booking', async () => {
  const { store, navigation, routes } = await search({ returnDate: dayAhead(40) });
  await act(async () => navigation.navigate('FlightSummaryExchangeScreen'));
  await act(async () => {
    store.dispatch(fetchSearchResultsSuccess({ data: { searchMetadata: {} } } as never));
    navigation.goBack();
  });
  await waitFor(() => expect(routes()?.at(-1)).toBe('SelectDates'));
});

test.each([
  ['no answer', { status: 0 }, 'SelectDates'],
  [
    'an expired session',
    { status: 400, body: { errorMessage: 'gds.booking.session.expired' } },
    'SessionExpiredError',
  ],
  ['nothing found', { status: 400, body: { errorMessage: 'gds.flight.no-flights' } }, 'SearchNoResults'],
])('%s leads on', async (_, fault, route) => {
  setFaults([{ path: '/v1/flights/offers/exchanges', ...fault }]);
  const { routes } = await search({ returnDate: dayAhead(40) });
  await waitFor(() => expect(routes()?.at(-1)).toBe(route));
});

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

test('flights that were looked for in another tab meanwhile are not taken for those of the change', async () => {
  const store = await startedStore();
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  const flightsSearchData = { from: 'AEP', to: 'MDZ', departureDate: dayAhead(30), flightType: 'ONE_WAY' };
  renderInTest(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator initialRouteName="MyBookings">
        <Tab.Screen name="HomeTab">{() => null}</Tab.Screen>
        <Tab.Screen name="MyBookings">
          {() => (
            <Stack.Navigator UNSTABLE_router={returnToOpenRoute}>
              <Stack.Screen name="SelectDates">{() => null}</Stack.Screen>
              <Stack.Screen name="FlightResults" component={FlightResults as ComponentType} />
            </Stack.Navigator>
          )}
        </Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
    store,
  );
  await settle();
  await act(async () => {
    store.dispatch({ ...fetchSearchResultsStart(), meta: { question: 1 } });
    navigation.navigate('FlightResults', { flightsSearchData });
  });
  await settle();
  await act(async () => navigation.navigate('HomeTab'));
  await act(async () => {
    await store.dispatch(fetchSearchResults({ ...getFilters(store.getState()), ...tripTo('COR') }));
  });
  await act(async () => navigation.navigate('MyBookings'));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('SelectDates'));
});
