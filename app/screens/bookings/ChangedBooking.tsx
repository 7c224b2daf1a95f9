import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { PassengerAncillaries } from '@/api/types/booking';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { useFeatures } from '@/components/FeatureFlags';
import { resetExchangeNavigator } from '@/components/navigation/resets';
import { useOnceInFront } from '@/components/navigation/useOnceInFront';
import { isABaby } from '@/components/passengerTypes';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { isFetchingBooking } from '@/store/postbooking/booking/selectors';
import { fetchBooking, setIsUnticketedBooking } from '@/store/postbooking/booking/slice';
import { getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import {
  getPassengerLastName,
  getPurchaseGenerationInfoMessages,
  getPurchaseGenerationWarning,
  getPurchaseMultiplePayments,
  getPurchasePassengersDataList,
  mapBookingPurchaseData,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch, RootState } from '@/store/types';
import { PaymentsDisplay } from '../confirmation/PaymentsDisplay';
import { PurchaseConfirmationDisclaimer } from '../confirmation/PurchaseConfirmationDisclaimer';
import { Itinerary, PlainPassengers } from '../confirmation/PurchaseConfirmationScreen';
import {
  ActionableWrapper,
  Body,
  CardWrapper,
  Rest,
  Spacing,
} from '../confirmation/PurchaseConfirmationScreen.styles';
import { isReservationNotIssued } from '../payment/isReservationNotIssued';

interface Booking {
  reservationCode?: string;
  lastName?: string | null;
}

/** Which booking was changed, as the answer says or, where it doesn't, whoever opened the change. */
export function getChangedBooking(state: RootState) {
  const { reservationCode, lastName } = mapBookingPurchaseData(state);
  const [opened] = getParamsData(state);
  return {
    reservationCode: reservationCode ?? opened?.pnr ?? '',
    lastName: lastName || getPassengerLastName(state) || opened?.lastName || '',
  };
}

/** Back to the booking, once it was read as it is now. */
function ManageBooking({ reservationCode = '', lastName }: Booking) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const onceInFront = useOnceInFront();
  const open = async () => {
    await dispatch(fetchBooking(reservationCode, lastName ?? ''));
    onceInFront(() => resetExchangeNavigator(navigation, 'Booking'));
  };
  return (
    <ActionableWrapper>
      <Button primary text={translate('purchase-confirmation.add-booking')} onPress={open} />
    </ActionableWrapper>
  );
}

interface Props extends Booking {
  /** Whether the itinerary shows the day of the way back. */
  flightType: string;
  /** The card of the passengers. */
  passengers: ReactNode;
  /** For the passengers where they have no card. */
  ancillaries?: readonly PassengerAncillaries[];
  /** The card of the e-mail addresses, where the flow has one. */
  mails?: ReactNode;
  /** The notice at the top: how it ended. */
  children: ReactNode;
}

/** The end of a purchase that has changed a booking: its flights, or its seats. */
export function ChangedBooking({ flightType, passengers, ancillaries, mails, children, ...booking }: Props) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { miles_exchange, multiple_payment, miles_and_currency } = useFeatures();
  const isIssued = !isReservationNotIssued(
    useSelector(getPurchaseGenerationWarning),
    useSelector(getPurchaseGenerationInfoMessages),
  );
  const hasPayments = useSelector(getPurchaseMultiplePayments).length > 0;
  const hasInfant = useSelector(getPurchasePassengersDataList)?.some(({ passengerType }) =>
    isABaby(passengerType),
  );
  const hasNewPayments = multiple_payment || miles_and_currency;

  useEffect(() => {
    dispatch(setIsUnticketedBooking(getPurchaseGenerationWarning(getState())));
  }, [dispatch, getState]);

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={useSelector(isFetchingBooking)}>
      {children}
      {!miles_exchange && <ManageBooking {...booking} />}
      <Body>
        {hasInfant && (
          <Alert
            type={AlertTypes.Warning}
            iconName={IconNames.Info}
            label={translate('purchase-confirmation.baby-seat-selection')}
          />
        )}
        <Itinerary flightType={flightType} />
        {miles_exchange ? (
          <>
            {isIssued ? <ManageBooking {...booking} /> : <Spacing />}
            <CardWrapper>{passengers}</CardWrapper>
          </>
        ) : (
          <PlainPassengers ancillaries={ancillaries} />
        )}
        {hasNewPayments && mails && <CardWrapper>{mails}</CardWrapper>}
        {hasNewPayments && isIssued && hasPayments && (
          <CardWrapper>
            <PaymentsDisplay />
          </CardWrapper>
        )}
        <Rest />
        <PurchaseConfirmationDisclaimer />
      </Body>
    </ScreenWithLoader>
  );
}
