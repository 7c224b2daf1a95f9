import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import type { CheckinFlight, SeatsMap } from '@/api/types/checkin';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { InformationModal } from '@/components/modals/InformationModal';
import { isABaby } from '@/components/passengerTypes';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { translate } from '@/i18n/translate';
import { Footer, FooterButton, FooterLink } from '../Footer';
import { FlightState } from '../trip/FlightState';
import { References } from './map/References';
import { type PassengerSeatChoice, SeatsMapComponent } from './map/SeatsMapComponent';
import { PassengerTab } from './PassengerTab';
import { Area, Count, Counter, Flight, Hint, Retry, Tabs } from './SelectSeatsLayout.styles';

interface Props {
  /** Else a seat is changed after the check-in: no counter, no way past the seats. */
  isCheckIn: boolean;
  totalSeatsSelected?: number;
  totalSeatsToSelect?: number;
  isLoading: boolean;
  /** By `passengerId`. */
  selectedPassenger?: string;
  seatsMap?: SeatsMap | null;
  passengersSeats: readonly PassengerSeatChoice[];
  passengers?: readonly CheckinPassenger[];
  flightItinerary?: CheckinFlight | null;
  canContinue: boolean;
  handleContinuePress: () => void;
  handlePassengerSeatPress: (choice: PassengerSeatChoice) => void;
  handlePassengerTabPress: (passengerId: string) => void;
  /** The seats that are left may stay unchosen. */
  skipSelectionLink?: boolean;
  /** Where the notice of a full flight leads when it is closed. */
  handleGoBack: () => void;
  seatsSelectedByOtherPassengers: readonly (string | null | undefined)[];
  /** The airline did not give the seat. */
  errorSettingSeat?: boolean;
  /** Asks for the map again, where it did not come. */
  handleRetry?: () => void;
}

/** The place of the passengers' tabs in what scrolls: they stay in sight above the map. */
const tabs = 2;

/** The seats of one flight, passenger by passenger. */
export function SelectSeatsLayout({
  isCheckIn,
  totalSeatsSelected = 0,
  totalSeatsToSelect = 0,
  isLoading,
  selectedPassenger = '',
  seatsMap,
  passengersSeats,
  passengers,
  flightItinerary,
  canContinue,
  handleContinuePress,
  handlePassengerSeatPress,
  handlePassengerTabPress,
  skipSelectionLink = false,
  handleGoBack,
  seatsSelectedByOtherPassengers,
  errorSettingSeat = false,
  handleRetry,
}: Props) {
  const area = useRef<ScrollView>(null);
  const isInFront = useIsFocused();
  const isFull = seatsMap?.seatMapDetail?.seatsAvailable === false;
  const hasNoSeat = errorSettingSeat || isFull;
  const [isNoticeOpen, setNoticeOpen] = useState(false);
  const [isInfantInformed, setInfantInformed] = useState(false);
  const hasInfant = passengers?.some(({ passengerType }) => isABaby(passengerType)) ?? false;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the next full flight says so again
  useEffect(() => setNoticeOpen(hasNoSeat), [hasNoSeat, seatsMap]);

  // The next flight begins at its card, wherever the last seat was found.
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each flight
  useEffect(() => area.current?.scrollTo({ y: 0, animated: false }), [flightItinerary]);

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={isLoading}>
      <Area ref={area} stickyHeaderIndices={[tabs]}>
        <Hint>{translate('checkin.text-info')}</Hint>
        <Flight>
          {flightItinerary && <FlightState flightItinerary={[[flightItinerary]]} inboundInfo={false} />}
        </Flight>
        <Tabs>
          {passengers && (
            <PassengerTab
              passengers={passengers}
              selectedPassenger={selectedPassenger}
              onTabPress={handlePassengerTabPress}
            />
          )}
        </Tabs>
        <References isExpanded />
        {seatsMap && (
          <SeatsMapComponent
            seatsMap={seatsMap}
            passengersSeats={passengersSeats}
            selectedPassenger={selectedPassenger}
            onPassengerSeatPress={handlePassengerSeatPress}
            seatsSelectedByOtherPassengers={seatsSelectedByOtherPassengers}
          />
        )}
        {!seatsMap && !isLoading && handleRetry && (
          <Retry>
            <Alert
              type={AlertTypes.Warning}
              iconName={IconNames.Alert}
              label={translate('checkin.error.message.unknown-error')}
              button={translate('errors.retry')}
              onButtonPress={handleRetry}
            />
          </Retry>
        )}
      </Area>
      <Footer>
        {isCheckIn && (
          <Counter testID="seats-counter">
            <Count>{`${totalSeatsSelected} `}</Count>
            {translate('checkin.of')}
            <Count>{`${totalSeatsToSelect} `}</Count>
            {translate('checkin.selected-seats')}
          </Counter>
        )}
        <FooterButton>
          <Button
            primary
            text={translate(isCheckIn ? 'checkin.confirm' : 'checkin.change_seat')}
            disabled={!canContinue || hasNoSeat}
            onPress={handleContinuePress}
            testID="buy-button"
          />
        </FooterButton>
        {isCheckIn && skipSelectionLink && totalSeatsSelected !== totalSeatsToSelect && (
          <FooterLink
            text={translate('checkin.skip-selection')}
            disabled={isLoading}
            onPress={handleContinuePress}
            testID="skip-selection"
          />
        )}
      </Footer>
      <InformationModal
        modalVisible={isNoticeOpen && isInFront}
        hideModal={() => {
          handleGoBack();
          setNoticeOpen(false);
        }}
        title={translate('checkin.unavailable-seats.title')}
        message={translate('checkin.unavailable-seats.message')}
        bigCloseButton
      />
      <InformationModal
        // It names the aircraft, and a full flight has something else to say first.
        modalVisible={hasInfant && !isInfantInformed && Boolean(seatsMap) && !hasNoSeat && isInFront}
        hideModal={() => setInfantInformed(true)}
        title={translate('checkin.infant-title') || undefined}
        message={translate(isCheckIn ? 'checkin.infant-message' : 'checkin.infant-seats')}
        iconName={IconNames.Alert}
        showInfoAlert
        alertText={translate('checkin.infant-modal-flight')(seatsMap?.flightInfo?.aircraftType ?? '')}
        bigCloseButton
      />
    </ScreenWithLoader>
  );
}
