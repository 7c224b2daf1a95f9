import { Fragment, useState } from 'react';
import { DottedLine } from '@/components/DottedLine';
import { CheckBox } from '@/components/forms/CheckBox';
import { Icon } from '@/components/Icon';
import { InformationModal } from '@/components/modals/InformationModal';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { type TextKey, translate } from '@/i18n/translate';
import { PassengerData } from '../trip/PassengerData';
import { Row } from '../trip/PassengerDetailCheckIn.styles';
import { PassengerSeat } from '../trip/PassengerSeat';
import { Choice } from './PassengersRegistry.styles';
import { getRowStatus, type RowStatus } from './selection';

interface Props {
  passengers: readonly CheckinPassenger[];
  /** By row: true while it is not chosen. */
  checksArrayHelper: readonly boolean[];
  toggleCheckbox: (passenger: CheckinPassenger) => void;
}

interface Notice {
  icon: string;
  color: string;
  testID: string;
  title: TextKey;
  message: TextKey;
  showButton?: boolean;
}

/** Where there is nothing to tick, the row says why. */
const notices: Record<Exclude<RowStatus, 'free'>, Notice> = {
  already: {
    icon: IconNames.Checkbox,
    color: theme.colors.greenLeaf,
    testID: 'icon-already',
    title: 'checkin.already-checkin-modal.title',
    message: 'checkin.already-checkin-modal.message',
  },
  invalid: {
    icon: IconNames.Alert,
    color: theme.colors.gray,
    testID: 'icon-invalid',
    title: 'checkin.ssr-tim-checkin-modal.title',
    message: 'checkin.ssr-tim-checkin-modal.message',
    showButton: true,
  },
  unavailable: {
    icon: IconNames.Alert,
    color: theme.colors.gray,
    testID: 'icon-available',
    title: 'checkin.unavailable-checkin-modal.title',
    message: 'checkin.unavailable-checkin-modal.message',
    showButton: true,
  },
};

/** Everyone in the reservation: who can check in has a box to tick. */
export function PassengersRegistry({ passengers, checksArrayHelper, toggleCheckbox }: Props) {
  const [opened, setOpened] = useState<Notice>();
  const [isOpen, setIsOpen] = useState(false);

  const control = (passenger: CheckinPassenger, index: number) => {
    const status = getRowStatus(passenger);
    const fullName = `${passenger.name} ${passenger.lastName}`;
    if (status === 'free') {
      return (
        <CheckBox
          value={!checksArrayHelper[index]}
          onChecked={() => toggleCheckbox(passenger)}
          accessibilityLabel={fullName}
          testID="icon-check"
        />
      );
    }
    const notice = notices[status];
    return (
      <Icon
        name={notice.icon}
        size={18}
        color={notice.color}
        onPress={() => {
          setOpened(notice);
          setIsOpen(true);
        }}
        testID={notice.testID}
        accessibilityLabel={`${fullName}: ${translate(notice.title)}`}
      />
    );
  };

  return (
    <>
      {passengers.map((passenger, index) => (
        <Fragment key={`${passenger.nameAssociationId}-${passenger.passengerType}`}>
          {index > 0 && <DottedLine withVerticalMargin />}
          <Row>
            <PassengerSeat enabled={Boolean(passenger.seatCode)} seat={passenger.seatCode} />
            <PassengerData
              name={passenger.name}
              lastName={passenger.lastName}
              type={passenger.passengerType}
            />
            <Choice>{control(passenger, index)}</Choice>
          </Row>
        </Fragment>
      ))}
      <InformationModal
        modalVisible={isOpen}
        hideModal={() => setIsOpen(false)}
        title={opened && translate(opened.title)}
        message={opened && translate(opened.message)}
        showButton={opened?.showButton}
        bigCloseButton
      />
    </>
  );
}
