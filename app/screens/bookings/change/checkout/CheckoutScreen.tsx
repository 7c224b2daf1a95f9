import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { BookingPayment } from '@/screens/bookings/BookingPayment';
import { useBookingPurchase } from '@/screens/bookings/useBookingPurchase';
import { useReturnToBooking } from '@/screens/bookings/useReturnToBooking';
import type { BookingId } from '@/screens/extras/offer/extrasTrip';
import { getAnalyticsExchangesFlow } from '@/store/analytics';
import { getSummaryMetadataShoppingId } from '@/store/shopping/flightSummary/selectors';
import { getCreditCardFormValues, getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { type CardFormValues, resetPayments, updateCreditCardValues } from '@/store/shopping/payments/slice';
import { sendBookingExchanges } from '@/store/shopping/purchaseGeneration/slice';
import { resetServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { paidChange } from '../flightChange';
import type { ExchangeRoutes } from '../routes';
import { askForPaymentOptions } from '../summary/loadCheckout';
import { ExchangesDetailsCollapsible } from './ExchangesDetailsCollapsible';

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

  useHeader(translate('label.reserve'), { blue: true, onBack: isPaid ? null : undefined });
  useHardwareBack(isPaid ? returnToBooking : navigation.goBack);
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !isPaid }), [navigation, isPaid]);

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

  return (
    <Screen bottom color={theme.colors.white} shouldNotBlockOnError>
      <BookingPayment
        errorMessage={route.params?.errorMessage}
        isPaid={isPaid}
        details={<ExchangesDetailsCollapsible />}
        onSubmit={(values) => purchase({ send: payChange(booking, values), product: paidChange })}
        onRetry={() => dispatch(askForPaymentOptions())}
        cancelMessage={translate('modal.confirmation.cancel-ancillaries-purchase-message')}
      />
    </Screen>
  );
}
