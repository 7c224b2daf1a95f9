import { getApi, setHeaders } from '@/api/client';
import { getTokenValue, setApiToken, setTokenSuccess } from '@/api/token';
import { noop } from '@/helpers/noop';
import { forgetAnalyticsMember } from '@/store/analytics';
import type { AppThunk } from '@/store/types';
import { clearLoyaltyLogin } from './account';
import { resetValidateIdentityOtp } from './identity';
import { clearLoyaltyLoginMiles } from './login';
import { clearLoyaltyMember } from './member';

const noToken = 'Bearer ';

/** Signs the member out, wherever it is done: nothing that is sent afterwards goes out in the member's name. */
export const endMemberSession = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(clearLoyaltyLoginMiles());
  dispatch(clearLoyaltyLogin());
  dispatch(clearLoyaltyMember());
  dispatch(resetValidateIdentityOtp());
  dispatch(forgetAnalyticsMember());
  // The new token may be long in coming. A request that goes out without one is refused, and fetches one.
  dispatch(setTokenSuccess({ data: '' }));
  const client = await getApi();
  const { 'X-User': _, ...headers } = client.defaults.headers.common as Record<string, string>;
  setHeaders({ common: { ...headers, Authorization: noToken } });
  await setApiToken({ dispatch }).catch(noop);
  const { common } = client.defaults.headers;
  // Someone who signed in meanwhile keeps their own.
  if (common.Authorization !== noToken) return;
  setHeaders({
    common: { ...(common as Record<string, string>), Authorization: `Bearer ${getTokenValue(getState())}` },
  });
};
