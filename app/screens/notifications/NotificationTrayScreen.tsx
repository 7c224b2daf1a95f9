import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { InboxPage } from '@/api/types/device';
import { Alert, AlertTypes } from '@/components/Alert';
import { images } from '@/components/images';
import { headerRight, navigationHeaderScreen } from '@/components/navigation/headers';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { getItem } from '@/platform/storage';
import { getCodeFirebase } from '@/store/postbooking/device';
import { pushNotificationData } from '@/store/postbooking/inbox';
import type { AppDispatch } from '@/store/types';
import { NotificationList } from './NotificationList';
import type { NotificationsRoutes } from './routes';

const Empty = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 0 24px;
`;

const Picture = styled.Image.attrs({ source: images.empty_notification_message, resizeMode: 'contain' })`
  width: ${({ theme }) => theme.size(285)};
  height: ${({ theme }) => theme.size(250)};
`;

const Heading = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's20', 'blue')}
  margin: 16px 0 8px;
  text-align: center;
`;

const Description = styled.Text`
  ${text('regular', 's16', 'gray')}
  text-align: center;
`;

const EmptyNotificationMessage = () => (
  <Empty testID="empty-notification-message-id">
    <Picture />
    <Heading>{translate('notifications-message.title-message')}</Heading>
    <Description>{translate('notifications-message.message')}</Description>
  </Empty>
);

/** What the airline has written to this phone. */
export function NotificationTrayScreen({
  navigation,
}: NativeStackScreenProps<NotificationsRoutes, 'NotificationTrayScreen'>) {
  const dispatch = useDispatch<AppDispatch>();
  // A new phone is registered some seconds after the start, or by the switch in the settings.
  const registered = useSelector(getCodeFirebase);
  const [reloadKey, setReloadKey] = useState('');
  // The store empties the inbox while it loads: the last one stays in sight until then.
  const [page, setPage] = useState<InboxPage | null>();
  const [hasFailed, setFailed] = useState(false);

  useLayoutEffect(() => {
    navigation.setOptions({
      ...navigationHeaderScreen({
        title: translate('screenNames.notifications'),
        font: theme.fonts.semiBold(),
        backgroundColor: theme.colors.headerBlue,
        color: theme.colors.white,
        headerLeftOnPress: navigation.goBack,
      }),
      headerRight: () =>
        headerRight({
          headerRightText: translate('screenNames.enable-notifications'),
          headerRightIcon: IconNames.Preferences,
          headerRightOnPress: () => navigation.navigate('ActiveNotification'),
          color: theme.colors.white,
        }),
    });
  }, [navigation]);

  useEffect(() => {
    trackEventAnalytics(NameEvent.WATCH_NOTIFICATION_ON_TRAY, {
      [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION,
      [ParamsEvent.FLOW]: FlowEvent.NOTIFICATION,
    });
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key loads it again
  useEffect(() => {
    let isLast = true;
    const load = async () => {
      const deviceCode = registered ?? (await getItem('@tovi/deviceId').catch(() => null));
      const { success, data } = await dispatch(pushNotificationData(deviceCode));
      if (!isLast) return;
      // A phone that the airline doesn't know has no messages: that is no failure.
      setFailed(!success && Boolean(deviceCode));
      setPage((last) => data ?? (success ? null : (last ?? null)));
    };
    load();
    return () => {
      isLast = false;
    };
  }, [dispatch, reloadKey, registered]);

  const resources = page?.totalElements ? page.resources : undefined;
  return (
    <ScreenWithLoader color={theme.colors.white} isLoading={page === undefined}>
      {hasFailed && (
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={translate('errors.server.description')}
          button={translate('errors.retry')}
          onButtonPress={() => {
            setPage((last) => last ?? undefined);
            setReloadKey(`again-${Date.now()}`);
          }}
        />
      )}
      {resources?.length ? (
        <NotificationList resources={resources} update={setReloadKey} />
      ) : (
        page !== undefined && !hasFailed && <EmptyNotificationMessage />
      )}
    </ScreenWithLoader>
  );
}
