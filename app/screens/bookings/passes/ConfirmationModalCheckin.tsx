import { ModalFrame } from '@/components/modals/ModalFrame';
import {
  ButtonArea,
  Buttons,
  ButtonText,
  MessageArea,
  MessageText,
} from '@/components/modals/ModalFrame.styles';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { ModalTypes } from './modalTypes';

interface Props {
  isVisible: boolean;
  modalType: typeof ModalTypes.ConfirmEmailSent | typeof ModalTypes.ConfirmDownloaded;
  onClose: () => void;
  /** Where the passes went. */
  email?: string;
}

/** The passes have arrived: in a mailbox, or on the phone. */
export const ConfirmationModalCheckin = ({ isVisible, modalType, onClose, email = '' }: Props) => (
  <ModalFrame
    visible={isVisible}
    onClose={onClose}
    title={translate('checkin.ready')}
    icon={IconNames.Checkbox}
    closeSize={18}
    closeTestID="icon-close"
  >
    <MessageArea>
      <MessageText>
        {modalType === ModalTypes.ConfirmEmailSent
          ? `${translate('checkin.ckeckin-text-sent')}${email}`
          : translate('checkin.downloaded-checkin')}
      </MessageText>
    </MessageArea>
    <Buttons>
      <ButtonArea onPress={onClose}>
        <ButtonText>{translate('checkin.accept')}</ButtonText>
      </ButtonArea>
    </Buttons>
  </ModalFrame>
);
