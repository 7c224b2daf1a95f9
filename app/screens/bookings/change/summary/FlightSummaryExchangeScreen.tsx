import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Box } from '@/components/Box';
import { Button } from '@/components/Button';
import { Link } from '@/components/Link';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { resetExchangeNavigator } from '@/components/navigation/resets';
import { useHeader } from '@/components/navigation/useHeader';
import { useOnceInFront } from '@/components/navigation/useOnceInFront';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { getCityCodeByIataCodeAiport } from '@/helpers/airports';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { useBookingPurchase } from '@/screens/bookings/useBookingPurchase';
import { TermsCheckBox } from '@/screens/checkout/passengers/TermsCheckBox';
import { BoxWrapper, FlightSummaryWrapper } from '@/screens/search/summary/FlightSummaryScreen.styles';
import { Legs } from '@/screens/search/summary/Legs';
import { Title } from '@/screens/search/summary/Title';
import { getAnalyticsExchangesFlow } from '@/store/analytics';
import { getBookingLegs, isFetchingBooking } from '@/store/postbooking/booking/selectors';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { getAirports } from '@/store/shopping/catalogs/airports';
import {
  getFlightSummaryData,
  getLegs,
  getProductBreakdown,
  getSummaryMetadataFlightType,
} from '@/store/shopping/flightSummary/selectors';
import { sendBookingExchangesNoCharge } from '@/store/shopping/purchaseGeneration/slice';
import type { AppDispatch, RootState } from '@/store/types';
import { freeChange } from '../flightChange';
import type { ExchangeRoutes } from '../routes';
import { Fare } from './Fare';
import { loadCheckout } from './loadCheckout';

const LinkContainer = styled.View`
  flex-direction: row;
  justify-content: center;
  padding: 6px 0 12px;
`;

/** A booking says which flights a leg has, not how often it stops. */
const withStops = (legs: ReturnType<typeof getBookingLegs>) =>
  legs.map(({ segments }) => ({
    segments: segments ?? [],
    stops: Math.max(0, (segments?.length ?? 0) - 1),
  }));

/** Whether only the way back changes: its flights must not read as those of the way out. */
function isWayBackAlone(state: RootState): boolean {
  const [out, back] = getBookingLegs(state);
  const [changed, another] = getLegs(state);
  const airports = getAirports(state);
  const cityOf = (code = '') => getCityCodeByIataCodeAiport(airports, code) || code;
  return Boolean(
    back && changed && !another && cityOf(changed.segments[0]?.origin) !== cityOf(out?.segments?.[0]?.origin),
  );
}

type Props = NativeStackScreenProps<ExchangeRoutes, 'FlightSummaryExchangeScreen'>;

/** The old flights beside the new ones, and what the change costs: the last look before it. */
export function FlightSummaryExchangeScreen({ navigation }: Props) {
  useHeader(translate('screenNames.flight-summary'), { blue: true });
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { purchase } = useBookingPurchase();
  const dialog = useRef<ConfirmationModalHandle>(null);
  const [isAccepted, setAccepted] = useState(false);
  const [submitted, setSubmitted] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const bookingLegs = useSelector(getBookingLegs);
  const newLegs = useSelector(getLegs);
  const flightType = useSelector(getSummaryMetadataFlightType);
  const wayBackAlone = useSelector(isWayBackAlone);
  const isReadingBooking = useSelector(isFetchingBooking);

  const hasPrice = useSelector(getProductBreakdown) !== null;

  const handleBuy = async () => {
    setFailed(false);
    const { total, summaryMetadata } = getFlightSummaryData(getState()) ?? {};
    if (!summaryMetadata || total === undefined) {
      setFailed(true);
      return;
    }
    if (total === 0) {
      const { currency, shoppingId } = summaryMetadata;
      purchase({
        send: sendBookingExchangesNoCharge({ amount: total, currency, shoppingId }),
        product: freeChange,
        isFree: true,
        waiting: { exchangesWithoutCharge: true },
      });
      return;
    }
    setLoading(true);
    const canPay = await dispatch(loadCheckout()).catch(() => false);
    setLoading(false);
    if (!canPay) setFailed(true);
    else if (navigation.isFocused()) navigation.navigate('Checkout');
  };

  const onBuyPress = () => {
    setSubmitted(true);
    trackEventAnalytics(
      NameEvent.EXCHANGE_SUMMARY,
      { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: FlowEvent.EXCHANGES },
      { ...getAnalyticsExchangesFlow(getState()) },
    );
    handleBuy();
  };

  const onceInFront = useOnceInFront();
  const handleKeepReservation = async () => {
    const [booking] = getParamsData(getState());
    if (booking) await dispatch(fetchBooking(booking.pnr.toUpperCase(), booking.lastName.toUpperCase()));
    onceInFront(() => resetExchangeNavigator(navigation, 'Booking'));
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={isLoading || isReadingBooking}>
      <ScrollView>
        <FlightSummaryWrapper>
          <Title text={translate('exchange.flight-summary.verify-selection')} />
          <Box secondary title={translate('exchange.flight-summary.your-original-flights')}>
            <Legs legs={withStops(bookingLegs)} flightType={flightType} />
          </Box>
          <Box title={translate('exchange.flight-summary.your-new-flights')}>
            <Legs
              legs={newLegs}
              firstIndex={wayBackAlone ? 1 : 0}
              flightType={flightType}
              onLegPress={(segments, legIndex) =>
                navigation.navigate('ExchangeFlightDetailsScreen', { segments, legIndex })
              }
            />
          </Box>
          <BoxWrapper>
            <Box title={translate('exchange.flight-summary.total-fare-box-title')}>
              <Fare />
            </Box>
          </BoxWrapper>
          <TermsCheckBox
            value={isAccepted}
            onChecked={() => setAccepted(!isAccepted)}
            isMissing={submitted && !isAccepted}
          />
          {hasFailed && (
            <Alert
              type={AlertTypes.Error}
              iconName={IconNames.Alert}
              label={translate('errors.server.description')}
            />
          )}
          <Button
            primary
            text={translate('exchange.flight-summary.button-label')}
            disabled={!isAccepted || !hasPrice}
            onPress={onBuyPress}
            testID="buy-button"
          />
          <LinkContainer>
            <Link onPress={() => dialog.current?.showModal()} testID="button-navigate-keep-reservation">
              {translate('exchange.flight-summary.keep-reservation-link')}
            </Link>
          </LinkContainer>
        </FlightSummaryWrapper>
      </ScrollView>
      <ConfirmationModal
        ref={dialog}
        title={translate('exchange.attention')}
        message={translate('exchange.flight-summary.modal-message')}
        onAccept={handleKeepReservation}
      />
    </ScreenWithLoader>
  );
}
