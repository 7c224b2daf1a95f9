import * as dates from './dates';

const day = '2024-03-05T09:07:00';

test.each([
  [dates.formatDate(day, 'DD/MM/YYYY'), '05/03/2024'],
  [dates.formatDate(day, 'YYYYMMDD HH:mm hs'), '20240305 09:07 hs'],
  [dates.formatDateShort(day), '05/03'],
  [dates.formatDateShort(day, true), '05/03/24'],
  [dates.formatShortAndDate(day), 'Mar - 05/03'],
  [dates.formatDateWithMonthName(day), '05 Mar 2024'],
  [dates.formatDateWithMonthName(day, false), '05 Marzo 2024'],
  [dates.formatCompleteDate(day), 'Martes 05 de Marzo, 2024'],
  [dates.formatCompleteTextDate(day), 'Martes 05 de Marzo de 2024'],
  [dates.formatDayOfMonth(day), '5 de marzo'],
  [dates.formatItineraryLegDate(day), '5 de marzo de 2024'],
  [dates.formatDepartureDate(day), 'Sale 5 de marzo de 2024'],
  [dates.formatDay(day), 'Martes'],
  [dates.formatTime(day), '09:07'],
  [dates.formatCalendarTitle(day), 'MARZO 2024'],
  [dates.formatMonthOfTheYear(day), 'MARZO'],
  [dates.formatTimeToHourMinute('14:35:00'), '14:35'],
])('%p', (written, expected) => {
  expect(written).toBe(expected);
});

// The tests run three hours behind UTC: read as UTC, a day alone would be the day before.
test.each([
  ['2024-03-01', '01/03/2024 00:00'],
  ['20240301', '01/03/2024 00:00'],
  ['2024-03-01T00:30:00', '01/03/2024 00:30'],
  ['2024-03-05T12:00:00Z', '05/03/2024 09:00'],
  ['2024-03-01T00:30:00.000Z', '29/02/2024 21:30'],
  ['2024-03-05T12:00:00+01:00', '05/03/2024 08:00'],
  [Date.UTC(2024, 2, 5, 12), '05/03/2024 09:00'],
  [new Date(2024, 2, 5, 12), '05/03/2024 12:00'],
])('%p is read as %p', (date, text) => {
  expect(dates.formatDate(date, 'DD/MM/YYYY HH:mm')).toBe(text);
});

test.each([undefined, null, '', 'soon'])('no text for the date %p', (date) => {
  expect([dates.formatDateShort(date), dates.formatCompleteDate(date), dates.formatTime(date)]).toEqual([
    '',
    '',
    '',
  ]);
});

test('a date is read with its pattern, and a day past the end of the month rolls over', () => {
  const read = (text: string) => dates.formatDateWithInitialFormat(text, 'DD/MM/YYYY', 'YYYY-MM-DD');
  expect(read('05/03/2024')).toBe('2024-03-05');
  expect(read('31/02/2024')).toBe('2024-03-02');
});

test.each([
  ['29', '02', '2023', false],
  ['29', '02', '2024', true],
  ['31', '04', '2024', false],
  ['31', '12', '1999', true],
  ['01', '13', '2024', false],
  ['00', '01', '2024', false],
  ['', '', '', false],
])('%s/%s/%s exists: %p', (dayText, month, year, exists) => {
  expect(dates.isValidDate(dayText, month, year)).toBe(exists);
});

test.each([
  [0, '0h'],
  [45, '45m'],
  [65, '1h 5m'],
  [120, '2h'],
  [1505, '25h 5m'],
])('%p minutes are %p', (minutes, text) => {
  expect(dates.formatMinutesToHours(minutes)).toBe(text);
});

test('months are counted without their days', () => {
  expect(dates.monthDiff('2024-03-31', '2024-02-01')).toBe(1);
  expect(dates.monthDiff('2023-12-31', '2024-01-01')).toBe(-1);
});

describe('on 5 March 2024, late in the evening', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 30) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['1990-03-06', 33],
    ['1990-03-05', 34],
    ['2024-03-05', 0],
  ])('who was born on %s is %p', (birthday, age) => {
    expect(dates.birthdayToAge(birthday)).toBe(age);
  });

  test('a birthday that makes no sense gives no age', () => {
    expect(dates.birthdayToAge('soon')).toBeNaN();
  });
});
