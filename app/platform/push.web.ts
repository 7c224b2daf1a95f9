import type { PushService } from './push';

const none: PushService = {
  getPushToken: async () => null,
  subscribe: async () => {},
  unsubscribe: async () => {},
  getLaunchMessage: async () => null,
  onMessageOpened: () => () => {},
};

/** A browser gets no push messages; a test can hand in a service of its own. */
export const push: PushService = {
  ...none,
  ...(globalThis as { pushService?: Partial<PushService> }).pushService,
};
