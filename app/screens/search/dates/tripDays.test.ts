import { dayKey } from '@/components/calendar/markers';
import { type FlightType, flightTypes } from '@/config/flightTypes';
import { createEmptyLeg } from '@/store/shopping/searchFilters';
import { chooseDay, getEndingValidDate, getStartingValidDate, monthsAround, neighbours } from './tripDays';

// Late in the evening it is tomorrow already where days are counted in UTC.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 11, 22, 30) }));
afterEach(() => jest.useRealTimers());

const press = (days: number[], isRoundTrip = true) => {
  const { departure, arrival } = days.reduce(
    (held, day) => chooseDay(held, `2026-03-${String(day).padStart(2, '0')}`, isRoundTrip),
    { departure: '', arrival: '' } as ReturnType<typeof chooseDay>,
  );
  return [departure, arrival].map((day) => (day ? Number(dayKey(day).slice(-2)) : null));
};

test.each([
  ['out and back', [10, 15], [10, 15]],
  ['a third day begins anew', [10, 15, 8], [8, null]],
  ['back on the same day', [12, 12], [12, 12]],
  ['a day before the first one takes its place', [12, 9], [9, null]],
])('%s', (_, pressed, held) => expect(press(pressed)).toEqual(held));

test('one way, each day takes the place of the last', () => {
  expect(press([12, 15], false)).toEqual([15, null]);
});

test('a trip that a promotion has dated goes on from there', () => {
  const held = chooseDay({ departure: '20260312', arrival: '' }, '2026-03-14', true);
  expect(held.departure).toBe('20260312');
  expect(dayKey(held.arrival)).toBe('2026-03-14');
});

test.each([
  [null, undefined, '2026-03-11'],
  ['2026-03-01', undefined, '2026-03-11'],
  ['2026-03-20', undefined, '2026-03-20'],
  ['2026-03-20', new Date(2026, 3, 2, 23), '2026-04-02'],
])('with rules from %s on and a flight before on %s, the first day is %s', (earliest, previous, first) => {
  expect(getStartingValidDate(earliest, previous)).toBe(first);
});

test.each([
  [null, undefined, undefined],
  ['2026-09-01', undefined, '2026-09-01'],
  [null, '20260505', '2026-05-05'],
  ['2026-09-01', '20261005', '2026-09-01'],
])('with rules until %s and a flight after on %s, the last day is %s', (latest, next, last) => {
  expect(getEndingValidDate(latest, next)).toBe(last);
});

test.each<[FlightType, object]>([
  [flightTypes.MULTIDESTINY, { previous: '20260401', next: '20260601' }],
  // The legs of an earlier trip don't count.
  [flightTypes.ONE_WAY, {}],
])('the flights around one of a %s trip', (type, around) => {
  const legs = ['20260401', '', '20260601'].map((departure) => ({ ...createEmptyLeg(), departure }));
  expect(neighbours(legs, 1, type)).toEqual(around);
});

test.each([
  ['', undefined, ['2026-03-11', 0, 12]],
  ['20260620', undefined, ['2026-06-20', 3, 9]],
  ['', '20260520', ['2026-05-20', 2, 12]],
  // A search of last month.
  ['20260201', undefined, ['2026-03-11', 0, 12]],
])('with a departure on "%s" after %s, the calendar shows %j', (departure, previous, months) => {
  expect(Object.values(monthsAround(departure, previous))).toEqual(months);
});
