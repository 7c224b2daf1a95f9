import { getWarningMessagesByPriority } from '@/helpers/lists';
import { translate, translateCode } from '@/i18n/translate';
import { priorityWarnings, purchaseErrorText } from '@/screens/payment/purchaseErrors';
import { badRequest, invalidPayerText, refusals, wasSent } from '@/screens/payment/step/purchaseEnd';
import {
  getPurchaseData,
  getPurchaseGenerationError,
  getPurchaseGenerationWarning,
  getPurchaseStatus,
  type PurchaseStatus,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';

/** Where the traveller goes once the seats are paid, or not. */
export type SeatsPurchaseEnd =
  | { to: 'Confirm' }
  /** `isPaid`: only the ticket is missing, and nothing may be paid a second time. */
  | { to: 'Checkout'; message: string; isPaid?: boolean }
  | { to: 'ServerError'; isPurchaseUnknown: boolean }
  | { to: 'ErrorPayment' };

const refused: SeatsPurchaseEnd = { to: 'ServerError', isPurchaseUnknown: false };
const unknown: SeatsPurchaseEnd = { to: 'ServerError', isPurchaseUnknown: true };
const checkout = (message: string): SeatsPurchaseEnd => ({ to: 'Checkout', message });

function afterAnswer(state: RootState): SeatsPurchaseEnd {
  const warning = getWarningMessagesByPriority(getPurchaseGenerationWarning(state), priorityWarnings);
  if (warning) {
    const isPaid = warning === 'gds.booking.warn.unticketedWarning';
    return { to: 'Checkout', message: translateCode(warning), isPaid };
  }
  const { success, authorization } = getPurchaseData(state) ?? {};
  if (success) return { to: 'Confirm' };
  return authorization?.messageCode === 'FAILURE'
    ? checkout(purchaseErrorText(authorization.details))
    : unknown;
}

function afterRefusal(reply: PurchaseStatus): SeatsPurchaseEnd {
  const { errorMessage, descriptionMessage } = reply;
  const isInvalid = errorMessage === 'VALIDATION_ERROR';
  const key = (!isInvalid && errorMessage) || descriptionMessage || errorMessage || '';
  if (refusals.has(key)) return checkout(purchaseErrorText(key));
  if (key === 'BAD_REQUEST') return checkout(badRequest(reply, true));
  return key === 'VALIDATION_ERROR' ? checkout(invalidPayerText(reply)) : refused;
}

const notIssued = ['gds.booking.error.void-emd', 'gds.booking.error.issue-emd'];
const notCharged = [
  'gds.booking.error.unableToCreateCardDebt',
  'gds.booking.error.unableToRetrieveTransaction',
];

function afterFailure({ errorMessage, descriptionMessage }: PurchaseStatus): SeatsPurchaseEnd {
  // Whatever a server in trouble writes, nobody may be left on the wait screen.
  const story = String(descriptionMessage ?? '');
  const isAbout = (codes: string[]) =>
    errorMessage === 'INTERNAL_SERVER_ERROR' && codes.some((code) => story.startsWith(code));
  if (isAbout(notIssued)) return { to: 'ErrorPayment' };
  return isAbout(notCharged) ? checkout(purchaseErrorText(story)) : unknown;
}

function endOf(state: RootState, wasConnected: boolean): SeatsPurchaseEnd {
  const reply = getPurchaseStatus(state);
  const status = reply?.status ?? getPurchaseGenerationError(state)?.status;
  if (!status) {
    return wasSent(state, wasConnected) ? unknown : checkout(translate('errors.network-error'));
  }
  if (status === 200) return afterAnswer(state);
  if (status === 400) return afterRefusal(reply ?? {});
  if (status === 500) return afterFailure(reply ?? {});
  return status > 400 && status < 500 ? refused : unknown;
}

/** Reads the outcome of the last purchase. Seats that cost nothing have no form to come back to. */
export function getSeatsPurchaseEnd(
  state: RootState,
  { isFree, wasConnected }: { isFree: boolean; wasConnected: boolean },
): SeatsPurchaseEnd {
  const end = endOf(state, wasConnected);
  return isFree && end.to === 'Checkout' ? refused : end;
}
