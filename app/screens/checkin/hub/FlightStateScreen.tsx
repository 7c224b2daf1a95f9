import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Box } from '@/components/Box';
import { Button } from '@/components/Button';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { NameEvent, ParamsEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { getAnalyticsData } from '@/store/analytics';
import { getReservationItinenaryData } from '@/store/postbooking/checkin/reservationItinerary';
import type { AppDispatch } from '@/store/types';
import { pressed } from '../analytics';
import { Footer, FooterButton, FooterLink } from '../Footer';
import { flightsSelector, reservationSelector } from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { reloadPassengers } from '../passengerForm/reloadPassengers';
import { Card, CardBody } from '../trip/Card';
import { PassengerDetailCheckIn } from '../trip/PassengerDetailCheckIn';
import { AlertArea, Content } from '../trip/Trip.styles';
import { useFlightStateScreen } from './useFlightStateScreen';

/** After saved data the passengers are read again: when that fails, they look as if nothing had been saved. */
function LostPassengers({ isFetching }: { isFetching: boolean }) {
  const dispatch = useDispatch<AppDispatch>();
  const found = useCheckInValue(reservationSelector);
  const isLost = useSelector(getReservationItinenaryData) === null && !isFetching;
  if (!isLost || !found) return null;
  return (
    <AlertArea>
      <Alert
        type={AlertTypes.Warning}
        iconName={IconNames.Alert}
        label={translate('checkin.error.message.unknown-error')}
        button={translate('errors.retry')}
        onButtonPress={() => dispatch(reloadPassengers(found.data, 'FlightState'))}
      />
    </AlertArea>
  );
}

/** The hub of the check-in: data first, then seats, or none. */
export function FlightStateScreen() {
  const { goBack } = useCheckInMachineContext();
  const { currentLeg = 0, currentSegment = 0 } = useCheckInValue(flightsSelector) ?? {};
  const trip = useFlightStateScreen();
  const told = useSelector(getAnalyticsData);
  const flight = trip.flightItinerary[currentLeg]?.[currentSegment];

  useHeader(translate('checkin.checkin-header'), { blue: true, onBack: goBack });
  useEffect(() => {
    if (!told?.passengerCheckIn) return;
    trackEventAnalytics(NameEvent.CHECK_IN_START, {
      ...pressed,
      [ParamsEvent.PRODUCT]: told.route,
      [ParamsEvent.CANT_PASSENGERS]: told.passengerCheckIn,
    });
  }, [told]);

  return (
    <ScreenWithLoader
      bottom
      color={theme.colors.alabaster}
      isLoading={trip.isFetchingReservation || trip.isFetching}
    >
      <Content>
        <Card>{flight && <CardBody flightItem={flight} itemIndex={currentLeg} />}</Card>
        <LostPassengers isFetching={trip.isFetchingReservation} />
        <Box title={translate('checkin.passengers')}>
          <PassengerDetailCheckIn
            passengers={trip.passengers}
            redirectToForm={trip.redirectToForm}
            redirectToSelectSeats={trip.redirectToSelectSeats}
          />
        </Box>
      </Content>
      <Footer>
        <FooterButton>
          <Button
            primary
            text={translate('checkin.select-seats')}
            disabled={!trip.canGoNext}
            onPress={trip.handleContinueButtonPress}
            testID="select-seats"
          />
        </FooterButton>
        <FooterLink
          text={translate('checkin.continue-without-selection')}
          disabled={!trip.canGoNext}
          onPress={trip.handleNext}
          testID="continue-without-selection"
        />
      </Footer>
    </ScreenWithLoader>
  );
}
