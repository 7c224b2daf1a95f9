import type { CheckinPassengerDetails, LegItinerary } from './reservation';

/**
 * A passenger while the traveller checks in. The check-in screens share these records, and some functions
 * here change them for every holder: never hand them what the store holds, but a copy of it.
 */
export interface CheckinPassenger extends CheckinPassengerDetails {
  /** Chosen in the app; empty when none is. */
  seat?: string;
  /** To be confirmed. */
  seatConfirmed?: string;
  pnr?: string;
}

/** By leg and flight. */
export type PassengerGrid = CheckinPassenger[][][];

type Passengers<Passenger = CheckinPassenger> = readonly Passenger[];

/** The chosen passengers on each flight, with the id and the seat that they have there. */
export const getRightPassengerIds = (legs: readonly LegItinerary[], selected: Passengers): PassengerGrid =>
  legs.map((leg) =>
    leg.passengerDataItineraries.map(({ passengersDetails }) =>
      passengersDetails
        .flatMap((detail) =>
          selected.filter((passenger) => passenger.nameAssociationId === detail.nameAssociationId),
        )
        .map((passenger) => {
          const there = passengersDetails.find(
            (detail) => detail.nameAssociationId === passenger.nameAssociationId,
          );
          const { passengerId, seatCode } = there ?? passenger;
          return { ...passenger, passengerId, seat: seatCode, seatConfirmed: seatCode, seatCode };
        }),
    ),
  );

/** Those among the passengers that were selected. */
export const getUpdatedPassengers = <Passenger extends { nameAssociationId: number }>(
  passengers: Passengers<Passenger>,
  selected: Passengers<{ nameAssociationId: number }>,
): Passenger[] =>
  passengers.filter(({ nameAssociationId }) =>
    selected.some((passenger) => passenger.nameAssociationId === nameAssociationId),
  );

export const getPassengerByPassengerId = <Passenger extends { passengerId: string }>(
  passengers: Passengers<Passenger>,
  passengerId: string,
): Passenger | undefined => passengers.find((passenger) => passenger.passengerId === passengerId);

/** The second list, unless only the first one knows the passenger. */
export function getPassengersDataFromFlightByPassengerId<Passenger extends { passengerId: string }>(
  passengerId: string,
  first?: Passenger[] | null,
  second?: Passenger[] | null,
): Passenger[] | null | undefined {
  const isIn = (list?: Passenger[] | null) => list && getPassengerByPassengerId(list, passengerId);
  return !isIn(second) && isIn(first) ? first : second;
}

/** Sorts the list itself. An infant, with its adult's id, stays beside the adult. */
export const getOrderedPassengers = <Passenger extends { passengerId: string }>(
  passengers: Passenger[],
): Passenger[] =>
  passengers.sort((a, b) => Number(a.passengerId > b.passengerId) - Number(a.passengerId < b.passengerId));

/** A copy through JSON lacks the fields that hold nothing. */
const filled = (record: object) => Object.entries(record).filter(([, value]) => value !== undefined);

function isSame(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  const fields = filled(a);
  return (
    fields.length === filled(b).length &&
    fields.every(([name, value]) => Object.hasOwn(b, name) && isSame(value, b[name as keyof typeof b]))
  );
}

export const doPassengerExistInArray = <Passenger>(
  passenger: Passenger,
  passengers: Passengers<Passenger>,
): boolean => passengers.some((other) => isSame(other, passenger));

export const deletePassengerFromArray = <Passenger>(
  passenger: Passenger,
  passengers: Passengers<Passenger>,
): Passenger[] => passengers.filter((other) => other && !isSame(other, passenger));
