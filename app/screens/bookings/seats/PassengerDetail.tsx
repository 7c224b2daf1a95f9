import { Fragment } from 'react';
import { Alert, AlertTypes } from '@/components/Alert';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { isABaby } from '@/components/passengerTypes';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { PassengerData } from '@/screens/checkin/trip/PassengerData';
import { LinkText, Row, StatusArea } from '@/screens/checkin/trip/PassengerDetailCheckIn.styles';
import { PassengerSeat } from '@/screens/checkin/trip/PassengerSeat';
import type { SeatedPassenger } from './seatedPassengers';

const texts = 'seats-purchase.segment-selection';

/** The way to the seat map. An infant sits with its adult. */
function DataStatusLink({ passenger, onPressEdit }: { passenger: SeatedPassenger; onPressEdit: () => void }) {
  if (isABaby(passenger.passengerType)) return null;
  const label = translate(passenger.seat ? `${texts}.edit` : `${texts}.select`);
  return (
    <StatusArea
      onPress={onPressEdit}
      accessibilityLabel={`${label}, ${passenger.name} ${passenger.lastName}`}
      testID="edit-button-test"
    >
      <LinkText testID="edit-data-test">{label}</LinkText>
      <Icon name={IconNames.ChevronRight} size={20} color={theme.colors.astral} testID="chevron-icon-test" />
    </StatusArea>
  );
}

interface Props {
  passengers?: readonly SeatedPassenger[];
  redirectToSelectSeats: (legIndex: number, segmentIndex: number, passengerIndex: number) => void;
  legIndex: number;
  segmentIndex: number;
  /** Seats are sold on this flight. */
  selectable?: boolean;
}

/** Who sits where on one flight, and the way to another seat. */
export function PassengerDetail({
  passengers,
  redirectToSelectSeats,
  legIndex,
  segmentIndex,
  selectable = true,
}: Props) {
  if (!selectable) {
    return (
      <Alert
        type={AlertTypes.Warning}
        iconName={IconNames.Alert}
        label={translate('seats-purchase.no-selectable')}
      />
    );
  }
  return passengers?.map((passenger, index) => {
    const { passengerIndex, name, lastName, passengerType, seat, seatOld } = passenger;
    return (
      <Fragment key={passengerIndex}>
        {index > 0 && <DottedLine withVerticalMargin />}
        <Row>
          <PassengerSeat enabled={Boolean(seat || seatOld)} seat={seat || seatOld} />
          <PassengerData name={name} lastName={lastName} type={passengerType} />
          <DataStatusLink
            passenger={passenger}
            onPressEdit={() => redirectToSelectSeats(legIndex, segmentIndex, passengerIndex)}
          />
        </Row>
      </Fragment>
    );
  });
}
