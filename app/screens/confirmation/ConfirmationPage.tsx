import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PassengerAncillaries } from '@/api/types/booking';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { useFeatures } from '@/components/FeatureFlags';
import { isABaby } from '@/components/passengerTypes';
import { RoundButton } from '@/components/RoundButton';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { isReservationNotIssued } from '@/screens/payment/isReservationNotIssued';
import { addBookingEmail } from '@/store/postbooking/booking/slice';
import { getAirports } from '@/store/shopping/catalogs/airports';
import {
  getPurchaseGenerationInfoMessages,
  getPurchaseGenerationWarning,
  getPurchaseLegs,
  getPurchasePassengersDataList,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { AppDispatch } from '@/store/types';
import { MilesSpent } from './MilesSpent';
import { PassengersList } from './PassengersList';
import { PaymentsDisplay } from './PaymentsDisplay';
import { PurchaseConfirmationDisclaimer } from './PurchaseConfirmationDisclaimer';
import { PurchaseConfirmationItineraryDetails } from './PurchaseConfirmationItineraryDetails';
import {
  ActionableWrapper,
  Body,
  ButtonWrapper,
  CardWrapper,
  ItineraryContainer,
  ItineraryWrapper,
  ListTitle,
  PassengersFlatListContainer,
  PassengersListWrapper,
  Rest,
  Spacing,
} from './PurchaseConfirmationScreen.styles';
import { ReservationMails } from './ReservationMails';
import { getTickets } from './tickets';
import { tripEnds } from './tripEnds';

/** From the first airport to the last, and the way to the details of the purchase. */
function Itinerary({ flightType }: { flightType: string }) {
  const navigation = useNavigation();
  const ends = tripEnds(useSelector(getPurchaseLegs), useSelector(getAirports), flightType);
  return (
    <ItineraryContainer>
      <ItineraryWrapper>{ends && <PurchaseConfirmationItineraryDetails {...ends} />}</ItineraryWrapper>
      <ButtonWrapper>
        <RoundButton
          icon={IconNames.Info}
          onPress={() => navigation.navigate('PurchaseDetails')}
          accessibilityLabel={translate('screenNames.purchase-details')}
        />
      </ButtonWrapper>
    </ItineraryContainer>
  );
}

interface Props {
  isLoading: boolean;
  onManageBooking: () => void;
  /** Whether the itinerary shows the day of the way back. */
  flightType: string;
  /** The card of the passengers. */
  passengers: ReactNode;
  /** For the passengers where they have no card. */
  ancillaries?: readonly PassengerAncillaries[];
  /** An offer, below the passengers. */
  offer?: ReactNode;
  /** The reservation whose news may go to one more address. */
  mailsOf?: string;
  /** There is a payment to show, once the tickets are issued. */
  isPaid: boolean;
  /** What was paid of it in miles. */
  miles?: number | null;
  /** Stands below everything that was bought. */
  footer?: ReactNode;
  /** Stands above everything else: how far the purchase is, how it ended. */
  children: ReactNode;
}

/** How a purchase ended, of a trip or for a booking, with what was bought and the ways on. */
export function ConfirmationPage(props: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const { miles_exchange, multiple_payment, miles_and_currency } = useFeatures();
  const passengers = useSelector(getPurchasePassengersDataList);
  const tickets = useSelector(getTickets);
  const isIssued = !isReservationNotIssued(
    useSelector(getPurchaseGenerationWarning),
    useSelector(getPurchaseGenerationInfoMessages),
  );
  const isPaymentShown = isIssued && props.isPaid;
  const hasNewPayments = multiple_payment || miles_and_currency;
  const { mailsOf } = props;

  const manageBooking = (
    <ActionableWrapper>
      <Button primary text={translate('purchase-confirmation.add-booking')} onPress={props.onManageBooking} />
    </ActionableWrapper>
  );

  return (
    // Whoever has just bought something reads that first, also without a connection.
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={props.isLoading} shouldNotBlockOnError>
      <Body>
        {props.children}
        {!miles_exchange && manageBooking}
        {passengers?.some(({ passengerType }) => isABaby(passengerType)) && (
          <Alert
            type={AlertTypes.Warning}
            iconName={IconNames.Info}
            label={translate('purchase-confirmation.baby-seat-selection')}
          />
        )}
        <Itinerary flightType={props.flightType} />
        {miles_exchange ? (
          <>
            {isIssued ? manageBooking : <Spacing />}
            <CardWrapper>{props.passengers}</CardWrapper>
          </>
        ) : (
          <PassengersListWrapper>
            <ListTitle>{translate('purchase-confirmation.travellers')}</ListTitle>
            <PassengersFlatListContainer>
              <PassengersList passengers={passengers} segments={tickets} ancillaries={props.ancillaries} />
            </PassengersFlatListContainer>
          </PassengersListWrapper>
        )}
        {props.offer && <CardWrapper>{props.offer}</CardWrapper>}
        {hasNewPayments && mailsOf !== undefined && (
          <CardWrapper>
            <ReservationMails onSubmit={(email) => dispatch(addBookingEmail(mailsOf, email))} />
          </CardWrapper>
        )}
        {hasNewPayments && isPaymentShown && (
          <CardWrapper>
            <PaymentsDisplay />
          </CardWrapper>
        )}
        {miles_exchange && isPaymentShown && Boolean(props.miles) && (
          <CardWrapper>
            <MilesSpent miles={props.miles} />
          </CardWrapper>
        )}
        {props.footer}
        <Rest />
        <PurchaseConfirmationDisclaimer />
      </Body>
    </ScreenWithLoader>
  );
}
