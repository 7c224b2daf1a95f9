import { noop } from '@/helpers/noop';
import { deleteSecret, getSecret, setSecret } from '@/platform/secureStorage';

/** What a member types to sign in. */
export interface Credentials {
  userNumber: string;
  password: string;
  rememberCredentials: boolean;
}

const key = '@tovi/loyalty-credentials';
const none: Credentials = { userNumber: '', password: '', rememberCredentials: false };

/** What the member asked to remember; a record that can't be read counts as none. */
export async function readCredentials(): Promise<Credentials> {
  try {
    return { ...none, ...JSON.parse((await getSecret(key)) ?? '{}') };
  } catch {
    return none;
  }
}

/** Fails when they can't be written; forgetting them is not waited for. */
export async function keepCredentials(credentials: Credentials): Promise<void> {
  if (credentials.rememberCredentials) await setSecret(key, JSON.stringify(credentials));
  else deleteSecret(key).catch(noop);
}
