import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useRef } from 'react';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { useDispatch, useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { useReturnToBooking } from '@/screens/bookings/seats/useReturnToBooking';
import type { BookingId } from '@/screens/extras/offer/extrasTrip';
import { DocumentDataProvider } from '@/screens/payment/payer/DocumentData';
import { SimplePaymentOptions } from '@/screens/payment/SimplePaymentOptions';
import { useCancelButton } from '@/screens/payment/useCancelButton';
import { getAnalyticsExchangesFlow } from '@/store/analytics';
import { getSummaryMetadataShoppingId } from '@/store/shopping/flightSummary/selectors';
import { getCreditCardFormValues, getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { type CardFormValues, resetPayments, updateCreditCardValues } from '@/store/shopping/payments/slice';
import { sendBookingExchanges } from '@/store/shopping/purchaseGeneration/slice';
import { resetServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { useBookingPurchase } from '../../useBookingPurchase';
import { paidChange } from '../flightChange';
import type { ExchangeRoutes } from '../routes';
import { askForPaymentOptions } from '../summary/loadCheckout';
import { ExchangesDetailsCollapsible } from './ExchangesDetailsCollapsible';

const WayOut = styled.View`
  padding: 30px 20px;
`;

const payChange =
  ({ reservationCode, lastName }: BookingId, values: CardFormValues): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    dispatch(updateCreditCardValues(values));
    const state = getState();
    return dispatch(
      sendBookingExchanges(
        getSummaryMetadataShoppingId(state) ?? '',
        reservationCode,
        lastName,
        getCreditCardFormValues(state),
        getSelectedPaymentOptions(state),
      ),
    );
  };

/** A change that costs something is paid with one card. */
export function CheckoutScreen({ navigation, route }: NativeStackScreenProps<ExchangeRoutes, 'Checkout'>) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { booking, isPaid, purchase } = useBookingPurchase();
  const returnToBooking = useReturnToBooking();
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const errorMessage = route.params?.errorMessage;

  useHeader(translate('label.reserve'), { blue: true, onBack: isPaid ? null : undefined });
  useHardwareBack(isPaid ? returnToBooking : navigation.goBack);
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !isPaid }), [navigation, isPaid]);
  const cancelDialog = useCancelButton(!isPaid, {
    message: translate('modal.confirmation.cancel-ancillaries-purchase-message'),
    onAccept: () => {
      dispatch(resetPayments());
      // An attempt to pay may have changed the booking, although it has failed.
      returnToBooking();
    },
  });

  useEffect(() => {
    dispatch(resetPayments());
    trackEventAnalytics(
      NameEvent.EXCHANGE_CHECKOUT_PAYMENT,
      { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: FlowEvent.EXCHANGES },
      { ...getAnalyticsExchangesFlow(getState()) },
    );
  }, [dispatch, getState]);

  // Another way to pay: what was wrong with the last one is no longer of interest.
  const selections = useSelector(getSelectedPaymentOptions);
  const shown = useRef(selections);
  useEffect(() => {
    if (shown.current === selections) return;
    shown.current = selections;
    if (!navigation.isFocused()) return;
    dispatch(resetServerValidationErrors());
    navigation.setParams({ errorMessage: null });
  }, [selections, navigation, dispatch]);

  const onSubmit = (values: CardFormValues) => {
    // The form empties itself: who comes back to it starts at its first field.
    scrollView.current?.scrollTo({ y: 0, animated: false });
    return purchase({ send: payChange(booking, values), product: paidChange });
  };

  return (
    <Screen bottom color={theme.colors.white} shouldNotBlockOnError>
      {errorMessage && (
        <Alert key={errorMessage} type={AlertTypes.Error} iconName={IconNames.Alert} label={errorMessage} />
      )}
      <ExchangesDetailsCollapsible />
      {isPaid ? (
        <WayOut>
          <Button primary text={translate('label.accept')} onPress={returnToBooking} />
        </WayOut>
      ) : (
        <KeyboardAvoidingViewHOC innerRef={scrollView}>
          <DocumentDataProvider>
            <SimplePaymentOptions
              onSubmit={onSubmit}
              onRetry={() => dispatch(askForPaymentOptions())}
              scrollToTop={() => scrollView.current?.scrollTo({ y: 0, animated: true })}
            />
          </DocumentDataProvider>
        </KeyboardAvoidingViewHOC>
      )}
      {cancelDialog}
    </Screen>
  );
}
