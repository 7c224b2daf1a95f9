import { createAction, createReducer } from '@reduxjs/toolkit';
import { formatDateShort } from '@/helpers/dates';
import type { RootState } from '../types';

/** The start of the app at which it asks for a rating, and the days after which it would ask again. */
export const ACTIVITY_DISPATCH = 2;
export const THREE_WEEKS = 21;

interface UserReviewApp {
  /** How often the app was started. */
  userActivity: number;
  lastActivityDate: string | null;
  hasCompletedPurchase: boolean;
  hasModalShown: boolean;
  score: number | null;
  hasRatedApp: boolean;
}

export const trackUserActivity = createAction('TRACK_USER_ACTIVITY');
export const updateDate = createAction('UPDATE_DATE', () => ({ payload: new Date().toISOString() }));
export const confirmedPurchase = createAction('CONFIRMED_PURCHASE');
export const resetPurchase = createAction('RESET_PURCHASE');
export const updateModalState = createAction('UPDATE_MODAL_STATE');
export const saveUserReviewScore = createAction<number>('SAVE_USER_REVIEW_SCORE');
export const updateRateApp = createAction('UPDATE_RATE_APP');

const initial: UserReviewApp = {
  userActivity: 0,
  lastActivityDate: null,
  hasCompletedPurchase: false,
  hasModalShown: false,
  score: null,
  hasRatedApp: false,
};

/** What the question for a rating depends on; kept on the device. */
export const userReviewApp = createReducer(initial, (builder) =>
  builder
    .addCase(trackUserActivity, (state) => ({ ...state, userActivity: state.userActivity + 1 }))
    .addCase(updateDate, (state, { payload }) => ({ ...state, lastActivityDate: payload }))
    .addCase(confirmedPurchase, (state) => ({ ...state, hasCompletedPurchase: true }))
    .addCase(resetPurchase, (state) => ({ ...state, hasCompletedPurchase: false }))
    .addCase(updateModalState, (state) => ({ ...state, hasModalShown: true }))
    .addCase(saveUserReviewScore, (state, { payload }) => ({ ...state, score: payload }))
    .addCase(updateRateApp, (state) => ({ ...state, hasRatedApp: true })),
);

export const selectUserActivity = (state: RootState) => state.userReviewApp.userActivity;
/** Such as "05/03/24"; empty before the question was first closed. */
export const selectLastActivityDate = (state: RootState) =>
  formatDateShort(state.userReviewApp.lastActivityDate, true);
export const selectHasCompletedPurchase = (state: RootState) => state.userReviewApp.hasCompletedPurchase;
export const selectHashModalShown = (state: RootState) => state.userReviewApp.hasModalShown;
export const getAppScore = (state: RootState) => state.userReviewApp.score;
export const selectaHasRatedApp = (state: RootState) => state.userReviewApp.hasRatedApp;
