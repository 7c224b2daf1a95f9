import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { HeaderImage } from '@/components/HeaderImage';
import { images } from '@/components/images';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { text, theme } from '@/components/theme';
import { localFeatureFlags } from '@/config/featureFlags';
import { IconNames } from '@/config/icons';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { AncillariesAssistCardBanner } from '@/screens/confirmation/AncillariesAssistCardBanner';
import { useTravelAssistance } from '@/screens/confirmation/useConfirmation';
import { InfoAncillariesBanner } from '@/screens/extras/offer/AncillariesBanner';
import { isFetchingFlightStatus } from '@/store/flightStatus';
import { PostBookingOptionSection } from '@/store/postbooking/booking/options';
import {
  allowsAncillariesPurchase,
  getPostBookingOptions,
  isFetchingBooking,
} from '@/store/postbooking/booking/selectors';
import { getUpdateItinenaryData, isFetchingBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import { getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { getCheckinItinenaryData, resetCheckinData } from '@/store/postbooking/checkin/checkinItinerary';
import { isFetchingDownloadBoardingPass } from '@/store/postbooking/checkin/downloadBoardingPass';
import {
  fetchReservationAfterCheckin,
  isFetchingReservationAfterCheckin,
} from '@/store/postbooking/checkin/reservationAfterCheckin';
import { isFetchingSendEmail } from '@/store/postbooking/checkin/sendEmail';
import { isFetchingAncillariesRules } from '@/store/shopping/rules/ancillariesRules';
import { isFetchingTravelAssistanceOffers } from '@/store/shopping/travelAssistance';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams, MyBookingsRoutes } from '../routes';
import { BookingAlert } from './BookingAlert';
import { BookingCollapsibleSection } from './BookingCollapsibleSection';
import { BookingLegs } from './BookingLegs';
import { BookingSummarySection } from './BookingSummarySection';
import { ButtonList } from './ButtonList';
import { CheckinSection } from './CheckinSection';
import { useAssistanceOffer } from './useAssistanceOffer';
import { useBackToList } from './useBackToList';
import { useOwnBooking } from './useOwnBooking';
import { useOwnPasses } from './useOwnPasses';

const Code = styled.Text`
  ${text('semiBold', 's16', 'white')}
  margin-right: 12px;
`;

const Banner = styled.View`
  padding: 16px;
`;

const isWaiting = (state: RootState) =>
  [
    isFetchingFlightStatus,
    isFetchingBoardingPass,
    isFetchingDownloadBoardingPass,
    isFetchingSendEmail,
    isFetchingReservationAfterCheckin,
    isFetchingAncillariesRules,
    isFetchingTravelAssistanceOffers,
    isFetchingBooking,
  ].some((isFetching) => isFetching(state));

const hasPasses = (state: RootState) =>
  Boolean(getCheckinItinenaryData(state) ?? getUpdateItinenaryData(state));

const { YOUR_FLIGHT, ANCILLARIES } = PostBookingOptionSection;

function OpenBooking({ pnr, lastName }: BookingParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const [isLoading, setLoading] = useState(false);
  const options = useSelector(getPostBookingOptions).filter(({ label }) => label);
  const sellsExtras = useSelector(allowsAncillariesPurchase) && localFeatureFlags.ANCILLARIES.enabled;

  useEffect(() => {
    trackEventAnalytics(NameEvent.BOOKING_INFO, {
      [ParamsEvent.TYPE]: TypeEvent.SCREEN_VIEW,
      [ParamsEvent.FLOW]: FlowEvent.BOOKING,
    });
    if (pnr && lastName) dispatch(fetchReservationAfterCheckin(pnr, lastName, 'BookingScreen'));
    return () => {
      dispatch(resetCheckinData());
    };
  }, [dispatch, pnr, lastName]);

  const { isThere, hasFailed, read } = useOwnBooking({ pnr, lastName });
  const { areLost, readPasses } = useOwnPasses({ pnr, lastName });
  const isAssistanceOffered = useAssistanceOffer(isThere);
  const openAssistance = useTravelAssistance(pnr, () => navigation.navigate('ErrorScreen'));

  useHeader('', { blue: true, onBack: useBackToList({ pnr, lastName }, isThere) });
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <Code>{pnr.toUpperCase()}</Code> });
  }, [navigation, pnr]);

  const readAgain = () => {
    if (hasFailed) read();
    if (areLost) readPasses();
  };

  const buttons = {
    pnr,
    lastName,
    onFetch: () => setLoading(true),
    finishedFetch: () => setLoading(false),
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={useSelector(isWaiting) || isLoading}>
      <KeyboardAvoidingViewHOC testID="booking-scroll-view">
        <HeaderImage asset={images.booking_header} />
        {isThere && <BookingAlert pnr={pnr} />}
        {(hasFailed || areLost) && (
          <Alert
            type={AlertTypes.Error}
            iconName={IconNames.Alert}
            label={translate('errors.server.description')}
            button={translate('errors.retry')}
            onButtonPress={readAgain}
          />
        )}
        {useSelector(hasPasses) && <CheckinSection pnr={pnr} lastName={lastName} />}
        {isThere && (
          <>
            <BookingSummarySection pnr={pnr} />
            <BookingCollapsibleSection title={translate('my-bookings.booking.your-flight-section')}>
              <BookingLegs />
              <ButtonList
                {...buttons}
                bookingOptions={options.filter(({ section }) => section === YOUR_FLIGHT)}
              />
            </BookingCollapsibleSection>
            <BookingCollapsibleSection
              isExpanded
              title={translate('my-bookings.booking.post-booking-options-section')}
            >
              {sellsExtras && <InfoAncillariesBanner />}
              <ButtonList
                {...buttons}
                bookingOptions={options.filter(({ section }) => section === ANCILLARIES)}
              />
            </BookingCollapsibleSection>
          </>
        )}
        {isThere && isAssistanceOffered && (
          <Banner>
            <AncillariesAssistCardBanner onPress={openAssistance} testID="assist-card-banner" />
          </Banner>
        )}
      </KeyboardAvoidingViewHOC>
    </ScreenWithLoader>
  );
}

/** One booking of my trips. */
export function BookingScreen({ route: { params } }: { route: RouteProp<MyBookingsRoutes, 'Booking'> }) {
  // A flow that ends here has left the booking in the store, where the home screen forgets it; and whoever comes
  // back from a later screen may bring no parameters.
  const known = useRef(useSelector(getParamsData)[0]);
  // A seat change brings the last name as the airline writes it: the page stays as it was opened.
  if (params?.pnr && params.pnr !== known.current?.pnr) known.current = params;
  const { pnr, lastName } = known.current ?? { pnr: '', lastName: '' };
  // Nothing of one booking stays for the next.
  return <OpenBooking key={pnr} pnr={pnr} lastName={lastName} />;
}
