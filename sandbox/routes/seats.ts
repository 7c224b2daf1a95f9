import type { Booking } from '../../app/api/types/booking';
import type { ServerError } from '../../app/api/types/errors';
import type { SeatsSelectRequest } from '../../app/api/types/seats';
import { ok, type Route, type Routes } from '../http';
import { bookingOfSession } from '../world/bookings';
import { chooseSeats, seatMaps } from '../world/paidSeats';

const inSession =
  (answer: (booking: Booking, body: unknown) => unknown): Route =>
  (request) => {
    const booking = bookingOfSession(request);
    if (booking) return ok(answer(booking, request.body));
    return {
      status: 400,
      body: { statusCode: 400, errorMessage: 'gds.booking.session.expired' } satisfies ServerError,
    };
  };

/** The seats on sale for the booking whose session it is. */
export const seats: Routes = {
  'GET /v1/checkout/seats': inSession(seatMaps),
  'POST /v1/checkout/seats': inSession((booking, body) =>
    chooseSeats(booking, (body as SeatsSelectRequest).selections),
  ),
};
