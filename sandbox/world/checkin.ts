/*
 * Seats the passengers of a booking and checks them in. Each request is first turned into moves,
 * which tie a segment and a passenger of the booking to a seat; all of them are checked before the
 * first seat is assigned. Seats are kept with the booking, while who is checked in is kept in a
 * set in this module, for as long as the process runs. Whatever can't be done ends in refuse,
 * which does not return, so the code after it counts on the check having passed.
 */
import type { Booking, BookingPassenger, BookingSegment } from '../../app/api/types/booking';
import type {
  ChangeSeatRequest,
  CheckinConfirmRequest,
  FlightSeatsParams,
  SelectSeatRequest,
} from '../../app/api/types/checkin';
import { ServiceErrorMessage } from '../../app/i18n/checkInErrorKeys';
import { isComplete, papersOf } from './papers';
import { findAirport, localNow } from './places';
import { refuse } from './refusal';
import { assignSeat, freeSeats, seatingOf } from './seats';
import { ownAirline } from './timetable';

/**
 * The position in this list goes into the passenger ids of idOf, so a change of order changes the
 * ids.
 */
export const segmentsOf = (booking: Booking): BookingSegment[] =>
  booking.legs.flatMap(({ segments }) => segments);

/**
 * Goes by who operates the flight, not by whose flight number it carries.
 */
export const isPartners = ({ operatingAirline }: BookingSegment): boolean => operatingAirline !== ownAirline;

/** By the clock at the airport. */
export function hoursUntil({ origin, departure }: BookingSegment): number {
  // With an unknown airport the result is NaN, and every comparison with it is false.
  const airport = findAirport(origin);
  const { day, minutes } = airport ? localNow(airport) : { day: '', minutes: 0 };
  // Both dates are read as UTC only to subtract one local clock from the other. A departure at
  // 14:30 today, seen at 12:30 (minutes = 750), gives 14.5 - 12.5 = 2 hours.
  return (Date.parse(`${departure}Z`) - Date.parse(`${day}T00:00:00Z`)) / 3_600_000 - minutes / 60;
}

/** Looks free, and is gone when it is asked for. */
const takenMeanwhile = '30F';

/**
 * Puts 30F among the seats whether it is free or not; seatAll then refuses it.
 */
export const seatsToChoose = (booking: Booking, segment: BookingSegment): Set<string> =>
  freeSeats(segment, booking).add(takenMeanwhile);

/**
 * An infant has a detail of its own, with its ticket; whoever wants the seat has to ask for the
 * adult from lapOf.
 */
export const seatingOn = (booking: Booking, segment: BookingSegment, { passengerIndex }: BookingPassenger) =>
  seatingOf(booking, segment)?.passengerDetails.find((detail) => detail.passengerIndex === passengerIndex);

/**
 * Segment and passenger must be the booking's own objects, since seatAll compares them by
 * identity.
 */
interface Move {
  segment: BookingSegment;
  passenger: BookingPassenger;
  /** Empty to give the old one up. */
  seat: string;
}

/** Seats everyone or, when one of the seats can't be had, nobody. */
function seatAll(booking: Booking, moves: Move[], refusal: string): void {
  // This loop only checks, so a refusal at the last move leaves the earlier ones undone too. Moves
  // without a seat need no check.
  for (const { segment, seat } of moves.filter((move) => move.seat)) {
    // A seat of the same booking counts as taken only if its holder is not moving on this segment.
    // When 12A and 12B swap, neither is taken; when only one asks for the other's, it is.
    const staysTaken = booking.passengersData.some(
      (other) =>
        seatingOn(booking, segment, other)?.seatCode === seat &&
        !moves.some((move) => move.segment === segment && move.passenger === other),
    );
    if (staysTaken || seat === takenMeanwhile || !freeSeats(segment, booking).has(seat)) refuse(refusal);
  }
  for (const { segment, passenger, seat } of moves) {
    assignSeat(booking, segment, passenger.passengerIndex, seat || null);
  }
}

/**
 * Keeps the order of passengersData, by which lapOf pairs the second infant with the second adult.
 * An infant without an adult to match stands for itself.
 */
const ofType = ({ passengersData }: Booking, type: string) =>
  passengersData.filter(({ passengerType }) => passengerType === type);

/** An infant sits on an adult's lap: the first on the first one's. */
export const lapOf = (booking: Booking, passenger: BookingPassenger): BookingPassenger =>
  passenger.passengerType === 'INF'
    ? (ofType(booking, 'ADT')[ofType(booking, 'INF').indexOf(passenger)] ?? passenger)
    : passenger;

/** Another one on each flight; an infant has that of its adult. */
export const idOf = (booking: Booking, segment: BookingSegment, passenger: BookingPassenger) =>
  String((segmentsOf(booking).indexOf(segment) + 1) * 100 + lapOf(booking, passenger).passengerIndex);

/**
 * Holds text and not objects, so it still fits when saveBooking replaces a booking under the same
 * code.
 */
