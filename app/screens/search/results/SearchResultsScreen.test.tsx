import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import { Text } from 'react-native';
import { settle } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import * as dates from '@/helpers/dates';
import { fetchLoyaltyLoginMilesSuccess } from '@/store/postbooking/loyalty/login';
import { fetchBrands, fetchBrandsSuccess, getBrands } from '@/store/shopping/catalogs/brands';
import { forgetChosenTrip } from '@/store/shopping/flightSummary/slice';
import { getFilters, type SearchFilters } from '@/store/shopping/searchFilters';
import {
  fetchSearchResults,
  getAlternativeOffersForOneWaySearch,
  resetSelectedOffers,
} from '@/store/shopping/searchResults';
import { lastRequest } from '@/store/startInTest';
import { holdAnswers, setFaults } from '../../../../sandbox/faults';
import { searchOnDays } from '../alternativeDates/datePairs';
import { openBuyTab, press, requests, tripTo } from '../testStack';
import { SearchResultsScreen } from './SearchResultsScreen';

afterEach(() => setFaults([]));

/** A screen that the results lead to: it says its name and what it was given. */
const Next = ({ route: { name, params } }: { route: { name: string; params?: object } }) => (
  <Text>{params ? `${name} ${JSON.stringify(params)}` : name}</Text>
);
const next = {
  SearchFlightsScreen: Next,
  AlternativeOffers: Next,
  FlightSummary: Next,
  LackOfMilesMessage: Next,
  MilesAndCurrencySliderScreen: Next,
  ServerErrorScreen: Next,
  NetworkErrorScreen: Next,
};

/** As the search box does: the search goes out first. */
async function search(filters: Partial<SearchFilters>, flags: Partial<Features> = {}) {
  const app = await openBuyTab(
    { ...next, SearchResults: SearchResultsScreen },
    { flexDates: false, ...filters },
    flags,
  );
  await act(async () => {
    await app.store.dispatch(fetchBrands());
    app.store.dispatch(fetchSearchResults(getFilters(app.store.getState())));
    app.navigation.navigate('SearchResults');
  });
  return app;
}

const cards = () => screen.getAllByTestId('flight-offer-card');
const bar = (index: number) => screen.getAllByTestId('flight-offer-fares')[index] as never;
const heading = (title: string) => screen.getByRole('button', { name: new RegExp(title) });

/** The fares of a card that is open. On some days a family is sold out. */
function faresOf(index: number, family?: string) {
  const card = within(cards()[index] as never);
  return family ? card.queryAllByText(family) : card.queryAllByTestId('branded-offer');
}

/** Opens cards from the first on until there is such a fare, and takes it. */
async function take(family?: string, index = 0) {
  await press(bar(index));
  const [fare] = faresOf(index, family);
  if (fare) await press(fare);
  else await take(family, index + 1);
}

