import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { AxiosError } from 'axios';
import { getApi } from '@/api/client';
import { getPlatform, getVersion } from '@/config/buildConfig';
import { endpoints } from '@/config/endpoints';
import { type Answer, answerOfFailure } from './answer';
import type { AppThunk, RootState } from './types';

export const VERSION_STATUS = { ACTIVE: 'ACTIVE', DEPRECATED: 'DEPRECATED', WARNING: 'WARNING' } as const;

interface VersionRecord {
  status: string;
  platform: string;
}

interface VersionState {
  data: VersionRecord | null;
  error: Answer<unknown> | null;
  isFetching: boolean;
  appVersion: string | null;
}

export const fetchVersionStart = createAction('FETCH_VERSION_START');
export const fetchVersionSuccess = createAction('FETCH_VERSION_SUCCESS', (data: VersionRecord) => ({
  payload: { data },
}));
export const fetchVersionError = createAction('FETCH_VERSION_ERROR', (error: Answer<unknown> | null) => ({
  payload: { error },
}));
export const setVersion = createAction('SET_VERSION', (version: string) => ({ payload: { version } }));

const initial: VersionState = { data: null, error: null, isFetching: false, appVersion: null };

/** The version that runs, and what the airline says of it. */
export const version = createReducer(initial, (builder) =>
  builder
    .addCase(fetchVersionStart, (state) => ({ ...state, isFetching: true, error: null }))
    .addCase(fetchVersionSuccess, (state, { payload }) => ({
      ...state,
      data: payload.data,
      error: null,
      isFetching: false,
    }))
    .addCase(fetchVersionError, (state, { payload }) => ({
      ...state,
      error: payload.error,
      isFetching: false,
    }))
    .addCase(setVersion, (state, { payload }) => ({ ...state, appVersion: payload.version })),
);

export const fetchVersion = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(fetchVersionStart());
  try {
    const api = await getApi();
    dispatch(setVersion(getVersion()));
    const { data } = await api.get(`${endpoints.VERSION}/${getVersion()}-${getPlatform()}`);
    dispatch(fetchVersionSuccess(data));
  } catch (failure) {
    dispatch(fetchVersionError(answerOfFailure(failure as AxiosError)));
  }
};

/** Only a version that the airline calls deprecated is not. */
export const isActive = (status?: string) => status !== VERSION_STATUS.DEPRECATED;

const slice = (state: RootState) => state.version;
export const isFetchingVersion = createSelector(slice, ({ isFetching }) => isFetching);
export const getVersionData = createSelector(slice, ({ data }) => data);
export const getVersionError = createSelector(slice, ({ error }) => error);
export const getVersionStatus = createSelector(slice, ({ data }) => data?.status);
export const isVersionActive = createSelector(getVersionStatus, isActive);
export const getAppVersion = createSelector(slice, ({ appVersion }) => appVersion);
