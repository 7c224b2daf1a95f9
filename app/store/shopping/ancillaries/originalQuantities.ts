import { createAction } from '@reduxjs/toolkit';
import type { AncillariesOffer, AncillariesSendResult } from '@/api/types/ancillaries';
import type { AppThunk } from '@/store/types';
import { setFetchedOriginalValues } from './quantities';

// The airline wants to hear, with each extra, how many of it it has been sent already. The offers and the
// answer to the last choice live in slices of their own: these actions reach all of them.

/** After a choice was sent. */
export const setSentOriginalQuantities = createAction(
  'SET_SENT_ORIGINAL_QUANTITIES',
  (data: AncillariesSendResult) => ({ payload: { data } }),
);

export const markFetchedOffer = createAction<{
  data: AncillariesOffer;
  /** The same offer with its marks; absent while nothing has been sent. */
  marked?: AncillariesOffer;
}>('SET_FETCHED_ORIGINAL_QUANTITIES');

/** After an offer was fetched, in money or in miles. */
export const setFetchedOriginalQuantities =
  (answer: { data: AncillariesOffer }): AppThunk =>
  (dispatch, getState) => {
    const marked = setFetchedOriginalValues(getState().ancillariesGeneration.data, answer);
    dispatch(markFetchedOffer({ data: answer.data, marked }));
  };
