import { type TextKey, translate } from '@/i18n/translate';

interface Refusal {
  text: TextKey;
  /** The traveller can answer it in the form: with another card, or other data. */
  inForm?: true;
}

const refusals: Record<string, Refusal> = {
  wrongAmount: { text: 'errorMessages.wrong-amount', inForm: true },
  incorrectAmount: { text: 'errorMessages.incorrect-amount', inForm: true },
  'invalid-installment-card': { text: 'errorMessages.invalid-installment-card', inForm: true },
  'invalid-card-number': { text: 'errorMessages.invalid-card-number', inForm: true },
  invalidInstallmentDetails: { text: 'errorMessages.invalid-installment-details', inForm: true },
  authorizationFailure: { text: 'errorMessages.authorization-failure' },
  invalidRequest: { text: 'errorMessages.payment-error', inForm: true },
  disallowedOption: { text: 'errorMessages.payment-error', inForm: true },
  awardAccount: { text: 'errorMessages.award-account', inForm: true },
  thereIsNotItinerary: { text: 'errorMessages.payment-error', inForm: true },
  flowNotInitialized: { text: 'errorMessages.payment-error', inForm: true },
  'payment-failure': { text: 'errorMessages.payment-error', inForm: true },
  invalidChecksum: { text: 'errorMessages.payment-error', inForm: true },
  insufficientFunds: { text: 'errorMessages.insufficient-funds', inForm: true },
  unauthorizedCard: { text: 'errorMessages.unauthorized-card' },
  invalidCard: { text: 'errorMessages.invalid-card' },
  'mercado-pago.preference-creation': { text: 'errorMessages.preference-creation-error' },
  invalidSecurityCardCode: { text: 'errorMessages.invalid-security-card-code' },
  unableToCreateCardDebt: { text: 'errorMessages.payment-error' },
  unableToRetrieveTransaction: { text: 'errorMessages.payment-error' },
};

const prefix = 'gds.booking.error.';

/** Why the airline refuses a purchase, as the traveller reads it. */
export const bookingErrorMessages: Record<string, string> = Object.fromEntries(
  Object.entries(refusals).map(([code, { text }]) => [prefix + code, translate(text) as string]),
);

export const isForForm = (code: string) =>
  Object.hasOwn(bookingErrorMessages, code) && Boolean(refusals[code.slice(prefix.length)]?.inForm);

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
