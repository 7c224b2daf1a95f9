import type { CheckinFlight } from '@/api/types/checkin';
import type { LegItinerary } from '@/helpers/checkin/reservation';

/** The flights of a trip, by leg. */
export const getFlightItinerary = (legs: readonly LegItinerary[] = []): CheckinFlight[][] =>
  legs.map(({ passengerDataItineraries }) =>
    passengerDataItineraries.flatMap(({ enabledSegment }) => enabledSegment ?? []),
  );
