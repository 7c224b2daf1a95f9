import { translate } from '@/i18n/translate';
import { afterRefusal, formWith, objection, type Product, type PurchaseEnd } from '../purchaseEnd';
import { purchaseErrorText } from '../purchaseErrors';

const notStarted = formWith(translate('errorMessages.preference-creation-error'));

/** No card is at fault here: where the reason is not known, the payment could not be started. */
const withoutCard = (end: PurchaseEnd): PurchaseEnd =>
  end.to === 'form' && end.message === purchaseErrorText() ? notStarted : end;

/** A new trip that is booked first, and then paid on the provider's page. */
export const tripAtProvider: Product = {
  good: (answer) => {
    const end = objection(answer);
    if (end) return end;
    const { bookingStatus } = answer.bookingMetadata ?? {};
    if (bookingStatus === 'CONFIRMED') return { to: 'instructions' };
    return bookingStatus && formWith(purchaseErrorText());
  },
  refused: (reply) => withoutCard(afterRefusal(reply)),
  failed: ({ descriptionMessage }) =>
    descriptionMessage === 'gds.booking.error.mercado-pago.preference-creation' ? notStarted : undefined,
};
