import { setHeaders } from '@/api/client';
import type { ServerError } from '@/api/types/errors';
import type { LoyaltyMemberResponse } from '@/api/types/loyalty';
import { channelId } from '@/config/buildConfig';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { fullName } from '@/helpers/texts';
import { failedBody, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';

const member = requestSlice<LoyaltyMemberResponse, LoyaltyMemberResponse, ServerError>(
  'FETCH_LOYALTY_MEMBER',
  { error: failedBody, reset: 'CLEAR_LOYALTY_MEMBER' },
);

export const {
  start: fetchLoyaltyMemberStart,
  success: fetchLoyaltyMemberSuccess,
  error: fetchLoyaltyMemberError,
  reset: clearLoyaltyMember,
  reducer: loyaltyMember,
} = member;

type MemberResult = { success: true; data: LoyaltyMemberResponse } | { success: false; data?: undefined };

/** Reads the member's details. From here on, every request goes out in the member's name. */
export const fetchLoyaltyMember =
  (number: string, accessToken: string, config?: { isQuiet: boolean }): AppThunk<Promise<MemberResult>> =>
  async (dispatch) => {
    const { response } = await dispatch(
      member.request(
        (api) => api.get(endpoints.LOYALTY_MEMBER(encodePathPart(number)), config),
        () =>
          setHeaders({
            common: { Authorization: `Bearer ${accessToken}`, 'X-CHANNEL-ID': channelId.MOBILE_QY },
          }),
      ),
    );
    return response ? { success: true, data: response.data } : { success: false };
  };

export const isFetchingLoyaltyMember = (state: RootState) => state.loyaltyMember.isFetching;
export const getLoyaltyMemberData = (state: RootState) => state.loyaltyMember.data;
export const getLoyaltyMemberError = (state: RootState) => state.loyaltyMember.error;
export const getLoyaltyMemberFirstName = (state: RootState) => getLoyaltyMemberData(state)?.firstName;
export const getLoyaltyMemberLastName = (state: RootState) => getLoyaltyMemberData(state)?.lastName;
export const getLoyaltyMemberEmail = (state: RootState) => getLoyaltyMemberData(state)?.email;
export const getLoyaltyMemberPoints = (state: RootState) => getLoyaltyMemberData(state)?.points;
export const getLoyaltyMemberMilesExpirationDate = (state: RootState) =>
  getLoyaltyMemberData(state)?.milesExpirationDate;
export const getLoyaltyMemberTierCode = (state: RootState) => getLoyaltyMemberData(state)?.tierCode;
export const getLoyaltyMemberTier = (state: RootState) => getLoyaltyMemberData(state)?.tier;
export const getLoyaltyMemberCode = (state: RootState) => getLoyaltyMemberData(state)?.membershipCode;
export const getLoyaltyMemberName = (state: RootState) => fullName(getLoyaltyMemberData(state) ?? {});
