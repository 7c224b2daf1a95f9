import type { FlightSummaryResponse } from '@/api/types/summary';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { getPaymentOptionsRequest, getSegments } from '@/screens/search/summary/checkoutData';
import { getAnalyticsCheckoutFlow } from '@/store/analytics';
import { trackPushMessage } from '@/store/postbooking/deeplink';
import { getAncillariesSummaryTotal } from '@/store/shopping/ancillaries/generationSelectors';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getFlightSummaryData, isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { getMilesAndCurrencySelectData } from '@/store/shopping/milesAndCurrency';
import { fetchPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import { fetchPaymentOptionsOrderRules } from '@/store/shopping/paymentOptionsOrder';
import { resetPayments } from '@/store/shopping/payments/slice';
import type { AppThunk, RootState } from '@/store/types';
import { MILES_PAYMENT_OPTIONS } from '../miles/ExchangeDetail';

function trackPayment(state: RootState) {
  const type = TypeEvent.SCREEN_VIEW;
  const record = getAnalyticsCheckoutFlow(state);
  trackEventAnalytics(NameEvent.CHECKOUT_PAYMENT, { type, flow: FlowEvent.BUY }, record && { ...record });

  trackPushMessage(NameEvent.CHECKOUT_PAYMENT_PUSH, state);
  if (isFareInMiles(state)) {
    trackEventAnalytics(NameEvent.CHECKOUT_PAYMENT_MILES_EXCHANGE, {
      type,
      flow: FlowEvent.MILES_EXCHANGE,
      payment_option: getMilesAndCurrencySelectData(state)
        ? MILES_PAYMENT_OPTIONS.MILES_AND_CURRENCY
        : MILES_PAYMENT_OPTIONS.MILES,
    });
  }
}

/** The payment starts with nothing chosen. */
export const openPayment = (): AppThunk => (dispatch, getState) => {
  dispatch(resetPayments());
  dispatch(fetchPaymentOptionsOrderRules());
  trackPayment(getState());
};

/** The ways to pay could not be loaded before: the same question once more, with the extras in the price. */
export const askForPaymentOptions =
  (milesExchange: boolean): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const summary = getFlightSummaryData(state) as FlightSummaryResponse | null;
    if (!summary?.flightInformation) return;
    const segments = getSegments(summary.flightInformation.legs, getAirports(state));
    const request = getPaymentOptionsRequest(summary, segments, milesExchange && isFareInMiles(state));
    const amount = getAncillariesSummaryTotal(state) || request.paymentData.amount;
    const paymentData = { ...request.paymentData, amount };
    dispatch(fetchPaymentOptions({ ...request, paymentData }, request.product, true));
  };
