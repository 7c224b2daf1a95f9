import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { checkArraysMatching } from '@/helpers/lists';
import { afterRefusal, objection, type Product } from '@/screens/payment/purchaseEnd';
import { flightExchangeConfirmationSuccessMessage } from '@/screens/payment/purchaseErrors';

export const paidChange: Product = {
  good: (answer) => {
    const infoMessages = [...(answer.bookingMetadata?.infoMessages ?? [])];
    if (checkArraysMatching(infoMessages, [flightExchangeConfirmationSuccessMessage])) {
      return { to: 'confirmation' };
    }
    return objection(answer) ?? (answer.reservationCode ? { to: 'confirmation' } : undefined);
  },
  refused: afterRefusal,
};

/** There is no form to go back to. */
export const freeChange: Product = {
  good: ({ reservationCode }) => (reservationCode ? { to: 'confirmation' } : undefined),
  refused: ({ errorMessage }) => ({
    to: errorMessage === SessionExpiredError.BOOKING ? 'sessionExpired' : 'refused',
  }),
};
