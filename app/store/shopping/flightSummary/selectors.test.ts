import type { FlightSummaryResponse } from '@/api/types/summary';
import type { RootState } from '@/store/types';
import {
  getBaggageInfo,
  getFlightSummaryErrorMessage,
  getLegs,
  getProductBreakdown,
  getSummaryMetadataCurrency,
  mapFareRules,
  mapFlightRoutes,
} from './selectors';

const stateWith = (data: unknown, error: unknown = null) =>
  ({
    flightSummary: { data, error },
    airlines: { data: { resources: [{ iataCode: 'QY', name: 'Corvana Solvane' }] } },
    airports: {
      data: { resources: [{ iataCode: 'AEP', name: 'Aeroparque', city: { name: 'Buenos Aires' } }] },
    },
  }) as unknown as RootState;

const metadata = { flightType: 'ROUND_TRIP', market: 'CABOTAGE', currency: 'FFCURRENCY' };
const brandConfigurations = { PL: { checkedBaggageEnabled: true } };

test('without a summary there is nothing, and nothing breaks', () => {
  const state = stateWith(null);
  expect(getLegs(state)).toEqual([]);
  expect(getBaggageInfo(state)).toEqual({});
  expect(mapFareRules(state)).toEqual([]);
  expect(mapFlightRoutes(state)).toBeNull();
  expect(getSummaryMetadataCurrency(state)).toBeNull();
});

test('a flight is shown with its names, and the answer stays as it came', () => {
  const segment = { origin: 'AEP', destination: 'XXX', airline: 'QY' };
  const summary = { flightInformation: { legs: [{ segments: [segment] }] } };
  expect(getLegs(stateWith(summary))[0]?.segments).toEqual([
    {
      ...segment,
      departureAirport: 'Aeroparque',
      arrivalAirport: '',
      airportCityName: 'Buenos Aires',
      arrivalCityName: '',
      airlineName: 'Corvana Solvane',
    },
  ]);
  expect(Object.keys(segment)).toHaveLength(3);
});

test.each([
  ['one offer for both ways', ['PL'], [true, true], true],
  ['an offer each way, one of a brand that nothing is known of', ['PL', 'XX'], [true, false], false],
])('baggage of %s', (_, brands, legs, all) => {
  const offersSelected = brands.map((brandId) => ({ brandId }));
  const state = stateWith({
    flightInformation: { offersSelected },
    summaryMetadata: metadata,
    fareRules: [{ brandConfigurations }],
  });
  expect(getBaggageInfo(state)).toMatchObject({ legs, allCheckedBaggageEnabled: all, brands });
});

test('a fare in miles, its routes and the message of a failure', () => {
  const productBreakdownMiles = { total: [] };
  const summary: Partial<FlightSummaryResponse> = {
    productBreakdownMiles,
    summaryMetadata: {
      ...metadata,
      routes: ['AEP-BRC', 'BRC-AEP'],
    } as FlightSummaryResponse['summaryMetadata'],
  };
  const state = stateWith(summary, { errorMessage: 'gds.flight.session.expired' });
  expect(getProductBreakdown(state)).toBe(productBreakdownMiles);
  expect(getSummaryMetadataCurrency(state)).toBe('millas');
  expect(mapFlightRoutes(state)).toBe('?route=AEP-BRC&route=BRC-AEP');
  expect(getFlightSummaryErrorMessage(state)).toBe('gds.flight.session.expired');
  expect(getFlightSummaryErrorMessage(stateWith(null, true))).toBeUndefined();
});
