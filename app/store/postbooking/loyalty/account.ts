import type { ServerError } from '@/api/types/errors';
import { failedBody, requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';

interface Account {
  access_token?: string;
}

const account = requestSlice<Account, Account, ServerError>('FETCH_LOYALTY_LOGIN', {
  error: failedBody,
  reset: 'CLEAR_LOYALTY_LOGIN',
});

/** The sign-in to the programme's own account. Nothing fills it yet: the miles sign-in has taken its place. */
export const {
  start: fetchLoyaltyLoginStart,
  success: fetchLoyaltyLoginSuccess,
  error: fetchLoyaltyLoginError,
  reset: clearLoyaltyLogin,
  reducer: loyaltyLogin,
} = account;

export const isFetchingLoyaltyLogin = (state: RootState) => state.loyaltyLogin.isFetching;
export const getLoyaltyLoginData = (state: RootState) => state.loyaltyLogin.data;
export const getLoyaltyLoginError = (state: RootState) => state.loyaltyLogin.error;
export const getLoyaltyLoginToken = (state: RootState) => getLoyaltyLoginData(state)?.access_token;
