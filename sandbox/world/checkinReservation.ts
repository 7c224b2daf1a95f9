/*
 * Answers what the check-in shows of a booking, in two ways: the legs that can be checked in now,
 * and those with somebody checked in already. Both choose among the booking's legs and hand the
 * chosen ones to reservationOf, which describes each flight with all the passengers through
 * passengerOn. When no leg is left, the answer is a refusal and not an empty list.
 */
import type { Booking, BookingPassenger, BookingSegment } from '../../app/api/types/booking';
import type { CheckinPassengerResponse, CheckinReservationResponse } from '../../app/api/types/checkin';
import { ForbiddenSSRErrorCode, ServiceErrorMessage } from '../../app/i18n/checkInErrorKeys';
import { hoursUntil, idOf, isCheckedIn, isPartners, lapOf, seatingOn } from './checkin';
import { isComplete, papersOf, requiredDocuments } from './papers';
import { Refusal, refuse } from './refusal';
import { ownAirline } from './timetable';

function passengerOn(
  booking: Booking,
  segment: BookingSegment,
  passenger: BookingPassenger,
): CheckinPassengerResponse {
  const papers = papersOf(booking, passenger);
  // An infant shows the seat of its adult, but the ticket number further down is its own.
  const seat = seatingOn(booking, segment, lapOf(booking, passenger));
  // The order counts: papers may overrule availableToCheckin, while the fields after them always
  // come from the booking.
  return {
    availableToCheckin: true,
    ...papers,
    name: passenger.firstName,
    lastName: passenger.lastName,
    completed: isComplete(booking, papers),
    alreadyCheckin: isCheckedIn(booking, segment, passenger),
    nameAssociationId: passenger.passengerIndex,
    passengerId: idOf(booking, segment, passenger),
    passengerType: passenger.passengerType,
    seatCode: seat?.seatCode ?? '',
    vcrNumber: seatingOn(booking, segment, passenger)?.ticketNumber ?? '',
  };
}

const bookingClassOf = ({ bookingMetadata }: Booking) =>
  bookingMetadata.cabinClass === 'Economy' ? 'Y' : 'J';

/**
 * Takes the legs apart from the booking because they may be only some of them; passengers and
 * documents are still those of the whole booking.
 */
function reservationOf(booking: Booking, legs: Booking['legs']): CheckinReservationResponse {
  const { reservationCode, market } = booking.bookingMetadata;
  return {
    pnr: reservationCode,
    lastName: booking.passengersData[0]?.lastName,
    market,
    requiredDocumentation: requiredDocuments(booking).map((description) => ({ description })),
    legs: legs.map(({ segments }) => ({
      segmentList: segments.map((segment) => {
        // 2025-03-10T14:30:00 becomes the day 2025-03-10 and, cut to five characters, the time
        // 14:30.
        const [departure = '', departureTime = ''] = segment.departure.split('T');
        const [arrival = '', arrivalTime = ''] = segment.arrival.split('T');
        const passengersDetails = booking.passengersData.map((passenger) =>
          passengerOn(booking, segment, passenger),
        );
        // One passenger who is not checked in, an infant included, makes this false for the
        // flight. Further down, interline and codeShare exclude each other: the first needs
        // another airline's flight, the second one of our own that a partner operates.
        return {
          alreadyCheckin: passengersDetails.every(({ alreadyCheckin }) => alreadyCheckin),
          segment: {
            origin: segment.origin,
            destination: segment.destination,
            airline: segment.airline,
            flightNumber: segment.flightNumber,
            departure,
            arrival,
            departureTime: departureTime.slice(0, 5),
            arrivalTime: arrivalTime.slice(0, 5),
            bookingClass: bookingClassOf(booking),
            interline: segment.airline !== ownAirline,
            codeShare: segment.airline === ownAirline && isPartners(segment),
          },
          passengersDetails,
        };
      }),
    })),
  };
}

/**
 * In hours, so 45 minutes.
 */
const closesBefore = 0.75;
const isDomestic = ({ bookingMetadata }: Booking) => bookingMetadata.market === 'CABOTAGE';

/** Refuses a booking that can't be checked in online, and says why. */
function refuseIfClosed(booking: Booking): void {
  // The first reason that applies is the one given, so the order of these checks decides what the
  // traveller reads.
  const { bookingStatus, flightType } = booking.bookingMetadata;
  if (bookingStatus === 'NOT_ISSUED') refuse('checkin.passenger-data.service.reservation-without-vcr');
  if (flightType === 'MULTIDESTINY') refuse(ServiceErrorMessage.SEGMENTS_MULTIDESTITY);
  // Gathered from all passengers: one forbidden service closes the check-in for the whole booking.
  const services = booking.passengersData.flatMap(({ specialPreferences }) =>
    (specialPreferences?.specialServiceRequests ?? []).map(({ code }) => code),
  );
  // Object.hasOwn leaves out inherited names, which the in operator would accept as codes.
  const forbidden = services.find((code) => Object.hasOwn(ForbiddenSSRErrorCode, code));
  if (forbidden) refuse(`${ServiceErrorMessage.FORBIDDEN_SSR}.${forbidden}`);
}

/** The legs that can be checked in now: two days before a flight in the country, one before any other. */
export function reservationToCheckIn(booking: Booking): CheckinReservationResponse {
  refuseIfClosed(booking);
  const opensBefore = isDomestic(booking) ? 48 : 24;
  // A leg goes by its first flight alone. One without flights counts as 0 hours, which is neither
  // open nor still to come.
  const hours = ({ segments: [first] }: Booking['legs'][number]) => (first ? hoursUntil(first) : 0);
  // Both limits are included. A flight 30 hours away is open within the country and too early
  // anywhere else.
  const open = booking.legs.filter((leg) => hours(leg) >= closesBefore && hours(leg) <= opensBefore);
  if (open.length > 0) return reservationOf(booking, open);
  // Reached only when nothing is open. A leg still to open outweighs one that has left, so after
  // the outward flight a return in five days is too early, not expired.
  if (booking.legs.some((leg) => hours(leg) > opensBefore)) {
    refuse(
      isDomestic(booking)
        ? ServiceErrorMessage.LEAST_MORE_THAN_48HOURS
        : 'checkin.error.passenger-data-service.least-more-than-24-hours',
    );
  }
  // What remains is below 45 minutes: half an hour gives the first message, and a flight that has
  // left the second.
  return refuse(
    booking.legs.some((leg) => hours(leg) > 0)
      ? 'checkin.error.flight-details-service.least-less-than-45-minutes'
      : 'checkin.error.flight-details-service.reservation-is-expired',
  );
}

/** The legs with somebody who is checked in and has not left yet. */
export function reservationCheckedIn(booking: Booking): CheckinReservationResponse {
  // One flight still to leave is enough, so a leg stays listed after its first flight has gone,
  // provided somebody is checked in on a later one. The leg then comes whole, with the flight that
  // left and the passengers not checked in.
  const legs = booking.legs.filter(({ segments }) =>
    segments.some(
      (segment) =>
        hoursUntil(segment) > 0 &&
        booking.passengersData.some((passenger) => isCheckedIn(booking, segment, passenger)),
    ),
  );
  if (legs.length === 0) {
    throw new Refusal({ errorMessage: 'BAD_REQUEST', description: 'The reservation is not checked in' });
  }
  return reservationOf(booking, legs);
}
