import type { AppThunk } from '@/store/types';
import { setAwardAncillaries, startGeneration } from './generation';
import { getAncillariesSummary } from './generationSelectors';
import { clearAncillaries, clearAncillariesWithMiles, restoreSentQuantities } from './offers';

// One trip after the other has its extras in the same place: those of one must not get into the next.

/** Forgets both offers, and that one was to be paid in miles. What was sent stays. */
export const closeOffers = (): AppThunk => (dispatch) => {
  dispatch(clearAncillaries());
  dispatch(clearAncillariesWithMiles());
  dispatch(setAwardAncillaries(false));
};

/** Forgets what was sent as well: another trip begins, or one ends. */
export const emptyExtras =
  (reservationCode: string | null = null): AppThunk =>
  (dispatch) => {
    dispatch(closeOffers());
    dispatch(startGeneration(reservationCode));
  };

/**
 * The extras of a booking open or, with `null`, those of the purchase in progress. What was sent for the same trip
 * stays: the next offer is marked with it.
 */
export const openExtrasOf =
  (reservationCode: string | null): AppThunk =>
  (dispatch, getState) => {
    if (getState().ancillariesGeneration.reservationCode !== reservationCode) {
      dispatch(emptyExtras(reservationCode));
    }
  };

/** The extras of a purchase close: only what the airline was sent counts from here on. */
export const dropUnsentExtras = (): AppThunk => (dispatch, getState) => {
  if (getAncillariesSummary(getState())) {
    dispatch(restoreSentQuantities());
  } else {
    dispatch(clearAncillaries());
    dispatch(clearAncillariesWithMiles());
  }
};
