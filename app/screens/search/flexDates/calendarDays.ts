import dayjs from 'dayjs';
import type { CalendarDayOffer } from '@/store/shopping/searchFlexResults';

/** The days that may be chosen: both limits may be chosen too. */
export interface DateValidation {
  before?: string;
  after?: string;
}

export const isWithin = (day: string, { before, after }: DateValidation): boolean =>
  !(before && dayjs(day).isAfter(before, 'day')) && !(after && dayjs(day).isBefore(after, 'day'));

const saturday = 6;

/** How many cells of the first week lie before the first day, and of the last week after the last one. */
export function getBlankCells(days: CalendarDayOffer[]): { before: number; after: number } {
  const [first, last] = [days[0], days.at(-1)];
  if (!first || !last) return { before: 0, after: 0 };
  return { before: dayjs(first.departure).day(), after: saturday - dayjs(last.departure).day() };
}

/** The day that was searched for, or the first one. */
export const preselect = (days: CalendarDayOffer[]): CalendarDayOffer | undefined =>
  days.find(({ userSelection }) => userSelection) ?? days[0];

/** The lowest fare of a day; where fares may mix miles and money, the least miles that it takes. */
export const amountOf = (day: CalendarDayOffer | undefined, mixesMiles: boolean): number =>
  (mixesMiles ? day?.requiredMinMiles?.amount : day?.total) ?? 0;

/** Beyond five characters, each one more makes the amount a little smaller, as long as it can be read. */
export const charactersTooMany = (amount: number): number =>
  Math.min(Math.max(String(amount).length - 5, 0), 4);
