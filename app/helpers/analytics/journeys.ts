import dayjs from 'dayjs';
import { routeText } from '../checkin/trip';
import type { AnalyticsFlightInformation } from './records';

const day = 86_400_000;

/** Whole days between now and a departure, also one in the past. */
export const getFlightDaysToStart = (date: string): number => Math.floor(Math.abs(dayjs().diff(date)) / day);

/** The airports of the chosen flights: "AEP-MDZ-AEP". */
export function getFlightRouteCheckout(flights?: AnalyticsFlightInformation | null): string | null {
  const segments = (flights?.legs ?? []).flatMap((leg) => leg?.segments ?? []);
  const airports = segments.flatMap((segment) => [segment?.origin, segment?.destination]);
  return routeText(airports.filter((code) => code != null)) || null;
}

export const getCabinsData = (flights?: AnalyticsFlightInformation | null): string | null =>
  flights ? (flights.offersSelected ?? []).map((offer) => offer?.cabinClass).join('-') : null;

export const getBrandsData = (flights?: AnalyticsFlightInformation | null): string | null =>
  flights ? (flights.offersSelected ?? []).map((offer) => offer?.brandId).join('-') : null;

/** A purchase in miles, or with several payments, counts as paid at once. */
export const getCreditCardInstallments = <Installments>(
  paymentData: { installments?: Installments } | null | undefined,
  forceOne?: boolean | number | null,
): Installments | 1 | undefined => (forceOne ? 1 : paymentData?.installments);
