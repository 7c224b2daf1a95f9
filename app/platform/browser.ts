import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

/** Hands an address to the phone: a page, a call, a chat. Fails when no app takes it. */
export const openAddress = (url: string): Promise<unknown> => Linking.openURL(url);

export const isInAppBrowserAvailable = async (): Promise<boolean> => true;

interface BrowserColors {
  bar: string;
  buttons: string;
  secondaryBar: string;
}

/**
 * Opens a page over the app. On an iPhone it ends when the page is closed, and says whether the traveller did it;
 * on Android it ends at once, and the app hears of the way back by coming to the front.
 */
export async function openInAppBrowser(url: string, { bar, buttons, secondaryBar }: BrowserColors) {
  const { type } = await openBrowserAsync(url, {
    toolbarColor: bar,
    controlsColor: buttons,
    secondaryToolbarColor: secondaryBar,
    dismissButtonStyle: 'cancel',
    showTitle: true,
    enableBarCollapsing: true,
    enableDefaultShareMenuItem: true,
  });
  return { wasClosed: type === 'cancel' };
}

export async function closeInAppBrowser(): Promise<void> {
  await dismissBrowser();
}
