import { encodePathPart } from './encodePathPart';
import { withQuery } from './withQuery';

test.each([
  ['Muñoz Peña', 'Mu%C3%B1oz%20Pe%C3%B1a'],
  ['../x?a=1&b#c%', '..%2Fx%3Fa%3D1%26b%23c%25'],
  ['ana@example.com', 'ana@example.com'],
  [42, '42'],
])('%p is one piece of a path', (text, encoded) => {
  expect(encodePathPart(text)).toBe(encoded);
});

test.each([
  ['/a', undefined, '/a'],
  ['/a', { from: undefined, to: null, via: [] }, '/a'],
  ['/a', { b: 1, a: false, text: 'x & y', empty: '' }, '/a?b=1&a=false&text=x%20%26%20y&empty='],
  ['/a', { route: ['BUE-MDZ', undefined, 'MDZ-BUE'] }, '/a?route=BUE-MDZ&route=MDZ-BUE'],
  ['/a?b=1', { c: 0 }, '/a?b=1&c=0'],
])('%s with %j', (address, params, whole) => {
  expect(withQuery(address, params)).toBe(whole);
});
