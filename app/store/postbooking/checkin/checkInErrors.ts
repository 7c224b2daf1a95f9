import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { AxiosError } from 'axios';
import { checkInErrorTexts } from '@/i18n/checkInErrorTexts';
import type { RequestState } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';
import { type FailureKeys, failureKeys, serverWords } from './checkinFailure';

type Texts = Readonly<Record<string, string>>;
type State = RequestState<Texts, FailureKeys>;
type Loaded = { status: 'success'; data: Texts } | { status: 'failed'; error?: string };

const initial: State = { data: null, error: null, isFetching: false };

export const getCheckInErrorsStart = createAction('GET_CHECK_IN_ERRORS_START', () => ({
  payload: { ...initial, isFetching: true },
}));
export const getCheckInErrorsSuccess = createAction('GET_CHECK_IN_ERRORS_SUCCESS', (data: Texts) => ({
  payload: { ...initial, data },
}));
export const getCheckInErrorsError = createAction(
  'GET_CHECK_IN_ERRORS_ERROR',
  (error: FailureKeys | null, data: Texts) => ({ payload: { error, data, isFetching: false } }),
);

/** The texts for what the check-in service refuses. Each action carries the whole slice. */
export const checkInErrors = createReducer(initial, (builder) =>
  builder.addMatcher(
    isAnyOf(getCheckInErrorsStart, getCheckInErrorsSuccess, getCheckInErrorsError),
    (_, { payload }) => payload,
  ),
);

/** The texts come with the app: nothing is waited for. */
export const getCheckInErrors = (): AppThunk<Promise<Loaded>> => async (dispatch) => {
  dispatch(getCheckInErrorsStart());
  try {
    dispatch(getCheckInErrorsSuccess(checkInErrorTexts));
    return { status: 'success', data: checkInErrorTexts };
  } catch (failure) {
    dispatch(getCheckInErrorsError(failureKeys(failure as AxiosError), checkInErrorTexts));
    return { status: 'failed', error: serverWords(failure as AxiosError).errorMessage };
  }
};
