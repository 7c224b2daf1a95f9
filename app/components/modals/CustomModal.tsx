import styled from 'styled-components/native';
import { appConstants } from '@/config/appConstants';
import { translate } from '@/i18n/translate';
import { ModalFrame } from './ModalFrame';
import { ButtonArea, Buttons, ButtonText, MessageArea, MessageText } from './ModalFrame.styles';
import { WhatsAppLink } from './WhatsAppLink';

interface Props {
  isVisible: boolean;
  title?: string;
  icon?: string;
  message?: string;
  buttonText?: string;
  onButtonPress: () => void;
  onClose: () => void;
  /** Instead of the message: whom to ask when the account has no address for a new password. */
  withoutEmail?: boolean;
  /** Instead of the message: whom to ask when the account has no address for the identity code. */
  withoutEmailOtp?: boolean;
}

const Message = styled(MessageText)`
  margin-bottom: 15px;
`;

const WithoutEmail = () => {
  const text = 'security-modal.password-reset.without-email';
  return (
    <Message>
      {translate(`${text}.email-message`)}
      {'\n'}
      {translate(`${text}.contact-message-part-1`)}{' '}
      <WhatsAppLink phone={appConstants.WHATSAPP_LOYVEX} text={translate(`${text}.whatsapp-text`)} />
      {translate(`${text}.contact-message-part-2`)}
    </Message>
  );
};

const WithoutEmailOtp = () => (
  <Message>
    {translate('missing-email-modal.message-part-1')}
    <WhatsAppLink
      phone={appConstants.WHATSAPP_OTP}
      text={translate('missing-email-modal.whatsapp-text')}
      size="s16"
    />
    {translate('missing-email-modal.message-part-2')}
  </Message>
);

/** A notice with one button, shown while its screen says so. */
export const CustomModal = ({
  isVisible,
  title,
  icon,
  message,
  buttonText,
  onButtonPress,
  onClose,
  withoutEmail = false,
  withoutEmailOtp = false,
}: Props) => (
  <ModalFrame
    visible={isVisible}
    onClose={onClose}
    title={title}
    icon={icon}
    closeSize={18}
    closeTestID="close-button"
  >
    <MessageArea>
      {withoutEmail && <WithoutEmail />}
      {withoutEmailOtp && <WithoutEmailOtp />}
      {!withoutEmail && !withoutEmailOtp && <Message>{message}</Message>}
    </MessageArea>
    <Buttons>
      <ButtonArea onPress={onButtonPress} testID="confirm-button">
        <ButtonText>{buttonText}</ButtonText>
      </ButtonArea>
    </Buttons>
  </ModalFrame>
);
