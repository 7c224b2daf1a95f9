import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { CustomModal } from '@/components/modals/CustomModal';
import { VerificationModal } from '@/components/modals/VerificationModal';
import { openUrl } from '@/components/openUrl';
import { buildConfig } from '@/config/buildConfig';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { fetchResendVerificationEmailLoyvex } from '@/store/postbooking/loyalty/identity';
import type { AppDispatch } from '@/store/types';
import { AuthenticationModal } from './AuthenticationModal';
import type { useSecurityDialogs } from './useSecurityDialogs';

interface Props extends Pick<ReturnType<typeof useSecurityDialogs>, 'dialogs' | 'close'> {
  /** Who signs in, where the screen knows it better than the refusal. */
  userNumber?: string;
}

const icon = IconNames.Alert;
const locked = 'security-modal.account-locked';
const reset = 'security-modal.password-reset';

/** What a refused sign-in is answered with, on every screen that has one. */
export function SecurityDialogs({ dialogs, close, userNumber = dialogs.userNumber }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const { login_comarch: isComarch } = useFeatures();
  // They would stand over the error screen of a lost connection. They come back with their own.
  const isInFront = useIsFocused();
  if (!isInFront) return null;

  const closeMissingEmail = () => close('showMissingEmailModal');
  const closeBlocked = () => close('blockedAccount');
  const closeLocked = () => close('showAccountLockedModal');
  const closePasswordReset = () => close('showPasswordResetModal');
  const changePassword = () => {
    if (!isComarch) openUrl(buildConfig.LOYVEX_CHANGE_PASSWORD).catch(noop);
    closePasswordReset();
  };

  return (
    <>
      <AuthenticationModal
        isVisible={dialogs.showAuthenticationModal}
        title={translate('authentication-modal.title')}
        message={translate('authentication-modal.message')}
        icon={icon}
        email={dialogs.authenticationModalEmail}
        userNumber={userNumber}
        onClose={() => close('showAuthenticationModal')}
      />
      <CustomModal
        isVisible={dialogs.showMissingEmailModal}
        title={translate('missing-email-modal.title')}
        icon={icon}
        withoutEmailOtp
        buttonText={translate('missing-email-modal.button')}
        onButtonPress={closeMissingEmail}
        onClose={closeMissingEmail}
      />
      <CustomModal
        isVisible={dialogs.blockedAccount}
        title={translate(`${locked}.title`)}
        icon={icon}
        message={translate('blocked-account.message')}
        buttonText={translate(`${locked}.button-text`)}
        onButtonPress={closeBlocked}
        onClose={closeBlocked}
      />
      <CustomModal
        isVisible={dialogs.showPasswordResetModal}
        title={translate(isComarch ? `${reset}.title-comarch` : `${reset}.title`)}
        icon={icon}
        message={translate(isComarch ? `${reset}.message-commarch` : `${reset}.message`)}
        withoutEmail={dialogs.showPasswordResetWithoutEmailModal}
        buttonText={translate(isComarch ? `${reset}.button-text-commarch` : `${reset}.button-text`)}
        onButtonPress={changePassword}
        onClose={closePasswordReset}
      />
      <CustomModal
        isVisible={dialogs.showAccountLockedModal}
        title={translate(`${locked}.title`)}
        icon={icon}
        message={translate(`${locked}.message`)(dialogs.accountLockedTimeLeft)}
        buttonText={translate(`${locked}.button-text`)}
        onButtonPress={closeLocked}
        onClose={closeLocked}
      />
      <VerificationModal
        isVisible={dialogs.showVerificationModal}
        title={translate(
          dialogs.showVerificationWithoutEmailModal
            ? 'verification-modal.without-email.title'
            : 'verification-modal.title',
        )}
        icon={icon}
        email={dialogs.verificationModalEmail}
        withoutEmail={dialogs.showVerificationWithoutEmailModal}
        onClose={() => close('showVerificationModal')}
        onResend={() => dispatch(fetchResendVerificationEmailLoyvex(dialogs.verificationModalEmail))}
      />
    </>
  );
}
