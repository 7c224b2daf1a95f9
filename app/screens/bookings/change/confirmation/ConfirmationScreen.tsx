import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { ChangedBooking, getChangedBooking } from '@/screens/bookings/ChangedBooking';
import { PassengersSummary } from '@/screens/confirmation/PassengersSummary';
import { ReservationMails } from '@/screens/confirmation/ReservationMails';
import { addBookingEmail } from '@/store/postbooking/booking/slice';
import { resetPayments } from '@/store/shopping/payments/slice';
import {
  getPurchaseFlightType,
  getPurchasePassengerAncillaries,
} from '@/store/shopping/purchaseGeneration/selectors';
import { resetPurchaseGeneration } from '@/store/shopping/purchaseGeneration/slice';
import type { AppDispatch, RootState } from '@/store/types';
import { confirmChange } from './confirmChange';

/** The flights of a booking were changed. */
export function ConfirmationScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  // The answer leaves the store while the screen is closing.
  const [booking] = useState(() => getChangedBooking(getState()));

  useHeader(translate('exchange.confirm.header'), {
    blue: true,
    icon: IconNames.Home,
    onBack: () => resetCheckoutNavigator(navigation, 'Home'),
  });
  useHardwareBack(noop);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change is confirmed once
  useEffect(() => {
    dispatch(confirmChange());
    return () => {
      dispatch(resetPurchaseGeneration());
      dispatch(resetPayments());
    };
  }, []);

  return (
    <ChangedBooking
      {...booking}
      flightType={useSelector(getPurchaseFlightType)}
      passengers={<PassengersSummary />}
      ancillaries={useSelector(getPurchasePassengerAncillaries)}
      mails={
        <ReservationMails onSubmit={(email) => dispatch(addBookingEmail(booking.reservationCode, email))} />
      }
    >
      <Alert
        type={AlertTypes.Success}
        iconName={IconNames.Checkbox}
        label={translate('exchange.confirm.alert-success')}
      />
    </ChangedBooking>
  );
}
