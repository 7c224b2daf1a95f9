import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useDispatch } from 'react-redux';
import { Icon } from '@/components/Icon';
import { CountdownButton } from '@/components/modals/CountdownButton';
import { CustomModal } from '@/components/modals/CustomModal';
import { FormDialog } from '@/components/modals/FormDialog';
import { ButtonText } from '@/components/modals/ModalFrame.styles';
import { WhatsAppLink } from '@/components/modals/WhatsAppLink';
import { theme } from '@/components/theme';
import { appConstants } from '@/config/appConstants';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import {
  resendVerification,
  resetResendVerificationOtp,
  validateIdentityOtp,
} from '@/store/postbooking/loyalty/identity';
import { failedBody, type Outcome } from '@/store/requestSlice';
import type { AppDispatch } from '@/store/types';
import {
  AcceptButton,
  Address,
  Content,
  ErrorRow,
  ErrorText,
  Help,
  Message,
} from './AuthenticationModal.styles';
import { CustomCodeInputField } from './CustomCodeInputField';
import { OtpValidationErrors } from './securityRules';

interface Props {
  isVisible: boolean;
  title: string;
  icon: string;
  message: string;
  /** Where the code went. */
  email: string;
  userNumber: string;
  onClose: () => void;
}

const digits = 6;
const secondsToResend = 30;
/** The code's error and the button that sends it. */
const roomBelowCode = 110;

const errorKey = ({ failure }: Outcome<unknown>) => failure && failedBody(failure)?.errorMessage;

/** What is typed lives as long as the dialog shows. */
function CodeForm({ userNumber, onExpired }: { userNumber: string; onExpired: () => void }) {
  const dispatch = useDispatch<AppDispatch>();
  const [values, setValues] = useState<string[]>(Array(digits).fill(''));
  const [isError, setError] = useState(false);
  const [isSending, setSending] = useState(false);

  const code = values.join('').replace(/\s/g, '');
  const isReady = !isError && values.every((value) => /^[0-9]$/.test(value));

  const change = (typed: string[]) => {
    setValues(typed);
    if (typed.join('').length === digits) setError(false);
  };

  const accept = async () => {
    setSending(true);
    const key = errorKey(await dispatch(validateIdentityOtp(`${userNumber}-OTP`, code)));
    setSending(false);
    if (key === OtpValidationErrors.expiredToken) onExpired();
    if (key === OtpValidationErrors.validationIdentity) setError(true);
  };

  const resend = async () => {
    const key = errorKey(await dispatch(resendVerification(userNumber)));
    if (key === OtpValidationErrors.expiredToken) onExpired();
  };

  return (
    <>
      <CustomCodeInputField length={digits} values={values} onChange={change} isError={isError} />
      <ErrorRow accessibilityLiveRegion="polite">
        {isError && (
          <>
            <Icon name={IconNames.Alert} size={16} color={theme.colors.monza} right={6} />
            <ErrorText>{translate('authentication-modal.invalid-code-error')}</ErrorText>
          </>
        )}
      </ErrorRow>
      <AcceptButton
        $isReady={isReady}
        accessibilityState={{ disabled: !isReady, busy: isSending }}
        disabled={!isReady || isSending}
        onPress={accept}
      >
        {isSending ? (
          <ActivityIndicator color={theme.colors.white} />
        ) : (
          <ButtonText>{translate('authentication-modal.button')}</ButtonText>
        )}
      </AcceptButton>
      <CountdownButton
        initialCount={secondsToResend}
        onResend={resend}
        readyColor={theme.colors.headerBlue}
      />
    </>
  );
}

/** Asks for the one-time code that a member got by e-mail. Whoever shows it also hides it once the code was right. */
export function AuthenticationModal({ isVisible, title, icon, message, email, userNumber, onClose }: Props) {
  const dispatch = useDispatch();
  const [hasExpired, setExpired] = useState(false);

  const expire = () => {
    setExpired(true);
    onClose();
  };
  const closeExpired = () => {
    setExpired(false);
    dispatch(resetResendVerificationOtp());
  };

  return (
    <>
      <FormDialog
        visible={isVisible}
        animationType="fade"
        title={title}
        icon={icon}
        onClose={onClose}
        roomBelowField={roomBelowCode}
      >
        <Content>
          <Message>
            {message}
            <Address>{email}</Address>
          </Message>
          <CodeForm userNumber={userNumber} onExpired={expire} />
          <Help>
            {translate('authentication-modal.information-part-1')}
            <WhatsAppLink
              phone={appConstants.WHATSAPP_OTP}
              text={translate('verification-modal.whatsapp-text')}
            />
            {translate('authentication-modal.information-part-2')}
          </Help>
        </Content>
      </FormDialog>
      <CustomModal
        isVisible={hasExpired}
        title={translate('expiration-modal-otp.title')}
        icon={IconNames.Alert}
        message={translate('expiration-modal-otp.message')}
        buttonText={translate('expiration-modal-otp.button')}
        onButtonPress={closeExpired}
        onClose={closeExpired}
      />
    </>
  );
}
