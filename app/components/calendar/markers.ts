import dayjs, { type ConfigType } from 'dayjs';
import { theme } from '../theme';

/** How the calendar shows a day. */
export interface DayMarking {
  /** It is today. */
  marked?: boolean;
  selected?: boolean;
  startingDay?: boolean;
  endingDay?: boolean;
  /** Between the first and the last day of a trip. */
  withinFlightDates?: boolean;
  color?: string;
}

/** The phone's own day, as the calendar names it. */
export const dayKey = (date?: ConfigType): string => dayjs(date).format('YYYY-MM-DD');

/** The chosen day or trip, and today, by day: the hour of a date plays no part. */
export function generateMarkers(
  startDate: ConfigType,
  endDate: ConfigType,
  isRange: boolean,
): Record<string, DayMarking> {
  const today = dayKey();
  const markers: Record<string, DayMarking> = { [today]: { marked: true } };
  if (!startDate) return markers;

  const mark = (day: string, marking: DayMarking) => {
    markers[day] = { marked: day === today, ...marking, color: theme.colors.blue };
  };
  const start = dayKey(startDate);
  const end = endDate ? dayKey(endDate) : undefined;
  const toAnotherDay = isRange && start !== end;

  mark(start, { selected: true, startingDay: true, endingDay: !toAnotherDay });
  if (!toAnotherDay || !end) return markers;
  mark(end, { selected: true, endingDay: true });
  for (let day = dayjs(start).add(1, 'day'); dayKey(day) < end; day = day.add(1, 'day')) {
    mark(dayKey(day), { withinFlightDates: true });
  }
  return markers;
}
