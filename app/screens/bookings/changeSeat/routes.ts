import type { CheckinFlight } from '@/api/types/checkin';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import type { ReservationItinerary } from '@/helpers/checkin/reservation';
import type { BookingParams } from '../routes';

export interface ChangeSeatParams {
  /** The reservation as the airline has it when the change begins. */
  response: { status: 'success'; data: ReservationItinerary };
}

interface SelectSeatsParams {
  pnr: string;
  selectedPassenger: CheckinPassenger;
  /** Everybody on the flight. */
  passengers: readonly CheckinPassenger[];
  flightItinerary: CheckinFlight;
}

/** Another seat for somebody who is checked in. */
export type ChangeSeatRoutes = {
  /** It begins with the reservation, and learns on the way back that a seat was changed. */
  ChangeSeatFlightSummary: Partial<ChangeSeatParams> & { seatChanged?: boolean };
  SelectSeats: SelectSeatsParams;
  ErrorScreen: undefined;
  ChangeSeatSuccess: BookingParams;
};
