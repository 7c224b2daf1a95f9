import { useRef } from 'react';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Switch } from '@/components/forms/Switch';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { openAppSettings } from '@/platform/appSettings';
import { useNotificationSwitch } from './useNotificationSwitch';

const Container = styled.View`
  width: 92%;
  align-self: center;
  padding: 24px 0;
`;

const Label = styled.Text`
  ${text('regular', 's14', 'gray')}
  flex-shrink: 1;
`;

/** Messages on or off, for this phone. */
export function ActiveNotificationScreen() {
  const notice = useRef<ConfirmationModalHandle>(null);
  const { isOn, hasFailed, toggle } = useNotificationSwitch(() => notice.current?.showModal());
  useHeader(translate('screenNames.notifications'), { blue: true });
  return (
    <Screen bottom color={theme.colors.white}>
      {hasFailed && (
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={translate('errors.server.description')}
        />
      )}
      <Container>
        <Switch
          labelFirst
          waits
          label={<Label>{translate('screenNames.enable-notifications')}</Label>}
          value={isOn}
          onToggle={toggle}
          testID="switch-toggle"
        />
      </Container>
      <ConfirmationModal
        ref={notice}
        noCancelButton
        bigCloseButton
        icon={IconNames.Notification}
        title={translate('screenNames.modal-notification-title')}
        message={translate('screenNames.modal-notification-message')}
        acceptText={translate('screenNames.modal-button-setting')}
        onAccept={() => openAppSettings().catch(noop)}
      />
    </Screen>
  );
}
