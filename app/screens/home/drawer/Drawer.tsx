import { type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer';
import { useSelector } from 'react-redux';
import { FeatureFlag } from '@/components/FeatureFlags';
import { Icon } from '@/components/Icon';
import { openUrl } from '@/components/openUrl';
import { theme } from '@/components/theme';
import { buildConfig, getVersion } from '@/config/buildConfig';
import { FeatureFlagsNames } from '@/config/featureFlags';
import { IconNames } from '@/config/icons';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { type TextKey, translate } from '@/i18n/translate';
import { getPushNotificationUnreadNumber } from '@/store/postbooking/inbox';
import { FooterLabel, Frame, ItemFrame, ItemLabel, Section, Sections } from './Drawer.styles';
import { NotificationIcon } from './icons';

interface ItemProps {
  label: TextKey;
  icon: string;
  active?: boolean;
  unread?: boolean;
  onPress: () => void;
}

function DrawerItem({ label, icon, active = false, unread = false, onPress }: ItemProps) {
  const color = active ? theme.colors.blue : theme.colors.gray;
  // A closed menu waits beside the screen: in a browser the keyboard would still find it there.
  const focusable = useDrawerStatus() === 'open';
  return (
    <ItemFrame
      accessibilityRole="menuitem"
      accessibilityState={{ selected: active }}
      focusable={focusable}
      onPress={onPress}
    >
      {unread ? <NotificationIcon color={color} /> : <Icon name={icon} size={20} left={10} color={color} />}
      <ItemLabel $color={color}>{translate(label)}</ItemLabel>
    </ItemFrame>
  );
}

const { ENV } = buildConfig;
const footer = ENV === 'PROD' ? '' : `Version:${getVersion()} - ${ENV}`;

/** The menu of the home tab. */
export function Drawer({ state, navigation }: DrawerContentComponentProps) {
  const unread = useSelector(getPushNotificationUnreadNumber) > 0;

  const route = (name: string) => ({
    active: state.routes[state.index]?.name === name,
    onPress: () => {
      navigation.navigate(name);
      navigation.closeDrawer();
    },
  });

  return (
    <Frame aria-hidden={useDrawerStatus() === 'closed'}>
      <Sections>
        <Section $bordered>
          <DrawerItem label="screenNames.home" icon={IconNames.Home} {...route('Home')} />
          <DrawerItem
            label="screenNames.flight-status"
            icon={IconNames.ClockFast}
            {...route('FlightStatus')}
          />
          <DrawerItem label="screenNames.useful-info" icon={IconNames.Info} {...route('UsefulInfo')} />
        </Section>
        <Section>
          <DrawerItem label="screenNames.contact" icon={IconNames.Call} {...route('Contact')} />
          <DrawerItem
            label="screenNames.help"
            icon={IconNames.Question}
            onPress={() => openUrl(webLinks.FAQ_URL).catch(noop)}
          />
          <FeatureFlag name={FeatureFlagsNames.PUSH_NOTIFICATION}>
            <DrawerItem
              label="screenNames.notifications"
              icon={IconNames.Notification}
              unread={unread}
              {...route('Notification')}
            />
          </FeatureFlag>
        </Section>
      </Sections>
      <FooterLabel>{footer}</FooterLabel>
    </Frame>
  );
}
