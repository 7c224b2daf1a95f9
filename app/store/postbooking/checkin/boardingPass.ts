import type { BoardingPassResponse } from '@/api/types/boardingPass';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { isEmpty } from '@/helpers/isEmpty';
import { getAnalyticsData } from '@/store/analytics';
import { clientFirst, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import {
  type FailureKeys,
  failureKeys,
  hiddenLastName,
  inWords,
  noRoute,
  reportCheckinFailure,
  serverWords,
} from './checkinFailure';

/** The reprint answers a list, the check-in a record. */
export type BoardingPasses = BoardingPassResponse | BoardingPassResponse[];

export const firstOf = (passes: BoardingPasses | null): BoardingPassResponse | null =>
  (Array.isArray(passes) ? passes[0] : passes) ?? null;

type Result = { status: 'success'; data: BoardingPasses } | { status: 'failed'; error?: string };

/** Nobody has said yet whether there are passes. */
const unanswered = 'No answer';

const reload = requestSlice<BoardingPasses, BoardingPasses, FailureKeys>('GET_BOARDING_PASS_DATA', {
  // A failure without words is one all the same: the passes shown may name a seat that was given up.
  error: (failure) => {
    // From 429 on the server is busy or down.
    if (!failure.response || failure.response.status >= 429) return unanswered;
    const keys = failureKeys(failure);
    return isEmpty(keys) ? 'Boarding pass not available' : keys;
  },
});

export const {
  start: getBoardingPassDataStart,
  success: getBoardingPassDataSuccess,
  error: getBoardingPassDataError,
  reducer: reprint,
} = reload;

interface Request {
  pnr: string;
  lastName: string;
  screen: string;
}

/** Loads the boarding passes of a reservation that is checked in. */
export const getBoardingPass =
  ({ pnr, lastName, screen }: Request): AppThunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const code = pnr.toUpperCase();
    const path = endpoints.REPRINT_BOARDING_PASS_MVP3(encodePathPart(code), encodePathPart(lastName));
    const { response, failure } = await dispatch(reload.request((api) => api.get(path), clientFirst));
    if (response) return { status: 'success', data: response.data };
    dispatch(
      reportCheckinFailure(failure, {
        endpoint: endpoints.REPRINT_BOARDING_PASS_MVP3(code, hiddenLastName),
        screen,
        product: getAnalyticsData(getState())?.route ?? noRoute,
        words: inWords.plain,
        counterWords: inWords.message,
      }),
    );
    return { status: 'failed', error: serverWords(failure).errorMessage };
  };

export const isFetchingBoardingPass = (state: RootState) => state.reprint.isFetching;
export const getUpdateItinenaryData = (state: RootState) => firstOf(state.reprint.data);
export const getReprintError = (state: RootState) => state.reprint.error;
export const isReprintUnanswered = (state: RootState) => getReprintError(state) === unanswered;
