import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';

const flag = (payload = false) => ({ payload });

/** The server answers, but cannot serve. */
export const setServerError = createAction('SET_SERVER_ERROR', flag);
/** The phone has no connection. */
export const setNetworkError = createAction('SET_NETWORK_ERROR', flag);

export const serverError = createReducer({ serverError: false }, (builder) =>
  builder.addCase(setServerError, (_, { payload }) => ({ serverError: payload })),
);

export const networkError = createReducer<{ networkError: boolean | null }>(
  { networkError: null },
  (builder) => builder.addCase(setNetworkError, (_, { payload }) => ({ networkError: payload })),
);

export const getServerError = createSelector(
  (state: { serverError: { serverError: boolean } }) => state.serverError,
  (slice) => slice.serverError,
);

export const getNetworkError = createSelector(
  (state: { networkError: { networkError: boolean | null } }) => state.networkError,
  (slice) => slice.networkError,
);
