import { afterRefusal, formWith, objection, type Product } from '@/screens/payment/purchaseEnd';
import { purchaseErrorText } from '@/screens/payment/purchaseErrors';

const notIssued = ['gds.booking.error.void-emd', 'gds.booking.error.issue-emd'];
const notCharged = [
  'gds.booking.error.unableToCreateCardDebt',
  'gds.booking.error.unableToRetrieveTransaction',
];

/** Seats for a booking. */
export const seats: Product = {
  good: ({ success, ...answer }) => {
    const end = objection(success ? { ...answer, authorization: undefined } : answer);
    return end ?? (success ? { to: 'confirmation' } : undefined);
  },
  refused: (reply) => {
    const { errorMessage, descriptionMessage } = reply;
    const isInvalid = errorMessage === 'VALIDATION_ERROR';
    const reason = (!isInvalid && errorMessage) || descriptionMessage || errorMessage;
    const end = afterRefusal({ ...reply, errorMessage: reason });
    // The choice of seats has no session of its own to start again.
    return end.to === 'sessionExpired' ? { to: 'refused' } : end;
  },
  failed: ({ errorMessage, descriptionMessage }) => {
    // Whatever a server in trouble writes, nobody may be left on the wait screen.
    const story = String(descriptionMessage ?? '');
    const isAbout = (codes: string[]) =>
      errorMessage === 'INTERNAL_SERVER_ERROR' && codes.some((code) => story.startsWith(code));
    if (isAbout(notIssued)) return { to: 'notIssued' };
    return isAbout(notCharged) ? formWith(purchaseErrorText(story)) : undefined;
  },
};
