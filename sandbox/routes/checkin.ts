/*
 * Takes a reservation through check-in: its data, papers, seats, confirmation and boarding passes.
 * Two wrappers, `named` and `coded`, find the booking from the path, so the handlers inside them
 * start with one that exists. Whatever they call can stop the request by throwing a Refusal, which
 * becomes the answer.
 */
import type { Booking } from '../../app/api/types/booking';
import type {
  ChangeSeatRequest,
  CheckinConfirmRequest,
  FlightSeatsParams,
  SelectSeatRequest,
  UpdateInfoRequest,
} from '../../app/api/types/checkin';
import { ServiceErrorMessage } from '../../app/i18n/checkInErrorKeys';
import { ok, type Route, type Routes, type SandboxAnswer, type SandboxRequest } from '../http';
import { boardingPassesOf, boardingPassesPdf } from '../world/boardingPasses';
import { findBooking, findBookingByCode } from '../world/bookings';
import { changeSeats, confirmCheckin, findSegment, selectSeats } from '../world/checkin';
import { refusedReservations } from '../world/checkinBookings';
import { reservationCheckedIn, reservationToCheckIn } from '../world/checkinReservation';
import { updatePapers } from '../world/papers';
import { prohibitedArticles } from '../world/prohibitedArticles';
import { Refusal, refuse } from '../world/refusal';
import { seatsMapOf } from '../world/seatsMap';

type Answer = (booking: Booking, request: SandboxRequest) => SandboxAnswer;

const refusable =
  (route: Route): Route =>
  (request) => {
    // This catches only what is thrown while the route runs: a route that gave a promise would let
    // its refusals escape.
    try {
      return route(request);
    } catch (refusal) {
      if (refusal instanceof Refusal) return refusal.answer;
      // Other errors go on up, so that a mistake in the code doesn't pass for a refusal of the
      // airline.
      throw refusal;
    }
  };

/** For paths that name a reservation as "ABCDEF_PEREZ". */
const named = (answer: Answer) =>
  refusable((request) => {
    const [code = '', lastName = ''] = (request.params.reservation ?? '').split('_');
    // Six characters, none of them a digit: "ABCDEF" passes, "ABC123" is refused before any
    // search.
    if (!/^\D{6}$/.test(code)) refuse(ServiceErrorMessage.PNR_PATTERN_WRONG);
    // These codes are refused whatever the last name, and before the search. The keys are in
    // capitals, so the code is put in capitals too.
    const refusal = refusedReservations[code.toUpperCase()];
    if (refusal) refuse(refusal);
    // Searched by code alone first, to tell an unknown code from a last name that doesn't match:
    // each has its own message.
    if (!findBookingByCode(code)) refuse(ServiceErrorMessage.PNR_NOT_FOUND);
    return answer(findBooking(code, lastName) ?? refuse(ServiceErrorMessage.LASTNAME_DOESNT_MATCH), request);
  });

/** For paths with the code alone. */
const coded = (answer: Answer) =>
  refusable((request) =>
    answer(
      findBookingByCode(request.params.code ?? '') ?? refuse(ServiceErrorMessage.PNR_NOT_FOUND),
      request,
    ),
  );

export const checkin: Routes = {
  'GET /v3/checkin/pnr/:reservation': named((booking) => ok(reservationToCheckIn(booking))),
  'GET /v3/checkin/pnr/after-checkin/:reservation': named((booking) => ok(reservationCheckedIn(booking))),
  'POST /v3/checkin/pnr/update-info/:code': coded((booking, { body }) => {
    const request = body as UpdateInfoRequest;
    const passenger = booking.passengersData.find(
      ({ passengerIndex }) => passengerIndex === request.passengerInfo.nameAssociationId,
    );
    const next = updatePapers(
      booking,
      passenger ?? refuse('checkin.error.get-passenger-data-service.passenger-not-found'),
      request,
    );
    // When no next step comes back, the answer is 204, without a body.
    return next ? ok(next) : { status: 204 };
  }),
  'GET /v3/checkin/pnr/seats/:code': coded((booking, { query }) => {
    // The cast converts nothing: every value from the query is still text, numbers included.
    const segment = findSegment(booking, Object.fromEntries(query) as unknown as FlightSeatsParams);
    return ok(seatsMapOf(booking, segment));
  }),
  'POST /v3/checkin/pnr/seats/select-seat/:code': coded((booking, { body }) => {
    selectSeats(booking, body as SelectSeatRequest);
    return ok({ status: 'SEAT_SELECTED' });
  }),
  'POST /v3/checkin/pnr/seats/change-seats/:code': coded((booking, { body }) => {
    changeSeats(booking, body as ChangeSeatRequest);
    return ok({ status: 'SEAT_CHANGED' });
  }),
  'POST /v3/checkin/pnr/checkin/:code': coded((booking, { body }) => {
    // Confirmed first: if this refuses, no boarding passes are made.
    confirmCheckin(booking, body as CheckinConfirmRequest);
    return ok(boardingPassesOf(booking));
  }),
  'GET /v3/checkin/pnr/reprint/:reservation': named((booking) => ok([boardingPassesOf(booking)])),
  'GET /v3/checkin/pnr/boardingpass-pdf/:reservation': named((booking) => ({
    status: 200,
    raw: { type: 'application/pdf', content: boardingPassesPdf(booking) },
    headers: {
      'content-disposition': `attachment; filename="BP_${booking.bookingMetadata.reservationCode}.pdf"`,
    },
  })),
  'POST /v3/checkin/pnr/email/:reservation': named((booking, { body }) => {
    // The passes aren't used here, but a refusal thrown while making them must come before any
    // status is given.
    boardingPassesOf(booking);
    const { recipients } = body as { recipients: string[] };
    // One bouncing address is enough for the whole sending to count as failed.
    const bounces = recipients.some((address) => address.endsWith('@rebota.test'));
    return ok({ status: bounces ? 'NOTIFICATION_FAILED' : 'NOTIFICATION_SENT' });
  }),
  'GET /api/prohibited_articles': () => ok(prohibitedArticles),
};
