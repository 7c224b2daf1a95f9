import {
  type CheckinPassenger,
  getPassengerByPassengerId,
  getPassengersDataFromFlightByPassengerId,
  type PassengerGrid,
} from './passengers';

interface SeatChoice {
  passengerId: string;
  seat?: string;
}

/** Gives the seat to the passenger, and to the infant that travels with them, in the records themselves. */
export function getPassengersWithUpdatedSeat(
  { passengerId, seat }: SeatChoice,
  first?: CheckinPassenger[] | null,
  second?: CheckinPassenger[] | null,
): CheckinPassenger[] | undefined {
  const passengers = getPassengersDataFromFlightByPassengerId(passengerId, first, second);
  return passengers?.map((passenger) =>
    passenger.passengerId === passengerId ? Object.assign(passenger, { seat }) : passenger,
  );
}

export const getAvailableSeatBySeat = (
  seat: string,
  passengers?: readonly { seat?: string }[] | null,
): boolean => !passengers?.some((passenger) => passenger.seat === seat);

/** The seats chosen on the passenger's flight, with null in the place of their own. */
export function getSeatsAlreadySelectedFromOtherPassengers(
  { passengerId, seat }: SeatChoice,
  passengersProcessed: PassengerGrid,
): (string | null | undefined)[] | null {
  const flight = passengersProcessed
    .flat()
    .find((passengers) => passengers && getPassengerByPassengerId(passengers, passengerId));
  return flight?.map((passenger) => (passenger.seat === seat ? null : passenger.seat)) ?? null;
}

interface SeatSelection {
  passengersProcessed: PassengerGrid;
  /** One passenger's seat is changed from the summary. */
  editSeat?: boolean;
  flights: { currentLeg: number; currentSegment: number };
}

/** The passengers by leg and flight after a choice of seats. */
export function getPassengersProcessedByPassenger(
  { passengersProcessed, editSeat, flights }: SeatSelection,
  { passengers }: { passengers: CheckinPassenger[] },
): PassengerGrid {
  const [edited] = passengers;
  if (!edited) return passengersProcessed;
  if (editSeat) {
    const { passengerId, seat } = edited;
    for (const passenger of passengersProcessed.flat(2)) {
      if (passenger?.passengerId === passengerId) Object.assign(passenger, { seat, seatConfirmed: seat });
    }
    return passengersProcessed;
  }
  // A new grid: the one that a check-in begins with must stay empty for the next.
  const grid = passengersProcessed.map((leg) => [...leg]);
  const leg = grid[flights.currentLeg] ?? [];
  leg[flights.currentSegment] = passengers;
  grid[flights.currentLeg] = leg;
  return grid;
}
