import { Linking } from 'react-native';

/** The address that launched the app, if one did. */
export const getLaunchUrl = (): Promise<string | null> => Linking.getInitialURL();

/** Addresses that reach the running app; gives the function that ends the listening. */
export function onIncomingUrl(listener: (event: { url: string }) => void): () => void {
  const subscription = Linking.addEventListener('url', listener);
  return () => subscription?.remove();
}
