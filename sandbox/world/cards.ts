// What becomes of a payment by card.
//
// - `charge(cards, price, product)`: takes the price from the cards, or says what their banks say.

import type { CardRequest, PurchaseFailure, PurchaseResponse } from '../../app/api/types/purchase';
import { currencyTypes } from '../../app/config/currencies';
import { cents, sum } from './money';
import { paymentMethods, paymentOptions, planOf } from './paymentMethods';

/** What the purchase answers beside the booking. */
type Remarks = Pick<PurchaseResponse, 'authorization'> & { warnMessages?: string[] };

interface Refused {
  isPaid: false;
  /** The reservation stays, and waits for another card. */
  keepsBooking: boolean;
  /** Said in a good answer, or else in a failure. */
  remarks?: Remarks;
  failure?: PurchaseFailure;
}

export type Charge = { isPaid: true; warnMessages?: string[] } | Refused;

const refused = (errorMessage: string): Refused => ({
  isPaid: false,
  keepsBooking: false,
  failure: { errorMessage },
});

const unprocessed = (description: string): Refused => ({
  isPaid: false,
  keepsBooking: true,
  failure: { errorMessage: 'BAD_REQUEST', description: [description] },
});

const wrongTotal = '[reservation.issue-vcr-request.form-of-payment.wrong-total-amount]';

/** The cards with a story of their own. Any other number of the right length pays. */
const specialCards: Record<string, Charge> = {
  '4000000000000002': {
    isPaid: false,
    keepsBooking: false,
    remarks: { authorization: { messageCode: 'FAILURE', details: 'gds.booking.error.unauthorizedCard' } },
  },
  '4000000000000010': refused('gds.booking.error.insufficientFunds'),
  '4000000000000028': unprocessed('gds.reservation.issue-vcr.invalid-card'),
  '4000000000000036': unprocessed('gds.booking.error.unableToCreateCardDebt'),
  '4000000000000044': {
    isPaid: false,
    keepsBooking: true,
    remarks: {
      warnMessages: [
        'gds.booking.warn.unticketedWarning',
        'gds.booking.warn.bookingUpdatedNotTicketedWarning',
        'gds.booking.warn.authorizationFailure',
      ],
    },
  },
  '4000000000000077': {
    isPaid: false,
    keepsBooking: true,
    remarks: { authorization: { messageCode: 'FAILURE', details: 'gds.booking.error.unauthorizedCard' } },
  },
  '4000000000000051': { isPaid: true, warnMessages: ['gds.booking.warn.unticketedWarning'] },
  '4000000000000069': refused('gds.booking.session.expired'),
};

export const masked = (number: string): string => `XXXX-XXXX-XXXX-${number.slice(-4)}`;

interface Price {
  /** What is bought, as the payment options know it. */
  product: string;
  amount: number;
}

/** The cards have to pay the price and the interest of their plan, to the cent. */
function mistake(cards: CardRequest[], { product, amount }: Price, paid: number): string | undefined {
  const wrongNumber = cards.some(
    ({ cardCode, number }) =>
      !paymentMethods.find(({ code }) => code === cardCode)?.digitCount.includes(number.length),
  );
  if (wrongNumber) return 'gds.booking.error.invalid-card-number';
  const options = paymentOptions(product, { currency: currencyTypes.ARS, amount });
  const plans = cards.map((card) => planOf(card, options));
  if (plans.includes(undefined)) return 'gds.booking.error.invalid-installment-card';
  const interest = sum(plans.map((plan) => plan?.totalInterest ?? 0));
  return cents(amount + interest) === paid ? undefined : 'gds.booking.error.incorrectAmount';
}

export function charge(cards: CardRequest[], price: Price, paid: number): Charge {
  const parts = cards.flatMap(({ amount }) => (amount === undefined ? [] : [Number(amount)]));
  if (parts.length > 0 && sum(parts) !== paid) return { ...unprocessed(wrongTotal), keepsBooking: false };
  const error = mistake(cards, price, paid);
  if (error) return refused(error);
  const special = cards.find(({ number }) => specialCards[number]);
  const story = special && specialCards[special.number];
  if (!special || !story) return { isPaid: true };
  if (story.isPaid || !story.failure) return story;
  return { ...story, failure: { ...story.failure, cardNumber: masked(special.number) } };
}
