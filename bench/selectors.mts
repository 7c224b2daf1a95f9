/*
 * Times, without a browser, how the app maps an answer of 300 flights a direction and filters it
 * for a chosen fare, each against a plain pass over the same flights.
 */
import type { FlightOfferGroup } from '../app/api/types/offers';
import { keepCombinable, mapBrandedOffers, type OfferGroup } from '../app/screens/search/results/offerGroups';
import { getValidGroups } from '../app/screens/search/results/shownOffers';
import { brands } from '../sandbox/world/fares';
import { manyFlights } from './manyFlights.mts';
import { median, report } from './report.mts';

const runs = 200;

/** Microseconds for one go, in the middle of many. */
function time(work: () => unknown): number {
  // The clock gives milliseconds, so 0.25 becomes 250 µs. The median keeps the slow first runs,
  // before the engine has optimised the code, out of the result.
  const times = Array.from({ length: runs }, () => {
    const start = performance.now();
    work();
    return (performance.now() - start) * 1000;
  });
  return median(times);
}

/** Looks at every flight and every fare once. */
const passOver = (groups: readonly FlightOfferGroup[]) =>
  groups.reduce((sum, { legs, offers }) => {
    let total = sum;
    for (const { segments } of legs) for (const { duration } of segments) total += duration;
    for (const { fare } of offers) total += fare.total;
    return total;
  }, 0);

/** What the results work out of an answer, and again for each fare that is chosen. */
export function benchSelectors() {
  const [outbound = [], inbound = []] = Object.values(manyFlights().brandedOffers ?? {});
  const pass = time(() => [passOver(outbound), passOver(inbound)]);
  const map = () => [outbound, inbound].map((groups) => mapBrandedOffers(groups, brands));
  // Mapped once outside the clock, so that the filter below is timed alone.
  const [ways, back] = map() as [OfferGroup[], OfferGroup[]];
  const typesByBrand = Object.fromEntries(brands.map(({ code, brandType }) => [code, brandType]));
  const search = { flightType: 'ROUND_TRIP', mixesMiles: false, inbound: true, typesByBrand };
  // The first fare of the first outbound flight is the choice, or null where there is none.
  const chosen = ways[0]?.offers[0] ?? null;
  const filter = () => getValidGroups(keepCombinable(back, chosen), { ...search, outboundFare: chosen });

  // 300 flights out and 300 back.
  const measure = 'against a look at each of 600 flights';
  report(`the flights of an answer, once, ${measure}`, time(map), pass, 'µs');
  report(`what goes with a chosen fare, ${measure}`, time(filter), pass, 'µs');
}
