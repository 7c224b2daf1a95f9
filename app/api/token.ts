import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import axios from 'axios';
import { buildConfig } from '@/config/buildConfig';
import { endpoints } from '@/config/endpoints';
import type { ApiStore, Dispatch } from './apiStore';
import { timeLimit } from './timeLimit';

interface TokenState {
  value: string | null;
  error: unknown;
  isSetting: boolean;
}

export const setTokenStart = createAction('SET_TOKEN_START');
export const setTokenSuccess = createAction<{ data: string }>('SET_TOKEN_SUCCESS');
export const setTokenError = createAction<{ error: unknown }>('SET_TOKEN_ERROR');

export const token = createReducer<TokenState>({ value: null, error: null, isSetting: false }, (builder) =>
  builder
    .addCase(setTokenStart, (state) => ({ ...state, error: null, isSetting: true }))
    .addCase(setTokenSuccess, (_, { payload }) => ({ value: payload.data, error: null, isSetting: false }))
    .addCase(setTokenError, (state, { payload }) => ({ ...state, error: payload.error, isSetting: false })),
);

export const getTokenValue = createSelector(
  (state: { token: TokenState }) => state.token,
  ({ value }) => value,
);

export const setToken = (value: string) => async (dispatch: Dispatch) => {
  dispatch(setTokenStart());
  try {
    dispatch(setTokenSuccess({ data: value }));
  } catch (error) {
    dispatch(setTokenError({ error }));
  }
};

/** Asks for a client token and stores it. Fails, storing nothing, when the answer holds none. */
export async function setApiToken({ dispatch }: Pick<ApiStore, 'dispatch'>): Promise<void> {
  const { data } = await axios.post(
    `${buildConfig.API_BASE_URL}${endpoints.OAUTH}`,
    { client_id: buildConfig.CLIENT_ID, client_secret: buildConfig.CLIENT_SECRET },
    { timeout: timeLimit },
  );
  const value = data?.access_token;
  if (typeof value !== 'string' || !value) throw new Error('The answer to the token request holds no token');
  await setToken(value)(dispatch);
}
