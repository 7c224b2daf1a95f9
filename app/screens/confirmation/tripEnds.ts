import type { BookingLeg } from '@/api/types/booking';
import type { Airport } from '@/api/types/catalogs';
import { flightTypes } from '@/config/flightTypes';
import { getItineraryDetailsFromSegments } from '@/helpers/legs';

type Leg = Pick<BookingLeg, 'segments'>;

/** Where and when the first leg begins and ends; nothing where the airline has answered no flights. */
export function firstLegEnds(legs: readonly Leg[] | null | undefined, airports: readonly Airport[]) {
  const segments = legs?.[0]?.segments;
  return segments?.length ? getItineraryDetailsFromSegments(segments, airports) : null;
}

/** The same; of a trip there and back, the far end with the day of the way back. */
export function tripEnds(
  legs: readonly Leg[] | null | undefined,
  airports: readonly Airport[],
  flightType: string,
) {
  const ends = firstLegEnds(legs, airports);
  const back = flightType === flightTypes.ROUND_TRIP ? firstLegEnds(legs?.slice(-1), airports) : null;
  return ends && { departure: ends.departure, arrival: back?.departure ?? ends.arrival };
}