test('a round trip is chosen way by way, and its price follows', async () => {
  const { store, navigation } = await search(tripTo('MDZ'));
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  await press(heading('VUELTA'));
  expect(heading('IDA')).toBeExpanded();

  await take();
  expect(heading('VUELTA')).toBeExpanded();
  expect(heading('IDA')).toHaveTextContent(/IDA10\/\d\d\/\d\d · \d\d:\d\d - \d\d:\d\dARS [\d.]+/);
  expect(screen.getByTestId('results-itinerary')).toHaveTextContent(/^MDZ.*17\/.*BUE.*17\//);
  expect(requests[0]).toMatch(/^get/);

  await take();
  expect(await screen.findByText('FlightSummary')).toBeTruthy();
  const { outbound, inbound } = store.getState().searchResults;
  expect(JSON.parse(lastRequest.data).selectedFlights).toEqual([outbound?.id, inbound?.id]);

  // Whoever comes back can go on by the header, or by the same fare.
  await act(async () => navigation.goBack());
  await press(screen.getByTestId('header-right-icon'));
  expect(screen.getByText('FlightSummary')).toBeTruthy();
  await act(async () => navigation.goBack());
  await press(faresOf(0)[0] as never);
  expect(await screen.findByText('FlightSummary')).toBeTruthy();

  // Other days are searched for: their flights are chosen anew, and the old price is gone.
  await act(async () => {
    navigation.goBack();
    store.dispatch(resetSelectedOffers());
    await store.dispatch(fetchSearchResults(getFilters(store.getState())));
  });
  expect(heading('IDA')).toBeExpanded();
  expect(screen.queryByTestId('header-right-icon')).toBeNull();
  expect(screen.getAllByTestId('results-itinerary')[0]).toHaveTextContent(/^BUE.*10\/.*MDZ.*10\//);
});

test('a press draws the cards again that it changes, and no others', async () => {
  const { navigation } = await search(tripTo('MDZ', { flightType: 'ONE_WAY' }));
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  await take();
  await act(async () => navigation.goBack());

  const drawn = jest.spyOn(dates, 'formatMinutesToHours');
  await press(bar(2));
  expect(drawn).toHaveBeenCalledTimes(1);
  await press(faresOf(2)[0] as never);
  expect(await screen.findByText('FlightSummary')).toBeTruthy();
  expect(drawn).toHaveBeenCalledTimes(3);
});

test("a price that can't be had can be asked for again", async () => {
  await search(tripTo('MDZ', { flightType: 'ONE_WAY' }));
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  setFaults([{ path: '/v1/flights/offers', status: 400, times: 1 }]);
  await take();
  expect(await screen.findByText(/^No pudimos calcular el precio de tu viaje/)).toBeTruthy();
  expect(screen.queryByTestId('header-right-icon')).toBeNull();
  await press(screen.getByText('Reintentar'));
  expect(await screen.findByText('FlightSummary')).toBeTruthy();
});

test('a way whose fares are all sold for something else says so', async () => {
  const { store } = await search(tripTo('MDZ'));
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  const brands = getBrands(store.getState()).map((brand) => ({ ...brand, brandType: 'FIXED' as const }));
  act(() => {
    store.dispatch(fetchBrandsSuccess({ data: { resources: brands } } as AxiosResponse));
  });
  expect(screen.queryAllByTestId('flight-offer-card')).toEqual([]);
  expect(screen.getByText('No encontramos vuelos para vos.')).toBeTruthy();
});

test.each([
  ['has no flights', 'RCU', {}, [], /^AlternativeOffers/],
  ['has none for miles', 'RCU', { awardBooking: true }, [], 'SearchNoResults'],
  ['finds its session expired', 'VLG', {}, [], 'SessionExpiredError'],
  ['is refused', 'MDZ', {}, [{ path: '/v1/flights', status: 400 }], 'SearchNoResults'],
  ['gets no answer', 'MDZ', {}, [{ path: '/v1/flights', status: 0 }], 'NetworkErrorScreen'],
  ['takes the airline too long', 'MDZ', {}, [{ path: '/v1/flights', status: 504 }], 'ServerErrorScreen'],
  ['finds the airline busy', 'MDZ', {}, [{ path: '/v1/flights', status: 429 }], 'ServerErrorScreen'],
])('a search that %s goes on elsewhere', async (_, code, filters, faults, route) => {
  setFaults(faults);
  await search(tripTo(code, filters));
  expect(await screen.findByText(route)).toBeTruthy();
});

test('the way back from an expired session leads to the search box', async () => {
  const { navigation } = await search(tripTo('VLG'));
  await screen.findByText('SessionExpiredError');
  await act(async () => navigation.goBack());
  expect(screen.getByText('SearchFlightsScreen')).toBeTruthy();
});

test('a server that is down has not said that there are no flights', async () => {
  setFaults([{ path: '/v1/flights', status: 500, delay: 1000 }]);
  const { store, navigation } = await search(tripTo('MDZ'));
  await waitFor(() => expect(store.getState().searchResults.isFetching).toBe(false));
  expect(await screen.findByText('ServerErrorScreen')).toBeTruthy();
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('SearchFlightsScreen');
});

test("the answer to the search before is not taken for this one's", async () => {
  const { store, navigation } = await search(tripTo('RCU'));
  await screen.findByText(/^AlternativeOffers/);
  await act(async () => navigation.navigate('SearchFlightsScreen'));
  // The screen may be there before its search has started.
  act(() => navigation.navigate('SearchResults'));
  await act(async () => {
    store.dispatch(fetchSearchResults({ ...getFilters(store.getState()), ...tripTo('MDZ') }));
  });
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  expect(navigation.getCurrentRoute()?.name).toBe('SearchResults');
});

test('a price that is still on its way when other days are searched for opens nothing', async () => {
  const { store, navigation } = await search(tripTo('MDZ', { flightType: 'ONE_WAY' }));
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  const answer = holdAnswers({ path: '/v1/flights/offers', times: 1 });
  await take();
  await act(async () => {
    const [days] = Object.values(getAlternativeOffersForOneWaySearch(store.getState()));
    store.dispatch(searchOnDays(days?.[2] as never));
  });
  answer();
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('SearchResults');
  expect(store.getState().flightSummary).toEqual({ data: null, error: null, isFetching: false });
  expect(screen.queryByTestId('header-right-icon')).toBeNull();
});

test('after a promotion was searched for from another tab, the way out is open', async () => {
  const { store, navigation } = await search(tripTo('MDZ'));
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  await take();
  await take();
  await screen.findByText('FlightSummary');
  await act(async () => navigation.navigate('HomeTab' as never));
  await act(async () => {
    store.dispatch(forgetChosenTrip());
    store.dispatch(fetchSearchResults({ ...getFilters(store.getState()), ...tripTo('COR') }));
    navigation.navigate(...(['SearchFlights', { screen: 'SearchResults' }] as never as ['SearchResults']));
  });
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  expect(heading('IDA')).toBeExpanded();
  expect(screen.queryByTestId('header-right-icon')).toBeNull();
});

describe('in miles', () => {
  const inMiles = tripTo('MDZ', { flightType: 'ONE_WAY', awardBooking: true });

  async function signIn(number: string) {
    fireEvent.changeText(screen.getByTestId('loyalty-user-number'), number);
    fireEvent.changeText(screen.getByTestId('loyalty-password'), 'volando1');
    await press(screen.getByTestId('loyalty-login-submit'));
  }

  test('a member signs in first, and the search starts again', async () => {
    const { store } = await search(inMiles);
    await waitFor(() => expect(cards().length).toBeGreaterThan(3));
    await take();
    expect(store.getState().searchResults.outbound).toBeNull();
    await signIn('10000001');
    expect(await screen.findByText('SearchFlightsScreen {"autoSearch":true}')).toBeTruthy();
  });

  test('a refused sign-in is explained', async () => {
    await search(inMiles);
    await waitFor(() => expect(cards().length).toBeGreaterThan(3));
    await take();
    await signIn('20000003');
    expect(await screen.findByText(/se encuentra bloqueado/)).toBeTruthy();
  });

  test.each([
    ['too few miles', 100, {}, 'Base', /"requiredMinMiles":\d+/],
    ['enough of them', 90_000, {}, 'Base', 'FlightSummary'],
    [
      'a fare that mixes them with money',
      90_000,
      { miles_and_currency: true },
      'Base',
      /^MilesAndCurrencySliderScreen/,
    ],
    ['a fare for miles alone', 90_000, { miles_and_currency: true }, 'Millas Base', 'FlightSummary'],
  ])('with %s', async (_, milesToCredit, flags, family, route) => {
    const { store } = await search(inMiles, flags);
    await waitFor(() => expect(cards().length).toBeGreaterThan(3));
    await act(async () => {
      store.dispatch(
        fetchLoyaltyLoginMilesSuccess({ data: { accessToken: 'a', milesToCredit } } as AxiosResponse),
      );
    });
    await take(family);
    expect(await screen.findByText(route)).toBeTruthy();
  });
});

test('nobody is called back from another tab', async () => {
  const { store, navigation } = await search(tripTo('MDZ', { flightType: 'ONE_WAY' }));
  await waitFor(() => expect(cards().length).toBeGreaterThan(3));
  const openTab = (tab: string) => act(async () => navigation.navigate(tab as never));

  await act(async () => {
    const searching = store.dispatch(
      fetchSearchResults({ ...getFilters(store.getState()), ...tripTo('RCU') }),
    );
    await new Promise((resolve) => setTimeout(resolve));
    navigation.navigate('HomeTab' as never);
    await searching;
  });
  expect(navigation.getCurrentRoute()?.name).toBe('HomeTab');
  await openTab('SearchFlights');
  expect(await screen.findByText(/^AlternativeOffers/)).toBeTruthy();
});
