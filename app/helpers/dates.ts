import dayjs, { type ConfigType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { translate } from '@/i18n/translate';

// "05/03/2024" can only be read with its pattern.
dayjs.extend(customParseFormat);

/** A date alone, or a date and time without an offset, is read as the phone's own time. */
export type DateValue = ConfigType;

/** A date that is missing or can't be read has no text. */
function write(date: DateValue, text: (day: dayjs.Dayjs) => string): string {
  const day = dayjs(date ?? null);
  return day.isValid() ? text(day) : '';
}

const dayName = (day: dayjs.Dayjs) => translate('COMMON_days')[day.day()];
const monthName = (day: dayjs.Dayjs) => translate('COMMON_months')[day.month()] ?? '';
const of = () => translate('label.of');

/** Only these pieces of a pattern stand for something: YYYY, YY, MM, DD, HH and mm. */
export const formatDate = (date: DateValue, pattern: string): string =>
  write(date, (day) => pattern.replace(/YYYY|YY|MM|DD|HH|mm/g, (piece) => day.format(piece)));

/** A day past the end of its month rolls into the next one. */
export const formatDateWithInitialFormat = (text: string, from: string, to: string): string =>
  formatDate(dayjs(text, from), to);

/** 05/03, or 05/03/24 with the year. */
export const formatDateShort = (date?: DateValue, withYear = false): string =>
  formatDate(date, withYear ? 'DD/MM/YY' : 'DD/MM');

/** Mar - 05/03 */
export const formatShortAndDate = (date: DateValue): string =>
  write(date, (day) => `${translate('COMMON_daysShort')[day.day()]} - ${formatDateShort(day)}`);

/** 05 Mar 2024, or 05 Marzo 2024 */
export const formatDateWithMonthName = (date: DateValue, short = true): string =>
  write(date, (day) => {
    const month = short ? translate('COMMON_monthsShort')[day.month()] : monthName(day);
    return `${day.format('DD')} ${month} ${day.year()}`;
  });

/** Martes 05 de Marzo, 2024 */
export const formatCompleteDate = (date: DateValue): string =>
  write(date, (day) => `${dayName(day)} ${day.format('DD')} ${of()} ${monthName(day)}, ${day.year()}`);

/** Martes 05 de Marzo de 2024 */
export const formatCompleteTextDate = (date: DateValue): string =>
  write(date, (day) => `${dayName(day)} ${day.format('DD')} ${of()} ${monthName(day)} ${of()} ${day.year()}`);

/** 5 de marzo */
export const formatDayOfMonth = (date: DateValue): string =>
  write(date, (day) => `${day.date()} ${of()} ${monthName(day).toLowerCase()}`);

/** 5 de marzo de 2024 */
export const formatItineraryLegDate = (date: DateValue): string =>
  write(date, (day) => `${formatDayOfMonth(day)} ${of()} ${day.year()}`);

/** Sale 5 de marzo de 2024 */
export const formatDepartureDate = (date: DateValue): string =>
  write(date, (day) => `${translate('label.departures')} ${formatItineraryLegDate(day)}`);

/** Martes */
export const formatDay = (date: DateValue): string => write(date, (day) => dayName(day) ?? '');

/** 09:07 */
export const formatTime = (date: DateValue): string => formatDate(date, 'HH:mm');

/** MARZO */
export const formatMonthOfTheYear = (date: DateValue): string =>
  write(date, (day) => monthName(day).toUpperCase());

/** MARZO 2024 */
export const formatCalendarTitle = (date: DateValue): string =>
  write(date, (day) => `${formatMonthOfTheYear(day)} ${day.year()}`);

/** 14:35:00 gives 14:35. */
export const formatTimeToHourMinute = (time?: string | null): string =>
  time?.split(':').slice(0, 2).join(':') ?? '';

/** 120 gives 2h, 65 gives 1h 5m, 45 gives 45m. */
export function formatMinutesToHours(duration: number): string {
  const minutes = duration % 60;
  const hours = (duration - minutes) / 60;
  if (minutes === 0) return `${hours}h`;
  return hours > 0 ? `${hours}h ${minutes}m` : `${minutes}m`;
}

/** No number for a date that can't be read, so that no comparison with it holds. */
export function birthdayToAge(birthday: string, pattern = 'YYYY-MM-DD'): number {
  const born = dayjs(birthday, pattern).startOf('day');
  return born.isValid() ? dayjs().diff(born, 'year') : Number.NaN;
}

/** Whether such a day exists: 29/02 does in a leap year. */
export function isValidDate(day: string, month: string, year: string): boolean {
  const date = dayjs(`${day}/${month}/${year}`, 'DD/MM/YYYY');
  return date.date() === Number(day) && date.month() + 1 === Number(month) && date.year() === Number(year);
}

/** How many months later the first date's month is; the days don't count. */
export const monthDiff = (a: DateValue, b: DateValue): number =>
  (dayjs(a).year() - dayjs(b).year()) * 12 + dayjs(a).month() - dayjs(b).month();
