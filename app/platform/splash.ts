import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the launch picture up until there is something to see. */
export const keepSplash = (): void => {
  preventAutoHideAsync().catch(() => {});
};

export const hideSplash = (): void => {
  hideAsync().catch(() => {});
};
