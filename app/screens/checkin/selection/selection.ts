import {
  type CheckinPassenger,
  deletePassengerFromArray,
  doPassengerExistInArray,
  getOrderedPassengers,
} from '@/helpers/checkin/passengers';
import { getFirstPassengers, type LegItinerary } from '@/helpers/checkin/reservation';

type Passengers = readonly CheckinPassenger[];

/** Everyone on the first flight, an infant beside its adult. */
export const getRows = (legs: readonly LegItinerary[] = []): CheckinPassenger[] =>
  getOrderedPassengers(
    (getFirstPassengers(legs) ?? []).map((passenger) => ({
      seat: passenger.seatCode || '',
      seatConfirmed: passenger.seatCode,
      ...passenger,
    })),
  );

const flip = (passenger: CheckinPassenger, selection: Passengers) =>
  doPassengerExistInArray(passenger, selection)
    ? deletePassengerFromArray(passenger, selection)
    : [...selection, passenger];

/** An infant follows its adult: nobody chooses it alone. */
export function toggle(passenger: CheckinPassenger, selection: Passengers, rows: Passengers): Passengers {
  if (passenger.passengerType === 'INF') return selection;
  const toggled = flip(passenger, selection);
  const infant =
    passenger.passengerType === 'ADT' &&
    rows.find((other) => other.passengerType === 'INF' && other.passengerId === passenger.passengerId);
  return infant ? flip(infant, toggled) : toggled;
}

/** Why a passenger can't be chosen, or "free". */
export type RowStatus = 'already' | 'invalid' | 'unavailable' | 'free';

const documentsToSee = ['TIM-CONDITIONAL', 'TIM-NOT-OK-TO-BOARD'];

export function getRowStatus({
  alreadyCheckin,
  invalidSsr,
  availableToCheckin,
}: CheckinPassenger): RowStatus {
  if (alreadyCheckin) return 'already';
  if (documentsToSee.some((service) => invalidSsr?.includes(service))) return 'invalid';
  return availableToCheckin ? 'free' : 'unavailable';
}
