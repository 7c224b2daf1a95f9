import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { PurchaseResponse } from '@/api/types/purchase';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { translate } from '@/i18n/translate';
import { isConnected } from '@/platform/network';
import { getAncillariesSummary } from '@/store/shopping/ancillaries/generationSelectors';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { getExtrasPurchaseEnd } from './extrasPurchaseEnd';
import { useSwipeBack } from './useSwipeBack';

/**
 * Pays extras, and leads to how it ended. Nobody leaves while a purchase is under way: they would never hear of it,
 * and might pay again.
 */
export function useExtrasPurchase(onError: (message: string) => void) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isPaying = useSelector(isFetchingPurchaseGeneration);

  const unlessPaying = (leave: () => void) => () => {
    if (!isFetchingPurchaseGeneration(getState())) leave();
  };
  useHardwareBack(unlessPaying(navigation.goBack));
  useSwipeBack(!isPaying);

  const [reservationCode] = useState(() => getState().ancillariesGeneration.reservationCode);
  useFocusEffect(
    useCallback(() => {
      // A purchase in the other tab has its extras in the same place of the store: these are chosen anew.
      const isOfAnotherTrip = getState().ancillariesGeneration.reservationCode !== reservationCode;
      if (isOfAnotherTrip || !getAncillariesSummary(getState())) navigation.navigate('AncillariesBooking');
    }, [navigation, getState, reservationCode]),
  );

  const pay = async (
    purchase: AppThunk<Promise<void>>,
    isPaid: (answer?: PurchaseResponse | null) => boolean,
  ) => {
    if (isFetchingPurchaseGeneration(getState())) return;
    const wasConnected = isConnected().catch(() => false);
    await dispatch(purchase);
    const end = getExtrasPurchaseEnd(getState(), isPaid, await wasConnected);
    if (end === 'paid') navigation.navigate('AncillariesPurchaseConfirmation');
    if (end === 'refused') navigation.navigate('ServerError');
    if (end === 'unknown') navigation.navigate('ServerError', { isPurchaseUnknown: true });
    if (end === 'unavailable') onError(translate('errors.server-purchase.description'));
    if (end === 'invalidTaxPayer') onError(translate('errors.error-tax-payer-number.description'));
  };

  return { isPaying, unlessPaying, pay };
}
