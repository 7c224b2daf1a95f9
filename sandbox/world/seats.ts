import type { Booking, BookingSegment, PassengerSegment } from '../../app/api/types/booking';
import { allBookings } from './bookings';

type Flight = Pick<BookingSegment, 'airline' | 'flightNumber' | 'departure' | 'aircraft'>;

export interface Cabin {
  /** The seats' letters from left to right, "-" for an aisle. */
  letters: string;
  rows: number;
  exitRows: number[];
  wing: { first: number; last: number };
}

const cabins: Record<string, Cabin> = {
  'ATR 72-600': { letters: 'AB-CD', rows: 18, exitRows: [1], wing: { first: 7, last: 11 } },
  'Airbus A320neo': { letters: 'ABC-DEF', rows: 30, exitRows: [13, 14], wing: { first: 11, last: 18 } },
  'Airbus A350-900': { letters: 'AB-CDEF-GH', rows: 38, exitRows: [20], wing: { first: 16, last: 26 } },
};

export function cabinOf({ aircraft }: Pick<Flight, 'aircraft'>): Cabin {
  const cabin = cabins[aircraft];
  if (!cabin) throw new Error(`No seats in a ${aircraft}`);
  return cabin;
}

const flightName = ({ airline, flightNumber, departure }: Flight) => `${airline}${flightNumber} ${departure}`;

/** Where the booking keeps who sits where on one of its flights. */
export const seatingOf = (booking: Booking, segment: BookingSegment): PassengerSegment | undefined =>
  booking.passengerSegments[booking.legs.flatMap(({ segments }) => segments).indexOf(segment)];

/** The seats that the sandbox's own travellers have on a flight, leaving out one booking. */
function seatsOfTravellers(flight: Flight, except?: Booking): string[] {
  return allBookings()
    .filter((booking) => booking !== except)
    .flatMap((booking) =>
      booking.legs
        .flatMap(({ segments }) => segments)
        .filter((segment) => flightName(segment) === flightName(flight))
        .flatMap((segment) => seatingOf(booking, segment)?.passengerDetails ?? [])
        .flatMap(({ seatCode }) => seatCode ?? []),
    );
}

/** The other people on board: on the same flight they always sit in the same seats, and never in row 30. */
function isStrangers(flight: Flight, seat: string): boolean {
  if (Number.parseInt(seat, 10) === 30) return false;
  let hash = 7;
  for (const sign of `${flightName(flight)}${seat}`) hash = (hash * 31 + sign.charCodeAt(0)) % 1_000_003;
  return hash % 100 < 45;
}

/** The seats of a flight that can be had, among them those that the given booking has already. */
export function freeSeats(flight: Flight, own?: Booking): Set<string> {
  const { letters, rows } = cabinOf(flight);
  const travellers = seatsOfTravellers(flight, own);
  const ownSeats = own ? seatsOfTravellers(flight).filter((seat) => !travellers.includes(seat)) : [];
  const free = Array.from({ length: rows }, (_, index) => index + 1)
    .flatMap((row) => [...letters.replaceAll('-', '')].map((letter) => `${row}${letter}`))
    .filter((seat) => !travellers.includes(seat) && !isStrangers(flight, seat));
  return new Set([...free, ...ownSeats]);
}

/** Seats a passenger somewhere else; without a seat, the old one is given up. */
export function assignSeat(
  booking: Booking,
  segment: BookingSegment,
  passengerIndex: number,
  seatCode: string | null,
): void {
  const seating = seatingOf(booking, segment)?.passengerDetails;
  const own = seating?.find((detail) => detail.passengerIndex === passengerIndex);
  if (own) own.seatCode = seatCode;
  else seating?.push({ passengerIndex, ticketNumber: null, seatCode });
}
