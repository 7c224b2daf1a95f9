import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import { translate } from '@/i18n/translate';
import { formWith, type Product, type PurchaseEnd } from '@/screens/payment/purchaseEnd';
import type { PaymentRoutes } from '@/screens/payment/routes';
import { runPurchase } from '@/screens/payment/runPurchase';
import { getBookingPassengersData, getBookingReservationCode } from '@/store/postbooking/booking/selectors';
import { resetPayments } from '@/store/shopping/payments/slice';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { useOwnBooking } from './booking/useOwnBooking';
import { useHandedOver } from './useOwnHandOver';

interface Purchase {
  send: AppThunk<Promise<void>>;
  product: Product;
  /** It costs nothing: there is no form to come back to. */
  isFree?: boolean;
  /** What the wait screen is told. */
  waiting?: PaymentRoutes['PaymentLoader'];
}

/**
 * Changes a booking, its flights or its seats, and leads to how it ended: nobody else does. No step of it brings a
 * traveller back who has gone to another tab meanwhile.
 */
export function useBookingPurchase() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isOpen = useIsOpen();
  // Its flights and passengers are shown beside the price.
  const handedOver = useHandedOver();
  useOwnBooking(handedOver);
  /** What is paid belongs to this booking, whichever one another tab reads meanwhile. */
  const [booking] = useState(() => {
    const state = getState();
    return {
      reservationCode: getBookingReservationCode(state) ?? handedOver?.pnr ?? '',
      lastName: getBookingPassengersData(state)[0]?.lastName ?? handedOver?.lastName ?? '',
    };
  });
  /** The change is made and paid: paying again would buy it a second time. */
  const [isPaid, setPaid] = useState(false);

  /** In place of the wait screen, which has no way out. */
  const goOnTo = (name: string, params?: object) => navigation.dispatch(StackActions.replace(name, params));

  const goOn = (end: PurchaseEnd, isFree: boolean) => {
    if (end.to === 'form' && !isFree) {
      setPaid(Boolean(end.isReserved));
      navigation.dispatch(StackActions.popTo('Checkout', { errorMessage: end.message }));
    } else if (end.to === 'confirmation') goOnTo('Confirm');
    else if (end.to === 'notIssued') goOnTo('ErrorPayment');
    else if (end.to === 'sessionExpired') goOnTo('SessionExpiredError', { exchangesFlow: true });
    else {
      dispatch(resetPayments());
      goOnTo('ServerError', { isPurchaseUnknown: end.to === 'unknown' });
    }
  };

  const purchase = async ({ send, product, isFree = false, waiting }: Purchase) => {
    if (isFetchingPurchaseGeneration(getState())) {
      // A second press finds the wait screen in front. Whoever has to wait for another purchase is told.
      if (navigation.isFocused()) goOn(formWith(translate('errors.server.description')), isFree);
      return undefined;
    }
    navigation.navigate('PaymentLoader', waiting);
    const end = await dispatch(runPurchase(send, product));
    if (isOpen()) goOn(end, isFree);
    return end;
  };

  return { booking, isPaid, purchase };
}
