import type { ServerError } from '../../app/api/types/errors';
import type { FlightSummaryRequest, FlightSummaryResponse } from '../../app/api/types/summary';
import { ok, type Routes, type SandboxAnswer } from '../http';
import { bookingOfSession } from '../world/bookings';
import { findShopping, type Shopping } from '../world/offers';
import { changeSummaryOf, summaryOf } from '../world/summaries';

const refused = (errorMessage: string): SandboxAnswer => ({
  status: 400,
  body: { statusCode: 400, errorMessage } satisfies ServerError,
});
const expired = refused('gds.flight.session.expired');

const answer = (summary?: FlightSummaryResponse) =>
  summary ? ok(summary) : refused('gds.flight.offer.not-found');

/** Keeps the traveller's choice in the session: the passengers and the purchase go by it. */
function choose(body: unknown): Shopping | undefined {
  const { shoppingId, selectedFlights } = body as FlightSummaryRequest;
  const shopping = findShopping(shoppingId);
  return shopping && Object.assign(shopping, { selectedFlights, chosenMiles: null });
}

/** The chosen flights with their price. */
export const summary: Routes = {
  'POST /v1/flights/offers': ({ body }) => {
    const shopping = choose(body);
    return shopping ? answer(summaryOf(shopping)) : expired;
  },
  'GET /v1/flights/summary': ({ query }) => {
    const shopping = findShopping(query.get('shoppingId'));
    return shopping ? answer(summaryOf(shopping)) : expired;
  },
  'POST /v1/flights/offers/exchanges': (request) => {
    const booking = bookingOfSession(request);
    const shopping = choose(request.body);
    return shopping && booking ? answer(changeSummaryOf(shopping, booking)) : expired;
  },
};
