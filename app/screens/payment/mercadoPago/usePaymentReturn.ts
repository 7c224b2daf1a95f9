import { CommonActions, StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { isPurchaseOpen } from '@/components/navigation/afterPurchase';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import { getHost, HOST } from '@/config/appLinks';
import { noop } from '@/helpers/noop';
import { onForeground } from '@/platform/appState';
import { closeInAppBrowser } from '@/platform/browser';
import { onIncomingUrl } from '@/platform/links';
import { ifConnected } from '@/platform/network';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { updateMercadoPagoOption } from '@/store/shopping/payments/slice';
import {
  fetchMercadoPagoReservation,
  isFetchingPurchaseMercadoPago,
  isPaidAtProvider,
  resetPurchaseMercadoPago,
} from '@/store/shopping/purchaseMercadoPago';
import type { AppDispatch, RootState } from '@/store/types';
import { afterFailure, getUnpaidReservation } from '../wait/useProviderPayment';

/** From the provider's page back to the app, on whatever way: the airline is asked what became of the payment. */
export function usePaymentReturn() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isOpen = useIsOpen();

  const isConfirmed = useSelector(isPaidAtProvider);
  useEffect(() => {
    if (isConfirmed) navigation.dispatch(StackActions.replace('Purchase'));
  }, [isConfirmed, navigation]);

  /** Nobody is called away from a payment in my trips: the next return to the app asks again. */
  const lead = useCallback(
    (screen: 'PaymentLoader' | 'ErrorMercadoPagoPayment', params?: object) => {
      const state = getState();
      if (state.purchaseGeneration.isFetching || isPurchaseOpen(state, 'MyBookings')) return;
      navigation.dispatch(CommonActions.navigate('Payments', { screen, params }));
    },
    [navigation, getState],
  );

  const refresh = async () => {
    const reservation = getUnpaidReservation(getState());
    if (!reservation || isFetchingPurchaseMercadoPago(getState())) return;
    const { reservationCode, lastName } = reservation;
    const reading = dispatch(fetchBooking(reservationCode, lastName, { isQuiet: true }));
    const result = await dispatch(fetchMercadoPagoReservation(reservationCode, lastName));
    await reading;
    if (!isOpen() || isPaidAtProvider(getState())) return;
    if (result.success) {
      // The tickets are issued with the confirmation: the booking was read too early.
      await dispatch(fetchBooking(reservationCode, lastName, { isQuiet: true }));
      // The payment is confirmed all the same: the wait screen opens what was bought.
      if (isOpen() && !isPaidAtProvider(getState())) lead('PaymentLoader');
      return;
    }
    const params = afterFailure(result.error);
    if (params) lead('ErrorMercadoPagoPayment', params);
  };
  const latest = useRef(refresh);
  latest.current = refresh;

  // Offline nobody could be asked: whoever has left that error behind may have paid, and must not pay again.
  const isInFront = useIsFocused();
  const wasInFront = useRef(isInFront);
  useEffect(() => {
    if (isInFront && !wasInFront.current) ifConnected(() => latest.current());
    wasInFront.current = isInFront;
  }, [isInFront]);

  useEffect(() => {
    dispatch(updateMercadoPagoOption(true));
    dispatch(resetPurchaseMercadoPago());
    // Any app can open this address: it only says that it is time to ask.
    const endLinks = onIncomingUrl(({ url }) => {
      if (getHost(url) !== HOST.MP_SUCCESS) return;
      lead('PaymentLoader');
    });
    const endForeground = onForeground(() => latest.current());
    return () => {
      // Not before: on an iPhone the page would be gone for whoever only went to look for a code.
      closeInAppBrowser().catch(noop);
      endLinks();
      endForeground();
    };
  }, [dispatch, lead]);

  return refresh;
}
