import * as texts from './texts';
import { isVersionGreaterOrEqual } from './versions';

test.each([
  [texts.capitalize('JUAN pablo'), 'Juan pablo'],
  [texts.capitalize(undefined), ''],
  [texts.capitalizeFullName('MARÍA  de los ángeles'), 'María  De Los Ángeles'],
  [texts.capitalizeFullName(null), ''],
  [texts.fullName({ firstName: 'Ana', lastName: 'Paz' }), 'Ana Paz'],
  [texts.fullName({ firstName: 'Ana', lastName: null }), 'Ana'],
  [texts.normalizeString('Córdoba Ñandú'), 'cordoba nandu'],
  [texts.obfuscateEmail('maria.lopez@example.com'), 'marXXXXXX@example.com'],
  [texts.obfuscateEmail('ana@example.com'), 'ana@example.com'],
  [texts.obfuscateEmail('no address'), 'no address'],
])('%p', (text, expected) => {
  expect(text).toBe(expected);
});

test.each([
  ['2.9.20', '2.9.20', true],
  ['2.9', '2.9.0', true],
  ['2.10.0', '2.9.9', true],
  ['2.8.9', '2.9', false],
  ['2.9.20-beta', '2.9.1', false],
])('%s is at least %s: %p', (version, reference, expected) => {
  expect(isVersionGreaterOrEqual(version, reference)).toBe(expected);
});
