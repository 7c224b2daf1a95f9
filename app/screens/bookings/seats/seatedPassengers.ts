import type { BookingPassenger } from '@/api/types/booking';
import { givenAway, type SelectionCell } from '@/store/postbooking/seatsPurchase/grid';

/** A passenger on one flight. */
export interface SeatedPassenger {
  name: string;
  lastName: string;
  passengerType: string;
  passengerIndex: number;
  /** The seat that they would have, and the one that the booking gives them; empty without one. */
  seat: string;
  seatOld: string;
}

const seatOf = (seats: SelectionCell['selection'] | undefined, index: number) =>
  seats?.find(({ passengerIndex }) => passengerIndex === index)?.seat ?? '';

export const seatedPassengers = (
  passengers: readonly BookingPassenger[],
  cell?: Pick<SelectionCell, 'selection' | 'seatsAlreadyBooked'>,
): SeatedPassenger[] => {
  const given = cell ? givenAway(cell) : [];
  const kept = cell?.seatsAlreadyBooked.filter((booked) => !given.includes(booked));
  return passengers.map(({ firstName, lastName, passengerType, passengerIndex }) => ({
    name: firstName,
    lastName,
    passengerType,
    passengerIndex,
    seat: seatOf(cell?.selection, passengerIndex),
    seatOld: seatOf(kept, passengerIndex),
  }));
};
