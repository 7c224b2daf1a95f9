import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { getItem, setItem } from '@/platform/storage';
import { NameEvent } from './analytics/events';
import { trackEventAnalytics } from './analytics/tracker';

export const Topics = { GENERAL_NOTIFICATION_TOPIC: 'GENERAL_NOTIFICATION_TOPIC' } as const;
export const LIST_OF_MAIN_TOPICS: string[] = [Topics.GENERAL_NOTIFICATION_TOPIC];

const permissionStatus = '@tovi/permissionNotificationStatus';
const { NOTIFICATION_PERMISSION_DISABLED: disabled, NOTIFICATION_PERMISSION_ENABLED: enabled } = NameEvent;

// Nobody waits for these: what is lost here is asked for again at a later start.
const unattended = (work: Promise<unknown>) => {
  work.catch(() => {});
};

export const requestUserPermission = (): Promise<boolean> => notifications.requestPermission();

/** Asks for the permission and gives the push token, or nothing when the traveller refuses. */
export async function getToken(): Promise<string | null> {
  if (!(await requestUserPermission())) {
    if ((await getItem(permissionStatus)) !== disabled) {
      unattended(trackEventAnalytics(disabled));
      unattended(setItem(permissionStatus, disabled));
    }
    return null;
  }
  const token = await push.getPushToken();
  if (!token) return null;
  unattended(setItem('@tovi/token', token));
  unattended(setItem('@tovi/enableNotification', 'true'));
  unattended(trackEventAnalytics(enabled));
  unattended(setItem(permissionStatus, enabled));
  return token;
}

export function subscribeToTopics(...topics: string[]): void {
  for (const topic of topics) unattended(push.subscribe(topic));
}

export function unsubscribeFromTopics(...topics: string[]): void {
  for (const topic of topics) unattended(push.unsubscribe(topic));
}

export const subscribeToMainTopics = () => subscribeToTopics(...LIST_OF_MAIN_TOPICS);
export const unsubscribeFromMainTopics = () => unsubscribeFromTopics(...LIST_OF_MAIN_TOPICS);
