import { act, fireEvent, screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import { settle } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import { isSearchingPushPromotion, sendNotificationDataSuccess } from '@/store/postbooking/deeplink';
import { fetchCabins } from '@/store/shopping/catalogs/cabins';
import { fetchSearchBoxRulesSuccess } from '@/store/shopping/rules/searchBoxRules';
import { getFilters, setSelectedPassengers, setSortingFields } from '@/store/shopping/searchFilters';
import { CitySuggestionsScreen } from '../cities/CitySuggestionsScreen';
import { DatesScreen } from '../dates/DatesScreen';
import { PassengersScreen } from '../passengers/PassengersScreen';
import { openBuyTab, press, requests, tripTo } from '../testStack';
import { SearchFlightsScreen } from './SearchFlightsScreen';

const box = { SearchFlightsScreen, CitySuggestionsScreen, Passengers: PassengersScreen, Dates: DatesScreen };
const searches = () => requests.filter((request) => request.includes('/flights/offers'));
const button = () => screen.getByTestId('search-flight-button');
const nth = (testID: string, index: number) => screen.getAllByTestId(testID)[index] as never;

async function chooseCity(field: string, typed: string, name: string) {
  await press(screen.getByTestId(field));
  fireEvent.changeText(screen.getByTestId('search-field'), typed);
  await settle();
  await press(screen.getByText(name));
  await settle();
}

test('from an empty box to the flights, with flexible dates and without', async () => {
  const { store, navigation } = await openBuyTab(box, {});
  await act(async () => store.dispatch(fetchCabins()));
  expect(screen.getByText(/^1 pasajero, Economy/)).toBeTruthy();
  expect(button()).toBeDisabled();
  await chooseCity('search-from', 'bue', 'Buenos Aires, Argentina (BUE)');
  await chooseCity('search-to', 'mend', 'Mendoza, Argentina (MDZ)');

  await press(screen.getByTestId('search-departure'));
  await press(nth('day-enabled', 0));
  expect(screen.getByText('Aplicar')).toBeDisabled();
  await press(nth('day-enabled', 2));
  await press(screen.getByText('Aplicar'));

  await press(screen.getByTestId('search-passengers-input'));
  await press(nth('add-passenger-button', 0));
  await press(nth('add-passenger-button', 2));
  await press(screen.getByText('Business'));
  await press(screen.getByText('Aplicar'));
  expect(screen.getByText(/^3 pasajeros, Business/)).toBeTruthy();

  await act(async () => {
    // An impatient finger searches once.
    fireEvent.press(button());
    fireEvent.press(button());
  });
  expect(screen.getByText('SearchResultsFlex')).toBeTruthy();
  const asked = /adt=2&inf=1&flexDates=true&cabinClass=Business.*leg=BUE-MDZ-\d{8}&leg=MDZ-BUE-\d{8}$/;
  expect(searches()).toEqual([expect.stringMatching(asked)]);
  expect(requests).toContain('post /v1/rules/notifications/evaluation');

  await act(async () => {
    store.dispatch(setSortingFields({ orderBy: 'price' }));
    navigation.goBack();
  });
  expect(getFilters(store.getState()).sorting).toBeNull();
  await press(screen.getByText('Tengo fechas flexibles'));
  await press(button());
  expect(screen.getByText('SearchResults')).toBeTruthy();
  expect(searches()[0]).toContain('flexDates=false');
});

test('without the exchange of miles there is no search for them', async () => {
  await openBuyTab(box, {}, { miles_exchange: false });
  expect(screen.getByText('Tengo fechas flexibles')).toBeTruthy();
  expect(screen.queryByText('Búsqueda en millas')).toBeNull();
});

test('a trip with several cities grows to eight legs, each dated after the one before', async () => {
  await openBuyTab(box, tripTo('MDZ'));
  await press(screen.getByText('Multidestino'));
  expect(screen.queryByText('Tengo fechas flexibles')).toBeNull();
  expect(screen.queryByText('Búsqueda en millas')).toBeNull();
  expect(screen.queryByText('X Eliminar tramo')).toBeNull();
  expect(nth('search-departure', 1)).toBeDisabled();

  for (let legs = 2; legs < 8; legs += 1) await press(screen.getByText('+ Agregar tramo'));
  expect(screen.queryByText('+ Agregar tramo')).toBeNull();
  expect(screen.getAllByText('X Eliminar tramo')).toHaveLength(6);

  await press(nth('search-departure', 0));
  const dayAt = (place: number) => screen.getAllByTestId('day-enabled')[place]?.props.accessibilityLabel;
  const chosen = dayAt(3);
  await press(nth('day-enabled', 3));
  await press(screen.getByText('Aplicar'));
  await press(nth('search-departure', 1));
  expect(dayAt(0)).toBe(chosen);
});

test.each([
  [{ miles_exchange_with_flex_dates: true }, { flexDates: true, awardBooking: true }],
  [{ miles_exchange_with_flex_dates: false }, { flexDates: false, awardBooking: true }],
  [
    { maintenance_loyvex_login: { enabled: true, description: 'Volvemos a las 20.' } },
    { flexDates: true, awardBooking: false },
  ],
])('miles with %j', async (flags: Partial<Features>, filters) => {
  const { store } = await openBuyTab(box, {}, flags);
  await press(screen.getByTestId('search-by-miles-switch'));
  expect(getFilters(store.getState())).toMatchObject(filters);
  expect(Boolean(screen.queryByText('Volvemos a las 20.'))).toBe(!filters.awardBooking);
});

test('passengers of a running search stay until the routes ask for more', async () => {
  const { store } = await openBuyTab(box, { passengers: { ADT: 2, CHD: 1, INF: 0 } });
  expect(screen.getByText(/^3 pasajeros/)).toBeTruthy();
  const limits = { minAdt: 2, minChd: 0, minInf: 0, maxAdt: 4, maxChd: 4, maxInf: 4 };
  const passengerLimits = { ...limits, maxPassengers: 9, maxInfPerAdt: 1 };
  await act(async () => {
    const data = { searchBoxRule: { passengerLimits } };
    store.dispatch(fetchSearchBoxRulesSuccess({ data } as AxiosResponse));
  });
  expect(screen.getByText(/^2 pasajeros/)).toBeTruthy();
});

test.each([
  ['replaces it', ['Economy', 'Business'], 'Economy'],
  ['offers it', ['Economy', 'PremiumEconomy'], 'PremiumEconomy'],
  ['names no cabins', undefined, 'PremiumEconomy'],
  ['has an empty list', [], 'PremiumEconomy'],
])('the chosen cabin, where the route %s', async (_, availableCabins, cabin) => {
  const { store } = await openBuyTab(box, { cabinClass: { value: 'PremiumEconomy' } });
  // The rules in force before are none of this search's.
  expect(getFilters(store.getState()).cabinClass.value).toBe('PremiumEconomy');
  await act(async () => {
    store.dispatch(
      fetchSearchBoxRulesSuccess({ data: { searchBoxRule: { availableCabins } } } as AxiosResponse),
    );
  });
  expect(getFilters(store.getState()).cabinClass.value).toBe(cabin);
});

const [leg] = tripTo('MDZ').legs ?? [];
const toNowhere = leg && [{ ...leg, to: null }];

test.each([
  ['runs', {}, 'SearchResults', 1],
  ['waits in the box for the missing place', { legs: toNowhere }, 'Buscá tu vuelo', 0],
])('a search that came with a message %s', async (_, extra, shown, times) => {
  const { store } = await openBuyTab(box, tripTo('MDZ', { flexDates: false, ...extra }));
  await act(async () => {
    // The message named no passengers.
    store.dispatch(setSelectedPassengers(undefined as never, undefined as never, undefined as never));
    store.dispatch(sendNotificationDataSuccess('p1', 'SEARCH_FLIGHT'));
  });
  expect(screen.getByText(shown)).toBeTruthy();
  expect(searches()).toHaveLength(times);
  expect(isSearchingPushPromotion(store.getState())).toBe(false);
  expect(getFilters(store.getState()).passengers).toEqual({ ADT: 1, CHD: 0, INF: 0 });
});

test('back from the search of a message is the box, whatever was open above it', async () => {
  const { store, navigation } = await openBuyTab(box, tripTo('MDZ', { flexDates: true }));
  await act(async () => navigation.navigate('SearchNoResults' as never));
  await act(async () => store.dispatch(sendNotificationDataSuccess('p1', 'SEARCH_FLIGHT')));
  expect(navigation.getCurrentRoute()?.name).toBe('SearchResultsFlex');
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('SearchFlightsScreen');
});

test('after each sign-in the search runs again, on the chosen days', async () => {
  const { store, navigation } = await openBuyTab(box, tripTo('MDZ', { flexDates: true, awardBooking: true }));
  for (const times of [1, 2]) {
    await act(async () => navigation.navigate('SearchFlightsScreen', { autoSearch: true }, { pop: true }));
    expect(screen.getByText('SearchResults')).toBeTruthy();
    expect(searches()).toHaveLength(times);
    expect(searches()[0]).toContain('flexDates=false');
  }
  expect(getFilters(store.getState()).flexDates).toBe(true);
});
