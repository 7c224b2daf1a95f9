import { useEffect, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import {
  getLoyaltyLoginMilesAccountBalance,
  getLoyaltyLoginMilesFrequentFlyerNumber,
  getLoyaltyLoginMilesLastName,
  getLoyaltyLoginMilesMilesToCredit,
  getLoyaltyLoginMilesName,
  getLoyaltyLoginMilesNumber,
  getLoyaltyLoginMilesToken,
  isLoginLoyaltyLoginMiles,
  setIsLogin,
} from '@/store/postbooking/loyalty/login';
import {
  fetchLoyaltyMember,
  getLoyaltyMemberCode,
  getLoyaltyMemberMilesExpirationDate,
  getLoyaltyMemberName,
  getLoyaltyMemberTierCode,
  isFetchingLoyaltyMember,
} from '@/store/postbooking/loyalty/member';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { sendProfile } from '../signIn';

/** Reads the member's details. Once in each sign-in, the airline learns whose phone this is. */
const reloadUser = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const number = getLoyaltyLoginMilesFrequentFlyerNumber(getState());
  const token = getLoyaltyLoginMilesToken(getState());
  if (!number || !token) return;
  const { data } = await dispatch(fetchLoyaltyMember(number, token));
  if (!data || !isLoginLoyaltyLoginMiles(getState())) return;
  dispatch(sendProfile(data));
  dispatch(setIsLogin());
};

/** The two platforms tell a member's name, number and miles in different places. */
const comarchMember = (state: RootState) => ({
  userName: [getLoyaltyLoginMilesName(state), getLoyaltyLoginMilesLastName(state)].join(' ').trim(),
  miles: getLoyaltyLoginMilesAccountBalance(state),
  shownNumber: getLoyaltyLoginMilesNumber(state),
});
const classicMember = (state: RootState) => ({
  userName: getLoyaltyMemberName(state),
  miles: getLoyaltyLoginMilesMilesToCredit(state),
  shownNumber: getLoyaltyMemberCode(state),
});

/** The member who is signed in, read anew each time the screen opens. */
export function useMember() {
  const dispatch = useDispatch<AppDispatch>();
  const { login_comarch: isComarch } = useFeatures();
  const [isRead, setRead] = useState(false);
  const isFetching = useSelector(isFetchingLoyaltyMember);

  useEffect(() => {
    dispatch(reloadUser()).then(() => setRead(true));
  }, [dispatch]);

  return {
    isLoading: isFetching || !isRead,
    tierCode: useSelector(getLoyaltyMemberTierCode),
    membershipCode: useSelector(getLoyaltyMemberCode),
    expirationDate: useSelector(getLoyaltyMemberMilesExpirationDate),
    ...useSelector(isComarch ? comarchMember : classicMember, shallowEqual),
  };
}
