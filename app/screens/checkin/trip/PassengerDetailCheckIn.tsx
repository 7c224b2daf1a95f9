import { Fragment, useState } from 'react';
import { DottedLine } from '@/components/DottedLine';
import { InformationModal } from '@/components/modals/InformationModal';
import { validateInfantWithEmergencyContact } from '@/helpers/checkin/emergencyContact';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { translate } from '@/i18n/translate';
import { DataStatusLink } from './DataStatusLink';
import { PassengerData } from './PassengerData';
import { Row } from './PassengerDetailCheckIn.styles';
import { PassengerSeat } from './PassengerSeat';

interface Props {
  passengers?: readonly CheckinPassenger[] | null;
  redirectToForm?: (passenger: CheckinPassenger) => void;
  redirectToSelectSeats?: (passenger: CheckinPassenger, legIndex?: number, segmentIndex?: number) => void;
  /** The rows lead to the seats instead of the data. */
  edit?: boolean;
  isChangeSeat?: boolean;
  legIndex?: number;
  segmentIndex?: number;
}

/** The passengers with their seats, and the way to the data or the seat of each. */
export function PassengerDetailCheckIn({
  passengers,
  redirectToForm,
  redirectToSelectSeats,
  edit,
  isChangeSeat,
  legIndex,
  segmentIndex,
}: Props) {
  const [isAdultMissing, setIsAdultMissing] = useState(false);
  if (!passengers) return null;

  const openForm = (passenger: CheckinPassenger) => {
    const waitsForAdult =
      passenger.passengerType === 'INF' && validateInfantWithEmergencyContact(passenger, passengers);
    if (waitsForAdult) setIsAdultMissing(true);
    else redirectToForm?.(passenger);
  };

  return (
    <>
      {passengers.map((passenger, index) => {
        const { nameAssociationId, passengerType, seat, seatCode, seatConfirmed } = passenger;
        return (
          <Fragment key={`${nameAssociationId}-${passengerType}`}>
            {index > 0 && <DottedLine withVerticalMargin />}
            <Row>
              <PassengerSeat
                enabled={Boolean((seatConfirmed ?? seat) || seatCode)}
                seat={seatConfirmed || seat || seatCode}
              />
              <PassengerData name={passenger.name} lastName={passenger.lastName} type={passengerType} />
              <DataStatusLink
                passenger={passenger}
                onPress={() => openForm(passenger)}
                edit={edit}
                isChangeSeat={isChangeSeat}
                onPressEdit={() => redirectToSelectSeats?.(passenger, legIndex, segmentIndex)}
              />
            </Row>
          </Fragment>
        );
      })}
      <InformationModal
        modalVisible={isAdultMissing}
        hideModal={() => setIsAdultMissing(false)}
        title={translate('checkin.infant-passenger-message.title')}
        message={translate('checkin.infant-passenger-message.message')}
        noIcon
        bigCloseButton
      />
    </>
  );
}
