import { translate } from '@/i18n/translate';

/** How the airline explains that the provider's payment is not confirmed. */
export const MP_PAYMENT_ERRORS = {
  /** The provider knows of no payment yet. */
  NOT_FOUND: 'gds.booking.error.mercado-pago.response-not-found',
  /** There will be no tickets, and the money comes back. */
  WITH_REFUND: 'gds.booking.issue-reservation.error',
  /** There will be no tickets, and the money could not be given back either. */
  WITHOUT_REFUND: 'gds.booking.refund-payment.error',
} as const;

export const ERROR_MESSAGE = {
  WITH_REFUND: translate('checkout.mercado-pago.error-screen.description.with-refund'),
  WITHOUT_REFUND: translate('checkout.mercado-pago.error-screen.description.without-refund'),
} as const;

export const MP_ERROR_MESSAGE: Record<string, string> = {
  [MP_PAYMENT_ERRORS.WITH_REFUND]: ERROR_MESSAGE.WITH_REFUND,
  [MP_PAYMENT_ERRORS.WITHOUT_REFUND]: ERROR_MESSAGE.WITHOUT_REFUND,
};
