import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  IosAuthorizationStatus,
  type Notification,
  type NotificationResponse,
  requestPermissionsAsync,
  setNotificationHandler,
} from 'expo-notifications';

interface LocalNotification {
  id?: string;
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
}

export interface NotificationEvent {
  pressed: boolean;
  notification: LocalNotification;
}

export interface NotificationService {
  requestPermission(): Promise<boolean>;
  /** Notifications delivered or pressed while the app is in front; gives the function that ends the listening. */
  onForegroundEvent(listener: (event: NotificationEvent) => void): () => void;
}

const show = { shouldShowBanner: true, shouldShowList: true, shouldPlaySound: false, shouldSetBadge: false };

const described = ({ request: { identifier, content, trigger } }: Notification): LocalNotification => ({
  id: identifier,
  title: content.title ?? undefined,
  body: content.body ?? undefined,
  // What came with a push message is in its trigger.
  data: (trigger && 'payload' in trigger && trigger.payload) || content.data,
});

export const notifications: NotificationService = {
  async requestPermission() {
    const { granted, ios } = await requestPermissionsAsync();
    return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
  },
  onForegroundEvent(listener) {
    setNotificationHandler({ handleNotification: async () => show });
    const delivered = addNotificationReceivedListener((notification) =>
      listener({ pressed: false, notification: described(notification) }),
    );
    const press = ({ notification }: NotificationResponse) => {
      clearLastNotificationResponse();
      listener({ pressed: true, notification: described(notification) });
    };
    const pressed = addNotificationResponseReceivedListener(press);
    // The press that launched the app came before anybody listened.
    const launch = getLastNotificationResponse();
    if (launch) press(launch);
    return () => {
      delivered.remove();
      pressed.remove();
    };
  },
};
