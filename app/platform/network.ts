import NetInfo from '@react-native-community/netinfo';
import { noop } from '@/helpers/noop';

// Connected is what the phone says; no address is polled to find out more.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** False also when the phone can't tell. */
export async function isConnected(): Promise<boolean> {
  const { isConnected: connected } = await NetInfo.fetch();
  return connected === true;
}

/** For what nobody has asked for: offline it is left for the next time, and covers no screen with its failure. */
export const ifConnected = (work: () => unknown): Promise<unknown> =>
  isConnected()
    .then((connected) => connected && work())
    .catch(noop);
