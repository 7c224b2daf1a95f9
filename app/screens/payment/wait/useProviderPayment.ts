import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { MercadoPagoRefusal } from '@/api/types/purchase';
import { isMercadoPagoPayment } from '@/store/shopping/payments/selectors';
import { getPassengerLastName, mapBookingPurchaseData } from '@/store/shopping/purchaseGeneration/selectors';
import {
  fetchMercadoPagoReservation,
  isFetchingPurchaseMercadoPago,
  longestWait,
} from '@/store/shopping/purchaseMercadoPago';
import type { AppDispatch, RootState } from '@/store/types';
import { MP_ERROR_MESSAGE, MP_PAYMENT_ERRORS } from '../mercadoPago/paymentErrors';

/** The first questions follow each other quickly: most payments are confirmed by then. */
const REQUEST_INITIAL_TIME_LIMIT = 2;
const INITIAL_TIME_INTERVAL = 5_000;
const FINAL_TIME_INTERVAL = 20_000;

/** One for the whole app: two wait screens ask no more often than one. */
let timer: ReturnType<typeof setTimeout> | null = null;

/** The reservation that waits for its payment at the provider. */
export function getUnpaidReservation(state: RootState) {
  const { reservationCode, lastName: ofPurchase } = mapBookingPurchaseData(state);
  const lastName = ofPurchase || getPassengerLastName(state);
  return reservationCode && lastName ? { reservationCode, lastName } : null;
}

/** Where a failed question leads: nowhere while the provider may still confirm. */
export function afterFailure(error?: MercadoPagoRefusal | string): { errorDescription?: string } | null {
  if (typeof error !== 'object' || error?.statusCode !== 400) return null;
  const [errorDescription] = [error.description].flat();
  if (!errorDescription || errorDescription === MP_PAYMENT_ERRORS.NOT_FOUND) return null;
  return Object.hasOwn(MP_ERROR_MESSAGE, errorDescription) ? { errorDescription } : {};
}

/** Asks until the provider has confirmed or refused the payment; a payment by card has nobody to ask. */
export function useProviderPayment() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();

  useEffect(() => {
    if (timer || !isMercadoPagoPayment(getState())) return;
    const fail = (params?: object) =>
      navigation.dispatch(StackActions.replace('ErrorMercadoPagoPayment', params));
    const reservation = getUnpaidReservation(getState());
    if (!reservation) {
      fail();
      return;
    }

    const end = Date.now() + longestWait;
    let isOpen = true;
    let asked = 0;

    const askLater = () => {
      timer = setTimeout(
        ask,
        asked < REQUEST_INITIAL_TIME_LIMIT ? INITIAL_TIME_INTERVAL : FINAL_TIME_INTERVAL,
      );
    };
    const ask = async () => {
      askLater();
      if (isFetchingPurchaseMercadoPago(getState())) return;
      asked += 1;
      const { reservationCode, lastName } = reservation;
      const result = await dispatch(fetchMercadoPagoReservation(reservationCode, lastName));
      if (!isOpen) return;
      const failure = result.success ? null : afterFailure(result.error);
      if (result.success) navigation.dispatch(StackActions.replace('Purchase'));
      else if (failure) fail(failure);
      // Only after an answer: a phone that was put away has asked nothing meanwhile, and may have paid.
      else if (Date.now() > end) fail();
    };
    askLater();

    return () => {
      isOpen = false;
      if (timer) clearTimeout(timer);
      timer = null;
    };
  }, [navigation, dispatch, getState]);
}
