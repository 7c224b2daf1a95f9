import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { clearAnalyticsExchangesFlowData, getAnalyticsExchangesFlow } from '@/store/analytics';
import { confirmedPurchase } from '@/store/home/userReviewApp';
import {
  getPurchaseBookingMetadata,
  getPurchaseMultiplePayments,
  getPurchaseRevenueData,
  getPurchaseTotal,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { AppThunk, RootState } from '@/store/types';

/** The card or the cards that have paid. */
function getPaymentCode(state: RootState): string | undefined {
  const codes = getPurchaseMultiplePayments(state).map(({ paymentCode }) => paymentCode);
  return codes.length > 1 ? codes.join('-') : getPurchaseRevenueData(state)?.paymentMethod;
}

/** What happens once when a change is confirmed. */
export const confirmChange = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  trackEventAnalytics(
    NameEvent.EXCHANGE_CONFIRM,
    { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: FlowEvent.EXCHANGES },
    {
      ...getAnalyticsExchangesFlow(state),
      card: getPaymentCode(state),
      country: getPurchaseBookingMetadata(state)?.pcc,
      price: getPurchaseTotal(state),
    },
  );
  dispatch(clearAnalyticsExchangesFlowData());
  dispatch(confirmedPurchase());
};
