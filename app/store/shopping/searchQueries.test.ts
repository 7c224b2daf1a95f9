/*
 * Pins down the exact texts and bodies that the search query builders make from one round trip and
 * from a variant with three legs. The query strings are compared whole, so the order of the
 * parameters counts as much as their values. The cases vary one record by spreading it, which
 * makes a change to the base record show in nearly every expectation.
 */
import type { SearchFilters } from './searchFilters';
import {
  type FlightSearch,
  parseAlternativeOffersSearch,
  parseFlightExchangeSearch,
  parseFlightSearch,
  parseSearchResultsNotifications,
} from './searchQueries';

// A place of a promotion: its id is the airport's, its code the city's.
const city = (id: string, cityCode: string) => ({ id, cityCode, cityName: '', display: '' });
/**
 * The one place whose id and city code differ, so the result tells which of them was used: AEP or
 * BUE. The small letters also check that codes are put in capitals.
 */
const bue = city('aep', 'bue');
const mdz = city('mdz', 'MDZ');
const sla = city('sla', 'SLA');

/**
 * The dates come in two forms, a text and a local Date. Month 2 is March, so the arrival must read
 * 20240310; formatting 23:30 in UTC would give the 11th anywhere west of Greenwich.
 */
const search: FlightSearch = {
  legs: [{ from: bue, to: mdz, departure: '20240305', arrival: new Date(2024, 2, 10, 23, 30) }],
  flexDates: false,
  promotionCode: false,
  flightType: 'ROUND_TRIP',
  cabinClass: { value: 'Economy' },
  passengers: { ADT: 2, CHD: 0, INF: 1 },
  sorting: { orderBy: 'PRICE' },
  awardBooking: false,
  shoppingId: 'S1',
};
/**
 * Null, unlike false, leaves flexDates and awardBooking out of the query altogether.
 */
const several: FlightSearch = {
  ...search,
  flightType: 'MULTIDESTINY',
  flexDates: null,
  awardBooking: null,
  legs: [
    { from: bue, to: mdz, departure: '2024-03-05', arrival: '' },
    { from: mdz, to: sla, departure: '2024-03-07', arrival: '' },
    { from: sla, to: bue, departure: '2024-03-09', arrival: '' },
  ],
};

const legs = '&leg=BUE-MDZ-20240305&leg=MDZ-BUE-20240310';

// A count of 0 leaves its parameter out, and the shoppingId goes along only when paying in miles.
// In the last row a filled field outside the known search fields passes through as the order, the
// empty one is dropped, and so is filters, which is a known field.
test.each<[string, FlightSearch, string]>([
  ['a round trip', search, `?adt=2&inf=1&flexDates=false&cabinClass=Economy&awardBooking=false${legs}`],
  [
    'paid in miles, with flexible dates',
    { ...search, awardBooking: true, flexDates: true },
    `?adt=2&inf=1&flexDates=true&cabinClass=Economy&awardBooking=true&shoppingId=S1&enableRulesForCalendarType=true${legs}`,
  ],
  [
    'one way',
    { ...search, flightType: 'ONE_WAY' },
    '?adt=2&inf=1&flexDates=false&cabinClass=Economy&awardBooking=false&leg=BUE-MDZ-20240305',
  ],
  [
    'several destinations',
    several,
    '?adt=2&inf=1&cabinClass=Economy&leg=BUE-MDZ-20240305&leg=MDZ-SLA-20240307&leg=SLA-BUE-20240309',
  ],
  [
    'in an order, with one choice taken back',
    { ...search, departingOrderBy: 'PRICE', returningOrderBy: '', filters: search },
    `?adt=2&inf=1&flexDates=false&cabinClass=Economy&awardBooking=false${legs}&departingOrderBy=PRICE`,
  ],
])('the query of %s', (_, record, query) => {
  expect(parseFlightSearch(record)).toBe(query);
});

const exchange = { from: 'BUE', to: 'MDZ', departureDate: '20240305', returnDate: '20240310' };

// A date that is null removes its own leg and leaves the other alone. One way ignores the return
// date even when it is given.
test.each([
  ['ROUND_TRIP', exchange, '?departingLeg=BUE-MDZ-20240305&returningLeg=MDZ-BUE-20240310'],
  ['ROUND_TRIP', { ...exchange, departureDate: null }, '?returningLeg=MDZ-BUE-20240310'],
  ['ROUND_TRIP', { ...exchange, returnDate: null }, '?departingLeg=BUE-MDZ-20240305'],
  ['ONE_WAY', exchange, '?departingLeg=BUE-MDZ-20240305'],
] as const)('the query of a flight change: %s %o', (flightType, dates, query) => {
  expect(parseFlightExchangeSearch({ ...dates, flightType })).toBe(query);
});

test.each<[string, SearchFilters, string]>([
  ['a round trip', search, '?leg=AEP-MDZ-20240305&leg=MDZ-AEP-20240310&days=1'],
  ['several', several, '?leg=AEP-MDZ-20240305&leg=MDZ-SLA-20240307&leg=SLA-AEP-20240309&days=1'],
])('the days around %s go by the places chosen, not by their cities', (_, record, query) => {
  expect(parseAlternativeOffersSearch(record)).toBe(query);
});

// Here a count of 0 is sent as it is, unlike in the query of a search.
test('the notices are asked for with every count, and with the way back', () => {
  const out = { origin: 'BUE', destination: 'MDZ' };
  const back = { origin: 'MDZ', destination: 'BUE' };
  const body = parseSearchResultsNotifications({ ...search, category: 'FLIGHT_OFFERS' });
  expect(body).toEqual({
    routes: [out, back],
    adtCount: 2,
    infCount: 1,
    chdCount: 0,
    cabinClass: 'Economy',
    flightType: 'ROUND_TRIP',
    category: 'FLIGHT_OFFERS',
  });
  // Three legs stay three routes: the reversed first route is added for a round trip only.
  const { routes } = parseSearchResultsNotifications({ ...several, category: 'CALENDAR_OFFERS' });
  expect(routes).toEqual([out, { origin: 'MDZ', destination: 'SLA' }, { origin: 'SLA', destination: 'BUE' }]);
});
