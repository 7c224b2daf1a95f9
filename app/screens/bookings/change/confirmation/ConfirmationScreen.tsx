import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { ChangedBooking } from '@/screens/bookings/ChangedBooking';
import { PassengersSummary } from '@/screens/confirmation/PassengersSummary';
import {
  getPurchaseFlightType,
  getPurchasePassengerAncillaries,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch } from '@/store/types';
import { confirmChange } from './confirmChange';

/** The flights of a booking were changed. */
export function ConfirmationScreen() {
  const dispatch = useDispatch<AppDispatch>();

  useEffect(() => {
    dispatch(confirmChange());
  }, [dispatch]);

  return (
    <ChangedBooking
      title={translate('exchange.confirm.header')}
      flightType={useSelector(getPurchaseFlightType)}
      passengers={<PassengersSummary />}
      ancillaries={useSelector(getPurchasePassengerAncillaries)}
      hasMails
    >
      <Alert
        type={AlertTypes.Success}
        iconName={IconNames.Checkbox}
        label={translate('exchange.confirm.alert-success')}
      />
    </ChangedBooking>
  );
}
