import type { PassengerAncillaries, PassengerSegment } from '@/api/types/booking';
import type { PassengerDetailsParams, PassengerRecord } from './routes';

/** What a passenger's page shows: every flight, also one without a ticket or a seat, and the extras. */
export function passengerDetailsParams(
  passenger: PassengerRecord,
  segments?: readonly PassengerSegment[] | null,
  ancillaries?: readonly PassengerAncillaries[] | null,
): PassengerDetailsParams {
  const isTheirs = ({ passengerIndex }: { passengerIndex: number }) =>
    passengerIndex === passenger.passengerIndex;
  return {
    passengerDetail: { ...passenger, ancillaries: ancillaries?.find(isTheirs)?.ancillaryGroups ?? [] },
    passengerSegments: (segments ?? []).map(({ segment: { origin, destination }, passengerDetails }) => {
      const details = passengerDetails?.find(isTheirs);
      return {
        ticketNumber: details?.ticketNumber || null,
        seatCode: details?.seatCode || null,
        origin,
        destination,
      };
    }),
  };
}
