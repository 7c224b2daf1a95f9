import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { CheckinPassengerDetails } from '@/helpers/checkin/reservation';
import type { RootState } from '@/store/types';

interface State {
  passengers: CheckinPassengerDetails[] | null;
}

export const setPassengers = createAction('SET_PASSENGERS', (passengers: State['passengers']) => ({
  payload: { passengers },
}));
/** Also empties the passengers of a purchase, which answer the same type; and theirs empties these. */
export const resetPassengers = createAction('RESET_PASSENGERS');

const initial: State = { passengers: null };

/**
 * The passengers of the check-in in progress, as the last form left them. The reducer is written out because
 * the toolkit's would freeze the records, for the screens too that gave them.
 */
export const checkinPassengers: Reducer<State> = (state = initial, action) => {
  if (setPassengers.match(action)) return action.payload;
  return resetPassengers.match(action) ? initial : state;
};

export const getCheckinPassengers = (state: RootState) => state.setPassengers.passengers;
