import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { FeatureFlags } from '@/components/FeatureFlags';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { useHeader } from '@/components/navigation/useHeader';
import { StepBar } from '@/components/StepBar';
import { flightTypes } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import { serverMessageCodes } from '@/config/serverMessageCodes';
import { FlowEvent, NameEvent } from '@/helpers/analytics/events';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { getItem } from '@/platform/storage';
import { isReservationNotIssued } from '@/screens/payment/isReservationNotIssued';
import { confirmedPurchase } from '@/store/home/userReviewApp';
import { resetBookings } from '@/store/postbooking/booking/slice';
import { resetPassengersData } from '@/store/shopping/passengersData';
import {
  getFirstDepartureDates,
  getLastSegmentArrivalDate,
  getPassengerLastName,
  getPurchaseGenerationInfoMessages,
  getPurchaseGenerationWarning,
  mapBookingPurchaseData,
} from '@/store/shopping/purchaseGeneration/selectors';
import { resetPurchaseGeneration } from '@/store/shopping/purchaseGeneration/slice';
import { deletePurchaseData } from '@/store/shopping/purchaseStarted';
import type { AppDispatch, AppThunk } from '@/store/types';
import { HeaderInfoMessage } from './HeaderInfoMessage';
import { PurchaseConfirmationScreen } from './PurchaseConfirmationScreen';
import { readTickets } from './tickets';

/** The airline had this phone on its list, to remind it of a purchase without an end. */
const endReminder = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().searchFilters.flightType === flightTypes.MULTIDESTINY) return;
  await dispatch(deletePurchaseData(await getItem('@tovi/deviceId')));
};

/** Opens and closes the end of a checkout: nothing of it reaches the next one. */
function useCheckoutEnd() {
  const dispatch = useDispatch<AppDispatch>();
  const { features } = useContext(FeatureFlags);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a checkout ends once
  useEffect(() => {
    dispatch(resetPassengersData());
    dispatch(confirmedPurchase());
    dispatch(readTickets());
    if (features.unfinished_shopping) dispatch(endReminder()).catch(noop);
    return () => {
      dispatch(resetPurchaseGeneration());
      dispatch(resetBookings());
    };
  }, []);
}

/** The last step of the checkout: the trip is booked. */
export function CheckoutPurchaseConfirmationScreen() {
  const navigation = useNavigation();
  const { reservationCode, lastName } = useSelector(mapBookingPurchaseData);
  const passengerLastName = useSelector(getPassengerLastName);
  const warnings = useSelector(getPurchaseGenerationWarning);
  const infoMessages = useSelector(getPurchaseGenerationInfoMessages);
  const isNotIssued = isReservationNotIssued(warnings, infoMessages);

  useHeader(translate('purchase-confirmation.title'), {
    blue: true,
    icon: IconNames.Home,
    onBack: () => resetCheckoutNavigator(navigation, 'Home'),
  });
  useCheckoutEnd();

  return (
    <PurchaseConfirmationScreen
      reservationCode={reservationCode}
      lastName={lastName ?? passengerLastName}
      expirationDate={useSelector(getLastSegmentArrivalDate)}
      departureDate={useSelector(getFirstDepartureDates)}
      nameEvent={NameEvent.CHECKOUT_CONFIRM}
      flow={FlowEvent.BUY}
    >
      <StepBar stepNumber={3} steps={3} />
      <HeaderInfoMessage
        type={isNotIssued ? 'warning' : 'success'}
        titleText={translate('messageBox.title.your-code-is')}
        reservationCode={reservationCode}
        bodyText={
          isNotIssued
            ? translate('my-bookings.booking.booking-not-issued')
            : `${translate('messageBox.message.successful-purchase')} ${translate('messageBox.message.mailed-tickets')}`
        }
      />
      {warnings?.includes(serverMessageCodes.BOOKING.WARNING.MEALS) && (
        <Alert
          type={AlertTypes.Warning}
          iconName={IconNames.Alert}
          label={translate('meals-warning.message')}
        />
      )}
    </PurchaseConfirmationScreen>
  );
}
