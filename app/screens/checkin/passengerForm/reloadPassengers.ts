import type { ReservationItinerary } from '@/helpers/checkin/reservation';
import { getReservationItinerary } from '@/store/postbooking/checkin/reservationItinerary';
import { setPassengers } from '@/store/postbooking/checkin/setPassengers';
import type { AppThunk } from '@/store/types';

let lastReload: symbol;

/**
 * Reads again what is missing of whom, after the data of one was saved. A slower answer to an earlier reload, or
 * one for a reservation that is no longer being checked in, changes nothing. After a failure the passengers stay
 * as they were, and slice `reservationItinerary` holds neither data nor a request.
 */
export const reloadPassengers =
  (
    { pnr = '', lastName = '' }: ReservationItinerary,
    screen: string,
    isCurrent: () => boolean,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const reload = Symbol(pnr);
    lastReload = reload;
    const answer = await dispatch(getReservationItinerary({ pnr, lastName, screen }));
    if (answer.status !== 'success' || reload !== lastReload || !isCurrent()) return;
    const flights = answer.data.object[0]?.passengerDataItineraries ?? [];
    const flight = flights.find(({ passengersDetails }) => passengersDetails.length > 0);
    dispatch(setPassengers(flight?.passengersDetails ?? null));
  };
