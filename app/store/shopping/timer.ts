import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../types';

const withTime = (time: number) => ({ payload: { time } });

export const setCheckoutTimer = createAction('SET_CHECKOUT_TIMER', withTime);
export const setPassengerTimer = createAction('SET_PASSENGER_TIMER', withTime);
export const resetTimer = createAction('RESET_TIMER');

const initial = { checkoutTimer: 0, passengerTimer: 0 };

/** When the purchase and the open passenger form were begun, in whole seconds since 1970. */
export const timer = createReducer(initial, (builder) =>
  builder
    .addCase(setCheckoutTimer, (state, { payload }) => ({ ...state, checkoutTimer: payload.time }))
    .addCase(setPassengerTimer, (state, { payload }) => ({ ...state, passengerTimer: payload.time }))
    .addCase(resetTimer, () => initial),
);

export const getCheckoutTimer = (state: RootState) => state.timer.checkoutTimer;
export const getPassengerTimer = (state: RootState) => state.timer.passengerTimer;
