import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Features } from '@/config/featureFlags';
import * as numbers from '@/helpers/numbers';
import * as network from '@/platform/network';
import { searchPromotion } from '@/screens/home/promotions/promotionSearch';
import { getFilters, type SearchFilters, setByPromotion } from '@/store/shopping/searchFilters';
import { fetchSearchFlexResults } from '@/store/shopping/searchFlexResults';
import { setFaults } from '../../../../sandbox/faults';
import { dayOfTrip, openBuyTab, press, requests, tripTo } from '../testStack';
import { FlexDatesScreen } from './FlexDatesScreen';

afterEach(() => {
  setFaults([]);
  jest.restoreAllMocks();
});

const Next = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;
const tested = { SearchResultsFlex: FlexDatesScreen, ServerErrorScreen: Next, NetworkErrorScreen: Next };

/** As the search box does: the search goes out first. */
async function search(
  filters: Partial<SearchFilters>,
  { flags = {} as Partial<Features>, answered = false } = {},
) {
  const { store, navigation } = await openBuyTab(tested, filters, flags);
  await act(async () => {
    const answer = store.dispatch(fetchSearchFlexResults(getFilters(store.getState())));
    if (answered) await answer;
    navigation.navigate('SearchResultsFlex');
  });
  return { store, navigation };
}

const day = (number: number) => screen.getByLabelText(new RegExp(`^${number} de `));
const tabs = () => screen.getByTestId('flex-dates-id');

