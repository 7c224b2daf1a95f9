import type { FlightSegment } from '@/api/types/offers';
import type { FlightSummaryResponse } from '@/api/types/summary';
import type { Market } from '@/config/markets';
import { getBaggageEnabledKeyForModal } from './baggageNotice';
import { getCheckoutAnalytics, getPaymentOptionsRequest, getSegments } from './checkoutData';

const notices = 'shopping.baggage-info.local-market';

test.each<[Market, string[], boolean, string | null]>([
  ['CABOTAGE', ['EE', 'EE'], false, `${notices}.promo.both`],
  ['CABOTAGE', ['EE', 'EB'], false, `${notices}.promo.combination`],
  ['CABOTAGE', ['EP', 'EE'], false, `${notices}.promo.combination`],
  ['CABOTAGE', ['EB', 'EP'], false, `${notices}.base.both`],
  ['REGIONAL', ['EB', 'EP'], false, `${notices}.promo.one-way`],
  ['INTERNATIONAL', ['EE', 'EE'], false, `${notices}.promo.one-way`],
  ['CABOTAGE', ['EE', 'EE'], true, null],
  ['CABOTAGE', ['EP', 'MB'], false, null],
])('baggage left out: %s %s, all with a bag %s', (market, brands, allCheckedBaggageEnabled, key) => {
  expect(getBaggageEnabledKeyForModal({ market, brands, allCheckedBaggageEnabled })).toBe(key);
});

test('the ways to pay are asked for by city, with the times of the first flight', () => {
  const first = { origin: 'AEP', destination: 'COR', departure: '1', arrival: '2' };
  const last = { origin: 'COR', destination: 'XXX', departure: '3', arrival: '4' };
  const segments = [
    { ...first, operatingAirline: 'QY', flightNumber: '10' },
    { ...last, operatingAirline: 'NZ', flightNumber: '20' },
  ] as FlightSegment[];
  const airports = [{ iataCode: 'AEP', name: '', city: { iataCode: 'BUE', name: '' } }];
  expect(getSegments([{ segments, stops: 1, totalDuration: 0 }], airports)).toEqual([
    {
      origin: 'BUE',
      destination: 'XXX',
      operatingAirline: 'QY',
      flightNumber: '10',
      departureDate: '1',
      arrivalDate: '2',
    },
  ]);
});

const inMoney = {
  summaryMetadata: { currency: 'ARS', flightType: 'ONE_WAY', market: 'CABOTAGE' },
  passengers: { adtCount: 2, chdCount: 1, infCount: 1 },
  productBreakdown: { airBreakdown: { taxes: { price: 30 } } },
  total: 100,
} as FlightSummaryResponse;
const inMiles = {
  ...inMoney,
  summaryMetadata: { ...inMoney.summaryMetadata, currency: 'FFCURRENCY' },
  productBreakdown: undefined,
  productBreakdownMiles: { airBreakdown: { taxes: { price: [{ currency: 'ARS', amount: 40 }] } } },
  totalCurrency: 50,
  totalMiles: 9000,
} as FlightSummaryResponse;

test.each([
  ['money', inMoney, false, 'TICKET', 100, { price: 100, tax: 30, miles: null }],
  ['miles', inMiles, true, 'MILES', 50, { price: 50, tax: 40, miles: 9000 }],
  ['miles that no longer buy flights', inMiles, false, 'TICKET', 100, { price: 100, tax: 40, miles: null }],
])('a fare in %s', (_, summary, milesExchange, product, amount, told) => {
  const { currency } = summary.summaryMetadata;
  const request = getPaymentOptionsRequest(summary, [], milesExchange);
  expect(request).toMatchObject({ product, paymentData: { currency, amount }, adtCount: 2 });
  const flow = { origin: 'home', searchFlight: { flightOrigin: 'BUE' } };
  expect(getCheckoutAnalytics(flow, summary, milesExchange)).toMatchObject({
    origin: 'home',
    searchFlight: { ...told, flightOrigin: 'BUE', passengerType: '2ADT-1CHD-1INF', totalPassengers: 4 },
  });
});
