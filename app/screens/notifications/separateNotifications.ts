import dayjs from 'dayjs';
import type { InboxNotification, PushNotificationPayload } from '@/api/types/device';

export const isCurrentDate = (date: string): boolean => dayjs(date).isSame(dayjs(), 'day');

/** Today's messages and the older ones, the newest first. */
export function separateNotifications(list?: readonly InboxNotification[] | null) {
  const newestFirst = [...(list ?? [])].reverse();
  return {
    currentNotifications: newestFirst.filter(({ createdDate }) => isCurrentDate(createdDate)),
    otherNotifications: newestFirst.filter(({ createdDate }) => !isCurrentDate(createdDate)),
  };
}

/** The search that a message carries, as the search tab reads it. */
export const searchOf = ({
  legs,
  passengerQuantityMap,
  ...entry
}: InboxNotification): PushNotificationPayload => ({
  ...entry,
  legs: JSON.stringify(legs),
  passengers: JSON.stringify(passengerQuantityMap),
});
