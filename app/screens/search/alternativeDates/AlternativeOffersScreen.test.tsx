import { act, screen, waitFor } from '@testing-library/react-native';
import { formatDate } from '@/helpers/dates';
import { fetchAlternativeOffers } from '@/store/shopping/alternativeOffers';
import { getFilters, type SearchFilters } from '@/store/shopping/searchFilters';
import { fetchSearchResults, selectOffer } from '@/store/shopping/searchResults';
import { setFaults } from '../../../../sandbox/faults';
import { dayOfTrip, openBuyTab, press, requests, tripTo } from '../testStack';
import { AlternativeOffersScreen } from './AlternativeOffersScreen';

/** From the results of a search. */
async function open(filters: Partial<SearchFilters>, params?: { emptyResults: boolean }) {
  const { store, navigation } = await openBuyTab({ AlternativeOffers: AlternativeOffersScreen }, filters);
  const search = getFilters(store.getState());
  await act(async () => {
    // An earlier visit has left the fares of another route.
    await store.dispatch(fetchAlternativeOffers({ ...search, legs: tripTo('USH').legs ?? [] }));
    await store.dispatch(fetchSearchResults({ ...search, flexDates: false }));
    navigation.navigate('SearchResults');
  });
  requests.length = 0;
  await act(async () => navigation.navigate('AlternativeOffers', params));
  return store;
}

const cells = () => screen.getAllByTestId('alternative-offer-cell-content');

test('a round trip can be moved by a day', async () => {
  const store = await open(tripTo('MDZ', { sorting: { departingOrderBy: 'PRICE' } }));
  const fare = { id: 'a', combinableOffers: [], total: 1, lowAvailability: false, seats: null };
  await act(async () => store.dispatch(selectOffer(fare, 'outbound')));
  expect(requests).toEqual([
    expect.stringContaining(`leg=BUE-MDZ-${dayOfTrip(10)}&leg=MDZ-BUE-${dayOfTrip(17)}&days=1`),
  ]);

  await waitFor(() => expect(cells()).toHaveLength(9));
  const searched = screen.getByLabelText(/^10 de .* - 17 de .*: \d{2,3}\.\d{3} ARS$/);
  expect(searched).toBeSelected();
  expect(screen.queryByText('Aplicar')).toBeNull();

  await press(screen.getByLabelText(/^11 de .* - 16 de /));
  expect(searched).not.toBeSelected();
  expect(screen.getByText('Aplicar')).toBeTruthy();
  await press(searched);
  expect(screen.queryByText('Aplicar')).toBeNull();

  await press(screen.getByLabelText(/^11 de .* - 16 de /));
  await press(screen.getByText('Aplicar'));
  expect(await screen.findByText('SearchResults')).toBeTruthy();
  expect(requests[0]).toContain(`leg=BUE-MDZ-${dayOfTrip(11)}&leg=MDZ-BUE-${dayOfTrip(16)}`);
  expect(requests[0]).toContain('flexDates=false');
  expect(requests[0]).toContain('&departingOrderBy=PRICE');
  expect(store.getState().searchResults.outbound).toBeNull();
  // The order of the results and the next look at the days around go on from here.
  const { flexDates, legs } = getFilters(store.getState());
  const [{ departure = '', arrival = '' } = {}] = legs;
  expect([flexDates, formatDate(departure, 'YYYYMMDD'), formatDate(arrival, 'YYYYMMDD')]).toEqual([
    true,
    dayOfTrip(11),
    dayOfTrip(16),
  ]);
});

test('a one-way search shows the days that came with it', async () => {
  const legs = tripTo('BRC').legs?.map((leg) => ({ ...leg, departure: dayOfTrip(14) }));
  const store = await open(tripTo('BRC', { legs, flightType: 'ONE_WAY' }));
  expect(requests).toEqual([]);
  expect(screen.getByText(/No tenemos vuelos disponibles para vos este día/)).toBeTruthy();
  const searched = screen.getByLabelText(/^14 de /);
  expect(searched).toBeSelected();
  expect(searched).toBeDisabled();

  await press(screen.getByLabelText(/^15 de /));
  await press(screen.getByText('Aplicar'));
  expect(requests[0]).toMatch(new RegExp(`leg=BUE-BRC-${dayOfTrip(15)}$`));
  expect(getFilters(store.getState()).legs[0]?.arrival).toBe(dayOfTrip(17));
});

test('prices that could not be had are not called missing flights, and can be asked for again', async () => {
  setFaults([{ path: '/v1/flights/offers/matrix', status: 400, times: 2 }]);
  await open(tripTo('MDZ'));
  expect(await screen.findByText(/^No pudimos mostrar los precios/)).toBeTruthy();
  expect(screen.queryByText('No tenemos resultados para vos.')).toBeNull();
  await press(screen.getByText('Reintentar'));
  await waitFor(() => expect(cells()).toHaveLength(9));
});

test.each([
  ['back', () => screen.getByLabelText('Volver')],
  ['the button', () => screen.getByText('Realizar otra búsqueda')],
])('after a search without flights, %s leads to the search box', async (_, wayOn) => {
  await open(tripTo('RCU'), { emptyResults: true });
  expect(await screen.findByText('No tenemos resultados para vos.')).toBeTruthy();
  await press(wayOn());
  expect(screen.getByText('SearchFlightsScreen')).toBeTruthy();
  expect(screen.queryByText('SearchResults')).toBeNull();
});
