import { createAction, createReducer } from '@reduxjs/toolkit';
import type { CheckinPassengerDetails } from '../../../helpers/checkin/reservation';
import type { RootState } from '../../types';

type Passengers = CheckinPassengerDetails[] | null;

// An action and its slice have one name: the slice's reducer is called `checkinPassengers` here.
export const setPassengers = createAction('SET_PASSENGERS', (passengers: Passengers) => ({
  payload: { passengers },
}));
/** Also empties the passengers of a purchase, which answer the same type; and theirs empties these. */
export const resetPassengers = createAction('RESET_PASSENGERS');

const initial: { passengers: Passengers } = { passengers: null };

/** The passengers of the check-in in progress, as the last form left them. */
export const checkinPassengers = createReducer(initial, (builder) =>
  builder.addCase(setPassengers, (_, { payload }) => payload).addCase(resetPassengers, () => initial),
);

export const getCheckinPassengers = (state: RootState) => state.setPassengers.passengers;
