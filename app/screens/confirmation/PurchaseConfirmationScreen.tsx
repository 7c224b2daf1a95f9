import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { getAwardAncillaries } from '@/store/shopping/ancillaries/generationSelectors';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import {
  getPurchaseFlightType,
  getPurchasePassengerAncillaries,
  getPurchaseTotalMiles,
  mapBookingPurchaseData,
} from '@/store/shopping/purchaseGeneration/selectors';
import { isFetchingTravelAssistanceOffers } from '@/store/shopping/travelAssistance';
import { AncillariesAssistCardBanner } from './AncillariesAssistCardBanner';
import { ConfirmationPage } from './ConfirmationPage';
import { PassengersSummary } from './PassengersSummary';
import { AssistCardBannerWrapper } from './PurchaseConfirmationScreen.styles';
import { SeatsBanner } from './SeatsBanner';
import { type BookingToKeep, useConfirmationOpening, useTravelAssistance } from './useConfirmation';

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
  const { seats_purchase } = useFeatures();
  const { reservationCode = '' } = useSelector(mapBookingPurchaseData);
  const miles = useSelector(getPurchaseTotalMiles);
  const isInMiles = useSelector(isFareInMiles);
  // The confirmation itself clears this when it opens.
  const [areExtrasInMiles] = useState(useSelector(getAwardAncillaries));
  const isAssistanceOffered = useConfirmationOpening(opening);
  const openAssistance = useTravelAssistance(reservationCode);

  useHardwareBack(() => resetCheckoutNavigator(navigation, 'Home'));

  return (
    <ConfirmationPage
      isLoading={useSelector(isFetchingTravelAssistanceOffers)}
      onManageBooking={() => resetCheckoutNavigator(navigation, 'MyBookings')}
      flightType={useSelector(getPurchaseFlightType)}
      passengers={<PassengersSummary />}
      ancillaries={useSelector(getPurchasePassengerAncillaries)}
      offer={seats_purchase && <SeatsBanner />}
      mailsOf={reservationCode}
      isPaid={!areExtrasInMiles}
      miles={isInMiles ? miles : null}
      footer={
        isAssistanceOffered && (
          <AssistCardBannerWrapper>
            <AncillariesAssistCardBanner onPress={openAssistance} testID="assist-card-banner" />
          </AssistCardBannerWrapper>
        )
      }
    >
      {children}
    </ConfirmationPage>
  );
}
