import dayjs, { type ConfigType } from 'dayjs';
import { dayKey } from '@/components/calendar/markers';
import { type FlightType, flightTypes } from '@/config/flightTypes';
import { monthDiff } from '@/helpers/dates';
import type { SearchDate, SearchLeg } from '@/store/shopping/searchFilters';

/** The days of a leg. */
export type TripDays = Pick<SearchLeg, 'departure' | 'arrival'>;

const monthsAhead = 12;

const pick = (dates: (ConfigType | null)[], isBetter: (day: string, best: string) => boolean) =>
  dates
    .filter((date) => Boolean(date))
    .map((date) => dayKey(date))
    .reduce<string | undefined>((best, day) => (!best || isBetter(day, best) ? day : best), undefined);

/** Nobody leaves before today, nor before the flight that comes first. */
export const getStartingValidDate = (earliest: string | null, previous?: SearchDate): string =>
  pick([new Date(), earliest, previous], (day, best) => day > best) ?? dayKey();

/** Without a limit, none. */
export const getEndingValidDate = (latest: string | null, next?: SearchDate): string | undefined =>
  pick([latest, next], (day, best) => day < best);

/** The legs before and after one of a trip with several cities. */
export function neighbours(legs: readonly SearchLeg[], index: number, flightType: FlightType) {
  if (flightType !== flightTypes.MULTIDESTINY) return {};
  return { previous: legs[index - 1]?.departure, next: legs[index + 1]?.departure };
}

/** The months of the calendar, from this one to a year ahead: it opens at the chosen day or the flight before. */
export function monthsAround(departure: SearchDate, previous?: SearchDate) {
  const opened = departure || previous;
  const before = opened ? Math.max(0, monthDiff(opened, new Date())) : 0;
  return {
    current: dayKey(before > 0 ? opened : undefined),
    pastScrollRange: before,
    futureScrollRange: departure ? Math.max(0, monthsAhead - before) : monthsAhead,
  };
}

/** A trip begins anew with a third press, or with a day before its first one. */
export function chooseDay({ departure, arrival }: TripDays, day: string, isRoundTrip: boolean): TripDays {
  const date = dayjs(day).toDate();
  if (!isRoundTrip) return { departure: date, arrival };
  const begins = !departure || Boolean(arrival) || day < dayKey(departure);
  return begins ? { departure: date, arrival: '' } : { departure, arrival: date };
}
