import type { MilesLoginResponse } from '@/api/types/loyalty';
import { Alert, AlertTypes } from '@/components/Alert';
import { useFeatures } from '@/components/FeatureFlags';
import { FormDialog } from '@/components/modals/FormDialog';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { Content, Intro, Notices } from './LoginModal.styles';
import { LoyaltyLoginNew } from './LoyaltyLoginNew';
import { useMilesLogin } from './useMilesLogin';

export interface LoginModalProps {
  /** Whether it starts shown. Give the same flag as its `key`: each change makes a new dialog. */
  visible: boolean;
  /** The dialog has closed, or wants to: lower the flag. */
  hideModalShow: () => void;
  /** The session of the member who has signed in. */
  loginData: (answer: MilesLoginResponse) => void;
  /** The booking whose extras are paid with miles. */
  reservationCode?: string;
  lastName?: string;
}

/**
 * Signs a member in who wants to pay with miles. A refusal by a security rule closes it: the screen answers
 * that with its `SecurityDialogs`. After an identity check it comes back by itself.
 */
export function LoginModal(props: LoginModalProps) {
  const { show_alert_login_maintenance_upcoming: notice } = useFeatures();
  const { isShown, isLoading, hasFailed, canClose, typed, submit, close } = useMilesLogin(props);
  return (
    <FormDialog
      visible={isShown}
      animationType="none"
      title={translate('loyvex.button-text')}
      onClose={canClose ? close : undefined}
      isLoading={isLoading}
      testID="modal"
    >
      <Content>
        {(hasFailed || notice.enabled) && (
          <Notices>
            {hasFailed && (
              <Alert
                type={AlertTypes.Error}
                iconName={IconNames.Alert}
                label={translate('modal.my-miles.error-message')}
              />
            )}
            {notice.enabled && (
              <Alert type={AlertTypes.Warning} iconName={IconNames.Alert} label={notice.description} />
            )}
          </Notices>
        )}
        <Intro testID="text">{translate('loyvex.text-login-modal')}</Intro>
        <LoyaltyLoginNew initialData={typed} onSubmit={submit} />
      </Content>
    </FormDialog>
  );
}
