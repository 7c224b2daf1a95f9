import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { resetAncillariesNavigator } from '@/components/navigation/resets';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { paymentProducts } from '@/config/payment';
import { translate } from '@/i18n/translate';
import { PurchaseDetailsCollapsible } from '@/screens/payment/details/PurchaseDetailsCollapsible';
import { PaymentScroll } from '@/screens/payment/PaymentScroll';
import { SimplePaymentOptions } from '@/screens/payment/SimplePaymentOptions';
import { useCancelButton } from '@/screens/payment/useCancelButton';
import { addAnalyticsBookingData, getAnalyticsBookingFlow } from '@/store/analytics';
import { getBookingFlightType, isFetchingBooking } from '@/store/postbooking/booking/selectors';
import { getAncillariesSummary } from '@/store/shopping/ancillaries/generationSelectors';
import { fetchPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import { getCreditCardFormValues, getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { type CardFormValues, resetPayments, updateCreditCardValues } from '@/store/shopping/payments/slice';
import { sendAncillariesPurchase } from '@/store/shopping/purchaseGeneration/slice';
import type { AppDispatch, RootState } from '@/store/types';
import { getExtrasPaymentRequest } from '../offer/extrasTrip';
import type { AncillariesRoutes } from '../routes';
import { extras } from './extras';
import { trackCheckout } from './trackCheckout';
import { useExtrasPurchase } from './useExtrasPurchase';

/** What the extras cost that the airline has accepted. */
const AncillariesCheckoutDetailsCollapsible = () => <PurchaseDetailsCollapsible ancillaries />;

/** Extras of a stored booking are paid by card. */
export function CheckoutScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<AncillariesRoutes, 'AncillariesCheckout'>) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isReadingBooking = useSelector(isFetchingBooking);
  const { isPaying, unlessPaying, pay } = useExtrasPurchase(params, (errorMessage) =>
    navigation.setParams({ errorMessage }),
  );

  useHeader(translate('label.buy'), { blue: true, onBack: unlessPaying(navigation.goBack) });
  const cancelDialog = useCancelButton(true, {
    message: translate('modal.confirmation.cancel-ancillaries-purchase-message'),
    onAccept: () => {
      dispatch(resetPayments());
      resetAncillariesNavigator(navigation, 'BookingsList');
    },
  });

  useEffect(() => {
    dispatch(resetPayments());
    dispatch(trackCheckout());
  }, [dispatch]);

  const onRetry = () => {
    const summary = getAncillariesSummary(getState());
    if (!summary) return;
    const request = getExtrasPaymentRequest(summary, getBookingFlightType(getState()));
    dispatch(fetchPaymentOptions(request, paymentProducts.ANCILLARIES));
  };

  const onSubmit = async (values: CardFormValues) => {
    const { reservationCode, lastName } = params;
    dispatch(updateCreditCardValues(values));
    navigation.setParams({ errorMessage: undefined });
    const selectedOption = getSelectedPaymentOptions(getState());
    dispatch(
      addAnalyticsBookingData({ ...getAnalyticsBookingFlow(getState()), paymentData: { selectedOption } }),
    );
    const cards = getCreditCardFormValues(getState());
    return pay(sendAncillariesPurchase(reservationCode, lastName, cards, selectedOption), extras);
  };

  return (
    <ScreenWithLoader
      bottom
      color={theme.colors.white}
      isLoading={isPaying || isReadingBooking}
      shouldNotBlockOnError
    >
      {params.errorMessage && (
        <Alert type={AlertTypes.Error} iconName={IconNames.Alert} label={params.errorMessage} />
      )}
      <AncillariesCheckoutDetailsCollapsible />
      <PaymentScroll onSubmit={onSubmit} onRetry={onRetry}>
        {(block) => <SimplePaymentOptions {...block} />}
      </PaymentScroll>
      {cancelDialog}
    </ScreenWithLoader>
  );
}
