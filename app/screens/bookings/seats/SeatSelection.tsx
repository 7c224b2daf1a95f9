import { useNavigation } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { InformationModal } from '@/components/modals/InformationModal';
import { useHeader } from '@/components/navigation/useHeader';
import { isABaby } from '@/components/passengerTypes';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { getAirportName } from '@/helpers/airports';
import { formatDateShort } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import { FooterLink } from '@/screens/checkin/Footer';
import { PassengerTab } from '@/screens/checkin/seats/PassengerTab';
import { getBookingPassengersData } from '@/store/postbooking/booking/selectors';
import { getSegmentDetails, isFetchingSeatsMapPurchase } from '@/store/postbooking/seatsPurchase/map';
import {
  clearSegmentSelection,
  seatSelected,
  setActivePassenger,
} from '@/store/postbooking/seatsPurchase/selection';
import {
  getActiveLeg,
  getActivePassenger,
  getActiveSegment,
  getSeatsSelection,
} from '@/store/postbooking/seatsPurchase/selectors';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { useOwnBooking } from '../booking/useOwnBooking';
import { useHandedOver } from '../useOwnHandOver';
import { References } from './map/References';
import { type PressedSeat, SeatsMapPurchaseComponent } from './map/SeatsMapPurchaseComponent';
import {
  Content,
  Controls,
  FlightArea,
  Half,
  NoMap,
  NoMapText,
  Stop,
  StopCode,
  StopText,
} from './SeatSelection.styles';
import { SeatsPurchaseDetailsCollapsible } from './SeatsPurchaseDetailsCollapsible';
import { seatedPassengers } from './seatedPassengers';
import { specialServices } from './specialServices';

const texts = 'seats-purchase.seat-map';

function StopDetails({ airport, date }: { airport: string; date?: string }) {
  const airports = useSelector(getAirports);
  return (
    <Stop>
      <StopCode>{airport}</StopCode>
      <StopText>{getAirportName(airport, airports)}</StopText>
      <StopText>{formatDateShort(date)}</StopText>
    </Stop>
  );
}

/** The flight whose seats are being chosen, with its passengers: infants have none. */
function useActiveFlight() {
  const leg = useSelector(getActiveLeg) ?? 0;
  const segment = useSelector(getActiveSegment) ?? 0;
  const cell = useSelector(getSeatsSelection)?.[leg]?.[segment];
  const flight = useSelector(getSegmentDetails)?.[leg]?.segmentSeatmaps?.[segment];
  const everyone = useSelector(getBookingPassengersData);
  const passengers = useMemo(
    () =>
      seatedPassengers(
        everyone.filter(({ passengerType }) => !isABaby(passengerType)),
        cell,
      ),
    [everyone, cell],
  );
  return { leg, segment, flight, everyone, passengers };
}

/** Seats for one flight, passenger by passenger. What is chosen is priced and paid later. */
export function SeatSelection() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { leg, segment, flight, everyone, passengers } = useActiveFlight();
  useOwnBooking(useHandedOver());
  const activePassenger = useSelector(getActivePassenger) ?? 1;
  const [isInformed, setInformed] = useState(false);
  const goBackDialog = useRef<ConfirmationModalHandle>(null);
  const askToGoBack = () => goBackDialog.current?.showModal();

  useHeader(translate(leg === 0 ? 'checkin.outbound-leg' : 'checkin.inbound-leg'), {
    blue: true,
    onBack: askToGoBack,
  });

  const map = flight?.passengerSeatMaps?.[activePassenger - 1];
  const cabin = map?.cabins?.[0];
  const aircraft = flight?.segment?.aircraft ?? '';
  const { summary, notice } = useMemo(() => specialServices(everyone), [everyone]);

  const takeSeat = ({ seat, amount, currency, passengerIndex }: PressedSeat) => {
    dispatch(seatSelected({ code: seat, amount, currency }, passengers.length, leg, segment, passengerIndex));
    // The next one who sits: an infant between two adults has no turn.
    const position = passengers.findIndex((passenger) => passenger.passengerIndex === passengerIndex);
    const next = passengers[position + 1] ?? passengers[position];
    if (next) dispatch(setActivePassenger(next.passengerIndex));
  };
  const giveUp = () => {
    dispatch(clearSegmentSelection());
    navigation.goBack();
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={useSelector(isFetchingSeatsMapPurchase)}>
      <SeatsPurchaseDetailsCollapsible />
      {flight?.segment && (
        <FlightArea>
          <AbstractItineraryDetails
            leftComponent={<StopDetails airport={flight.segment.origin} date={flight.segment.departure} />}
            rightComponent={
              <StopDetails airport={flight.segment.destination} date={flight.segment.arrival} />
            }
            iconColor={theme.colors.azureBlue}
          />
        </FlightArea>
      )}
      {passengers.length > 0 && (
        <PassengerTab
          passengers={passengers.map((one) => ({ ...one, passengerId: `${one.passengerIndex}` }))}
          selectedPassenger={`${activePassenger}`}
          onTabPress={(passengerId) => dispatch(setActivePassenger(Number(passengerId)))}
        />
      )}
      <Content>
        <Alert type={AlertTypes.Warning} label={notice} />
        {flight && <References hasFreeSeats={map?.hasFreeSeats} priceRanges={map?.priceRanges} />}
        {cabin ? (
          <SeatsMapPurchaseComponent
            seatsMap={cabin.seatRows}
            columns={cabin.cabinLayout?.columns ?? []}
            flightInfo={flight?.segment}
            passengersSeats={passengers}
            selectedPassenger={activePassenger}
            onPassengerSeatPress={takeSeat}
          />
        ) : (
          <NoMap>
            <NoMapText>{translate(`${texts}.no-available`)}</NoMapText>
          </NoMap>
        )}
      </Content>
      <Controls>
        <Half>
          <FooterLink text={translate(`${texts}.skip`)} onPress={askToGoBack} />
        </Half>
        <Half>
          <Button
            primary
            text={translate('label.confirm')}
            onPress={() => navigation.goBack()}
            testID="buy-button"
          />
        </Half>
      </Controls>
      <ConfirmationModal
        ref={goBackDialog}
        title={translate('checkin.infant-passenger-message.title')}
        message={translate(`${texts}.modal.go-back`)}
        onAccept={giveUp}
        bigCloseButton
      />
      <InformationModal
        modalVisible={!isInformed}
        hideModal={() => setInformed(true)}
        iconName={IconNames.Alert}
        showInfoAlert
        alertText={translate('checkin.infant-modal-flight')(aircraft)}
        message={summary}
        bigCloseButton
      />
    </ScreenWithLoader>
  );
}
