import { connectionErrorProvider, getApi } from '@/api/client';
import { setApiToken } from '@/api/token';
import { buildConfig, CS_SERVER_URL } from '@/config/buildConfig';
import { allowAdvertiserTracking } from '@/platform/appEvents';
import { fingerprint } from '@/platform/fingerprint';
import { isConnected } from '@/platform/network';
import { hideSplash } from '@/platform/splash';
import type { AppStore } from '@/store/types';

/**
 * What has to be there before the first request, one step after the other.
 * A failure of the fingerprint service, or of the token, ends no later step.
 */
export async function initApp(store: AppStore, onTokenFailed: () => void): Promise<void> {
  // Android says "not connected" the first time that it is asked, also on a network that works.
  await isConnected().catch(() => false);
  await fingerprint.init({ organisation: buildConfig.ORG_ID, host: CS_SERVER_URL }).catch(() => {});
  await setApiToken(store).catch(() => {
    hideSplash();
    onTokenFailed();
  });
  connectionErrorProvider(await getApi(store), store);
  allowAdvertiserTracking().catch(() => {});
}
