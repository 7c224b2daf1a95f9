import { serverMessageCodes } from '@/config/serverMessageCodes';
import { translate } from '@/i18n/translate';
import { formWith, type Product } from '@/screens/payment/purchaseEnd';

const milesConfirmation = 'gds.booking.info.ancillariesMTOConfirmationsuccess';
const notAuthorised = 'gds.booking.warn.authorizationFailure';

/** Extras for a booking, paid by card. */
export const extras: Product = {
  good: ({ authorization, bookingMetadata, reservationCode }) => {
    const isDeclined =
      authorization?.messageCode === 'FAILURE' || bookingMetadata?.warnMessages?.includes(notAuthorised);
    if (isDeclined) return { to: 'refused' };
    return authorization?.messageCode || reservationCode ? { to: 'confirmation' } : undefined;
  },
  refused: ({ errorMessage }) =>
    errorMessage === serverMessageCodes.BOOKING.ERROR.INVALID_TAX_PAYER_NUMBER
      ? formWith(translate('errors.error-tax-payer-number.description'))
      : { to: 'refused' },
};

export const extrasInMiles: Product = {
  ...extras,
  good: (answer, state) => {
    const end = extras.good(answer, state);
    if (end?.to === 'refused') return end;
    return answer.bookingMetadata?.infoMessages?.includes(milesConfirmation)
      ? { to: 'confirmation' }
      : undefined;
  },
};
