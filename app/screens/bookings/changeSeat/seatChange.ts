import type { ChangeSeatRequest, CheckinFlight } from '@/api/types/checkin';
import { getFlightSeatsParams } from '@/helpers/checkin/confirmation';
import type { ReservationItinerary } from '@/helpers/checkin/reservation';

interface SeatChange {
  assignedSeat: string;
  requestedSeat: string;
}

/** One passenger on one flight. */
export const changeSeatRequest = (flight: CheckinFlight, change: SeatChange): ChangeSeatRequest => ({
  legs: [
    {
      segmentList: [
        { segment: getFlightSeatsParams(flight), seatChangeTypeList: { seatChangeList: [change] } },
      ],
    },
  ],
});

/** Ids differ from flight to flight. */
export const seatOf = ({ object }: ReservationItinerary, passengerId: string): string | undefined =>
  object
    .flatMap(({ passengerDataItineraries }) => passengerDataItineraries)
    .flatMap(({ passengersDetails }) => passengersDetails)
    .find((passenger) => passenger.passengerId === passengerId)?.seatCode;
