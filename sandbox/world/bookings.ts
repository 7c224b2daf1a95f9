import type { Booking } from '../../app/api/types/booking';
import type { SandboxRequest } from '../http';

const bookings = new Map<string, Booking>();

/** Upper and lower case, accents and blanks at the ends make no difference to a name or a code. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .trim()
    .toUpperCase();

/** Stores a new booking, or the new state of one that is there. */
export function saveBooking(booking: Booking): Booking {
  bookings.set(booking.bookingMetadata.reservationCode, booking);
  return booking;
}

/** The booking with this code, when the last name is one of its passengers'. */
export function findBooking(code: string, lastName: string): Booking | undefined {
  const booking = findBookingByCode(code);
  return booking?.passengersData.some((passenger) => plain(passenger.lastName) === plain(lastName))
    ? booking
    : undefined;
}

export const findBookingByCode = (code: string): Booking | undefined => bookings.get(plain(code));

export const allBookings = (): Booking[] => [...bookings.values()];

const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ';

/** Six letters that no booking has. */
export function newReservationCode(): string {
  const code = Array.from({ length: 6 }, () => letters[Math.floor(Math.random() * letters.length)]).join('');
  return bookings.has(code) ? newReservationCode() : code;
}

const sessions = new Map<string, string>();
const encoded = (part: unknown) => Buffer.from(JSON.stringify(part)).toString('base64url');

/** A token for what is done with one booking; the web site reads the booking from its middle part. */
export function openBookingSession(
  { bookingMetadata: { reservationCode } }: Booking,
  lastName: string,
): string {
  const token = [{ alg: 'none' }, { reservationCode, lastName }, sessions.size].map(encoded).join('.');
  sessions.set(token, reservationCode);
  return token;
}

/** The booking that a request is about, by the session in its headers. */
export function bookingOfSession({ headers }: Pick<SandboxRequest, 'headers'>): Booking | undefined {
  const token = headers['x-booking-session']?.replace('Bearer ', '');
  return findBookingByCode(sessions.get(token ?? '') ?? '');
}