const checkedIn = new Set<string>();
/**
 * The index at the end tells an infant from its adult, as both share an id: on the second flight
 * adult 1 and infant 3 both have 201.
 */
const entry = (booking: Booking, segment: BookingSegment, passenger: BookingPassenger) =>
  `${booking.bookingMetadata.reservationCode} ${idOf(booking, segment, passenger)} ${passenger.passengerIndex}`;

export const isCheckedIn = (
  booking: Booking,
  segment: BookingSegment,
  passenger: BookingPassenger,
): boolean => checkedIn.has(entry(booking, segment, passenger));

/** Checks a passenger in, together with the infant on the lap. */
export function checkPassengerIn(
  booking: Booking,
  segment: BookingSegment,
  passenger: BookingPassenger,
): void {
  // An adult is its own lap, so this finds the adult and the infant alike. Called with an infant
  // that has an adult, it would add nobody.
  for (const other of booking.passengersData) {
    if (lapOf(booking, other) === passenger) checkedIn.add(entry(booking, segment, other));
  }
}

export function findSegment(booking: Booking, wanted: FlightSeatsParams): BookingSegment {
  // The number alone would not do, since the same flight can leave on other days; the date is
  // compared with the start of the departure.
  const found = segmentsOf(booking).find(
    ({ flightNumber, departure }) =>
      flightNumber === wanted.flightNumber && departure.startsWith(wanted.departureDate),
  );
  return found ?? refuse(ServiceErrorMessage.SEGMENTS_NOT_FOUND);
}

/**
 * Infants are left out because they share the id of their adult and could be found in its place.
 */
const findPassenger = (booking: Booking, segment: BookingSegment, passengerId: string): BookingPassenger =>
  booking.passengersData.find(
    (passenger) => passenger.passengerType !== 'INF' && idOf(booking, segment, passenger) === passengerId,
  ) ?? refuse('checkin.error.get-passenger-data-service.passenger-not-found');

export function selectSeats(booking: Booking, { segmentList }: SelectSeatRequest): void {
  const moves = segmentList.flatMap(({ segment: wanted, checkinPassengers }) => {
    const segment = findSegment(booking, wanted);
    return checkinPassengers.map(({ passengerId, seatCodeNew }) => ({
      segment,
      passenger: findPassenger(booking, segment, passengerId),
      seat: seatCodeNew,
    }));
  });
  seatAll(booking, moves, 'checkin.passenger-data.service.seat-already-selected');
}

export function changeSeats(booking: Booking, { legs }: ChangeSeatRequest): void {
  const moves = legs
    .flatMap(({ segmentList }) => segmentList)
    .flatMap(({ segment: wanted, seatChangeTypeList }) => {
      const segment = findSegment(booking, wanted);
      return seatChangeTypeList.seatChangeList.map(({ assignedSeat, requestedSeat }) => {
        // Looked up while all the moves are still being gathered, so in a swap both old seats
        // still point to their holders.
        const passenger = booking.passengersData.find(
          (other) => seatingOn(booking, segment, other)?.seatCode === assignedSeat,
        );
        return {
          segment,
          passenger: passenger ?? refuse('checkin.error.seat-change-service.seat-not-assigned'),
          seat: requestedSeat,
        };
      });
    });
  seatAll(booking, moves, 'checkin.error.seat-change-service.seat.invalid');
}

/** Seats the passengers as asked for and checks them in. */
export function confirmCheckin(booking: Booking, { legs }: CheckinConfirmRequest): void {
  const { reservationCode } = booking.bookingMetadata;
  if (reservationCode === 'LISTAS') refuse('checkin.error.check-in-service.passenger-in-watchlist');
  const everyone = legs
    .flatMap(({ segmentList }) => segmentList)
    .flatMap(({ segment: wanted, checkinPassengers }) => {
      const segment = findSegment(booking, wanted);
      return checkinPassengers.map(({ passengerId, seatCodeNew = '' }) => ({
        segment,
        passenger: findPassenger(booking, segment, passengerId),
        seat: seatCodeNew,
      }));
    });
  // Comes before any seating, so one traveller with incomplete papers leaves the whole request
  // without effect.
  if (everyone.some(({ passenger }) => !isComplete(booking, papersOf(booking, passenger)))) {
    refuse('checkin.error.check-in-service.verify-travel-documents');
  }
  // Without a new seat a passenger keeps the present one; passed on to seatAll, the empty seat
  // would give it up.
  const moves = everyone.filter(({ seat }) => seat);
  seatAll(booking, moves, 'checkin.error.check-in-service.seat-request.invalid');
  for (const { segment, passenger } of everyone) checkPassengerIn(booking, segment, passenger);
  // Refused only now, so the seats and the check-in above remain although the answer is a failure.
  if (reservationCode === 'PARCIA') {
    refuse('checkin.error.check-in-service.checkin-partially-done', 'CHECKIN PARTIALLY DONE');
  }
}
