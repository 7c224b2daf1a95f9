import type { ChangeSeatRequest, CheckinFlight } from '@/api/types/checkin';
import { getFlightSeatsParams } from '@/helpers/checkin/confirmation';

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
