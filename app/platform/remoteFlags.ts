import { fetchAndActivate, fetchConfig, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import { servicesConfigured } from './services';

type FlagDefaults = Record<string, unknown>;

const flagTexts = (flags: FlagDefaults): Record<string, string> =>
  Object.fromEntries(
    Object.entries(flags).map(([name, value]) => [
      name,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

/** Every flag as text: the airline's own value, or the default. Asks the service at most once per interval. */
export async function loadRemoteFlags(
  defaults: FlagDefaults,
  minimumInterval: number,
): Promise<Record<string, string>> {
  if (!servicesConfigured()) return flagTexts(defaults);
  const service = getRemoteConfig();
  service.settings = { ...service.settings, minimumFetchIntervalMillis: minimumInterval };
  service.defaultConfig = flagTexts(defaults);
  await fetchConfig(service);
  await fetchAndActivate(service);
  return Object.fromEntries(Object.entries(getAll(service)).map(([name, value]) => [name, value.asString()]));
}
