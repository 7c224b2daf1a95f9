import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { DocumentDataProvider } from '@/screens/payment/payer/DocumentData';
import { SimplePaymentOptions } from '@/screens/payment/SimplePaymentOptions';
import { useCancelButton } from '@/screens/payment/useCancelButton';
import { clearSelectionState } from '@/store/postbooking/seatsPurchase/selection';
import { isFetchingPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { resetPayments } from '@/store/shopping/payments/slice';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import { isFetchingDocumentTypesRules } from '@/store/shopping/rules/documentTypesRules';
import { isFetchingPassengerDataRules } from '@/store/shopping/rules/passengerDataRules';
import { isFetchingSpecialPreferencesRules } from '@/store/shopping/rules/specialPreferencesRules';
import type { RootState } from '@/store/types';
import type { SeatsPurchaseRoutes } from './routes';
import { SeatsPurchaseDetailsCollapsible } from './SeatsPurchaseDetailsCollapsible';
import { useReturnToBooking } from './useReturnToBooking';
import { useSeatsCheckout } from './useSeatsCheckout';

const WayOut = styled.View`
  padding: 30px 20px;
`;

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
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const { isFree, isPaid, pay, onRetry } = useSeatsCheckout();
  const returnToBooking = useReturnToBooking();

  useHeader(translate('label.checkout'), { blue: true, onBack: null });
  const cancelDialog = useCancelButton(!isPaid && !isFree, {
    message: translate('seats-purchase.checkout.cancel-modal'),
    onAccept: () => {
      dispatch(resetPayments());
      dispatch(clearSelectionState());
      // An attempt to pay may have changed the booking, although it has failed.
      returnToBooking();
    },
  });
  const scrollToTop = (animated = true) => scrollView.current?.scrollTo({ y: 0, animated });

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
          {params?.errorMessage && (
            <Alert
              key={params.errorMessage}
              type={AlertTypes.Error}
              iconName={IconNames.Alert}
              label={params.errorMessage}
            />
          )}
          {cancelDialog}
          {isPaid ? (
            <WayOut>
              <Button primary text={translate('label.accept')} onPress={returnToBooking} />
            </WayOut>
          ) : (
            <KeyboardAvoidingViewHOC innerRef={scrollView}>
              <DocumentDataProvider>
                <SimplePaymentOptions
                  scrollToTop={scrollToTop}
                  onRetry={onRetry}
                  onSubmit={(values) => {
                    // The form empties itself: who comes back to it starts at its first field.
                    scrollToTop(false);
                    return pay(values);
                  }}
                />
              </DocumentDataProvider>
            </KeyboardAvoidingViewHOC>
          )}
        </>
      )}
    </ScreenWithLoader>
  );
}
