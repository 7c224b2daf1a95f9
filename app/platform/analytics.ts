import { getAnalytics, logEvent as log } from '@react-native-firebase/analytics';
import { servicesConfigured } from './services';

export type EventParameters = Record<string, unknown>;

export async function logEvent(name: string, parameters?: EventParameters): Promise<void> {
  if (servicesConfigured()) await log(getAnalytics(), name as string, parameters);
}
