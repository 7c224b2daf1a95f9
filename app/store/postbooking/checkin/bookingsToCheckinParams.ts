import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/store/types';

/** Which booking something is about. */
export interface BookingParams {
  pnr: string;
  lastName: string;
}

export const addParams = createAction('ADD_PARAMS', (params: BookingParams) => ({ payload: { params } }));
export const resetParams = createAction('RESET_PARAMS');

const initial = { values: [] as BookingParams[] };

/** The booking that one feature hands to another: none or one. */
export const bookingsToCheckinParams = createReducer(initial, (builder) =>
  builder
    .addCase(addParams, (_, { payload: { params } }) => ({
      values: [{ pnr: params.pnr, lastName: params.lastName }],
    }))
    .addCase(resetParams, () => initial),
);

export const getParamsData = (state: RootState) => state.bookingsToCheckinParams.values;
