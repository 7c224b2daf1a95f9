/*
 * Runs the search thunks, reducers and selectors together against the sandbox, whose world of
 * offers and bookings also serves to check the answers. One store is shared by the whole run, so
 * chosen fares and earlier answers carry over from test to test. Requests go through dispatch and
 * are read back with selectors, while faults are set just before the request that should meet
 * them. The order matters at the end, where a flight change replaces the request headers.
 */
import dayjs from 'dayjs';
import { setFaults } from '../../../sandbox/faults';
import { findBookingByCode, openBookingSession } from '../../../sandbox/world/bookings';
import { findOffer, findShopping, priceOf } from '../../../sandbox/world/offers';
import { lastRequest, startInTest } from '../startInTest';
import type { RootState } from '../types';
import { fetchAlternativeOffers, resetAlternativeOffers } from './alternativeOffers';
import { fetchMilesAndCurrencyCombinations, fetchMilesAndCurrencySelect } from './milesAndCurrency';
import type { SearchLeg } from './searchFilters';
import { fetchSearchFlexResults } from './searchFlexResults';
import type { FlightSearch } from './searchQueries';
import {
  type FareOffer,
  fetchExchangeFlightSearchResults,
  fetchSearchResults,
  getAlternativeOffersForOneWaySearch,
  getBrandConfigurations,
  getSearchMetadataFlightType,
  getSearchMetadataInfoMessages,
  getSearchMetadataShoppingId,
  getSearchResultsData,
  getSearchResultsError,
  getSearchResultsErrorMessage,
  mapFareRules,
  resetSelectedOffers,
  selectOffer,
} from './searchResults';
import {
  fetchSearchResultsNotifications,
  getSearchResultsNotificationsFlightOffers,
} from './searchResultsNotifications';

/**
 * Created once for the file: a test that needs a clean slice has to reset it itself.
 */
const { dispatch, getState } = startInTest();

const city = (code: string) => ({ id: code.toLowerCase(), cityCode: code, cityName: code });
/**
 * Counted from today, so that the searched days lie ahead whenever the tests run: out in 40 days,
 * back a week later.
 */
const leg = (from: string, to: string): SearchLeg => ({
  from: city(from),
  to: city(to),
  departure: dayjs().add(40, 'day').toDate(),
  arrival: dayjs().add(47, 'day').toDate(),
});
const search: FlightSearch = {
  legs: [leg('BUE', 'COR')],
  flexDates: false,
  promotionCode: false,
  flightType: 'ROUND_TRIP',
  cabinClass: { value: 'Economy' },
  passengers: { ADT: 2, CHD: 0, INF: 0 },
  sorting: null,
  awardBooking: false,
  shoppingId: '',
};
/**
 * A function, because each action may put a new state in place of the old; a stored object would
 * go stale.
 */
const results = () => getState().searchResults;
/**
 * The offers by direction: the way out comes first and the way back second.
 */
const groups = () => Object.values(getSearchResultsData(getState())?.brandedOffers ?? {});

const fare = (id: string, ...combinableOffers: string[]): FareOffer => ({
  id,
  combinableOffers,
  total: 1,
  lowAvailability: false,
  seats: null,
});

test('a fare keeps the other direction only when it says that they go together', () => {
  // A goes with X, B goes with Y, and X goes with B. The links run one way, which lets the steps
  // below tell whose list was consulted.
  const [a, b, x] = [fare('A', 'X'), fare('B', 'Y'), fare('X', 'B')];
  dispatch(selectOffer(a, 'outbound'));
  expect(results()).toMatchObject({ outbound: a, inbound: null });
  dispatch(selectOffer(x, 'inbound'));
  // X doesn't name A: that A names X is of no account.
  expect(results()).toMatchObject({ outbound: null, inbound: x });
  // The same pair as before in the other order: A is now the one chosen and it names X, so both
  // stay.
  dispatch(selectOffer(a, 'outbound'));
  expect(results()).toMatchObject({ outbound: a, inbound: x });
  dispatch(selectOffer(null, 'outbound'));
  expect(results()).toMatchObject({ outbound: null, inbound: x });
  // B names only Y, so X is dropped, although X itself names B.
  dispatch(selectOffer(b, 'outbound'));
  expect(results()).toMatchObject({ outbound: b, inbound: null });
});

