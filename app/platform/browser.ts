import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

/** Hands an address to the phone: a page, a call, a chat. Fails when no app takes it. */
export const openAddress = (url: string): Promise<unknown> => Linking.openURL(url);

export const isInAppBrowserAvailable = async (): Promise<boolean> => true;

export const openInAppBrowser = (url: string): Promise<unknown> => openBrowserAsync(url);

export async function closeInAppBrowser(): Promise<void> {
  await dismissBrowser();
}
