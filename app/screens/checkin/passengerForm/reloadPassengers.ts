import { getFirstPassengers, type ReservationItinerary } from '@/helpers/checkin/reservation';
import {
  getReservationItinenaryData,
  getReservationItinerary,
} from '@/store/postbooking/checkin/reservationItinerary';
import { setPassengers } from '@/store/postbooking/checkin/setPassengers';
import type { AppThunk } from '@/store/types';

/**
 * Reads again what is missing of whom, after the data of one passenger was saved. When it fails the passengers
 * stay as they were, and slice `reservationItinerary` has no data and waits for none.
 */
export const reloadPassengers =
  ({ pnr = '', lastName = '' }: ReservationItinerary, screen: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(getReservationItinerary({ pnr, lastName, screen }));
    // Another reservation may have been looked up since, or the same one again.
    if (answer.status !== 'success' || getReservationItinenaryData(getState()) !== answer.data) return;
    // Ids differ from flight to flight: those of one that has left would open and send the wrong records.
    dispatch(setPassengers(getFirstPassengers(answer.data.object) ?? null));
  };
