import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { translate } from '@/i18n/translate';
import { getDataStatusText, isDataComplete } from './dataStatus';
import { CompleteText, LinkText, SeatLater, StatusArea } from './PassengerDetailCheckIn.styles';

interface Props {
  passenger: CheckinPassenger;
  onPress: () => void;
  /** The link changes the seat. */
  edit?: boolean;
  /** After the check-in. */
  isChangeSeat?: boolean;
  onPressEdit: () => void;
}

const Chevron = () => (
  <Icon name={IconNames.ChevronRight} size={20} color={theme.colors.astral} testID="chevron-icon-test" />
);

/** Whether a passenger's data is complete, and the way to it; or the way to the seat. */
export function DataStatusLink({ passenger, onPress, edit = false, isChangeSeat, onPressEdit }: Props) {
  const { name, lastName, passengerType, alreadyCheckin, seatCode } = passenger;
  const labelled = (label: string) => `${label}, ${name} ${lastName}`;

  if (edit) {
    // An infant sits with its adult.
    if (passengerType === 'INF') return null;
    // Only a seat that is there can be changed. Who isn't checked in yet chooses one then.
    if (isChangeSeat && !seatCode) {
      return alreadyCheckin ? <SeatLater>{translate('checkin.seat-at-airport')}</SeatLater> : null;
    }
    const label = translate('checkin.edit');
    return (
      <StatusArea onPress={onPressEdit} accessibilityLabel={labelled(label)} testID="edit-button-test">
        <LinkText testID="edit-data-test">{label}</LinkText>
        <Chevron />
      </StatusArea>
    );
  }

  const isComplete = isDataComplete(passenger);
  const label = isComplete ? translate('checkin.data-complete') : getDataStatusText(passenger);
  return (
    <StatusArea onPress={onPress} accessibilityLabel={labelled(label)} testID="button-test">
      {isComplete ? (
        <>
          <CompleteText testID="text-test">{label}</CompleteText>
          <Icon name={IconNames.Checkbox} size={18} color={theme.colors.greenLeaf} testID="icon-test" />
        </>
      ) : (
        <>
          <LinkText testID="incomplete-data-test">{label}</LinkText>
          <Chevron />
        </>
      )}
    </StatusArea>
  );
}
