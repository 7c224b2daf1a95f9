import { applyMask, dateMask } from './mask';

test.each([
  ['', dateMask, ''],
  ['12', dateMask, '12'],
  ['123', dateMask, '12/3'],
  ['12/', dateMask, '12'],
  ['1a2/0b5-1990 77', dateMask, '12/05/1990'],
  ['4111111111111111', '9999-9999-9999-9999', '4111-1111-1111-1111'],
])('"%s" in %s reads "%s"', (typed, mask, masked) => {
  expect(applyMask(typed, mask)).toBe(masked);
});
