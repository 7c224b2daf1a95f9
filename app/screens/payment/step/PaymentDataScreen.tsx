import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useSelector } from 'react-redux';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { StepBar } from '@/components/StepBar';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { isFetchingAncillariesGeneration } from '@/store/shopping/ancillaries/generationSelectors';
import { getPaymentOptions, isFetchingPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { isFetchingPaymentOptionsOrderRules } from '@/store/shopping/paymentOptionsOrder';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { PaymentScrollView } from '../chooser/PaymentScrollView';
import { PaymentDetailsCollapsible } from '../PaymentDetailsCollapsible';
import type { PaymentRoutes } from '../routes';
import { UntilPaid } from '../UntilPaid';
import { useCancelButton, useLeaveCheckout } from '../useCancelButton';
import { useHeldReservation } from './useHeldReservation';
import { usePayment } from './usePayment';

/** Extras that were sent a moment ago change the price, and with it what a chosen card would pay. */
const isPriceChanging = (state: RootState) =>
  isFetchingAncillariesGeneration(state) ||
  (isFetchingPaymentOptions(state) && getPaymentOptions(state) !== null);

/** How the trip is paid: the second step of the checkout. */
export function PaymentDataScreen({ route }: NativeStackScreenProps<PaymentRoutes, 'PaymentData'>) {
  const navigation = useNavigation();
  const { pay, isReserved, askAgain } = usePayment();
  const isLoading = [
    useSelector(isFetchingPurchaseGeneration),
    useSelector(isFetchingPaymentOptionsOrderRules),
    useSelector(isPriceChanging),
  ].some(Boolean);

  // With a reservation made there is nothing to go back to: a second purchase would book a second trip.
  const leave = useLeaveCheckout();
  // The next card pays the reservation as it was made: passengers and extras can't be changed any more.
  const isHeld = useHeldReservation();
  const stepBack = isHeld ? null : navigation.goBack;
  const onBack = isReserved ? leave : stepBack;
  useHeader(translate('label.reserve'), {
    blue: true,
    onBack,
    icon: isReserved ? IconNames.Home : undefined,
  });
  useHardwareBack(onBack ?? noop);
  const cancelDialog = useCancelButton(!isReserved);

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={isLoading} shouldNotBlockOnError>
      {cancelDialog}
      <PaymentDetailsCollapsible />
      <StepBar stepNumber={2} steps={3} />
      <UntilPaid errorMessage={route.params?.errorMessage} isPaid={isReserved} onLeave={leave}>
        <PaymentScrollView onSubmit={pay} onRetry={askAgain} />
      </UntilPaid>
    </ScreenWithLoader>
  );
}