test('a search keeps the chosen fares, and a repeated one finds them again', async () => {
  // An id made up here. That it outlives the search shows that fares aren't checked against the
  // new offers.
  const chosen = fare('A');
  // The test before left a fare chosen in the shared store.
  dispatch(resetSelectedOffers());
  dispatch(selectOffer(chosen, 'outbound'));
  await dispatch(fetchSearchResults(search));
  expect(results()).toMatchObject({ error: null, isFetching: false, outbound: chosen });
  const ids = () =>
    groups().map((list) => list.flatMap(({ offers }) => offers.map(({ offerId }) => offerId)));
  const [outbound = [], inbound = []] = ids();
  expect(outbound.length).toBeGreaterThan(10);

  // Every fare that the first offer claims to combine with must be among those of the way back; a
  // dangling id would make choose drop a fitting fare.
  const [first] = groups()[0]?.[0]?.offers ?? [];
  expect(first?.combinableOffers.every((id) => inbound.includes(id))).toBe(true);
  // The price shown has to agree with the one that the sandbox works out for the same offer.
  const offer = findOffer(first?.offerId ?? '');
  expect(offer && priceOf(offer).total).toBe(first?.fare.total);

  await dispatch(fetchSearchResults({ ...search, departingOrderBy: 'DEPARTURE' }));
  // This comes before the sorting below, which reorders outbound in place. Together the two lines
  // say: the same offers, in another order.
  expect(ids()[0]).not.toEqual(outbound);
  expect(ids()[0]?.sort()).toEqual(outbound.sort());
  expect(Object.keys(getBrandConfigurations(getState()))).toContain('EB');
  // The copied state is a new object with the same searchResults inside, so the memoised selector
  // must return the identical result; toBe compares references.
  expect(mapFareRules(getState())).toBe(mapFareRules({ ...getState() }));
});

test('a search that fails tells why, when anybody said so', async () => {
  // A refusal with a body: its message and status both reach the store.
  await dispatch(fetchSearchResults({ ...search, legs: [leg('BUE', 'VLG')] }));
  expect(getSearchResultsErrorMessage(getState())).toBe('gds.flight.session.expired');
  expect(getSearchResultsError(getState())?.status).toBe(400);

  // A failure without an answer leaves no error to show. The data of the earlier search is gone,
  // and isFetching still has to end.
  setFaults([{ path: '/v1/flights/offers', status: 0, times: 1 }]);
  await dispatch(fetchSearchResults(search));
  expect(results()).toMatchObject({ data: null, error: null, isFetching: false });
  expect(getSearchResultsErrorMessage(getState())).toBeNull();

  // Without passengers the query builder throws. Since the address is built inside the request,
  // that ends as a failed request and not as an exception for the caller.
  await dispatch(fetchSearchResults({ ...search, passengers: null }));
  expect(results()).toMatchObject({ data: null, error: null, isFetching: false });
});

test('a town without flights gives an empty answer', async () => {
  // This is a success with a message in its metadata, not an error.
  await dispatch(fetchSearchResults({ ...search, legs: [leg('BUE', 'RCU')] }));
  expect(getSearchMetadataInfoMessages(getState())).toEqual(['gds.flights.info.emptyResults']);
});

test('one way, the day before and the day after stand beside the searched one', async () => {
  // With no answer the result has no NA key at all, so readers need a fallback, as the lines below
  // have.
  expect(getAlternativeOffersForOneWaySearch({ searchResults: { data: null } } as RootState)).toEqual({});
  // Seven days with the searched one, the 4th, in the middle: positions 2 to 4 give the days 3, 4
  // and 5. The 3rd has no fare and must come out as unavailable.
  const days = ['1', '2', '3', '4', '5', '6', '7'].map((date) => ({
    date,
    lowestFare: date === '3' ? null : 100,
    userSelection: date === '4',
    bestOffer: false,
  }));
  const state = { searchResults: { data: { alternateOffers: [days] } } } as unknown as RootState;
  const { NA = [] } = getAlternativeOffersForOneWaySearch(state);
  expect(NA.map(({ departingDate, status, fare: { total } }) => [departingDate, status, total])).toEqual([
    ['3', 'UNAVAILABLE', null],
    ['4', 'AVAILABLE', 100],
    ['5', 'AVAILABLE', 100],
  ]);
  // The selector copies its three days; cutting them out of the list would have changed the stored
  // answer.
  expect(days).toHaveLength(7);

  await dispatch(fetchSearchResults({ ...search, flightType: 'ONE_WAY' }));
  const found = getAlternativeOffersForOneWaySearch(getState()).NA ?? [];
  // The searched day has to stand in the middle, which holds only while the answer centres its
  // week on it.
  expect(found.map(({ userSelection }) => userSelection)).toEqual([false, true, false]);
});

test('flexible dates are answered with a calendar for each way', async () => {
  await dispatch(fetchSearchFlexResults({ ...search, flexDates: true }));
  const { data } = getState().searchFlexResults;
  expect(data?.searchMetadata.searchType).toBe('CALENDAR3O');
  // Each direction marks exactly one day as the searched one.
  expect(
    data?.calendarOffers?.map((days) => days.filter(({ userSelection }) => userSelection).length),
  ).toEqual([1, 1]);
});

