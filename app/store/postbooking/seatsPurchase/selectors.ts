import { createSelector } from '@reduxjs/toolkit';
import { isEmpty } from '@/helpers/isEmpty';
import type { RootState } from '@/store/types';
import { hasChanged, hasError, type SelectionCell } from './grid';

const none: never[] = [];

export const isFetchingSeatsSelection = (state: RootState) => state.seatsPurchaseSelection.isFetching;
export const getSeatsSelectionState = (state: RootState) => state.seatsPurchaseSelection;
export const getSeatsSelection = (state: RootState) => state.seatsPurchaseSelection.selection;
export const getActiveLeg = (state: RootState) => state.seatsPurchaseSelection.activeLeg;
export const getActiveSegment = (state: RootState) => state.seatsPurchaseSelection.activeSegment;
export const getActivePassenger = (state: RootState) => state.seatsPurchaseSelection.activePassenger;

const chosen = createSelector([(cell: SelectionCell) => cell.selection], (selection) =>
  selection.map(({ seat, passengerIndex }) => ({ seat, passengerIndex })),
);

/** The seats of one flight: an empty list before there is a selection, nothing for a flight that is not there. */
export const getSelectedSeatsByIndex = (state: RootState, leg: number, segment: number) => {
  const grid = getSeatsSelection(state);
  if (!grid) return none;
  const cell = grid[leg]?.[segment];
  return cell && chosen(cell);
};

export const getAlreadyBookedSeatsByIndex = (state: RootState, leg: number, segment: number) => {
  const grid = getSeatsSelection(state);
  return grid ? grid[leg]?.[segment]?.seatsAlreadyBooked : none;
};

export const getSelectedSeats = (state: RootState) =>
  getSelectedSeatsByIndex(state, getActiveLeg(state) ?? 0, getActiveSegment(state) ?? 0);
export const getSeatsAlreadyBooked = (state: RootState) =>
  getAlreadyBookedSeatsByIndex(state, getActiveLeg(state) ?? 0, getActiveSegment(state) ?? 0);

export const getSelectionHasChanged = createSelector(getSeatsSelection, (grid) =>
  grid ? hasChanged(grid) : false,
);
export const getLegsWithErrors = createSelector(
  getSeatsSelection,
  (grid) => grid?.map((leg) => leg.some(hasError)) ?? none,
);
export const getSelectionHasError = (state: RootState) => getLegsWithErrors(state).includes(true);
export const getSegmentsWithErrors = createSelector(
  [getSeatsSelection, getActiveLeg],
  (grid, leg) => grid?.[leg ?? 0]?.map(hasError) ?? none,
);

export const getSeatsResult = (state: RootState) => state.seatsPurchaseSelection.result;
export const getInfoMessages = (state: RootState) => getSeatsResult(state)?.infoMessages ?? none;
export const getErrorMessages = (state: RootState) => !isEmpty(getSeatsResult(state)?.errorMessages);
export const getTotalAmountSeatsSelection = (state: RootState) => getSeatsResult(state)?.totalAmount;
/** What is charged: the total that the airline answered. */
export const getValidatedTotalAmountSeatsSelection = (state: RootState) =>
  state.seatsPurchaseSelection.validatedTotalAmount ?? 0;
