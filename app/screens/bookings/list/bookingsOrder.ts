import dayjs from 'dayjs';
import type { StoredBooking } from '@/helpers/myBookings';

const dateOf = ({ departureDate }: StoredBooking): string =>
  String((Array.isArray(departureDate) ? departureDate[0] : departureDate) || '');

const byName = (a: StoredBooking, b: StoredBooking) =>
  String(a.lastName ?? '').localeCompare(String(b.lastName ?? ''));

/** Coming trips go first, the next one at the top; then the past ones, the last one first; then those without a date. */
export function sortBookings(bookings: readonly StoredBooking[], now = new Date().toISOString()) {
  return [...bookings].sort((a, b) => {
    const [first, second] = [dateOf(a), dateOf(b)];
    if (!first || !second) return first === second ? byName(a, b) : first ? -1 : 1;
    const [isFirstPast, isSecondPast] = [first < now, second < now];
    if (isFirstPast !== isSecondPast) return isFirstPast ? 1 : -1;
    if (first === second) return byName(a, b);
    return first < second === isFirstPast ? 1 : -1;
  });
}

/** The earliest entry of each code; one without a code leads nowhere. */
export const filterUniqueBookings = (bookings: readonly StoredBooking[]) =>
  bookings.filter(
    ({ pnr }, index) => Boolean(pnr) && bookings.findIndex((booking) => booking.pnr === pnr) === index,
  );

const isSameCode = (a?: string, b?: string) => a?.toUpperCase() === b?.toUpperCase();

/** An entry of the online check-in has no dates, until its booking was read; a flight change brings others. */
export const fillGaps = (
  bookings: readonly StoredBooking[],
  known?: { pnr: string } & Partial<Record<keyof StoredBooking, string | null>>,
): StoredBooking[] =>
  bookings.map((booking) => {
    if (!known || !isSameCode(booking.pnr, known.pnr)) return booking;
    const fields = ['lastName', 'departureDate', 'expirationDate'] as const;
    const news = fields.filter((field) => known[field] && !(field === 'lastName' && booking.lastName));
    return { ...booking, ...Object.fromEntries(news.map((field) => [field, known[field]])) };
  });

/** Without a date, which may be stored as `false`, it is not. */
const isOver = (expirationDate: StoredBooking['expirationDate'], amount: number, unit: 'day' | 'hour') =>
  dayjs().isAfter(dayjs(expirationDate || undefined).add(amount, unit));

/** The airline no longer tells anything about trips that ended a week ago. */
export const isLongOver = ({ expirationDate }: StoredBooking) => isOver(expirationDate, 7, 'day');

export const isOverdue = ({ expirationDate }: StoredBooking) => isOver(expirationDate, 12, 'hour');
