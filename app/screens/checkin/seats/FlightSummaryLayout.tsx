import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { CheckinFlight } from '@/api/types/checkin';
import { Button } from '@/components/Button';
import { HeaderImage } from '@/components/HeaderImage';
import { images } from '@/components/images';
import { Message, MessageBox } from '@/components/MessageBox';
import { InformationModal } from '@/components/modals/InformationModal';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { translate } from '@/i18n/translate';
import { getSeatsMap } from '@/store/postbooking/checkin/seatsMap';
import { Footer, FooterButton } from '../Footer';
import { LegCheckin } from '../trip/LegCheckin';
import { Flights, Summary } from './FlightSummaryLayout.styles';

interface Props {
  onSubmit?: () => void;
  isFetchingData?: boolean;
  /** By leg, and lined up with the passengers. */
  flightItinerary?: readonly (readonly CheckinFlight[])[];
  passengers?: readonly (readonly (readonly CheckinPassenger[] | undefined)[])[];
  redirectToForm?: (passenger: CheckinPassenger) => void;
  redirectToSelectSeats?: (passenger: CheckinPassenger, legIndex?: number, segmentIndex?: number) => void;
  /** Where the notice of a full flight leads when it is closed. Without it, it is only closed. */
  goBack?: () => void;
  /** The seats are changed after the check-in. */
  isChangeSeat?: boolean;
  /** Nothing can be confirmed yet. */
  flagUpdate?: boolean;
  /** A flight without free seats locks the button. */
  allowDisabledButton?: boolean;
}

/** The whole trip with its seats, to look over before it is confirmed. */
export function FlightSummaryLayout({
  onSubmit,
  isFetchingData = false,
  flightItinerary = [],
  passengers = [],
  redirectToForm,
  redirectToSelectSeats,
  goBack,
  isChangeSeat = false,
  flagUpdate = false,
  allowDisabledButton = true,
}: Props) {
  const map = useSelector(getSeatsMap);
  const [modalVisible, setModalVisible] = useState(false);
  const [isLocked, setIsLocked] = useState(false);
  // The seat map above this screen has a notice of its own.
  const isInFront = useIsFocused();

  useEffect(() => {
    const isFull = map?.seatMapDetail?.seatsAvailable === false;
    setModalVisible(isFull);
    // It stays locked, whatever map comes next.
    if (isFull && allowDisabledButton) setIsLocked(true);
  }, [map, allowDisabledButton]);

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={isFetchingData}>
      <Summary>
        <HeaderImage asset={images.summary_checkin} />
        <Flights>
          <MessageBox type="warning">
            <Message icon={IconNames.Alert}>{translate('messageBox.message.info-checkin')}</Message>
          </MessageBox>
          {flightItinerary.map((flights, leg) =>
            flights.map((flight, segment) => (
              <LegCheckin
                key={`${flight.origin}-${flight.destination}`}
                title={translate('checkin.leg')}
                flight={flight}
                leg={leg}
                passengers={passengers[leg]?.[segment]}
                redirectToForm={redirectToForm}
                redirectToSelectSeats={redirectToSelectSeats}
                isChangeSeat={isChangeSeat}
                legIndex={leg}
                segmentIndex={segment}
              />
            )),
          )}
        </Flights>
      </Summary>
      {!flagUpdate && (
        <Footer>
          <FooterButton>
            <Button
              primary
              text={translate(isChangeSeat ? 'checkin.finish-change-seat' : 'checkin.confirm-and-finish')}
              disabled={isFetchingData || isLocked}
              onPress={onSubmit}
              testID="button"
            />
          </FooterButton>
        </Footer>
      )}
      <InformationModal
        modalVisible={modalVisible && isInFront}
        hideModal={() => {
          goBack?.();
          setModalVisible(false);
        }}
        title={translate('checkin.unavailable-seats.title')}
        message={translate('checkin.unavailable-seats.message')}
        bigCloseButton
      />
    </ScreenWithLoader>
  );
}
