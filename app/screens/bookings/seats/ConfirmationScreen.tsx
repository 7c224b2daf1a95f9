import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { IconNames } from '@/config/icons';
import { serverMessageCodes } from '@/config/serverMessageCodes';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { confirmedPurchase } from '@/store/home/userReviewApp';
import { getBookingFlightType } from '@/store/postbooking/booking/selectors';
import { clearSelectionState } from '@/store/postbooking/seatsPurchase/selection';
import { getPurchaseGenerationWarningSeatsPurchase } from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch } from '@/store/types';
import { ChangedBooking } from '../ChangedBooking';
import { PassengersSummary } from './PassengersSummary';

const { SEATS_PURCHASE } = serverMessageCodes;
const notPaid: string[] = [
  SEATS_PURCHASE.ERROR_PAYMENT_SEATS,
  SEATS_PURCHASE.ERROR_PARSING_RESERVATION_ANCILLARIES,
  SEATS_PURCHASE.ERROR_PAYMENT_RESERVING,
  SEATS_PURCHASE.ERROR_PAYMENT_REFUND,
];

/** What went wrong although the purchase went through; nothing where all went well. */
function failureText(warnings: readonly string[] = []) {
  if (warnings.includes(SEATS_PURCHASE.FAILED_ASIGN_SEATS)) {
    return translate('seats-purchase.failed-asign-seats-description');
  }
  return warnings.some((code) => notPaid.includes(code))
    ? translate('seats-purchase.payment-failed-description')
    : null;
}

/** The seats are bought. */
export function ConfirmationScreen() {
  const dispatch = useDispatch<AppDispatch>();
  const failure = failureText(useSelector(getPurchaseGenerationWarningSeatsPurchase));

  useEffect(() => {
    trackEventAnalytics(NameEvent.PURCHASE_SEATS_CONFIRM, {
      type: TypeEvent.SCREEN_VIEW,
      flow: FlowEvent.PURCHASE_SEATS,
    });
    dispatch(confirmedPurchase());
    return () => {
      dispatch(clearSelectionState());
    };
  }, [dispatch]);

  return (
    <ChangedBooking
      title={translate('seats-purchase.confirm.header')}
      flightType={useSelector(getBookingFlightType)}
      passengers={<PassengersSummary />}
    >
      {failure ? (
        <Alert type={AlertTypes.Error} iconName={IconNames.Alert} label={failure} />
      ) : (
        <Alert
          type={AlertTypes.Success}
          iconName={IconNames.Checkbox}
          label={translate('seats-purchase.confirm.alert-success')}
        />
      )}
    </ChangedBooking>
  );
}
