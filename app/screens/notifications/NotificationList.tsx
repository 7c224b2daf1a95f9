import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import type { InboxNotification } from '@/api/types/device';
import { resetToSearchFlights } from '@/components/navigation/resets';
import { text } from '@/components/theme';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { addAnalyticsNotificationData } from '@/store/analytics';
import {
  deleteNotification,
  pushNotificationReadData,
  pushNotificationTypes,
} from '@/store/postbooking/inbox';
import type { AppDispatch } from '@/store/types';
import { NotificationCard } from './NotificationCard';
import { searchOf, separateNotifications } from './separateNotifications';

const Container = styled(GestureHandlerRootView)`
  flex: 1;
`;

const Section = styled.View`
  padding: 20px 4% 0;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's18', 'astral')}
  margin-bottom: 12px;
`;

/** The airline needs a moment before a deleted message is gone from its answers. */
const deletionTime = 1000;

interface Props {
  resources: readonly InboxNotification[];
  /** Loads the inbox again, unless it was loaded for this key last. */
  update: (key: string) => void;
}

export function NotificationList({ resources, update }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { currentNotifications, otherNotifications } = separateNotifications(resources);

  const open = (entry: InboxNotification) => {
    const flowData = { notificationData: entry, notificationId: entry.id, title: entry.title };
    trackEventAnalytics(
      NameEvent.OPEN_ON_NOTIFICATION_TRAY,
      { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: FlowEvent.NOTIFICATION },
      flowData,
    );
    dispatch(addAnalyticsNotificationData(flowData));
    dispatch(pushNotificationReadData(entry.id, entry.deviceCode));
    update(entry.id);
    if (entry.notificationType === pushNotificationTypes.GENERAL) return;
    resetToSearchFlights(navigation, { dataFromNotification: searchOf(entry) });
  };

  const remove = ({ id }: InboxNotification) => {
    dispatch(deleteNotification(id));
    setTimeout(() => update(`${id}-deleted-${Date.now()}`), deletionTime);
  };

  const section = (title: string, entries: readonly InboxNotification[]) =>
    entries.length > 0 && (
      <Section>
        <Title testID="title">{title}</Title>
        {entries.map((entry) => (
          <NotificationCard
            key={entry.id}
            id={entry.id}
            title={entry.title}
            text={entry.message}
            date={entry.createdDate}
            isRead={entry.isRead}
            onPress={() => open(entry)}
            handleDelete={() => remove(entry)}
            testID={`notification-card-${entry.id}`}
          />
        ))}
      </Section>
    );

  return (
    <Container testID="container">
      <ScrollView>
        {section(translate('notifications-message.today'), currentNotifications)}
        {section(translate('notifications-message.previous'), otherNotifications)}
      </ScrollView>
    </Container>
  );
}
