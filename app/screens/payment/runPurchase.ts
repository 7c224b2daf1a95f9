import { getNetworkError } from '@/api/failures';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { isConnected } from '@/platform/network';
import { resetCreditCardValues } from '@/store/shopping/payments/slice';
import {
  getPurchaseGenerationData,
  getPurchaseGenerationError,
  getPurchaseStatus,
} from '@/store/shopping/purchaseGeneration/selectors';
import { resetServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { AppThunk, RootState } from '@/store/types';
import type { Product, PurchaseEnd } from './purchaseEnd';

/** What the airline itself says. A gateway, an empty answer or somebody else's says nothing. */
function readAnswer(state: RootState, { good, refused, failed }: Product): PurchaseEnd | undefined {
  const answer = getPurchaseGenerationData(state);
  if (answer) {
    const isAirlines = answer.status === 200 && typeof answer.data === 'object' && !isEmpty(answer.data);
    return isAirlines ? good(answer.data, state) : undefined;
  }
  const reply = getPurchaseStatus(state);
  if (!reply?.status) return undefined;
  const hasFailed = Math.max(reply.status, getPurchaseGenerationError(state)?.status ?? 0) >= 500;
  if (hasFailed) return failed?.(reply);
  return reply.status === 400 ? refused(reply) : { to: 'refused' };
}

/**
 * Sends a purchase, whatever is bought, and says how it ended. Where the airline doesn't say it, the booking may be
 * made and paid. Only a phone that was offline at the press and when sending has bought nothing.
 */
export const runPurchase =
  (send: AppThunk<Promise<unknown>>, product: Product): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch, getState) => {
    const wasConnected = isConnected().catch(() => false);
    await dispatch(send);
    // Nobody reads the card again, however it ended.
    dispatch(resetCreditCardValues());
    dispatch(resetServerValidationErrors());

    const isOnline = await wasConnected;
    const state = getState();
    const hasAnswer = getPurchaseGenerationData(state) || getPurchaseGenerationError(state);
    if (!hasAnswer && !isOnline && getNetworkError(state)) {
      return { to: 'form', message: translate('errors.network-error'), isUnsent: true };
    }
    return readAnswer(state, product) ?? { to: 'unknown' };
  };
