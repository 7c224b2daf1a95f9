import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useDispatch, useSelector } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { clearSelectionState } from '@/store/postbooking/seatsPurchase/selection';
import { isFetchingPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import { isFetchingDocumentTypesRules } from '@/store/shopping/rules/documentTypesRules';
import { isFetchingPassengerDataRules } from '@/store/shopping/rules/passengerDataRules';
import { isFetchingSpecialPreferencesRules } from '@/store/shopping/rules/specialPreferencesRules';
import type { RootState } from '@/store/types';
import { BookingPayment } from '../BookingPayment';
import type { SeatsPurchaseRoutes } from './routes';
import { SeatsPurchaseDetailsCollapsible } from './SeatsPurchaseDetailsCollapsible';
import { useSeatsCheckout } from './useSeatsCheckout';

const isWaiting = (state: RootState) =>
  [
    isFetchingPaymentOptions,
    isFetchingDocumentTypesRules,
    isFetchingSpecialPreferencesRules,
    isFetchingPassengerDataRules,
    isFetchingPurchaseGeneration,
    ({ paymentMethods }: RootState) => paymentMethods.isFetching,
  ].some((isFetching) => isFetching(state));

/** The chosen seats are paid by card. */
export function CheckoutScreen({
  route: { params },
}: NativeStackScreenProps<SeatsPurchaseRoutes, 'Checkout'>) {
  const dispatch = useDispatch();
  const { isFree, isPaid, pay, onRetry } = useSeatsCheckout();

  useHeader(translate('label.checkout'), { blue: true, onBack: null });

  return (
    <ScreenWithLoader
      bottom
      color={theme.colors.white}
      isLoading={useSelector(isWaiting)}
      shouldNotBlockOnError
    >
      {!isFree && (
        <>
          <SeatsPurchaseDetailsCollapsible isCheckout />
          <BookingPayment
            errorMessage={params?.errorMessage}
            isPaid={isPaid}
            onSubmit={pay}
            onRetry={onRetry}
            cancelMessage={translate('seats-purchase.checkout.cancel-modal')}
            onCancel={() => dispatch(clearSelectionState())}
          />
        </>
      )}
    </ScreenWithLoader>
  );
}
