/*
 * Asks the sandbox in process for a round trip between BUE and MDZ and repeats the flights of each
 * direction until there are 300, for benches that need a long list.
 */
import type { FlightOfferGroup, FlightOffersResponse } from '../app/api/types/offers';
import { answer } from '../sandbox/routes';

const inDays = (days: number) =>
  new Date(Date.now() + days * 24 * 3_600_000).toISOString().slice(0, 10).replaceAll('-', '');

/** An answer with as many flights a direction as the results look at, made of those of one day. */
export function manyFlights(): FlightOffersResponse {
  const query = `adt=1&flexDates=false&leg=BUE-MDZ-${inDays(60)}&leg=MDZ-BUE-${inDays(67)}`;
  const { body } = answer({
    method: 'GET',
    path: '/v1/flights/offers',
    query: new URLSearchParams(query),
    headers: {},
    body: undefined,
  });
  const found = body as FlightOffersResponse;
  const repeat = (groups: FlightOfferGroup[]) =>
    Array.from({ length: 300 }, (_, index) => {
      // Goes round the groups found: with 7 of them, index 8 takes the second one again. A
      // direction without groups throws here.
      const { offers, ...group } = groups[index % groups.length] as FlightOfferGroup;
      // The offer at index 8 and the ids it combines with both end in -8, which keeps the copies
      // apart.
      const place = `-${index}`;
      return {
        ...group,
        offers: offers.map((offer) => ({
          ...offer,
          offerId: offer.offerId + place,
          combinableOffers: offer.combinableOffers.map((id) => id + place),
        })),
      };
    });
  const ways = Object.entries(found.brandedOffers ?? {}).map(([way, groups]) => [way, repeat(groups)]);
  return { ...found, brandedOffers: Object.fromEntries(ways) };
}
