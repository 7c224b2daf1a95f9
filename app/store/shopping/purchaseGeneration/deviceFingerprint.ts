import { CS_MERCHANT_ID } from '@/config/buildConfig';
import { FeatureFlagsProviderForFunctions } from '@/config/featureFlags';
import { fingerprint } from '@/platform/fingerprint';

/** How long a purchase waits for the service, in milliseconds. */
const patience = 5000;

/**
 * Opens a session at the service that tells a traveller from a thief, and gives its number. A purchase goes on
 * without one when the service fails or stays silent.
 */
export async function getDeviceFingerprintID(): Promise<number | null> {
  if (!FeatureFlagsProviderForFunctions.device_fingerprint) return null;
  const session = Date.now();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<null>((resolve) => {
    timer = setTimeout(resolve, patience, null);
  });
  try {
    const taken = fingerprint.setSession(`${CS_MERCHANT_ID}${session}`).then(() => session);
    return await Promise.race([taken, silence]);
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
}
