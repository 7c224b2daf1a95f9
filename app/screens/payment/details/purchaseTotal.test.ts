import type { AncillariesOffer } from '@/api/types/ancillaries';
import type { FarePart, FlightSummaryResponse, Money } from '@/api/types/summary';
import { getAncillariesDetailsData } from '@/store/shopping/ancillaries/details';
import { fetchAncillariesSuccess } from '@/store/shopping/ancillaries/offers';
import { type FareBreakdown, getFareDetailsData } from '@/store/shopping/flightSummary/fareDetails';
import { fetchFlightSummarySuccess } from '@/store/shopping/flightSummary/slice';
import { getInterestDetailsData } from '@/store/shopping/payments/interest';
import { type PaymentSelection, updateSelectedPaymentOptions } from '@/store/shopping/payments/slice';
import { startInTest } from '@/store/startInTest';
import { purchaseTotal } from './purchaseTotal';

const { store, read } = startInTest();

const miles = (amount: number): Money => ({ currency: 'FFCURRENCY', amount });
const pesos = (amount: number): Money => ({ currency: 'ARS', amount });
const part = (price: FarePart['price']): FarePart => ({
  price,
  details: [{ detailLabel: 'ADT', price }],
});

function fareOf(summary: object): FareBreakdown {
  store.dispatch(fetchFlightSummarySuccess({ data: summary as FlightSummaryResponse } as never));
  return read(getFareDetailsData);
}

const inPesos = {
  summaryMetadata: { currency: 'ARS' },
  productBreakdown: { airBreakdown: { baseFare: part(90000.25), taxes: part(10000.25), discount: part(0) } },
};
const inMiles = {
  summaryMetadata: { currency: 'FFCURRENCY' },
  productBreakdownMiles: {
    airBreakdown: {
      baseFare: part([miles(45000)]),
      taxes: part([pesos(12000)]),
      surcharges: part([pesos(345.5)]),
      total: [miles(45000), pesos(12345.5)],
    },
  },
};
const extras = (total: number, currency: string | null): FareBreakdown => ({ details: [], total, currency });

function interestOf(totalInterest: number) {
  const option = { name: 'FIXED_INSTALLMENTS', installments: { months: '3', totalInterest } };
  store.dispatch(updateSelectedPaymentOptions({ option: option as PaymentSelection }));
  return read(getInterestDetailsData) as FareBreakdown;
}

test('pesos add up: the fare, the extras and what paying in months costs', () => {
  const breakdowns = [extras(5000, 'ARS'), fareOf(inPesos), interestOf(1234.5)];
  expect(purchaseTotal(breakdowns.slice(0, 2))).toEqual({ amount: 105000.5, currency: 'ARS' });
  expect(purchaseTotal(breakdowns)).toEqual({ amount: 106235, currency: 'ARS' });
});

test('a fare in miles keeps its miles and its money apart, whatever is bought with it', () => {
  const fare = fareOf(inMiles);
  const amountOf = (...others: FareBreakdown[]) => purchaseTotal([...others, fare]);
  expect(amountOf()).toEqual({ amount: '45000 Millas\n+ ARS 12.345,5', currency: 'millas' });
  expect(fare.total).toBe(amountOf().amount);
  expect(amountOf(extras(3000, 'millas')).amount).toBe('48000 Millas\n+ ARS 12.345,5');
  // Without a currency they are paid in pesos.
  expect(amountOf(extras(3000, null)).amount).toBe('45000 Millas\n+ ARS 15.345,5');
  expect(amountOf(interestOf(1000)).amount).toBe('45000 Millas\n+ ARS 13.345,5');
});

test.each([
  ['FFCURRENCY', '48000 Millas\n+ ARS 12.345,5'],
  ['ARS', '45000 Millas\n+ ARS 15.345,5'],
  [undefined, '45000 Millas\n+ ARS 15.345,5'],
])('a bag in %s that is being chosen beside a fare in miles is counted once', (currency, total) => {
  const bag = { ancillaryCode: '0GP', ancillaryName: '', price: 3000, quantity: 1, maxOccurrence: 1 };
  const leg = { leg: { origin: 'AEP', destination: 'MDZ' }, maxOccurrenceGroup: 1, ancillaries: [bag] };
  const data: AncillariesOffer = {
    ancillariesMetadata: { currency: currency as string, citySegments: [] },
    ancillaryGroups: [
      { groupCode: 'BG', groupName: '', ancillaryPassengers: [{ passengerIndex: 1, ancillaryLegs: [leg] }] },
    ],
  };
  store.dispatch(fetchAncillariesSuccess({ data } as never));
  const fare = fareOf(inMiles);
  expect(fare.total).toBe(total);
  expect(purchaseTotal([read(getAncillariesDetailsData), fare]).amount).toBe(fare.total);
});
