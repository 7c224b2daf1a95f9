import type { Features } from '@/config/featureFlags';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { clearAnalyticsExchangesFlowData, getAnalyticsExchangesFlow } from '@/store/analytics';
import { confirmedPurchase } from '@/store/home/userReviewApp';
import { isMercadoPagoPayment } from '@/store/shopping/payments/selectors';
import {
  getPurchaseBookingMetadata,
  getPurchaseMultiplePayments,
  getPurchaseRevenueData,
  getPurchaseTotal,
  getPurchaseTotalMiles,
} from '@/store/shopping/purchaseGeneration/selectors';
import { getPurchaseMercadoPagoTotalPrice } from '@/store/shopping/purchaseMercadoPago';
import type { AppThunk, RootState } from '@/store/types';

/** The card or the cards that have paid. */
function getPaymentCode(state: RootState, { miles_exchange }: Features): string | null | undefined {
  const codes = getPurchaseMultiplePayments(state).map(({ paymentCode }) => paymentCode);
  const isInMiles = miles_exchange && state.searchFilters.awardBooking && getPurchaseTotalMiles(state);
  if (isInMiles) return codes[1];
  return codes.length > 1 ? codes.join('-') : getPurchaseRevenueData(state)?.paymentMethod;
}

/** What happens once when a change is confirmed. */
export const confirmChange =
  (features: Features): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const isAtProvider = isMercadoPagoPayment(state);
    trackEventAnalytics(
      NameEvent.EXCHANGE_CONFIRM,
      { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: FlowEvent.EXCHANGES },
      {
        ...getAnalyticsExchangesFlow(state),
        card: isAtProvider ? null : getPaymentCode(state, features),
        country: getPurchaseBookingMetadata(state)?.pcc,
        price: isAtProvider ? getPurchaseMercadoPagoTotalPrice(state) : getPurchaseTotal(state),
      },
    );
    dispatch(clearAnalyticsExchangesFlowData());
    dispatch(confirmedPurchase());
  };
