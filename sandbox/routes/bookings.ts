/*
 * Finds bookings and gives them as they stand at the moment of the request. What can be done with
 * a booking, and with each of its legs, is worked out from the clock each time and put on a copy,
 * never written into the booking found. The bare import of seededBookings is there for what that
 * module does when it loads.
 */
import type { Booking, BookingLeg, BookingResponse, BookingSegment } from '../../app/api/types/booking';
import type { ServerError } from '../../app/api/types/errors';
import { currencyTypes } from '../../app/config/currencies';
import { flightTypes } from '../../app/config/flightTypes';
import { ok, type Routes, type SandboxAnswer } from '../http';
import { findBooking, findBookingByCode, openBookingSession } from '../world/bookings';
import { hoursUntil, isPartners, segmentsOf } from '../world/checkin';
import '../world/seededBookings';

const refused = (errorMessage: string): SandboxAnswer => ({
  status: 400,
  body: { statusCode: 400, errorMessage } satisfies ServerError,
});

const unknownBooking = refused('gds.booking.error.pnrNotExistOrInformationWrong');

/**
 * At exactly 48 hours check-in is open, at exactly 1 hour it is closed already. A partner's flight
 * never opens it.
 */
const opensForCheckin = (segment: BookingSegment) => {
  const hours = hoursUntil(segment);
  return hours > 1 && hours <= 48 && !isPartners(segment);
};

/** What the traveller can do with a booking now, in the order of the buttons. */
function optionsNow(booking: Booking): Booking['postBookingOptions'] {
  const isIssued = booking.bookingMetadata.bookingStatus === 'CONFIRMED';
  // Counted by segment, so a round trip whose outbound flight has left still has its return ahead,
  // and keeps its options.
  const ahead = segmentsOf(booking).filter((segment) => hoursUntil(segment) > 0);
  const isAhead = isIssued && ahead.length > 0;
  return [
    { option: 'EXCHANGE', enabled: isAhead },
    { option: 'REFUND', enabled: isIssued },
    { option: 'CHECK_IN', enabled: isIssued && ahead.some(opensForCheckin) },
    { option: 'SEAT_SELECTION', enabled: isAhead },
    { option: 'ADDITIONAL_BAGS', enabled: isAhead },
    { option: 'SPECIAL_BAGS', enabled: isAhead },
    { option: 'VIP_LOUNGE', enabled: isAhead && ahead.some(({ origin }) => origin === 'EZE') },
    { option: 'PASSENGER', enabled: isAhead },
  ];
}

/** Trips with several cities, those paid in miles and the flights of partners are changed by telephone. */
const canChange = ({ bookingMetadata, payments }: Booking, { segments }: BookingLeg) =>
  bookingMetadata.flightType !== flightTypes.MULTIDESTINY &&
  !payments.some(({ currency }) => currency === currencyTypes.FFCURRENCY) &&
  !segments.some(isPartners);

const asItIsNow = (booking: Booking): BookingResponse => ({
  ...booking,
  postBookingOptions: optionsNow(booking),
  legs: booking.legs.map((leg) => {
    // One departed segment is enough to close the whole leg. With segments at -2 and 3 hours, the
    // booking still has a flight ahead, but this leg is neither future nor exchangeable.
    const futureLeg = leg.segments.every((segment) => hoursUntil(segment) > 0);
    return { ...leg, futureLeg, exchangeable: futureLeg && canChange(booking, leg) };
  }),
});

/** A booking after its purchase. */
export const bookings: Routes = {
  'GET /v2/booking/reservations': ({ query }) => {
    const booking = findBooking(query.get('reservationCode') ?? '', query.get('lastName') ?? '');
    if (!booking) return unknownBooking;
    // A booking without legs does exist, so it gets a message of its own and not that of an
    // unknown one.
    return booking.legs.length ? ok(asItIsNow(booking)) : refused('gds.booking.error.thereIsNotItinerary');
  },
  'PUT /v1/reservation/pnr/:code/email': ({ params, body }) => {
    const emails = findBookingByCode(params.code ?? '')?.contactInformation.emails;
    if (!emails) return unknownBooking;
    // Added to the list that the lookup gave, with no search for duplicates: the same address sent
    // twice is answered twice.
    emails.push((body as { email: string }).email);
    return ok({ emails });
  },
  'POST /v2/booking/auth': ({ body }) => {
    const { reservationCode, lastName } = body as { reservationCode: string; lastName: string };
    const booking = findBooking(reservationCode, lastName);
    return booking ? ok({ bookingToken: openBookingSession(booking, lastName) }) : unknownBooking;
  },
};
