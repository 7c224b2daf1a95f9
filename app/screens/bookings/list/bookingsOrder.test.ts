import type { StoredBooking } from '@/helpers/myBookings';
import { fillGaps, filterUniqueBookings, isLongOver, isOverdue, sortBookings } from './bookingsOrder';

const trip = (pnr: string, departureDate?: string, lastName = 'Paz'): StoredBooking => ({
  pnr,
  lastName,
  departureDate,
});
const codes = (bookings: StoredBooking[]) => bookings.map(({ pnr }) => pnr).join(' ');

test('the next trip is at the top, then the last one that was flown', () => {
  const now = '2026-12-17T17:00:00.000Z';
  const bookings = [
    trip('NODATE'),
    trip('SECOND', '2026-12-20T10:00:00'),
    trip('FIRST', '2026-12-18T08:00:00'),
    trip('OLDEST', '2026-11-01T09:00:00'),
    trip('FLOWN', '2026-12-01T09:00:00'),
    trip('SAMEDAY', '2026-12-18T08:00:00', 'Alba'),
    trip('NAMED', undefined, 'Alba'),
  ];
  expect(codes(sortBookings(bookings, now))).toBe('SAMEDAY FIRST SECOND FLOWN OLDEST NAMED NODATE');
});

test('a code stands in the list once; gaps are filled in its own entry only', () => {
  const stored = [trip('ABCDEF'), trip('GHIJKL'), trip('ABCDEF', '2026-12-18'), trip('')];
  const unique = filterUniqueBookings(stored);
  expect(codes(unique)).toBe('ABCDEF GHIJKL');
  const known = { pnr: 'abcdef', lastName: 'Otro', departureDate: '2026-12-18', expirationDate: null };
  expect(fillGaps(unique, known)).toEqual([trip('ABCDEF', '2026-12-18'), trip('GHIJKL')]);
  // A flight change brings another day.
  expect(fillGaps([trip('ABCDEF', '2026-12-01')], known)).toEqual([trip('ABCDEF', '2026-12-18')]);
});

test.each([
  [11, false, false],
  [13, true, false],
  [24 * 8, true, true],
])('%i hours after its arrival', (hours, overdue, longOver) => {
  const expirationDate = new Date(Date.now() - hours * 3_600_000).toISOString();
  const booking = { ...trip('ABCDEF'), expirationDate };
  expect([isOverdue(booking), isLongOver(booking)]).toEqual([overdue, longOver]);
  for (const unknown of [undefined, null, '', false, 'soon']) {
    expect(isLongOver({ ...booking, expirationDate: unknown as string })).toBe(false);
  }
});
