import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useContext, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PassengerAncillaries } from '@/api/types/booking';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { FeatureFlags } from '@/components/FeatureFlags';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { isABaby } from '@/components/passengerTypes';
import { RoundButton } from '@/components/RoundButton';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { isReservationNotIssued } from '@/screens/payment/isReservationNotIssued';
import { addBookingEmail } from '@/store/postbooking/booking/slice';
import { getAwardAncillaries } from '@/store/shopping/ancillaries/generationSelectors';
import { getAirports } from '@/store/shopping/catalogs/airports';
import {
  getPurchaseFlightType,
  getPurchaseGenerationInfoMessages,
  getPurchaseGenerationWarning,
  getPurchaseLegs,
  getPurchasePassengerAncillaries,
  getPurchasePassengersDataList,
  getPurchaseTotalMiles,
  mapBookingPurchaseData,
} from '@/store/shopping/purchaseGeneration/selectors';
import { isFetchingTravelAssistanceOffers } from '@/store/shopping/travelAssistance';
import type { AppDispatch, RootState } from '@/store/types';
import { AncillariesAssistCardBanner } from './AncillariesAssistCardBanner';
import { MilesSpent } from './MilesSpent';
import { PassengersList } from './PassengersList';
import { PassengersSummary } from './PassengersSummary';
import { PaymentsDisplay } from './PaymentsDisplay';
import { PurchaseConfirmationDisclaimer } from './PurchaseConfirmationDisclaimer';
import { PurchaseConfirmationItineraryDetails } from './PurchaseConfirmationItineraryDetails';
import {
  ActionableWrapper,
  AssistCardBannerWrapper,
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
import { SeatsBanner } from './SeatsBanner';
import { getTickets } from './tickets';
import { tripEnds } from './tripEnds';
import { type BookingToKeep, useConfirmationOpening, useTravelAssistance } from './useConfirmation';

const getAwardBooking = (state: RootState) => state.searchFilters.awardBooking;

/** From the first airport to the last, and the way to the details of the purchase. */
export function Itinerary({ flightType }: { flightType: string }) {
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

function ManageBooking() {
  const navigation = useNavigation();
  return (
    <ActionableWrapper>
      <Button
        primary
        text={translate('purchase-confirmation.add-booking')}
        onPress={() => resetCheckoutNavigator(navigation, 'MyBookings')}
      />
    </ActionableWrapper>
  );
}

/** Who travels, without a card around them. */
export const PlainPassengers = ({ ancillaries }: { ancillaries?: readonly PassengerAncillaries[] }) => (
  <PassengersListWrapper>
    <ListTitle>{translate('purchase-confirmation.travellers')}</ListTitle>
    <PassengersFlatListContainer>
      <PassengersList
        passengers={useSelector(getPurchasePassengersDataList)}
        segments={useSelector(getTickets)}
        ancillaries={ancillaries}
      />
    </PassengersFlatListContainer>
  </PassengersListWrapper>
);

interface Props extends BookingToKeep {
  /** The event that reports this confirmation, and its flow. */
  nameEvent: string;
  flow: string;
  /** Stands above everything else: how far the purchase is, how it ended. */
  children?: ReactNode;
}

/** What was bought, with the ways on. The same for a trip and for extras of a booking. */
export function PurchaseConfirmationScreen({ children, ...opening }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { features } = useContext(FeatureFlags);
  const { reservationCode = '' } = useSelector(mapBookingPurchaseData);
  const passengers = useSelector(getPurchasePassengersDataList);
  const ancillaries = useSelector(getPurchasePassengerAncillaries);
  const miles = useSelector(getPurchaseTotalMiles);
  const isAwardBooking = useSelector(getAwardBooking);
  const isIssued = !isReservationNotIssued(
    useSelector(getPurchaseGenerationWarning),
    useSelector(getPurchaseGenerationInfoMessages),
  );
  // The confirmation itself clears this when it opens.
  const [areExtrasInMiles] = useState(useSelector(getAwardAncillaries));
  const isAssistanceOffered = useConfirmationOpening(opening);
  const openAssistance = useTravelAssistance(reservationCode);

  useHardwareBack(() => resetCheckoutNavigator(navigation, 'Home'));

  const isPaymentShown = isIssued && !areExtrasInMiles;
  const hasNewPayments = features.multiple_payment || features.miles_and_currency;

  return (
    <ScreenWithLoader
      bottom
      color={theme.colors.alabaster}
      isLoading={useSelector(isFetchingTravelAssistanceOffers)}
    >
      <Body>
        {children}
        {!features.miles_exchange && <ManageBooking />}
        {passengers?.some(({ passengerType }) => isABaby(passengerType)) && (
          <Alert
            type={AlertTypes.Warning}
            iconName={IconNames.Info}
            label={translate('purchase-confirmation.baby-seat-selection')}
          />
        )}
        <Itinerary flightType={useSelector(getPurchaseFlightType)} />
        {features.miles_exchange ? (
          <>
            {isIssued ? <ManageBooking /> : <Spacing />}
            <CardWrapper>
              <PassengersSummary />
            </CardWrapper>
          </>
        ) : (
          <PlainPassengers ancillaries={ancillaries} />
        )}
        {features.seats_purchase && (
          <CardWrapper>
            <SeatsBanner />
          </CardWrapper>
        )}
        {hasNewPayments && (
          <CardWrapper>
            <ReservationMails onSubmit={(email) => dispatch(addBookingEmail(reservationCode, email))} />
          </CardWrapper>
        )}
        {hasNewPayments && isPaymentShown && (
          <CardWrapper>
            <PaymentsDisplay />
          </CardWrapper>
        )}
        {features.miles_exchange && isAwardBooking && Boolean(miles) && isPaymentShown && (
          <CardWrapper>
            <MilesSpent miles={miles} />
          </CardWrapper>
        )}
        {isAssistanceOffered && (
          <AssistCardBannerWrapper>
            <AncillariesAssistCardBanner onPress={openAssistance} testID="assist-card-banner" />
          </AssistCardBannerWrapper>
        )}
        <Rest />
        <PurchaseConfirmationDisclaimer />
      </Body>
    </ScreenWithLoader>
  );
}
