import { setToken } from '@/api/token';
import type { LoyaltyMemberResponse, MilesLoginResponse } from '@/api/types/loyalty';
import type { Features } from '@/config/featureFlags';
import { getItem } from '@/platform/storage';
import { sendUserInfoData } from '@/store/postbooking/device';
import { fetchLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import { failedBody } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';
import { getRefusal } from './security/securityRules';

/** What a sign-in is for: a search in miles, the extras of a booking, or neither. */
interface Purpose {
  shoppingId?: string | null;
  reservationCode?: string;
  lastName?: string;
}

interface SignIn {
  /** The member's session, when nothing stood in its way. */
  answer?: MilesLoginResponse;
  /** Why not, if the programme said so. */
  refusal: string;
}

/** Signs in and takes the member's token for the app's own. */
export const signIn =
  (
    { userNumber, password }: { userNumber: string; password: string },
    features: Features,
    { shoppingId, reservationCode, lastName }: Purpose = {},
  ): AppThunk<Promise<SignIn>> =>
  async (dispatch) => {
    const { response, failure } = await dispatch(
      fetchLoyaltyLoginMiles(userNumber, password, shoppingId, features, reservationCode, lastName),
    );
    const answer = response?.data;
    const refusal = getRefusal(
      { data: answer, error: failure && failedBody(failure) },
      features.login_comarch,
    );
    if (refusal) return { refusal };
    if (answer?.accessToken) await dispatch(setToken(answer.accessToken));
    return { answer, refusal };
  };

/** Tells the airline whose phone this is. */
export const sendProfile =
  (member: LoyaltyMemberResponse): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const deviceCode = await getItem('@tovi/deviceId').catch(() => null);
    await dispatch(sendUserInfoData(deviceCode, member));
  };