test.each([false, true])(
  'two days are chosen, and their flights searched (answered before: %p)',
  async (answered) => {
    const { store } = await search(tripTo('MDZ'), { answered });
    expect(await screen.findByText('Seleccioná tu ida')).toBeTruthy();
    expect(day(10)).toBeSelected();

    await press(day(12));
    expect(screen.getByText('Seleccioná tu vuelta')).toBeTruthy();
    expect(day(17)).toBeSelected();
    // Nobody flies back before they have left.
    expect(day(11)).toBeDisabled();
    expect(day(12)).toBeEnabled();
    const written = jest.spyOn(numbers, 'numberWithDot');
    await press(day(20));
    // Only the two days that a press changes are drawn again, and the total.
    expect(written).toHaveBeenCalledTimes(3);
    expect(tabs()).toHaveTextContent(/IDA *12\/.*VUELTA *20\//);

    await press(screen.getByText('Continuar'));
    expect(await screen.findByText('SearchResults')).toBeTruthy();
    expect(requests[0]).toContain(`leg=BUE-MDZ-${dayOfTrip(12)}&leg=MDZ-BUE-${dayOfTrip(20)}`);
    expect(requests[0]).toContain('flexDates=false');
    // The next search from the box is flexible again.
    expect(getFilters(store.getState()).flexDates).toBe(true);
  },
);

test('a calendar around the searched days moves along with the day of departure', async () => {
  await search(tripTo('MAD'));
  await press(await screen.findByLabelText(/^12 de /));
  await waitFor(() => expect(requests[0]).toContain(`flexDates=true`));
  expect(requests[0]).toContain(`leg=BUE-MAD-${dayOfTrip(12)}&leg=MAD-BUE-${dayOfTrip(17)}`);
  expect(await screen.findByText('Seleccioná tu vuelta')).toBeTruthy();
  expect(tabs()).toHaveTextContent(/IDA *12\/.*VUELTA *17\//);

  const asked = requests.length;
  await press(day(19));
  expect(tabs()).toHaveTextContent(/VUELTA *19\//);
  expect(requests).toHaveLength(asked);
});

test('a sold-out day can be searched for but not chosen', async () => {
  const legs = tripTo('BRC').legs?.map((leg) => ({ ...leg, departure: dayOfTrip(14) }));
  await search(tripTo('BRC', { legs, flightType: 'ONE_WAY' }));
  expect(await screen.findByLabelText(/^14 de .*, Agotado/)).toBeSelected();
  await press(day(21));
  expect(day(14)).toBeSelected();
  // One day of a one-way trip is all there is to choose.
  await press(day(22));
  expect(day(22)).toBeSelected();
  expect(screen.getByText('Seleccioná tu ida')).toBeTruthy();
});

test.each([
  ['has no flights', 'RCU', [], 'SearchNoResults'],
  ['finds its session expired', 'VLG', [], 'SessionExpiredError'],
  ['is refused', 'MDZ', [{ path: '/v1/flights', status: 400 }], 'SearchNoResults'],
  ['gets no answer', 'MDZ', [{ path: '/v1/flights', status: 0 }], 'NetworkErrorScreen'],
])('a search that %s goes on elsewhere', async (_, code, faults, route) => {
  setFaults(faults);
  await search(tripTo(code));
  expect(await screen.findByText(route)).toBeTruthy();
});

test('the way back from an expired session leads to the search box', async () => {
  const { navigation } = await search(tripTo('VLG'));
  await screen.findByText('SessionExpiredError');
  await act(async () => navigation.goBack());
  expect(screen.getByText('SearchFlightsScreen')).toBeTruthy();
});

test.each([
  ['a server that is down', 500, 'ServerErrorScreen'],
  ['a server that took too long', 504, 'ServerErrorScreen'],
  ['a lost connection', 0, 'NetworkErrorScreen'],
])('%s has not said that there are no flights', async (_, status, route) => {
  if (status === 0) jest.spyOn(network, 'isConnected').mockResolvedValue(false);
  setFaults([{ path: '/v1/flights', status, delay: 1000 }]);
  const { navigation } = await search(tripTo('MDZ'));
  expect(await screen.findByText(route)).toBeTruthy();
  await act(async () => navigation.goBack());
  expect(screen.getByText('SearchFlightsScreen')).toBeTruthy();
});

test('the days of the search before are not taken for those of this one', async () => {
  const { store, navigation } = await openBuyTab({ SearchResultsFlex: FlexDatesScreen }, tripTo('RCU'));
  await act(() => store.dispatch(fetchSearchFlexResults(getFilters(store.getState()))));
  store.dispatch(setByPromotion(tripTo('MDZ')));
  store.dispatch(fetchSearchFlexResults(getFilters(store.getState())));
  act(() => navigation.navigate('SearchResultsFlex'));
  expect(await screen.findByText('Seleccioná tu ida')).toBeTruthy();
  expect(screen.getByText('BUE - MDZ')).toBeTruthy();
});

test('a promotion keeps its kind of trip and the chosen day, and back leads home', async () => {
  const { store, navigation } = await openBuyTab({ SearchResultsFlex: FlexDatesScreen }, {});
  const promotion = {
    ...{ ADT: 1, CHD: 0, INF: 0, cabinClass: 'Economy-Economy', currency: 'ARS', fare: '1', market: '0' },
    ...{ iataOrigin: 'BUE', originLabel: 'Baires', iataDestination: 'IGR', destinationLabel: 'Cataratas' },
    ...{ departure: dayOfTrip(10), flexDates: true, popular_image: '' },
  };
  await act(async () => {
    const { params } = store.dispatch(searchPromotion(promotion));
    navigation.navigate('SearchResultsFlex', params);
  });
  await press(await screen.findByLabelText(/^12 de /));
  // The airline's own record of the place has come meanwhile.
  await waitFor(() => expect(getFilters(store.getState()).legs[0]?.to?.cityName).toBe('Puerto Iguazú'));
  await press(screen.getByText('Continuar'));
  expect(requests[0]).toMatch(new RegExp(`leg=BUE-IGR-${dayOfTrip(12)}$`));

  await act(async () => navigation.goBack());
  await press(screen.getByLabelText('Volver'));
  expect(navigation.getCurrentRoute()?.name).toBe('HomeTab');
});
