import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { checkArraysMatching, getWarningMessagesByPriority } from '@/helpers/lists';
import { translate, translateCode } from '@/i18n/translate';
import {
  flightExchangeConfirmationSuccessMessage,
  priorityWarnings,
  purchaseErrorText,
} from '@/screens/payment/purchaseErrors';
import { afterRefusal, type PurchaseEnd, wasSent } from '@/screens/payment/step/purchaseEnd';
import {
  getPurchaseGenerationData,
  getPurchaseGenerationError,
  getPurchaseGenerationInfoMessages,
  getPurchaseGenerationWarning,
  getPurchaseStatus,
  mapBookingPurchaseData,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';

const unknown: PurchaseEnd = { to: 'unknown' };
const refused: PurchaseEnd = { to: 'refused' };

function afterAnswer(state: RootState): PurchaseEnd {
  const infoMessages = [...(getPurchaseGenerationInfoMessages(state) ?? [])];
  if (checkArraysMatching(infoMessages, [flightExchangeConfirmationSuccessMessage])) {
    return { to: 'confirmation' };
  }
  const warning = getWarningMessagesByPriority(getPurchaseGenerationWarning(state), priorityWarnings);
  if (warning) {
    // It is paid, and only the tickets are missing: no card is asked for again.
    const isReserved = warning === 'gds.booking.warn.unticketedWarning';
    return { to: 'form', message: translateCode(warning), isReserved };
  }
  const { authorization, reservationCode } = mapBookingPurchaseData(state);
  if (authorization?.messageCode === 'FAILURE') {
    return { to: 'form', message: purchaseErrorText(authorization.details) };
  }
  return reservationCode ? { to: 'confirmation' } : unknown;
}

/** The server has failed, as the answer or its text says: the change may be made. */
const isServerFailure = (state: RootState) =>
  [getPurchaseGenerationError(state), getPurchaseStatus(state)].some((reply) => Number(reply?.status) >= 500);

/** How the change that was just sent has ended, with no answer at all too: then nobody knows. */
export function getPaidChangeEnd(state: RootState, wasConnected: boolean): PurchaseEnd {
  const answer = getPurchaseGenerationData(state);
  if (answer) return answer.status === 200 ? afterAnswer(state) : unknown;
  const failure = getPurchaseGenerationError(state);
  if (!failure) {
    return wasSent(state, wasConnected)
      ? unknown
      : { to: 'form', message: translate('errors.network-error') };
  }
  if (isServerFailure(state)) return unknown;
  const reply = getPurchaseStatus(state);
  return reply?.status === 400 ? afterRefusal(reply, true) : refused;
}

/** The same for a change that costs nothing: there is no form to go back to. */
export function getFreeChangeEnd(state: RootState, wasConnected: boolean): PurchaseEnd {
  const answer = getPurchaseGenerationData(state);
  if (answer?.status === 200 && answer.data?.reservationCode) return { to: 'confirmation' };
  const failure = getPurchaseGenerationError(state);
  if (getPurchaseStatus(state)?.errorMessage === SessionExpiredError.BOOKING) return { to: 'sessionExpired' };
  const isKnown = failure ? !isServerFailure(state) : !answer && !wasSent(state, wasConnected);
  return isKnown ? refused : unknown;
}
