// What has been booked.
//
// - `newBooking(details)`: a booking from its flights, passengers and payments, with all that follows from them.
// - `saveBooking(booking)`, `newReservationCode()`.
// - `findBooking(code, lastName)`, `findBookingByCode(code)`, `allBookings()`.
// - `openBookingSession(booking, lastName)`, `bookingOfSession(request)`: for what is done with one booking.

import type {
  Booking,
  BookingLeg,
  BookingMetadata,
  BookingPassenger,
  BookingPayment,
} from '../../app/api/types/booking';
import type { FlightSegment } from '../../app/api/types/offers';
import { currencyTypes } from '../../app/config/currencies';
import type { SandboxRequest } from '../http';
import { fareRulesOf } from './fares';
import { sum } from './money';
import { findAirport, marketOf } from './places';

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
function newReservationCode(): string {
  const code = Array.from({ length: 6 }, () => letters[Math.floor(Math.random() * letters.length)]).join('');
  return bookings.has(code) ? newReservationCode() : code;
}

interface BookingDetails {
  legs: { brandId: string; segments: FlightSegment[] }[];
  passengersData: BookingPassenger[];
  payments: BookingPayment[];
  emails: string[];
  /** What differs from a booking that is paid and has its tickets. */
  metadata?: Partial<BookingMetadata>;
}

const cityOf = (code = '') => findAirport(code)?.city.code ?? code;

function flightTypeOf(legs: BookingLeg[]): BookingMetadata['flightType'] {
  if (legs.length === 1) return 'ONE_WAY';
  const [out, back] = legs.map(({ segments }) =>
    [segments[0]?.origin, segments.at(-1)?.destination].map(cityOf),
  );
  return legs.length === 2 && out?.[0] === back?.[1] && out?.[1] === back?.[0]
    ? 'ROUND_TRIP'
    : 'MULTIDESTINY';
}

let tickets = 0;
const newTicket = () => {
  tickets += 1;
  return `999${String(2_400_000_000 + tickets)}`;
};

export function newBooking(details: BookingDetails): Booking {
  const { passengersData, payments, emails, metadata } = details;
  const legs = details.legs.map(({ brandId, segments }) => ({
    brandId,
    segments: segments.map((segment) => ({ ...segment, status: 'HK' })),
  }));
  const flights = legs.flatMap(({ segments }) => segments);
  const inMiles = payments.some(({ paymentType }) => paymentType === 'AWARD');
  const total = (charged: BookingPayment[]) => sum(charged.map(({ price }) => price));
  const money = payments.filter(({ currency }) => currency !== currencyTypes.FFCURRENCY);
  const bookingMetadata: BookingMetadata = {
    reservationCode: newReservationCode(),
    bookingStatus: 'CONFIRMED',
    flightType: flightTypeOf(legs),
    routes: legs.map(({ segments }) => `${segments[0]?.origin}-${segments.at(-1)?.destination}`),
    cabinClass: 'Economy',
    pcc: 'AR',
    market: marketOf(flights.flatMap(({ origin, destination }) => [origin, destination])),
    ...metadata,
  };
  return {
    bookingMetadata,
    legs,
    passengersData,
    passengerSegments: flights.map(({ origin, destination }) => ({
      segment: { origin, destination },
      passengerDetails: passengersData.map(({ passengerIndex }) => ({
        passengerIndex,
        ticketNumber: bookingMetadata.bookingStatus === 'CONFIRMED' ? newTicket() : null,
        seatCode: null,
      })),
    })),
    fareRules: fareRulesOf(legs.map(({ brandId }) => brandId)),
    postBookingOptions: [],
    ...(inMiles
      ? { priceBreakdownMiles: { total: total(payments.filter((payment) => !money.includes(payment))) } }
      : { priceBreakdown: { total: total(payments) } }),
    payments,
    contactInformation: { emails },
    revenueData: { total: total(money), currency: money[0]?.currency ?? currencyTypes.ARS },
    ancillaryInformation: { ancillaryPassengers: [] },
  };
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
