import type { FareOffer } from '@/store/shopping/searchResults';
import { getSummaryStep } from './summaryStep';

const fares = [
  { id: 'a', total: 10_000, requiredMinMiles: 12_000 },
  { id: 'b', total: 8_000, requiredMinMiles: 8_000 },
] as FareOffer[];
const trip = {
  fares,
  currency: 'MILES',
  balance: 20_000,
  payingPassengers: 2,
  features: { miles_exchange: true, miles_and_currency: false },
};
const mixed = { miles_exchange: true, miles_and_currency: true };
const summary = { offersId: ['a', 'b'], combinable: false };

test.each([
  ['just enough miles', {}, summary],
  ['one mile too few', { balance: 19_999 }, { requiredMinMiles: 20_000 }],
  ['no miles left', { balance: '0' }, { requiredMinMiles: 20_000 }],
  ['nobody signed in', { balance: undefined, fares: [] }, { requiredMinMiles: 0 }],
  ['miles that can be mixed with money', { features: mixed }, { ...summary, combinable: true }],
  [
    'nothing to mix: all miles are needed',
    { features: mixed, fares: [{ ...fares[0], total: 6_000 } as FareOffer] },
    { offersId: ['a'], combinable: false },
  ],
  ['money', { currency: 'ARS', balance: null, features: mixed }, summary],
  ['miles that buy no flights', { balance: 0, features: { ...mixed, miles_exchange: false } }, summary],
])('%s', (_, change, step) => {
  expect(getSummaryStep({ ...trip, ...change })).toEqual(step);
});
