import { CommonActions, StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { setServerError } from '@/api/failures';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import { channelId } from '@/config/buildConfig';
import { paymentProducts } from '@/config/payment';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { runPurchase } from '@/screens/payment/step/runPurchase';
import * as bookings from '@/store/postbooking/booking/selectors';
import { getBookingPassengersData, getBookingReservationCode } from '@/store/postbooking/booking/selectors';
import { getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { getSeatsPurchaseDetails } from '@/store/postbooking/seatsPurchase/details';
import { getValidatedTotalAmountSeatsSelection } from '@/store/postbooking/seatsPurchase/selectors';
import { fetchDocumentTypes } from '@/store/shopping/catalogs/documentTypes';
import { fetchPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import { fetchPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import { getCreditCardFormValues, getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { type CardFormValues, resetPayments, updateCreditCardValues } from '@/store/shopping/payments/slice';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import { sendSeatPurchase } from '@/store/shopping/purchaseGeneration/slice';
import { fetchDocuments } from '@/store/shopping/rules/documentTypesRules';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { getSeatsPurchaseEnd, type SeatsPurchaseEnd } from './seatsPurchaseEnd';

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

const purchaseSeats = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const state = getState();
  const [handedOver] = getParamsData(state);
  return dispatch(
    sendSeatPurchase(
      getBookingReservationCode(state) ?? handedOver?.pnr ?? '',
      getBookingPassengersData(state)[0]?.lastName ?? handedOver?.lastName ?? '',
      priceOf(state),
      getCreditCardFormValues(state),
      getSelectedPaymentOptions(state),
    ),
  );
};

/** What the checkout of a trip in another tab leaves is none of the ways to pay these seats: they are asked for again. */
function useOwnPaymentOptions() {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const own = useRef<unknown>(undefined);

  const ask = useCallback(async () => {
    own.current = undefined;
    dispatch(resetPayments());
    await dispatch(askForPaymentOptions());
    own.current = getState().paymentOptions.data;
  }, [dispatch, getState]);

  useFocusEffect(
    useCallback(() => {
      if (own.current !== undefined && own.current !== getState().paymentOptions.data) ask();
    }, [ask, getState]),
  );
  return ask;
}

/** Pays the change of seats, at once where it costs nothing, and leads to where the answer says. */
export function useSeatsCheckout() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [isPaid, setPaid] = useState(false);
  const isOpen = useIsOpen();
  const askForOptions = useOwnPaymentOptions();
  const [isFree] = useState(() => priceOf(getState()).amount === 0);

  const goOn = (end: SeatsPurchaseEnd) => {
    const { to } = end;
    if (to === 'Checkout') setPaid(Boolean(end.isPaid));
    if (to === 'ServerError') dispatch(resetPayments());
    const params =
      to === 'Checkout'
        ? { errorMessage: end.message }
        : to === 'ServerError'
          ? { isPurchaseUnknown: end.isPurchaseUnknown }
          : undefined;
    // In place of the wait screen: it has no way out, and nothing may lead back to it.
    navigation.dispatch(StackActions.popTo(to, params));
    // The general error screen has nothing to say that this one doesn't know better: going there closes it. Another
    // tab, where a tapped message has led meanwhile, keeps its place.
    dispatch(setServerError(false));
    const tabs = navigation.getParent()?.getParent()?.getState();
    if (!tabs || tabs.routes[tabs.index]?.name === 'MyBookings') {
      navigation.dispatch(CommonActions.navigate(to, params));
    }
  };

  const pay = async (values?: CardFormValues) => {
    if (isFetchingPurchaseGeneration(getState())) {
      // Seats without a price have no button to press again.
      if (isFree) goOn({ to: 'ServerError', isPurchaseUnknown: false });
      return;
    }
    navigation.navigate('PaymentLoader');
    if (values) dispatch(updateCreditCardValues(values));
    const wasConnected = await dispatch(runPurchase(purchaseSeats()));
    const end = getSeatsPurchaseEnd(getState(), { isFree, wasConnected });
    if (isOpen()) goOn(end);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a checkout opens once
  useEffect(() => {
    trackEventAnalytics(NameEvent.PURCHASE_SEATS_PAYMENT, {
      type: TypeEvent.SCREEN_VIEW,
      flow: FlowEvent.PURCHASE_SEATS,
    });
    if (isFree) pay();
    askForOptions();
    dispatch(fetchDocuments(bookings.mapFlightRoutes(getState())));
    dispatch(fetchDocumentTypes());
    dispatch(fetchPaymentMethods());
  }, []);

  return { isFree, isPaid, pay, onRetry: askForOptions };
}
