import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import { type ReactNode, useEffect } from 'react';
import { Platform } from 'react-native';
import { useStore } from 'react-redux';
import { clientReady } from '@/api/client';
import type { PushNotificationPayload } from '@/api/types/device';
import { useFeatures } from '@/components/FeatureFlags';
import { afterPurchase } from '@/components/navigation/afterPurchase';
import { homePage } from '@/config/webLinks';
import { EventOrigin, FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { openAddress } from '@/platform/browser';
import { notifications } from '@/platform/notifications';
import { type PushMessage, push } from '@/platform/push';
import { getItem, setItem } from '@/platform/storage';
import {
  addAnalyticsCheckoutData,
  addAnalyticsNotificationData,
  getAnalyticsCheckoutFlow,
} from '@/store/analytics';
import {
  type OpenedMessage,
  pushNotificationData,
  pushNotificationOpened,
  pushNotificationTypes,
} from '@/store/postbooking/inbox';
import type { AppDispatch, RootState } from '@/store/types';

const lastNotificationTime = '@tovi/lastNotificationTime';

interface Notification extends OpenedMessage {
  id?: string;
}

type Navigation = NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>;

/** Tells who looks at the numbers that a message brought the traveller here. */
function trackOpening({ id, title, data }: Notification, dispatch: AppDispatch, state: RootState) {
  const record = { notificationData: data, notificationId: id, title };
  trackEventAnalytics(
    NameEvent.OPEN_ON_NOTIFICATION_BAR,
    { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: FlowEvent.NOTIFICATION },
    record,
  );
  dispatch(addAnalyticsNotificationData(record));

  const origins: Partial<Record<string, string>> = {
    [pushNotificationTypes.SEARCH_FLIGHT]: EventOrigin.DEEPLINK,
    [pushNotificationTypes.UNFINISHED_SHOPPING]: EventOrigin.CART_ABANDONMENT,
  };
  const origin = origins[data.notificationType ?? ''];
  if (origin) dispatch(addAnalyticsCheckoutData({ ...getAnalyticsCheckoutFlow(state), utm: title, origin }));
}

/** Leads to what the message is about; true when its entry in the inbox is to be marked as read. */
function follow(data: PushNotificationPayload, navigation: Navigation, store: Store<RootState>): boolean {
  switch (data.notificationType) {
    case pushNotificationTypes.SEARCH_FLIGHT:
    case pushNotificationTypes.UNFINISHED_SHOPPING:
      // Something else may stand in the navigation's place, such as the request for an update.
      if (!navigation.isReady()) return false;
      afterPurchase(
        store,
        navigation,
        () => navigation.navigate('SearchFlights', { dataFromNotification: data }),
        { closesCheckout: true },
      );
      return true;
    case pushNotificationTypes.GENERAL:
      return true;
    case pushNotificationTypes.LINK_WEB:
      openAddress(data.url || homePage).catch(() => {});
      return false;
    default:
      return false;
  }
}

async function setNotificationAsRead(message: Notification, dispatch: AppDispatch) {
  // The message may have launched the app.
  await clientReady;
  const load = async () => dispatch(pushNotificationData(await getItem('@tovi/deviceId')));
  const { success, data } = await load();
  if (!success) return;
  const marked = await dispatch(pushNotificationOpened(message, data?.resources ?? []));
  if (marked.success) await load();
}

interface Props {
  navRef: Navigation;
  children: ReactNode;
}

/** Takes the traveller where an opened push message leads. */
export function PushNotificationHandler({ navRef, children }: Props) {
  const { push_notification_v2: enabled } = useFeatures();
  const store = useStore<RootState>();

  useEffect(() => {
    if (!enabled) return;
    const dispatch = store.dispatch as AppDispatch;

    const open = (notification: Notification, pressed: boolean) => {
      trackOpening(notification, dispatch, store.getState());
      if (pressed && follow(notification.data, navRef, store)) {
        setNotificationAsRead(notification, dispatch).catch(() => {});
      }
    };

    if (Platform.OS === 'ios') {
      return notifications.onForegroundEvent(({ pressed, notification }) =>
        open({ ...notification, data: notification.data ?? {} }, pressed),
      );
    }

    const examine = async (message: PushMessage | null) => {
      // The read is on its way before the write: it gives the message before this one.
      const previous = getItem(lastNotificationTime);
      const sent = message?.sentTime ? JSON.stringify(message.sentTime) : '';
      setItem(lastNotificationTime, sent).catch(() => {});
      if (message && (await previous) !== String(message.sentTime)) {
        open({ ...message.notification, data: message.data ?? {} }, true);
      }
    };
    push
      .getLaunchMessage()
      .then(examine)
      .catch(() => {});
    // For as long as the app runs, whatever becomes of the flag.
    push.onMessageOpened((message) => {
      examine(message).catch(() => {});
    });
  }, [enabled, store, navRef]);

  return children;
}
