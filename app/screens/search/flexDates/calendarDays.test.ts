import type { CalendarDayOffer } from '@/store/shopping/searchFlexResults';
import { getBlankCells, isWithin } from './calendarDays';
import { getTotalText } from './SelectedOffersFooter';

const day = (departure: string, more: Partial<CalendarDayOffer> = {}): CalendarDayOffer => ({
  departure,
  userSelection: false,
  empty: false,
  currency: 'ARS',
  ...more,
});

// 2026-03-01 is a Sunday.
test.each([
  [['2026-03-01', '2026-03-28'], 0, 0],
  [['2026-02-28'], 6, 0],
  [['20260310', '20260401'], 2, 3],
  [[], 0, 0],
])('%p fill their weeks with %i blank cells before and %i after', (days, before, after) => {
  expect(getBlankCells(days.map((date) => day(date)))).toEqual({ before, after });
});

test.each([
  ['2026-03-09', { after: '2026-03-10' }, false],
  ['2026-03-10', { after: '2026-03-10' }, true],
  ['2026-03-10', { before: '2026-03-10' }, true],
  ['2026-03-11', { before: '2026-03-10' }, false],
  ['2026-03-11', {}, true],
])('%s within %p: %p', (date, validation, allowed) => {
  expect(isWithin(date, validation)).toBe(allowed);
});

const money = { awardBooking: false, mixesMiles: false };
const miles = { awardBooking: true, mixesMiles: false };
const inMiles = { currency: 'MILES', total: 61000, requiredMinMiles: { amount: 9500 } };

test.each([
  ['both ways', day('', { total: 1200000.75 }), day('', { total: 34567.5 }), money, 'ARS 1.234.568'],
  ['one way', day('', { total: 98765 }), undefined, money, 'ARS 98.765'],
  ['miles', day('', inMiles), day('', inMiles), miles, '122.000 millas + ARS'],
  [
    'the least miles',
    day('', inMiles),
    day('', inMiles),
    { ...miles, mixesMiles: true },
    '19.000 millas + ARS',
  ],
  ['one way sold out', day('', { soldOut: true, total: 0 }), day('', { total: 98765 }), money, null],
])('the price of %s', (_, outbound, inbound, search, text) => {
  expect(getTotalText({ outbound, inbound, ...search })).toBe(text);
});
