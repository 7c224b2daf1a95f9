import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { ServerErrorParams } from '@/components/errors/ServerErrorScreen';
import { useFeatures } from '@/components/FeatureFlags';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import { getLoyaltyLoginMilesToken } from '@/store/postbooking/loyalty/login';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { type CardFormValues, resetPayments } from '@/store/shopping/payments/slice';
import { getReservedCode, isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import { resetServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { AppDispatch, RootState } from '@/store/types';
import { clearCheckout } from '../clearCheckout';
import { formWith, type PurchaseEnd } from '../purchaseEnd';
import { purchaseErrorText } from '../purchaseErrors';
import { runPurchase } from '../runPurchase';
import { askForPaymentOptions, openPayment } from './openPayment';
import { payBooking } from './payBooking';
import { trip } from './trip';

/** The checkout's own error screen, by its stack: other tabs have a "ServerError" too. */
const openServerError = (params?: ServerErrorParams) =>
  CommonActions.navigate('Passengers', { screen: 'ServerError', params });

/** A trip that is not bought, or may be, however it was to be paid: what its checkout leaves, and where it leads. */
export function useFailedPayment() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  return (end: PurchaseEnd) => {
    if (end.to === 'unknown') {
      dispatch(clearCheckout());
      navigation.dispatch(openServerError({ isPurchaseUnknown: true }));
    }
    if (end.to === 'sessionExpired' || end.to === 'refused') dispatch(resetPayments());
    if (end.to === 'refused') navigation.dispatch(openServerError());
    if (end.to === 'sessionExpired') {
      dispatch(endMemberSession());
      navigation.navigate('SessionExpiredError');
    }
  };
}

/** Pays, and leads to where the answer says. */
export function usePayment() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { multiple_payment: multiplePayment, miles_exchange } = useFeatures();
  const [isReserved, setReserved] = useState(false);
  const isOpen = useIsOpen();
  const fail = useFailedPayment();
  /** In whose name a fare in miles is priced. */
  const [member] = useState(() => getLoyaltyLoginMilesToken(getState()));

  useEffect(() => {
    dispatch(openPayment());
  }, [dispatch]);

  // Another way to pay: what was wrong with the last one is no longer of interest.
  const selections = useSelector(getSelectedPaymentOptions);
  const shown = useRef(selections);
  useEffect(() => {
    if (shown.current === selections) return;
    shown.current = selections;
    dispatch(resetServerValidationErrors());
    navigation.setParams({ errorMessage: null });
  }, [selections, navigation, dispatch]);

  const goOn = (end: PurchaseEnd) => {
    if (end.to === 'confirmation') {
      dispatch(resetPayments());
      navigation.dispatch(StackActions.replace('Purchase'));
      return;
    }
    // First the wait screen goes: it has no way out, and every road back leads past it.
    navigation.dispatch(StackActions.popToTop());
    if (end.to === 'form') {
      navigation.setParams({ errorMessage: end.message });
      setReserved(Boolean(end.isReserved));
    }
    fail(end);
  };

  const pay = async (values: CardFormValues | CardFormValues[]) => {
    if (isFetchingPurchaseGeneration(getState())) return undefined;
    // Signed out in another tab: nobody else's miles pay the trip.
    const isTheirs = member !== undefined && getLoyaltyLoginMilesToken(getState()) === member;
    if (isFareInMiles(getState()) && !isTheirs) {
      fail({ to: 'sessionExpired' });
      return undefined;
    }
    navigation.navigate('PaymentLoader');
    const answer = await dispatch(runPurchase(payBooking(values, multiplePayment), trip(multiplePayment)));
    // The error screen leads back to the passengers: a reservation that another card can pay is kept as it was made.
    const isHeld = multiplePayment && Boolean(getReservedCode(getState()));
    const end = answer.to === 'refused' && isHeld ? formWith(purchaseErrorText()) : answer;
    if (isOpen()) goOn(end);
    return end;
  };

  return { pay, isReserved, askAgain: () => dispatch(askForPaymentOptions(miles_exchange)) };
}
