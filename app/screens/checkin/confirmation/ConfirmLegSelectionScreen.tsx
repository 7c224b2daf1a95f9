import { Button } from '@/components/Button';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { Footer, FooterButton } from '../Footer';
import { useFlightStateScreen } from '../hub/useFlightStateScreen';
import { flightsSelector, passengersSelector } from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { startOfWalk } from '../machine/walk';
import { LegCheckin } from '../trip/LegCheckin';
import { Content, Instruction } from '../trip/Trip.styles';
import { getNextPassengers } from './nextFlight';

/** The seats of one flight, before those of the next. */
export function ConfirmLegSelectionScreen() {
  const { machineService, send } = useCheckInMachineContext();
  const { flightItinerary, redirectToForm, redirectToSelectSeats } = useFlightStateScreen();
  const flights = useCheckInValue(flightsSelector) ?? startOfWalk([]);
  const passengers = useCheckInValue(passengersSelector);
  const flight = flightItinerary[flights.currentLeg]?.[flights.currentSegment];
  const isLast = flights.currentLeg === flights.totalLegs && flights.currentSegment === flights.totalSegments;

  useHeader(translate('checkin.select-seats'), { blue: true, onBack: null });

  const confirm = () =>
    send(
      { type: 'SET_PASSENGERS', passengers: getNextPassengers(machineService.getSnapshot().context) },
      { type: 'SET_FLIGHTS_INDEX' },
      { type: 'NEXT' },
    );

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster}>
      <Content>
        <Instruction testID="info-text">{translate('checkin.check-seat-selection')}</Instruction>
        {flight && (
          <LegCheckin
            title={`${translate('checkin.leg')} ${flights.currentLeg + 1}`}
            flight={flight}
            leg={flights.currentLeg}
            passengers={passengers}
            redirectToForm={redirectToForm}
            redirectToSelectSeats={redirectToSelectSeats}
          />
        )}
      </Content>
      <Footer>
        <FooterButton>
          <Button
            primary
            text={translate(isLast ? 'checkin.confirm-and-finish-leg' : 'checkin.confirm-and-next-leg')}
            onPress={confirm}
            testID="button"
          />
        </FooterButton>
      </Footer>
    </ScreenWithLoader>
  );
}
