import styled from 'styled-components/native';
import { appConstants } from '@/config/appConstants';
import { obfuscateEmail } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { text } from '../theme';
import { CountdownButton } from './CountdownButton';
import { ModalFrame } from './ModalFrame';
import { ButtonArea, ButtonText, MessageArea } from './ModalFrame.styles';
import { WhatsAppLink } from './WhatsAppLink';

interface Props {
  isVisible: boolean;
  title?: string;
  icon?: string;
  /** Where the link to verify the account went. */
  email?: string;
  /** The account has no address: only whom to ask. */
  withoutEmail?: boolean;
  onClose: () => void;
  onResend?: () => void;
}

const secondsToResend = 30;

const Information = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Address = styled.Text`
  ${text('semiBold', 's18', 'darkGray')}
  text-align: center;
  margin: 15px 0;
`;

const AcceptButton = styled(ButtonArea)`
  flex: 0 0 auto;
  margin: 5px 15px;
  border-radius: 3px;
`;

const ResendRow = styled.View`
  min-height: 10px;
  margin: 0 15px;
`;

/** Asks a member to verify the account's e-mail address. */
export function VerificationModal({
  isVisible,
  title,
  icon,
  email = '',
  withoutEmail = false,
  onClose,
  onResend,
}: Props) {
  const text = withoutEmail ? 'verification-modal.without-email' : 'verification-modal';
  return (
    <ModalFrame visible={isVisible} onClose={onClose} title={title} icon={icon} closeSize={18} framed>
      <MessageArea $framed={false}>
        <Information>{translate(`${text}.email-message`)}</Information>
        {!withoutEmail && <Address>{obfuscateEmail(email)}</Address>}
        <Information>
          {translate(`${text}.contact-message-part-1`)}{' '}
          <WhatsAppLink
            phone={appConstants.WHATSAPP_LOYVEX}
            text={translate('verification-modal.whatsapp-text')}
          />
          {translate(`${text}.contact-message-part-2`)}
        </Information>
      </MessageArea>
      <AcceptButton onPress={onClose}>
        <ButtonText>{translate('verification-modal.accept')}</ButtonText>
      </AcceptButton>
      <ResendRow>
        {!withoutEmail && <CountdownButton initialCount={secondsToResend} onResend={() => onResend?.()} />}
      </ResendRow>
    </ModalFrame>
  );
}
