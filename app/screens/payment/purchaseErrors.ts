import { type TextKey, translate } from '@/i18n/translate';

const texts: Record<string, TextKey> = {
  wrongAmount: 'errorMessages.wrong-amount',
  incorrectAmount: 'errorMessages.incorrect-amount',
  'invalid-installment-card': 'errorMessages.invalid-installment-card',
  'invalid-card-number': 'errorMessages.invalid-card-number',
  invalidInstallmentDetails: 'errorMessages.invalid-installment-details',
  authorizationFailure: 'errorMessages.authorization-failure',
  invalidRequest: 'errorMessages.payment-error',
  disallowedOption: 'errorMessages.payment-error',
  awardAccount: 'errorMessages.award-account',
  thereIsNotItinerary: 'errorMessages.payment-error',
  flowNotInitialized: 'errorMessages.payment-error',
  'payment-failure': 'errorMessages.payment-error',
  invalidChecksum: 'errorMessages.payment-error',
  insufficientFunds: 'errorMessages.insufficient-funds',
  unauthorizedCard: 'errorMessages.unauthorized-card',
  invalidCard: 'errorMessages.invalid-card',
  'mercado-pago.preference-creation': 'errorMessages.preference-creation-error',
  invalidSecurityCardCode: 'errorMessages.invalid-security-card-code',
  unableToCreateCardDebt: 'errorMessages.payment-error',
  unableToRetrieveTransaction: 'errorMessages.payment-error',
};

/** Why the airline refuses a purchase, as the traveller reads it. */
export const bookingErrorMessages: Record<string, string> = Object.fromEntries(
  Object.entries(texts).map(([code, key]) => [`gds.booking.error.${code}`, translate(key) as string]),
);

/** A code that has no text is shown itself: the call centre knows it. */
export function purchaseErrorText(code?: string): string {
  if (!code) return translate('errorMessages.payment-error');
  return Object.hasOwn(bookingErrorMessages, code) ? (bookingErrorMessages[code] as string) : code;
}

/** How the card processor explains a "BAD_REQUEST". */
export const IngenicoErrors = {
  invalidCards: 'gds.reservation.issue-vcr.invalid-card',
  wrongAmount: '[reservation.issue-vcr-request.form-of-payment.wrong-total-amount]',
  errorCardDebt: 'gds.booking.error.unableToCreateCardDebt',
} as const;

/** What a paid flight change says. */
export const flightExchangeConfirmationSuccessMessage = 'gds.booking.info.flightExchangeConfirmation';

/** Of the warnings of a purchase, those that send the traveller back to the form; the first one counts most. */
export const priorityWarnings = [
  'gds.booking.warn.authorizationFailure',
  'gds.booking.warn.unticketedWarning',
] as const;
