/*
 * Checks passengers in and keeps the boarding passes that come back. One request slice carries the
 * confirmation through start, success and error, and the reducer wraps it so that the passes of a
 * later reprint take the same place. A check-in that succeeds is also dispatched as a boarding
 * pass success; one that fails goes to analytics before the caller gets its result. The selectors
 * at the end read this slice.
 */
import type { Reducer } from '@reduxjs/toolkit';
import type { BoardingPassResponse } from '@/api/types/boardingPass';
import type { ConfirmedLeg } from '@/api/types/checkin';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { clientFirst, isLate, questionOf, type RequestState, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import {
  type BoardingPasses,
  firstOf,
  getBoardingPassDataStart,
  getBoardingPassDataSuccess,
} from './boardingPass';
import { selectErrorText } from './checkInErrorSelectors';
import { type FailureKeys, failureKeys, reportCheckinFailure, serverWords } from './checkinFailure';

/** Upper case, unlike the status of every other check-in request. */
export const CheckinResponseStatus = { SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;

/**
 * The error is the server's single errorMessage, so it can be undefined on a failure: go by the
 * status.
 */
type Result = { status: 'SUCCESS'; data: BoardingPasses } | { status: 'ERROR'; error?: string };

/**
 * Without an answer failureKeys gives null, so a null error in the store does not prove that the
 * check-in worked.
 */
const confirmation = requestSlice<BoardingPasses, BoardingPasses, FailureKeys>('SEND_CHECKIN_DATA', {
  error: failureKeys,
  reset: 'RESET_CHECKIN_DATA',
});
export const {
  start: sendCheckinDataStart,
  success: sendCheckinDataSuccess,
  error: sendCheckinDataError,
  reset: resetCheckinData,
} = confirmation;

interface State extends RequestState<BoardingPasses, FailureKeys> {
  /** The reprint that is on its way. */
  reprint?: number;
}

/** The boarding passes of the last check-in, or of a later reprint. */
export const checkinItinerary: Reducer<State> = (state, action) => {
  const next: State = confirmation.reducer(state, action);
  // Remembers the reprint that started last, so that the answer to an earlier one can be told from
  // it.
  if (getBoardingPassDataStart.match(action)) return { ...next, reprint: questionOf(action) };
  if (!getBoardingPassDataSuccess.match(action) || isLate({ question: next.reprint }, action)) return next;
  // Goes through the confirmation's own success action, so that a reprint is stored just as a
  // check-in is.
  return confirmation.reducer(next, sendCheckinDataSuccess(action.payload));
};

interface Confirmation {
  pnr: string;
  legs: ConfirmedLeg[];
  screen: string;
}

/** Checks the passengers in. */
export const sendCheckinData =
  ({ pnr, legs, screen }: Confirmation): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    const path = endpoints.CHECKIN_CONFIRM_MVP3(encodePathPart(pnr));
    const { response, failure } = await dispatch(
      // As after a purchase, a server that is down may have done it all the same: no error page before that is known.
      confirmation.request((api) => api.post(path, { pnr, legs }, { isQuiet: true }), clientFirst),
    );
    if (response) {
      // Whatever listens for a reprint's success gets the passes of a check-in too, the reducer
      // above included.
      dispatch(getBoardingPassDataSuccess(response));
      return { status: 'SUCCESS', data: response.data };
    }
    dispatch(reportCheckinFailure(failure, { endpoint: endpoints.CHECKIN_CONFIRM_MVP3(pnr), screen }));
    // The store keeps the list of keys, the caller gets errorMessage: a refusal with keys alone
    // gives no error here, yet leaves a text for getCheckinItinenaryError.
    return { status: 'ERROR', error: serverWords(failure).errorMessage };
  };

export const isFetchingCheckinItinenary = (state: RootState) => state.checkinItinerary.isFetching;
export const getCheckinItinenaryData = (state: RootState): BoardingPassResponse | null =>
  firstOf(state.checkinItinerary.data);
export const getCheckinItinenaryError = selectErrorText((state) => state.checkinItinerary);
