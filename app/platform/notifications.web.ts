import type { NotificationService } from './notifications';

const none: NotificationService = {
  requestPermission: async () => false,
  onForegroundEvent: () => () => {},
};

/** A browser shows no notifications of ours; a test can hand in a service of its own. */
export const notifications: NotificationService = {
  ...none,
  ...(globalThis as { notificationService?: Partial<NotificationService> }).notificationService,
};
