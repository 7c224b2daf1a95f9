import dayjs from 'dayjs';
import { arrayUnique } from '../lists';
import type { AnalyticsBooking, AnalyticsFlightInformation, AnalyticsReservation } from './records';

const hour = 3_600_000;

/** Whole days between now and a departure, also one in the past. */
export const getFlightDaysToStart = (date: string): number =>
  Math.floor(Math.abs(dayjs().diff(date)) / (24 * hour));

/** Hours between now and a departure. The part after ":" is hundredths: "5:25" is five hours and a quarter. */
export const getFlightTimeToStart = (date: string, time: string): string =>
  (Math.abs(dayjs().diff(`${date}T${time}`)) / hour).toFixed(2).replace('.', ':');

type Stretch = { readonly origin?: string | null; readonly destination?: string | null } | null | undefined;

/** Each airport once, and the first one again for a traveller who comes back to it: "AEP-MDZ-AEP". */
function routeText(stretches: readonly Stretch[]): string {
  const airports = arrayUnique(stretches.flatMap((stretch) => [stretch?.origin, stretch?.destination]));
  const start = stretches[0]?.origin;
  const back = start === stretches[stretches.length - 1]?.destination;
  return [...airports, back && start].filter(Boolean).join('-');
}

export const getFlightRouteCheckout = (flights?: AnalyticsFlightInformation | null): string | null =>
  flights?.legs?.length ? routeText(flights.legs.flatMap((leg) => leg?.segments ?? [])) || null : null;

export const getFlightRoute = (reservation?: AnalyticsReservation | null): string =>
  routeText(
    (reservation?.object ?? []).flatMap(({ passengerDataItineraries = [] }) =>
      passengerDataItineraries.map(({ enabledSegment }) => enabledSegment),
    ),
  );

export const getCabinsData = (flights?: AnalyticsFlightInformation | null): string | null =>
  flights ? (flights.offersSelected ?? []).map((offer) => offer?.cabinClass).join('-') : null;

export const getBrandsData = (flights?: AnalyticsFlightInformation | null): string | null =>
  flights ? (flights.offersSelected ?? []).map((offer) => offer?.brandId).join('-') : null;

/** A purchase in miles, or with several payments, counts as paid at once. */
export const getCreditCardInstallments = <Installments>(
  paymentData: { installments?: Installments } | null | undefined,
  forceOne?: boolean | number | null,
): Installments | 1 | undefined => (forceOne ? 1 : paymentData?.installments);

/** "ADT-ADT-CHD" gives "2ADT-1CHD". */
export function countAndFormat(types: string): string {
  const all = types.split('-').filter(Boolean);
  return arrayUnique(all)
    .map((type) => `${all.filter((other) => other === type).length}${type}`)
    .join('-');
}

const firstPassengers = (reservation?: AnalyticsReservation | null) =>
  reservation?.object?.[0]?.passengerDataItineraries?.[0]?.passengersDetails;

export const getPassengerTypeFromPassengers = (
  passengers: AnalyticsBooking['passengersData'] | readonly { passengerType?: string | null }[],
): string => countAndFormat((passengers ?? []).map((passenger) => passenger?.passengerType).join('-'));

export const getPassengerTypeFromReservation = (reservation?: AnalyticsReservation | null): string =>
  getPassengerTypeFromPassengers(firstPassengers(reservation) ?? []);

export const getTotalPassengers = (reservation?: AnalyticsReservation | null): string =>
  String(firstPassengers(reservation)?.length ?? '');
