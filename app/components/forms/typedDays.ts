import dayjs from 'dayjs';
import { isValidDate } from '@/helpers/dates';
import { birthDate } from './patterns';

/** Days as travellers type them: DD/MM/YYYY. */
export const typedDay = 'DD/MM/YYYY';

const read = (text: string) => dayjs(text, typedDay);

/** Whether the text is a day of the calendar. */
export function isTypedDay(text?: string): text is string {
  if (!text || !birthDate.test(text)) return false;
  const [day = '', month = '', year = ''] = text.split('/');
  return isValidDate(day, month, year);
}

/** The airline reads a birth date by the clock of Greenwich, wherever the phone is. */
export const bornAt = (text: string): number => Date.parse(read(text).format('YYYY-MM-DD'));

/** Today counts. */
export const isBornByNow = (text: string): boolean => bornAt(text) <= Date.now();

export const isTodayOrBefore = (text: string): boolean => !read(text).isAfter(dayjs());

/** From tomorrow on, and no later than the fifteenth year from this one. */
export const isExpiryDay = (text?: string): boolean =>
  isTypedDay(text) && read(text).isAfter(dayjs()) && read(text).year() <= dayjs().year() + 15;
