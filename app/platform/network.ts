import NetInfo from '@react-native-community/netinfo';

// Connected is what the phone says; no address is polled to find out more.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** False also when the phone can't tell. */
export async function isConnected(): Promise<boolean> {
  const { isConnected: connected } = await NetInfo.fetch();
  return connected === true;
}
