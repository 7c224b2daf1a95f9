import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useSwipeBack } from '@/components/navigation/useSwipeBack';
import type { Product } from '@/screens/payment/purchaseEnd';
import { runPurchase } from '@/screens/payment/runPurchase';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import type { BookingId } from '../offer/extrasTrip';

/**
 * Pays extras, and leads to how it ended. Nobody leaves while a purchase is under way: they would never hear of it,
 * and might pay again.
 */
export function useExtrasPurchase(
  { reservationCode, lastName }: BookingId,
  onError: (message: string) => void,
) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isPaying = useSelector(isFetchingPurchaseGeneration);

  const unlessPaying = (leave: () => void) => () => {
    if (!isFetchingPurchaseGeneration(getState())) leave();
  };
  useHardwareBack(unlessPaying(navigation.goBack));
  useSwipeBack(!isPaying);

  const pay = async (purchase: AppThunk<Promise<void>>, product: Product) => {
    if (isFetchingPurchaseGeneration(getState())) return undefined;
    const end = await dispatch(runPurchase(purchase, product));
    if (end.to === 'form') onError(end.message);
    else if (end.to === 'confirmation')
      navigation.navigate('AncillariesPurchaseConfirmation', { reservationCode, lastName });
    else navigation.navigate('ServerError', { isPurchaseUnknown: end.to === 'unknown' });
    return end;
  };

  return { isPaying, unlessPaying, pay };
}
