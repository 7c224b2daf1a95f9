import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { ServerError } from '@/api/types/errors';
import type { MilesLoginRequest, MilesLoginResponse } from '@/api/types/loyalty';
import { endpoints } from '@/config/endpoints';
import type { Features } from '@/config/featureFlags';
import { clientFirst, failedBody, type RequestState, requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';

interface LoginState extends RequestState<MilesLoginResponse, ServerError> {
  /** Signed in, and nobody has followed it up yet. */
  isLoginFlag: boolean;
  /** What was typed last, for the form that comes back after the identity check. In memory only. */
  userNumberOtp: string | null;
  passwordOtp: string | null;
}

const signIn = requestSlice<MilesLoginResponse, MilesLoginResponse, ServerError>(
  'FETCH_LOYALTY_LOGIN_MILES',
  { error: failedBody, reset: 'CLEAR_LOYALTY_LOGIN_MILES_OTP' },
);

export const {
  start: fetchLoyaltyLoginMilesStart,
  success: fetchLoyaltyLoginMilesSuccess,
  error: fetchLoyaltyLoginMilesError,
  reset: clearLoyaltyLoginMilesOtp,
} = signIn;

const withData = (data: string) => ({ payload: { data } });

export const clearLoyaltyLoginMiles = createAction('CLEAR_LOYALTY_LOGIN_MILES');
export const setIsLogin = createAction('SET_IS_LOGIN');
export const setUserNumberOtp = createAction('SET_USER_NUMBER_OTP', withData);
export const setPasswordOtp = createAction('SET_PASSWORD_OTP', withData);

const initial: LoginState = {
  data: null,
  error: null,
  isFetching: false,
  isLoginFlag: false,
  userNumberOtp: null,
  passwordOtp: null,
};

/** The member's session, the same for the whole app; it ends with the app's run. */
export const loyaltyLoginMiles: Reducer<LoginState> = (state = initial, action) => {
  if (clearLoyaltyLoginMiles.match(action)) return initial;
  if (setIsLogin.match(action)) return { ...state, error: null, isFetching: false, isLoginFlag: false };
  if (setUserNumberOtp.match(action)) return { ...state, userNumberOtp: action.payload.data };
  if (setPasswordOtp.match(action)) return { ...state, passwordOtp: action.payload.data };
  const request = signIn.reducer(state, action);
  if (request === state) return state;
  const isLoginFlag = clearLoyaltyLoginMilesOtp.match(action)
    ? state.isLoginFlag
    : fetchLoyaltyLoginMilesSuccess.match(action);
  return { ...state, ...request, isLoginFlag };
};

const hexadecimal = (text: string) =>
  Array.from(new TextEncoder().encode(text), (byte) => byte.toString(16).padStart(2, '0')).join('');

/** Signs in for a search in miles, for a stored booking's extras, or for neither. */
export function fetchLoyaltyLoginMiles(
  username: string,
  password: string,
  shoppingId: string | null | undefined,
  features: Pick<Features, 'login_comarch'>,
  reservationCode?: string | null,
  lastName?: string | null,
) {
  return signIn.request((api) => {
    const body: MilesLoginRequest = { username, password: hexadecimal(password) };
    if (shoppingId) body.shoppingId = shoppingId;
    else {
      if (reservationCode) body.reservationCode = reservationCode;
      if (lastName) body.lastName = lastName;
    }
    return api.post(
      features.login_comarch ? endpoints.LOYALTY_COMARCH : endpoints.LOYALTY_LOGIN_MILESV3,
      body,
    );
  }, clientFirst);
}

export const isFetchingLoyaltyLoginMiles = (state: RootState) => state.loyaltyLoginMiles.isFetching;
export const getLoyaltyLoginMilesData = (state: RootState) => state.loyaltyLoginMiles.data;
export const getLoyaltyLoginMilesError = (state: RootState) => state.loyaltyLoginMiles.error;
export const isLoginLoyaltyLoginMiles = (state: RootState) => state.loyaltyLoginMiles.isLoginFlag;
export const getLoyaltyLoginMilesUserNumberOtp = (state: RootState) => state.loyaltyLoginMiles.userNumberOtp;
export const getLoyaltyLoginMilesPasswordOtp = (state: RootState) => state.loyaltyLoginMiles.passwordOtp;

export const getLoyaltyLoginMilesToken = (state: RootState) => getLoyaltyLoginMilesData(state)?.accessToken;
export const getLoyaltyLoginMilesIsLogged = (state: RootState) => Boolean(getLoyaltyLoginMilesToken(state));
export const getLoyaltyLoginMilesShoppingId = (state: RootState) =>
  getLoyaltyLoginMilesData(state)?.shoppingId;
export const getLoyaltyLoginMilesMilesExpirationDate = (state: RootState) =>
  getLoyaltyLoginMilesData(state)?.milesExpirationDate;

// Screens ask whether the miles are known by their truth: as a text, no miles is a known amount too.
const known = (miles?: number) => (miles === 0 ? '0' : miles);

export const getLoyaltyLoginMilesMilesToCredit = (state: RootState) =>
  known(getLoyaltyLoginMilesData(state)?.milesToCredit);

const member = (state: RootState) => getLoyaltyLoginMilesData(state)?.passengersData?.[0];

export const getLoyaltyLoginMilesAccountBalance = (state: RootState) =>
  known(member(state)?.frequentFlyerInformation?.accountBalance) ?? null;

/** The miles that fares are judged by: each platform of the programme has a figure of its own. */
export const getAvailableMiles = (isComarch: boolean) =>
  isComarch ? getLoyaltyLoginMilesAccountBalance : getLoyaltyLoginMilesMilesToCredit;

export const getLoyaltyLoginMilesName = (state: RootState) => member(state)?.firstName;
export const getLoyaltyLoginMilesLastName = (state: RootState) => member(state)?.lastName;
export const getLoyaltyLoginMilesNumber = (state: RootState) =>
  member(state)?.frequentFlyerInformation?.number;
export const getLoyaltyLoginMilesFrequentFlyerNumber = getLoyaltyLoginMilesNumber;

export const getLoyaltyLoginMilesBaseMetadata = (state: RootState) =>
  getLoyaltyLoginMilesData(state)?.baseMetadata;
export const getLoyaltyLoginMilesWarnMessages = (state: RootState) =>
  getLoyaltyLoginMilesBaseMetadata(state)?.warnMessages;
