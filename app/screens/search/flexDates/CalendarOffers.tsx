import { type ReactNode, useMemo } from 'react';
import { formatCalendarTitle } from '@/helpers/dates';
import type { CalendarDayOffer } from '@/store/shopping/searchFlexResults';
import { Month, Week, WeekDay } from './CalendarOffers.styles';
import { CalendarTile } from './CalendarTile';
import { type DateValidation, getBlankCells } from './calendarDays';

interface Props {
  offers: CalendarDayOffer[];
  renderTile: (day: CalendarDayOffer, dateValidation?: DateValidation) => ReactNode;
  dateValidation?: DateValidation;
  /** The short names of the days, from Sunday on. */
  days: readonly string[];
}

export const CalendarTitle = ({ date }: { date: string }) => <Month>{formatCalendarTitle(date)}</Month>;

export const WeekDays = ({ days }: { days: readonly string[] }) => (
  <Week>
    {days.map((day) => (
      <WeekDay key={day}>{day}</WeekDay>
    ))}
  </Week>
);

const blanks = (place: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${place} ${index}`).map((key) => <CalendarTile key={key} />);

/** Days in whole weeks, under the month of the first one. */
export function CalendarOffers({ offers, renderTile, dateValidation, days }: Props) {
  const { before, after } = useMemo(() => getBlankCells(offers), [offers]);
  const [first] = offers;
  if (!first) return null;
  return (
    <>
      <CalendarTitle date={first.departure} />
      <WeekDays days={days} />
      <Week>
        {blanks('before', before)}
        {offers.map((day) => renderTile(day, dateValidation))}
        {blanks('after', after)}
      </Week>
    </>
  );
}
