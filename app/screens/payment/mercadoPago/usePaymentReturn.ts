import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import { getHost, HOST } from '@/config/appLinks';
import { noop } from '@/helpers/noop';
import { onForeground } from '@/platform/appState';
import { closeInAppBrowser } from '@/platform/browser';
import { onIncomingUrl } from '@/platform/links';
import { getBookingReservationCode, getBookingStatus } from '@/store/postbooking/booking/selectors';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { updateMercadoPagoOption } from '@/store/shopping/payments/slice';
import { mapBookingPurchaseData } from '@/store/shopping/purchaseGeneration/selectors';
import {
  fetchMercadoPagoReservation,
  isFetchingPurchaseMercadoPago,
  resetPurchaseMercadoPago,
} from '@/store/shopping/purchaseMercadoPago';
import type { AppDispatch, RootState } from '@/store/types';
import { afterFailure, getUnpaidReservation } from '../wait/useProviderPayment';

/** My trips keep their booking in the same place: only the one that was just made counts here. */
const isPaid = (state: RootState) =>
  getBookingStatus(state) === 'CONFIRMED' &&
  getBookingReservationCode(state) === mapBookingPurchaseData(state).reservationCode;

const openWaitScreen = CommonActions.navigate('Payments', { screen: 'PaymentLoader' });

/** From the provider's page back to the app, on whatever way: the airline is asked what became of the payment. */
export function usePaymentReturn() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isOpen = useIsOpen();

  const isConfirmed = useSelector(isPaid);
  useEffect(() => {
    if (isConfirmed) navigation.dispatch(StackActions.replace('Purchase'));
  }, [isConfirmed, navigation]);

  const refresh = async () => {
    closeInAppBrowser().catch(noop);
    const reservation = getUnpaidReservation(getState());
    if (!reservation || isFetchingPurchaseMercadoPago(getState())) return;
    const { reservationCode, lastName } = reservation;
    const reading = dispatch(fetchBooking(reservationCode, lastName));
    const result = await dispatch(fetchMercadoPagoReservation(reservationCode, lastName));
    await reading;
    if (!isOpen() || isPaid(getState())) return;
    if (result.success) {
      // The tickets are issued with the confirmation: the booking was read too early.
      await dispatch(fetchBooking(reservationCode, lastName));
      // The payment is confirmed all the same: the wait screen opens what was bought.
      if (isOpen() && !isPaid(getState())) navigation.dispatch(openWaitScreen);
      return;
    }
    // Only a refusal ends the payment: after a lost answer the traveller can still pay.
    const isRefused = typeof result.error === 'object' && result.error.statusCode === 400;
    const params = isRefused && afterFailure(result.error);
    if (!params) return;
    navigation.dispatch(CommonActions.navigate('Payments', { screen: 'ErrorMercadoPagoPayment', params }));
  };
  const latest = useRef(refresh);
  latest.current = refresh;

  useEffect(() => {
    dispatch(updateMercadoPagoOption(true));
    dispatch(resetPurchaseMercadoPago());
    // Any app can open this address: it only says that it is time to ask.
    const endLinks = onIncomingUrl(({ url }) => {
      if (getHost(url) !== HOST.MP_SUCCESS) return;
      navigation.dispatch(openWaitScreen);
    });
    const endForeground = onForeground(() => latest.current());
    return () => {
      endLinks();
      endForeground();
    };
  }, [dispatch, navigation]);

  return refresh;
}
