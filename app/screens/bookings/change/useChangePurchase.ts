import { StackActions, useNavigation } from '@react-navigation/native';
import { useDispatch, useStore } from 'react-redux';
import { getServerError, setServerError } from '@/api/failures';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import type { PurchaseEnd } from '@/screens/payment/step/purchaseEnd';
import { runPurchase } from '@/screens/payment/step/runPurchase';
import { resetPayments } from '@/store/shopping/payments/slice';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';

interface Purchase {
  send: AppThunk<Promise<void>>;
  getEnd: (state: RootState, wasConnected: boolean) => PurchaseEnd;
  /** Back on the form, with what the traveller can answer there. */
  onForm?: (end: Extract<PurchaseEnd, { to: 'form' }>) => void;
  exchangesWithoutCharge?: boolean;
}

/**
 * Sends a change, and leads to how it ended: nobody else does. No step of it brings a traveller back who has gone
 * to another tab meanwhile.
 */
export function useChangePurchase() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isOpen = useIsOpen();

  /** In place of the wait screen, which has no way out. */
  const goOnTo = (name: string, params?: object) => navigation.dispatch(StackActions.replace(name, params));

  return async ({ send, getEnd, onForm, exchangesWithoutCharge }: Purchase) => {
    if (isFetchingPurchaseGeneration(getState())) return;
    navigation.navigate('PaymentLoader', { exchangesWithoutCharge });
    const wasConnected = await dispatch(runPurchase(send));
    const end = getEnd(getState(), wasConnected);
    if (!isOpen()) return;
    if (getServerError(getState())) {
      // The screen over the tabs knows only that the server is down; the one of this purchase says what to do.
      dispatch(setServerError(false));
      navigation.navigate('BottomTabsNavigation');
    }

    if (end.to === 'form' && onForm) onForm(end);
    else if (end.to === 'confirmation') goOnTo('Confirm');
    else if (end.to === 'sessionExpired') goOnTo('SessionExpiredError', { exchangesFlow: true });
    else {
      dispatch(resetPayments());
      goOnTo('ServerError', { isPurchaseUnknown: end.to === 'unknown' });
    }
  };
}
