import { act, screen, waitFor, within } from '@testing-library/react-native';
import { getTokenValue } from '@/api/token';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { flightTypes } from '@/config/flightTypes';
import { fetchBrands } from '@/store/shopping/catalogs/brands';
import { toggleField } from '@/store/shopping/searchFilters';
import type { ExchangeSearch } from '@/store/shopping/searchQueries';
import {
  type FareOffer,
  fetchExchangeFlightSearchResults,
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

test.each([
  ['no answer', { status: 0 }, 'SelectDates'],
  ['a refused session', { status: 401 }, 'SelectDates'],
  ['a busy airline', { status: 429 }, 'SelectDates'],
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
