import type { CheckinFlight } from '@/api/types/checkin';
import { isOurs } from '@/helpers/checkin/confirmation';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import type { LegItinerary, SegmentItinerary } from '@/helpers/checkin/reservation';

/** Where the choice of seats stands. All are indexes, the totals too: a trip of one flight has only zeros. */
export interface FlightsIndex {
  totalLegs: number;
  currentLeg: number;
  totalSegments: number;
  currentSegment: number;
  /** The last flight is behind us. */
  checkinCompleted: boolean;
}

/** The seats that the airline gave, by `passengerId`: it differs from flight to flight. */
export type AcceptedSeats = Readonly<Record<string, string>>;

type Legs = readonly LegItinerary[];

const lastIndex = (list?: readonly unknown[]) => Math.max(0, (list?.length ?? 0) - 1);

export const startOfWalk = (legs: Legs, { currentLeg = 0, currentSegment = 0 } = {}): FlightsIndex => ({
  totalLegs: lastIndex(legs),
  currentLeg,
  totalSegments: lastIndex(legs[currentLeg]?.passengerDataItineraries),
  currentSegment,
  checkinCompleted: false,
});

/** After the last flight the last leg stays the current one. */
export function incrementToNextFlight(legs: Legs, flights: FlightsIndex): FlightsIndex {
  if (flights.currentSegment < flights.totalSegments) {
    return { ...flights, currentSegment: flights.currentSegment + 1 };
  }
  const next = flights.currentLeg + 1;
  return {
    totalLegs: flights.totalLegs,
    currentLeg: Math.min(next, flights.totalLegs),
    totalSegments: lastIndex(legs[next]?.passengerDataItineraries),
    currentSegment: 0,
    checkinCompleted: next > flights.totalLegs,
  };
}

type Position = Pick<FlightsIndex, 'currentLeg' | 'currentSegment'>;

export const flightAt = (
  legs: Legs,
  { currentLeg, currentSegment }: Position,
): SegmentItinerary | undefined => legs[currentLeg]?.passengerDataItineraries[currentSegment];

export const isPartnersFlight = (flight?: CheckinFlight): boolean => !isOurs(flight);

export function toNextOwnFlight(legs: Legs, flights: FlightsIndex): FlightsIndex {
  const next = incrementToNextFlight(legs, flights);
  const isPartners = !next.checkinCompleted && isPartnersFlight(flightAt(legs, next)?.enabledSegment);
  return isPartners ? toNextOwnFlight(legs, next) : next;
}

/** Everyone with the seat that they hold: the one accepted in the app, or else the reservation's. */
export const withHeldSeats = (
  passengers: readonly CheckinPassenger[],
  acceptedSeats: AcceptedSeats,
): CheckinPassenger[] =>
  passengers.map((passenger) => {
    const seat = acceptedSeats[passenger.passengerId] ?? passenger.seatCode;
    return { ...passenger, seat, seatConfirmed: seat };
  });

/** The flight's own records of the travellers, in the order in which they were chosen. */
export const getPassengersOfFlight = (
  flight: SegmentItinerary | undefined,
  travellers: readonly CheckinPassenger[] = [],
  acceptedSeats: AcceptedSeats = {},
): CheckinPassenger[] =>
  withHeldSeats(
    travellers.flatMap(
      ({ nameAssociationId }) =>
        flight?.passengersDetails?.filter((there) => there.nameAssociationId === nameAssociationId) ?? [],
    ),
    acceptedSeats,
  );
