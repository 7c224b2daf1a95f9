import { useIsFocused } from '@react-navigation/native';
import type { BookingParams } from '../routes';
import { ConfirmationModalCheckin } from './ConfirmationModalCheckin';
import { type ModalType, ModalTypes } from './modalTypes';
import { SendEmailModal } from './SendEmailModal';

interface Props extends BookingParams {
  modalType: ModalType;
  onClose: () => void;
}

/** What is asked and told about the boarding passes, as long as the screen draws it. */
export function BoardingPassModal({ modalType, ...dialog }: Props) {
  // A dialog lies over the whole app: behind another tab it waits.
  const isInFront = useIsFocused();
  return modalType === ModalTypes.ConfirmDownloaded ? (
    <ConfirmationModalCheckin isVisible={isInFront} modalType={modalType} onClose={dialog.onClose} />
  ) : (
    <SendEmailModal {...dialog} isInFront={isInFront} />
  );
}
