import { isBornByNow, isExpiryDay, isTodayOrBefore, isTypedDay } from './typedDays';

// 21:30 in Buenos Aires: in Greenwich the next day has begun.
beforeEach(() => jest.useFakeTimers({ now: Date.parse('2024-03-05T21:30:00-03:00') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['29/02/2024', true],
  ['29/02/2023', false],
  ['31/04/2024', false],
  ['5/3/2024', false],
  ['', false],
  [undefined, false],
])('%s is a day: %s', (text, expected) => {
  expect(isTypedDay(text)).toBe(expected);
});

test.each([
  ['05/03/2024', false],
  ['06/03/2024', true],
  ['31/12/2039', true],
  ['01/01/2040', false],
  ['31/02/2030', false],
  ['', false],
])('a document that expires on %s is accepted: %s', (text, expected) => {
  expect(isExpiryDay(text)).toBe(expected);
});

test('today is not the future', () => {
  expect([isTodayOrBefore('05/03/2024'), isTodayOrBefore('06/03/2024')]).toEqual([true, false]);
  expect([isBornByNow('05/03/2024'), isBornByNow('07/03/2024')]).toEqual([true, false]);
});
