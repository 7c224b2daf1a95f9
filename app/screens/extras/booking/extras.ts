import { serverMessageCodes } from '@/config/serverMessageCodes';
import { translate } from '@/i18n/translate';
import { formWith, type Product } from '@/screens/payment/purchaseEnd';

const milesConfirmation = 'gds.booking.info.ancillariesMTOConfirmationsuccess';

/** Extras for a booking, paid by card. */
export const extras: Product = {
  good: ({ authorization }) => ({
    to: authorization?.messageCode === 'FAILURE' ? 'refused' : 'confirmation',
  }),
  refused: ({ errorMessage }) =>
    errorMessage === serverMessageCodes.BOOKING.ERROR.INVALID_TAX_PAYER_NUMBER
      ? formWith(translate('errors.error-tax-payer-number.description'))
      : { to: 'refused' },
};

export const extrasInMiles: Product = {
  ...extras,
  good: (answer, state) =>
    answer.authorization?.messageCode === 'FAILURE' ||
    answer.bookingMetadata?.infoMessages?.includes(milesConfirmation)
      ? extras.good(answer, state)
      : undefined,
};
