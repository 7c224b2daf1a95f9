import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { headerRight } from '@/components/navigation/headers';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch, RootState } from '@/store/types';
import { clearCheckout } from './clearCheckout';

/** Out of the checkout, which leaves nothing behind. */
export function useLeaveCheckout() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  return () => {
    dispatch(clearCheckout());
    resetCheckoutNavigator(navigation, 'Home');
  };
}

interface Cancellation {
  /** What is asked. */
  message: string;
  /** What is given up; the checkout otherwise. */
  onAccept?: () => void;
}

/** "Cancelar" in the header, which asks first: draw the dialog that it gives. */
export function useCancelButton(
  isShown = true,
  { message, onAccept }: Cancellation = { message: translate('modal.confirmation.reserve-message') },
): ReactNode {
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const dialog = useRef<ConfirmationModalHandle>(null);
  const leave = useLeaveCheckout();

  useLayoutEffect(() => {
    const button = {
      headerRightText: translate('label.cancel'),
      headerRightOnPress: () => {
        // Who leaves while a purchase is under way never hears of it, and may pay again.
        if (!isFetchingPurchaseGeneration(getState())) dialog.current?.showModal();
      },
      color: theme.colors.white,
    };
    navigation.setOptions({ headerRight: () => (isShown ? headerRight(button) : null) });
  }, [navigation, getState, isShown]);

  return (
    <ConfirmationModal ref={dialog} message={message} onAccept={onAccept ?? leave} navigation={navigation} />
  );
}
