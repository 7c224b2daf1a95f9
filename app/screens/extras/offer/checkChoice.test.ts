import type { RootState } from '@/store/types';
import { checkChoice } from './checkChoice';

interface Choice {
  /** Each costs 10.000, in pesos or in miles. */
  bags?: number;
  sent?: number;
  inMiles?: boolean;
  milesFare?: boolean;
  available?: number;
  soldForMiles?: boolean;
}

const flag = { checkout: false, post_booking: true };

function check(
  isCheckout: boolean,
  { bags = 1, sent = 0, inMiles = false, milesFare = false, available, soldForMiles = true }: Choice,
  ancillaries_with_miles: unknown = flag,
) {
  const bag = {
    ancillaryCode: '0GP',
    price: 10_000,
    quantity: bags,
    maxOccurrence: 3,
    originalQuantity: sent,
  };
  const offer = {
    data: {
      ancillaryGroups: [{ ancillaryPassengers: [{ ancillaryLegs: [{ ancillaries: [bag] }] }] }],
    },
  };
  const state = {
    ancillaries: offer,
    ancillariesWithMiles: offer,
    ancillariesGeneration: { awardAncillaries: inMiles },
    ancillariesRules: { data: { ancillaryRules: soldForMiles ? { 'AEP-MDZ': { ancillaries: [{}] } } : {} } },
    flightSummary: {
      data: { totalMiles: 5_000, summaryMetadata: { currency: milesFare ? 'FFCURRENCY' : 'ARS' } },
    },
    loyaltyLoginMiles: { data: available === undefined ? null : { milesToCredit: available } },
  } as unknown as RootState;
  return checkChoice(state, isCheckout, { ancillaries_with_miles, login_comarch: false } as never);
}

const [purchase, booking] = [true, false];

test.each<[string, boolean, Choice, ReturnType<typeof checkChoice>]>([
  ['nothing', booking, { bags: 0 }, 'empty'],
  ['nothing any more, for a booking', booking, { bags: 0, sent: 1 }, 'empty'],
  ['nothing any more, in a purchase', purchase, { bags: 0, sent: 1 }, 'ready'],
  ['a bag in pesos, after a trip in miles', booking, { milesFare: true, available: 1 }, 'ready'],
  ['two bags in miles', booking, { bags: 2, inMiles: true, available: 19_999 }, 'tooFewMiles'],
  ['all miles', booking, { bags: 2, inMiles: true, available: 20_000 }, 'ready'],
  ['miles, where none are taken', booking, { inMiles: true, soldForMiles: false }, 'notForMiles'],
  ['a bag beside flights in miles', purchase, { milesFare: true, available: 14_999 }, 'tooFewMiles'],
  ['the same, for nobody we know', purchase, { milesFare: true }, 'ready'],
])('%s', (_, isCheckout, choice, result) => {
  expect(check(isCheckout, choice)).toBe(result);
});

test('with its flag off, nothing is sold for miles', () => {
  expect(check(booking, { inMiles: true }, false)).toBe('notForMiles');
  expect(check(purchase, { milesFare: true, available: 1 }, false)).toBe('ready');
});