test('the days around a round trip make three by three pairs', async () => {
  await dispatch(fetchAlternativeOffers(search));
  const matrix = Object.entries(getState().alternativeOffers.data?.matrixOffers ?? {});
  // Three days of departure, each with three days of return.
  expect(matrix.map(([, returns]) => returns.length)).toEqual([3, 3, 3]);
  // The days of departure must already be in order. Each side maps a new list, so sorting one
  // doesn't touch the other.
  expect(matrix.map(([day]) => day)).toEqual(matrix.map(([day]) => day).sort());
  dispatch(resetAlternativeOffers());
  expect(getState().alternativeOffers).toEqual({ data: null, error: null, isFetching: false });
});

test('the notices of the searched routes', async () => {
  const toUshuaia = { ...search, legs: [leg('BUE', 'USH')] };
  await dispatch(fetchSearchResultsNotifications({ ...toUshuaia, category: 'FLIGHT_OFFERS' }));
  expect(getState().searchResultsNotifications.data?.map(({ category }) => category)).toEqual([
    'FLIGHT_OFFERS',
  ]);
  // A 204 has no body, so the stored data is no list of notices; the selector has to cope and give
  // null.
  setFaults([{ path: '/v1/rules/notifications', status: 204, times: 1 }]);
  await dispatch(fetchSearchResultsNotifications({ ...toUshuaia, category: 'FLIGHT_OFFERS' }));
  expect(getSearchResultsNotificationsFlightOffers(getState())).toBeNull();
});

test('a fare in miles can be paid with fewer of them and money', async () => {
  await dispatch(fetchSearchResults({ ...search, flightType: 'ONE_WAY', awardBooking: true }));
  const shoppingId = getSearchMetadataShoppingId(getState()) ?? '';
  const offer = groups()[0]
    ?.flatMap(({ offers }) => offers)
    .find(({ brand }) => brand.id === 'DB');
  // Puts the fare into the sandbox's shopping directly, with no request for the selection. It must
  // happen before the combinations are fetched, whose first tick is compared with this fare's
  // miles.
  findShopping(shoppingId)?.selectedFlights.push(offer?.offerId ?? '');

  await dispatch(fetchMilesAndCurrencyCombinations(shoppingId));
  const ticks = getState().milesAndCurrencyCombinations.data?.fareSlider.awardMoneyTicks ?? [];
  expect(ticks[0]?.awardAmount).toEqual(offer?.requiredMinMiles);

  // A later tick than the first, so the amount sent isn't simply the full price in miles.
  const miles = ticks[3]?.awardAmount.amount ?? 0;
  expect(await dispatch(fetchMilesAndCurrencySelect(shoppingId, miles))).toEqual({ success: true });
  expect(JSON.parse(lastRequest.data)).toEqual({
    shoppingId,
    fareAmount: { amount: miles, currency: 'FFCURRENCY' },
  });
  expect(getState().milesAndCurrencySelect.data).toBeTruthy();

  // An unknown shopping resolves to a failed outcome and doesn't reject. The data of the
  // successful selection just before is cleared.
  expect(await dispatch(fetchMilesAndCurrencySelect('gone', miles))).toEqual({ success: false });
  expect(getState().milesAndCurrencySelect).toEqual({ data: null, error: null, isFetching: false });
});

// Last: the headers stay.
test("a flight change searches in the booking's own session", async () => {
  // There is no departureDate, so only the way back is asked for: COR to BUE.
  const exchange = {
    from: 'BUE',
    to: 'COR',
    returnDate: dayjs().add(30, 'day').format('YYYYMMDD'),
    flightType: 'ROUND_TRIP',
  } as const;
  // This is no token of an open session: the headers are still sent as given, and the answer is an
  // error.
  await dispatch(fetchExchangeFlightSearchResults(exchange, 'app', 'closed'));
  expect(lastRequest.headers.toJSON()).toMatchObject({
    Authorization: 'Bearer app',
    'X-CHANNEL-ID': 'MOBILE_QY',
    'X-Booking-Session': 'Bearer closed',
  });
  // The headers of the change take the place of the usual common ones and aren't merged with them.
  expect(lastRequest.headers.has('X-APP-VERSION')).toBe(false);
  expect(getSearchResultsErrorMessage(getState())).toBe('gds.booking.session.expired');

  // A token from a session that was really opened for the booking lets the same search through.
  const cancelled = findBookingByCode('CAMBIO');
  const token = cancelled && openBookingSession(cancelled, 'Aguirre');
  await dispatch(fetchExchangeFlightSearchResults(exchange, 'app', token ?? ''));
  expect(getSearchMetadataInfoMessages(getState())).toEqual(['gds.flight.info.changeFeeWaived']);
  expect(getSearchMetadataFlightType(getState())).toBe('ROUND_TRIP');
  // The single leg asked for fills the first group, though it is the way back, and the second
  // stays empty.
  expect(groups().map((list) => list.length > 0)).toEqual([true, false]);
});
