import {
  getInitialNotification,
  getMessaging,
  getToken,
  onNotificationOpenedApp,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import { servicesConfigured } from './services';

/** A push message as it reaches the app when the traveller opens it. */
export interface PushMessage {
  sentTime?: number;
  data?: Record<string, unknown>;
  notification?: { id?: string; title?: string; body?: string };
}

export interface PushService {
  getPushToken(): Promise<string | null>;
  subscribe(topic: string): Promise<void>;
  unsubscribe(topic: string): Promise<void>;
  /** The message that launched the app. */
  getLaunchMessage(): Promise<PushMessage | null>;
  /** Messages that bring the app back from the background; gives the function that ends the listening. */
  onMessageOpened(listener: (message: PushMessage) => void): () => void;
}

export const push: PushService = {
  getPushToken: async () => (servicesConfigured() ? getToken(getMessaging()) : null),
  subscribe: async (topic) => {
    if (servicesConfigured()) await subscribeToTopic(getMessaging(), topic);
  },
  unsubscribe: async (topic) => {
    if (servicesConfigured()) await unsubscribeFromTopic(getMessaging(), topic);
  },
  getLaunchMessage: async () =>
    servicesConfigured() ? ((await getInitialNotification(getMessaging())) as PushMessage | null) : null,
  onMessageOpened: (listener) =>
    servicesConfigured()
      ? onNotificationOpenedApp(getMessaging(), (message) => listener(message as PushMessage))
      : () => {},
};
