import type { CheckinPassengerDetails, ReservationItinerary } from './reservation';

type Reservation = Partial<ReservationItinerary> | null;

const firstPassengers = (reservation?: Reservation): CheckinPassengerDetails[] | undefined =>
  reservation?.object?.[0]?.passengerDataItineraries?.[0]?.passengersDetails;

/** "ADT-ADT-CHD" gives "2ADT-1CHD". */
export function countAndFormat(text: string): string {
  const counts = new Map<string, number>();
  for (const part of text.split('-').filter(Boolean)) counts.set(part, (counts.get(part) ?? 0) + 1);
  return [...counts].map(([part, count]) => `${count}${part}`).join('-');
}

export const getPassengerTypeFromPassengers = (
  passengers?: readonly { passengerType: string }[] | null,
): string => countAndFormat((passengers ?? []).map(({ passengerType }) => passengerType).join('-'));

export const getPassengerTypeFromReservation = (reservation?: Reservation): string =>
  getPassengerTypeFromPassengers(firstPassengers(reservation));

export const getTotalPassengers = (reservation?: Reservation): string =>
  firstPassengers(reservation)?.length.toString() ?? '';

/** Each airport once, in the order of the trip; one that ends where it began names that one again. */
export function routeText(airports: readonly string[]): string {
  const [start] = airports;
  const visited = [...new Set(airports)];
  return (start && start === airports.at(-1) ? [...visited, start] : visited).join('-');
}

export const getFlightRoute = (reservation?: Reservation): string =>
  routeText(
    (reservation?.object ?? [])
      .flatMap((leg) => leg.passengerDataItineraries ?? [])
      .flatMap(({ enabledSegment }) =>
        enabledSegment ? [enabledSegment.origin, enabledSegment.destination] : [],
      ),
  );

/** Hours from now to the departure, or since it: "5:25" are five hours and a quarter. */
export function getFlightTimeToStart(date: string, time: string): string {
  const milliseconds = Math.abs(Date.now() - new Date(`${date}T${time}`).getTime());
  return (milliseconds / 3_600_000).toFixed(2).replace('.', ':');
}
