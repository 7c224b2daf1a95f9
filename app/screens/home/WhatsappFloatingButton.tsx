import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { appConstants } from '@/config/appConstants';
import { IconNames } from '@/config/icons';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { openAddress } from '@/platform/browser';
import { ChatButton } from './HomeScreen.styles';

/** Starts a chat with the airline. */
export function WhatsappFloatingButton() {
  const chat = () => {
    trackEventAnalytics(NameEvent.WHATSAPP, { type: TypeEvent.UI_INTERACTION, flow: FlowEvent.HOME });
    openAddress(`whatsapp://send?phone=${appConstants.TEL_WHATSAPP}`).catch(noop);
  };
  return (
    <ChatButton accessibilityLabel="WhatsApp" onPress={chat} testID="wrapper">
      <Icon name={IconNames.WhatsApp} size={34} color={theme.colors.white} />
    </ChatButton>
  );
}
