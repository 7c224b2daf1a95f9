/*
 * Lists the extras of a trip and takes the traveller's choice of them. Both routes leave it to
 * `forTrip` to find the trip, in a purchase or in a booking, and to refuse when there is none;
 * they only say what to do with it.
 */
import type { AncillariesRequest } from '../../app/api/types/ancillaries';
import type { ServerError } from '../../app/api/types/errors';
import { currencyTypes } from '../../app/config/currencies';
import { serverMessageCodes } from '../../app/config/serverMessageCodes';
import { ok, type Routes, type SandboxAnswer } from '../http';
import { findBooking } from '../world/bookings';
import { chooseExtras, forgetExtras } from '../world/chosenExtras';
import { extrasFor, type Trip, tripOfBooking, tripOfShopping } from '../world/extras';
import { findShopping } from '../world/offers';

const refused = (errorMessage: string): SandboxAnswer => ({
  status: 400,
  body: { statusCode: 400, errorMessage } satisfies ServerError,
});

type Asked = { [Name in 'shoppingId' | 'reservationCode' | 'lastName']?: string | null };

/** The extras are for the flights of a purchase in progress, or for those of a booking. */
function forTrip({ shoppingId, reservationCode, lastName }: Asked, answer: (trip: Trip) => unknown) {
  // A shoppingId wins over a reservation code: if its purchase isn't found, the request is refused
  // and no booking is looked for.
  if (shoppingId) {
    const shopping = findShopping(shoppingId);
    const trip = shopping && tripOfShopping(shopping);
    return trip ? ok(answer(trip)) : refused('gds.checkout.session.expired');
  }
  const booking = findBooking(reservationCode ?? '', lastName ?? '');
  return booking ? ok(answer(tripOfBooking(booking))) : refused(serverMessageCodes.BOOKING.ERROR.EXPIRED_PNR);
}

/** Bags, hand luggage and the lounge. */
export const ancillaries: Routes = {
  'GET /v1/checkout/ancillaries': ({ query }) =>
    forTrip(Object.fromEntries(query), (trip) => {
      forgetExtras(trip);
      // Only the exact text "true" asks for miles here; the POST below reads the currency from its
      // metadata instead.
      return extrasFor(trip, trip.inMiles || query.get('milesFlow') === 'true');
    }),
  'POST /v1/checkout/ancillaries': ({ body }) => {
    // What is left in `asked` names the trip. A request without a list of extras counts as an
    // empty choice.
    const { ancillaries: sent = [], ancillariesMetadata, ...asked } = body as AncillariesRequest;
    return forTrip(asked, (trip) =>
      chooseExtras(trip, sent, trip.inMiles || ancillariesMetadata?.currency === currencyTypes.FFCURRENCY),
    );
  },
};
