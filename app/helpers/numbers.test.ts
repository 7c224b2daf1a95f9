import { numberWithDot, numberWithDotAndTwoDecimals, numberWithoutDecimals, round } from './numbers';

test.each([
  [2.5, 0, 3],
  [-2.5, 0, -2],
  [1.005, 2, 1],
  [1234.567, 2, 1234.57],
])('%p with %p decimals is rounded to %p', (value, decimals, rounded) => {
  expect(round(value, decimals)).toBe(rounded);
});

test('a missing amount rounds to no number', () => {
  expect(round(undefined)).toBeNaN();
});

test.each([
  [1234567.5, false, '1.234.567,5'],
  [-1234.5, false, '-1.234,5'],
  [-123456, false, '-123.456'],
  [999, false, '999'],
  [1000, false, '1.000'],
  [1234.5678, false, '1.234,5678'],
  [1234.99, true, '1.234'],
  [-0.5, true, '0'],
  ['2345678', false, '2.345.678'],
  [0, false, '0'],
  [Number.NaN, false, '0'],
  [undefined, false, '0'],
  ['', true, '0'],
])('%p (whole part only: %p) is written %p', (value, truncate, text) => {
  expect(numberWithDot(value, truncate)).toBe(text);
});

test.each([
  [1234.5, '1.234,50'],
  [1234567, '1.234.567,00'],
  [0.1 + 0.2, '0,30'],
  [0, '0'],
  [null, '0'],
])('%p with two decimals is written %p', (value, text) => {
  expect(numberWithDotAndTwoDecimals(value)).toBe(text);
});

test('the whole part of a written amount', () => {
  expect(numberWithoutDecimals('1.234,50')).toBe('1.234');
  expect(numberWithoutDecimals('')).toBe('0');
});
