import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { AncillariesRequest, AncillariesSendResult } from '@/api/types/ancillaries';
import type { ServerError } from '@/api/types/errors';
import { currencyTypes } from '@/config/currencies';
import { endpoints } from '@/config/endpoints';
import { type Answer, answerOfFailure } from '@/store/answer';
import { clearLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import { clientFirst, type RequestState, requestSlice } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';
import { markFetchedOffer, setSentOriginalQuantities } from './originalQuantities';
import type { AncillariesTree } from './quantities';

interface GenerationState extends RequestState<AncillariesTree, Answer<ServerError>> {
  /** The extras are bought with miles. */
  awardAncillaries: boolean;
  /** The booking whose extras are in the store; none for those of a purchase in progress. */
  reservationCode: string | null;
}

const sending = requestSlice<AncillariesSendResult, AncillariesTree, Answer<ServerError>>(
  'SEND_ANCILLARIES',
  { error: answerOfFailure<ServerError>, reset: 'RESET_ANCILLARIES' },
);
export const {
  start: sendAncillariesStart,
  success: sendAncillariesSuccess,
  error: sendAncillariesError,
  reset: resetAncillaries,
} = sending;

export const setAwardAncillaries = createAction('SET_AWARD_ANCILLARIES', (flag: boolean) => ({
  payload: { flag },
}));
export const toggleAwardAncillaries = createAction('TOGGLE_AWARD_ANCILLARIES');

/** Begins anew, for a booking or for a purchase. */
export const startGeneration = createAction<string | null>('START_ANCILLARIES_GENERATION');

const initial: GenerationState = {
  data: null,
  error: null,
  isFetching: false,
  awardAncillaries: false,
  reservationCode: null,
};

/** What came of the extras that were sent last; a later offer takes its place. */
export const ancillariesGeneration: Reducer<GenerationState> = (state = initial, action) => {
  if (startGeneration.match(action)) return { ...initial, reservationCode: action.payload };
  // Nobody else's miles pay what a member has chosen.
  if (clearLoyaltyLoginMiles.match(action) && state.awardAncillaries) {
    return { ...initial, reservationCode: state.reservationCode };
  }
  if (setAwardAncillaries.match(action)) return { ...state, awardAncillaries: action.payload.flag };
  if (toggleAwardAncillaries.match(action)) return { ...state, awardAncillaries: !state.awardAncillaries };
  if (markFetchedOffer.match(action)) return { ...state, data: action.payload.marked ?? {} };
  const request = sending.reducer(state, action);
  return request === state ? state : { ...state, ...request };
};

export const sendAncillaries =
  ({
    awardAncillaries,
    ...choice
  }: Omit<AncillariesRequest, 'ancillariesMetadata'> & { awardAncillaries: boolean }): AppThunk<
    Promise<{ success: boolean }>
  > =>
  async (dispatch, getState) => {
    const body: AncillariesRequest = {
      ...choice,
      ...(awardAncillaries && { ancillariesMetadata: { currency: currencyTypes.FFCURRENCY } }),
    };
    const { response } = await dispatch(
      sending.request((api) => api.post(endpoints.ANCILLARIES, body), clientFirst),
    );
    // An answer that came too late is not in the store.
    if (response && getState().ancillariesGeneration.data === response.data) {
      dispatch(setSentOriginalQuantities(response.data));
    }
    return { success: response !== undefined };
  };
