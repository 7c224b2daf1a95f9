import { getApi, setHeaders } from '@/api/client';
import { getTokenValue, setApiToken, setTokenSuccess } from '@/api/token';
import type { AppThunk } from '@/store/types';
import { clearLoyaltyLogin } from './account';
import { resetValidateIdentityOtp } from './identity';
import { clearLoyaltyLoginMiles, getLoyaltyLoginMilesToken } from './login';
import { clearLoyaltyMember } from './member';

/** Signs the member out, wherever it is done: nothing that is sent afterwards goes out in the member's name. */
export const endMemberSession = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const ended = [getLoyaltyLoginMilesToken(getState()), getTokenValue(getState())];
  dispatch(clearLoyaltyLoginMiles());
  dispatch(clearLoyaltyLogin());
  dispatch(clearLoyaltyMember());
  dispatch(resetValidateIdentityOtp());
  try {
    await setApiToken({ dispatch });
  } catch {
    // The old token goes all the same: the next request is refused, and that fetches a new one.
    if (getTokenValue(getState()) === ended[1]) dispatch(setTokenSuccess({ data: '' }));
  }
  const client = await getApi();
  const { 'X-User': _, ...headers } = client.defaults.headers.common as Record<string, string>;
  // Someone who signed in meanwhile keeps their own.
  if (!ended.some((token) => headers.Authorization === `Bearer ${token}`)) return;
  setHeaders({ common: { ...headers, Authorization: `Bearer ${getTokenValue(getState())}` } });
};
