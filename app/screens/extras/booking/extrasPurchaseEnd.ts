import type { PurchaseResponse } from '@/api/types/purchase';
import { serverMessageCodes } from '@/config/serverMessageCodes';
import { wasSent } from '@/screens/payment/step/purchaseEnd';
import {
  getPurchaseGenerationData,
  getPurchaseGenerationError,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';

/**
 * How a purchase of extras ended: `unknown` when it may have been paid, `unavailable` when the airline could not
 * serve, `notSent` when the phone was offline.
 */
export type ExtrasPurchaseEnd =
  'paid' | 'refused' | 'invalidTaxPayer' | 'unavailable' | 'unknown' | 'notSent';

/** An answer that is no record comes from somebody between us and the airline. */
const isRecord = (answer?: PurchaseResponse | null) => typeof answer === 'object' && answer !== null;

export const isCardPaid = isRecord;

const milesConfirmation = 'gds.booking.info.ancillariesMTOConfirmationsuccess';
export const isPaidInMiles = (answer?: PurchaseResponse | null) =>
  isRecord(answer) && Boolean(answer?.bookingMetadata?.infoMessages?.includes(milesConfirmation));

/** Of the purchase that has just ended. */
export function getExtrasPurchaseEnd(
  state: RootState,
  isPaid: (answer?: PurchaseResponse | null) => boolean,
  wasConnected: boolean,
): ExtrasPurchaseEnd {
  const answer = getPurchaseGenerationData(state);
  if (answer) {
    if (answer.data?.authorization?.messageCode === 'FAILURE') return 'refused';
    return isPaid(answer.data) ? 'paid' : 'unknown';
  }
  const failure = getPurchaseGenerationError(state);
  if (!failure) return wasSent(state, wasConnected) ? 'unknown' : 'notSent';
  if (failure.status >= 500) return failure.status <= 503 ? 'unavailable' : 'unknown';
  const { INVALID_TAX_PAYER_NUMBER } = serverMessageCodes.BOOKING.ERROR;
  return failure.data?.errorMessage === INVALID_TAX_PAYER_NUMBER ? 'invalidTaxPayer' : 'refused';
}
