import type { BookingLeg, BookingMetadata } from '@/api/types/booking';
import { parseFlightExchangeSearch } from '@/store/shopping/searchQueries';
import { canSearch, getExchangeLegs, getFlightsSearchData, isOutOfOrder } from './flightsSearchData';

const dates = (departure: string | null, back: string | null) => ({ departure, return: back });

test.each([
  ['ONE_WAY', dates(null, null), false],
  ['ONE_WAY', dates('2027-01-26', null), true],
  ['ROUND_TRIP', dates(null, null), false],
  ['ROUND_TRIP', dates(null, '2027-01-26'), true],
  ['MULTIDESTINY', dates(null, null), true],
])('%s on %j can be searched: %s', (flightType, chosen, can) => {
  expect(canSearch(flightType, chosen)).toBe(can);
});

test.each([
  [dates('2027-01-26', '2027-01-25'), true],
  [dates('2027-01-26', '2027-01-26'), false],
  [dates('2027-01-26', null), false],
])('%j is out of order: %s', (chosen, is) => {
  expect(isOutOfOrder(chosen)).toBe(is);
});

const trip = { routes: ['AEP-MDZ', 'MDZ-AEP'], flightType: 'ROUND_TRIP' } as Partial<BookingMetadata>;

test('a way back alone is searched the other way round', () => {
  const search = getFlightsSearchData(trip, dates(null, '2027-01-26'));
  expect(search).toMatchObject({ from: 'AEP', to: 'MDZ', departureDate: null, returnDate: '20270126' });
  expect(parseFlightExchangeSearch(search)).toBe('?returningLeg=MDZ-AEP-20270126');
});

test('a leg that can’t be changed keeps its place', () => {
  const legs = [{ exchangeable: false }, { exchangeable: true }] as BookingLeg[];
  expect(getExchangeLegs(trip, legs).map(({ from, exchangeable }) => [from, exchangeable])).toEqual([
    ['AEP', false],
    ['MDZ', true],
  ]);
  expect(getExchangeLegs(trip, [])).toEqual([]);
});
