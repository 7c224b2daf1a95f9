import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AxiosError } from 'axios';
import { getApi } from '@/api/client';
import { getTokenValue } from '@/api/token';
import type { LegSeatMaps, SeatsSelectRequest, SeatsSelectResponse } from '@/api/types/seats';
import { endpoints } from '@/config/endpoints';
import { serverMessageCodes } from '@/config/serverMessageCodes';
import { failedBody } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';
import { generateGrid, mergeResultWithSelection, type SelectionGrid, toggleSeat } from './grid';
import { openSession } from './session';

interface SelectionState {
  selection: SelectionGrid | null;
  /** The flight and the passenger whose seat is being chosen: legs and flights count from 0, passengers from 1. */
  activeLeg: number | null;
  activeSegment: number | null;
  activePassenger: number | null;
  result: SeatsSelectResponse | null;
  /** What the airline wants for the selection. */
  validatedTotalAmount?: number;
  isFetching: boolean;
}

export const generateSeatsSelection = createAction('GENERATE_SEATS_SELECTION', (legs: LegSeatMaps[]) => ({
  payload: { legs },
}));
export const setActiveLeg = createAction('SET_ACTIVE_LEG', (activeLeg: number) => ({
  payload: { activeLeg },
}));
export const setActiveSegment = createAction('SET_ACTIVE_SEGMENT', (activeSegment: number) => ({
  payload: { activeSegment },
}));
export const setActivePassenger = createAction('SET_ACTIVE_PASSENGER', (activePassenger: number) => ({
  payload: { activePassenger },
}));
export const changePassenger = createAction(
  'CHANGE_PASSENGER',
  (activePassenger: number, activeSegment: number) => ({ payload: { activePassenger, activeSegment } }),
);
export const seatSelected = createAction(
  'SEAT_SELECTED',
  (
    { code, amount, currency }: { code?: string; amount: number; currency: string },
    passengerCount: number,
    activeLeg?: number | null,
    segmentNumber?: number | null,
    passengerIndex?: number | null,
  ) => ({
    payload: { seat: code, amount, currency, passengerCount, activeLeg, segmentNumber, passengerIndex },
  }),
);
export const selectSeatsStart = createAction('SELECT_SEATS_START');
export const selectSeatsSuccess = createAction('SELECT_SEATS_SUCCESS', (result: SeatsSelectResponse) => ({
  payload: { result },
}));
export const selectSeatsError = createAction('SELECT_SEATS_ERROR', (error: unknown) => ({
  payload: { error },
}));
export const clearSelectionResult = createAction('CLEAR_SELECTION_RESULT');
/** Everyone on the flight in view sits again where the booking has them. */
export const clearSegmentSelection = createAction('CLEAR_SEGMENT_SELECTION');
export const clearSelectionState = createAction('CLEAR_SELECTION_STATE');

const initial: SelectionState = {
  selection: null,
  activeLeg: null,
  activeSegment: null,
  activePassenger: null,
  result: null,
  isFetching: false,
};

/** The seats being chosen for a booking, until they are paid. */
export const seatsPurchaseSelection = createReducer(initial, (builder) =>
  builder
    .addCase(generateSeatsSelection, (state, { payload }) => ({
      ...state,
      selection: generateGrid(payload.legs),
      activeLeg: 0,
      activeSegment: 0,
      activePassenger: 1,
    }))
    .addCase(setActiveLeg, (state, { payload }) => ({ ...state, ...payload, activePassenger: 1 }))
    .addCase(setActiveSegment, (state, { payload }) => ({ ...state, ...payload, activePassenger: 1 }))
    .addCase(setActivePassenger, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(changePassenger, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(seatSelected, (state, { payload }) => {
      const passenger = state.activePassenger ?? 0;
      const leg = payload.activeLeg ?? state.activeLeg ?? 0;
      const segment = payload.segmentNumber ?? state.activeSegment ?? 0;
      const cell = state.selection?.[leg]?.[segment];
      if (cell) {
        cell.selection = toggleSeat(cell.selection, {
          ...payload,
          passengerIndex: payload.passengerIndex || passenger,
        });
      }
      // The next passenger's turn, also after a press on a seat that is somebody else's.
      state.activePassenger = Math.min(passenger + 1, payload.passengerCount);
    })
    .addCase(selectSeatsStart, (state) => ({ ...state, isFetching: true }))
    .addCase(selectSeatsSuccess, (state, { payload: { result } }) => {
      if (!state.selection) throw new Error('The selection was left before its answer came');
      mergeResultWithSelection(state.selection, result);
      state.result = result;
      state.validatedTotalAmount = result.totalAmount;
      state.isFetching = false;
    })
    .addCase(selectSeatsError, (state) => ({ ...state, isFetching: false }))
    .addCase(clearSelectionResult, (state) => ({ ...state, result: null, selection: null }))
    .addCase(clearSegmentSelection, (state) => {
      const cell = state.selection?.[state.activeLeg ?? 0]?.[state.activeSegment ?? 0];
      if (cell) cell.selection = cell.seatsAlreadyBooked.map((booked) => ({ ...booked }));
    })
    .addCase(clearSelectionState, () => initial),
);

const { SEATS_PURCHASE } = serverMessageCodes;
const failures: string[] = [SEATS_PURCHASE.FAILED_ASIGN_SEATS, SEATS_PURCHASE.FAILED_ASIGN_SEATS_REFUND];

type SelectSeatsResult =
  | { success: true; changeSeatsSuccess: boolean; failedAsignSeats: boolean; totalAmount: number }
  | { success: false; failedAsignSeats?: undefined };

/** Has the airline hold and price the chosen seats. */
export const selectSeats =
  (body: SeatsSelectRequest): AppThunk<Promise<SelectSeatsResult>> =>
  async (dispatch, getState) => {
    const map = getState().seatsMapPurchase.data;
    // Whoever has left and come back has another selection.
    const isLate = () => getState().seatsMapPurchase.data !== map;
    try {
      const api = await getApi();
      dispatch(selectSeatsStart());
      const ask = () => api.post<SeatsSelectResponse>(endpoints.SEATS_PURCHASE_SELECT, body);
      const { data } = await ask().catch(async (failure: AxiosError) => {
        if (failedBody(failure)?.errorMessage !== 'gds.booking.session.expired') throw failure;
        // Choosing seats may take longer than a session lasts: they are asked for once more in a new one.
        const token = getTokenValue(getState()) ?? '';
        const isWanted = () => !isLate() && getState().seatsPurchaseSelection.selection !== null;
        await openSession(api, { ...body, token, isWanted });
        return ask();
      });
      if (isLate()) return { success: false };
      const failedAsignSeats = failures.includes(data?.errorMessages?.[0] ?? '');
      // The payment would take them for free.
      if (!failedAsignSeats && !Number.isFinite(data?.totalAmount)) throw new Error('Seats without a price');
      dispatch(selectSeatsSuccess(data));
      return {
        success: true,
        changeSeatsSuccess: data.infoMessages?.[0] === SEATS_PURCHASE.CHANGE_SEATS_SUCCESS,
        failedAsignSeats,
        totalAmount: data.totalAmount,
      };
    } catch (error) {
      if (!isLate()) dispatch(selectSeatsError(error));
      return { success: false };
    }
  };
