import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { channelId } from '@/config/buildConfig';
import { paymentProducts } from '@/config/payment';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import type { BookingId } from '@/screens/extras/offer/extrasTrip';
import * as bookings from '@/store/postbooking/booking/selectors';
import { getSeatsPurchaseDetails } from '@/store/postbooking/seatsPurchase/details';
import { getValidatedTotalAmountSeatsSelection } from '@/store/postbooking/seatsPurchase/selectors';
import { fetchDocumentTypes } from '@/store/shopping/catalogs/documentTypes';
import { fetchPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import { fetchPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import { getCreditCardFormValues, getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { type CardFormValues, resetPayments, updateCreditCardValues } from '@/store/shopping/payments/slice';
import { sendSeatPurchase } from '@/store/shopping/purchaseGeneration/slice';
import { fetchDocuments } from '@/store/shopping/rules/documentTypesRules';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { useBookingPurchase } from '../useBookingPurchase';
import { seats } from './seats';

const priceOf = (state: RootState) => ({
  amount: getValidatedTotalAmountSeatsSelection(state),
  currency: getSeatsPurchaseDetails(state).currency,
});

/** The ways to pay the change. */
const askForPaymentOptions = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const { amount, currency } = priceOf(getState());
  const product = paymentProducts.PAID_SEATS;
  const request = {
    paymentData: { currency, amount: amount.toFixed(2) },
    routes: bookings.getSummaryMetadataRoutes(getState()),
    channel: { code: channelId.MOBILE_QY },
    product,
  };
  return dispatch(fetchPaymentOptions(request, product, true));
};

const purchaseSeats =
  ({ reservationCode, lastName }: BookingId): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const state = getState();
    const cards = getCreditCardFormValues(state);
    return dispatch(
      sendSeatPurchase(reservationCode, lastName, priceOf(state), cards, getSelectedPaymentOptions(state)),
    );
  };

/** Pays the change of seats, at once where it costs nothing, and leads to where the answer says. */
export function useSeatsCheckout() {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { booking, isPaid, purchase } = useBookingPurchase();
  const [isFree] = useState(() => priceOf(getState()).amount === 0);

  const pay = (values?: CardFormValues) => {
    if (values) dispatch(updateCreditCardValues(values));
    return purchase({ send: purchaseSeats(booking), product: seats, isFree });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a checkout opens once
  useEffect(() => {
    trackEventAnalytics(NameEvent.PURCHASE_SEATS_PAYMENT, {
      type: TypeEvent.SCREEN_VIEW,
      flow: FlowEvent.PURCHASE_SEATS,
    });
    if (isFree) pay();
    dispatch(resetPayments());
    dispatch(askForPaymentOptions());
    dispatch(fetchDocuments(bookings.mapFlightRoutes(getState())));
    dispatch(fetchDocumentTypes());
    dispatch(fetchPaymentMethods());
  }, []);

  return { isFree, isPaid, pay, onRetry: () => dispatch(askForPaymentOptions()) };
}
