import { getNetworkError } from '@/api/failures';
import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { serverMessageCodes } from '@/config/serverMessageCodes';
import { getWarningMessagesByPriority } from '@/helpers/lists';
import { translate, translateCode } from '@/i18n/translate';
import {
  getPurchaseGenerationError,
  getPurchaseGenerationInfoMessages,
  getPurchaseGenerationWarning,
  getPurchaseStatus,
  mapBookingPurchaseData,
  type PurchaseStatus,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { isReservationNotIssued } from '../isReservationNotIssued';
import { IngenicoErrors, priorityWarnings, purchaseErrorText } from '../purchaseErrors';

/** Where the traveller goes once a purchase has ended. */
export type PurchaseEnd =
  | { to: 'confirmation' }
  /** `isReserved`: there is a booking already, and paying again would buy a second one. */
  | { to: 'form'; message: string; isReserved?: boolean }
  /** The server can't serve: its own screen says so, with the form below it. */
  | { to: 'serverDown'; message: string }
  | { to: 'sessionExpired' }
  | { to: 'refused' }
  /** The booking may be made and paid. */
  | { to: 'unknown' };

export interface PurchaseCircumstances {
  /** An unpaid reservation can be paid with another card. */
  multiplePayment: boolean;
  /** Whether the phone had a connection at the press. */
  wasConnected: boolean;
}

const formWith = (message: string): PurchaseEnd => ({ to: 'form', message });

/** Refusals that a traveller can answer in the form. */
export const refusals = new Set(
  [
    'wrongAmount',
    'incorrectAmount',
    'invalid-installment-card',
    'invalid-card-number',
    'invalidInstallmentDetails',
    'invalidRequest',
    'disallowedOption',
    'awardAccount',
    'thereIsNotItinerary',
    'flowNotInitialized',
    'payment-failure',
    'invalidChecksum',
    'insufficientFunds',
  ].map((name) => `gds.booking.error.${name}`),
);

/** No more than the last four digits, whatever the answer holds. */
const masked = (cardNumber: string) => cardNumber.replace(/\d(?=(?:\D*\d){4})/g, 'X');

export function badRequest(
  { descriptionMessage, cardNumber }: PurchaseStatus,
  multiplePayment: boolean,
): string {
  if (multiplePayment) {
    if (descriptionMessage === IngenicoErrors.invalidCards) return translate('errors.error-card-debt');
    if (descriptionMessage === IngenicoErrors.errorCardDebt && cardNumber) {
      return translate('errors.error-invalid-card')(masked(String(cardNumber)));
    }
    if (descriptionMessage === IngenicoErrors.wrongAmount) return translate('errors.wrong-total-amount');
  }
  return purchaseErrorText(descriptionMessage);
}

export const invalidPayerText = ({ validationDetails }: PurchaseStatus): string =>
  validationDetails?.GENERAL_REQUEST?.[0] === serverMessageCodes.BOOKING.ERROR.INVALID_TAX_PAYER_NUMBER
    ? translate('errors.error-tax-payer-number.description')
    : translate('errorMessages.form-payment-validation');

export function afterRefusal(reply: PurchaseStatus, multiplePayment: boolean): PurchaseEnd {
  const { errorMessage = '' } = reply;
  if (refusals.has(errorMessage)) return formWith(purchaseErrorText(errorMessage));
  if (errorMessage === 'BAD_REQUEST') return formWith(badRequest(reply, multiplePayment));
  if (errorMessage === 'VALIDATION_ERROR') return formWith(invalidPayerText(reply));
  return { to: errorMessage === SessionExpiredError.BOOKING ? 'sessionExpired' : 'refused' };
}

function afterAnswer(state: RootState, multiplePayment: boolean): PurchaseEnd {
  const { authorization, reservationCode, lastName } = mapBookingPurchaseData(state);
  const warnings = getPurchaseGenerationWarning(state);
  const isMilesBooking =
    state.searchFilters.awardBooking &&
    isReservationNotIssued(warnings, getPurchaseGenerationInfoMessages(state));
  if (isMilesBooking && reservationCode && lastName) return { to: 'confirmation' };

  const warning = getWarningMessagesByPriority(warnings, priorityWarnings);
  if (warning) {
    const isReserved =
      !multiplePayment && warning === 'gds.booking.warn.unticketedWarning' && Boolean(reservationCode);
    return { to: 'form', message: translateCode(warning), isReserved };
  }
  if (authorization?.messageCode === 'FAILURE') return formWith(purchaseErrorText(authorization.details));
  return { to: reservationCode ? 'confirmation' : 'unknown' };
}

/**
 * Whether a purchase without an answer may have reached the airline. Offline at the press, the phone may have been
 * back in time to send: the client has looked once more.
 */
export const wasSent = (state: RootState, wasConnected: boolean) => wasConnected || !getNetworkError(state);

/** Reads the outcome of the last purchase in the store. */
export function getPurchaseEnd(
  state: RootState,
  { multiplePayment, wasConnected }: PurchaseCircumstances,
): PurchaseEnd {
  const failure = getPurchaseGenerationError(state);
  if (failure && failure.status >= 500 && failure.status <= 503) {
    return { to: 'serverDown', message: translate('errors.server-purchase.description') };
  }
  const reply = getPurchaseStatus(state);
  if (!reply && !wasSent(state, wasConnected)) return formWith(translate('errors.network-error'));
  if (reply?.status === 200) return afterAnswer(state, multiplePayment);
  if (reply?.status === 400) return afterRefusal(reply, multiplePayment);
  const isRefused = reply?.status && reply.status > 400 && reply.status < 500;
  return { to: isRefused ? 'refused' : 'unknown' };
}
