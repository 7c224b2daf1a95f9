import { Linking } from 'react-native';
import type { onIncomingUrl as OnIncomingUrl } from './links';

export const getLaunchUrl = (): Promise<string | null> => Linking.getInitialURL();

/** Nothing reaches a page that is open already; a test can hand in a link of its own. */
export const onIncomingUrl: typeof OnIncomingUrl = (listener) =>
  (globalThis as { linkService?: typeof OnIncomingUrl }).linkService?.(listener) ?? (() => {});
