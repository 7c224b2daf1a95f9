import * as patterns from './patterns';

test.each<[string, RegExp, string[], string[]]>([
  ['numeric', patterns.numeric, ['', '0123'], ['1 2', '٣']],
  ['alphaNumeric', patterns.alphaNumeric, ['', 'aB3'], ['a b', 'ñ']],
  [
    'alphaNumericWithSpecialCharacters',
    patterns.alphaNumericWithSpecialCharacters,
    ['', '12 B-3\u00a0x'],
    ['12.B'],
  ],
  ['alphanumericWithSpecialCharacters', patterns.alphanumericWithSpecialCharacters, ['12-B.3'], ['', '12 B']],
  [
    'alphaNumericWithAccentsAndSpecialCharacters',
    patterns.alphaNumericWithAccentsAndSpecialCharacters,
    ['', 'Perú 1-2'],
    ['×', '÷', 'a.'],
  ],
  [
    'alphabeticWithAccentsAndSpecialCharacters',
    patterns.alphabeticWithAccentsAndSpecialCharacters,
    ['', 'Muñoz-Ibáñez Noël'],
    ["O'Higgins", 'a1', 'a.'],
  ],
  [
    'alphabeticWithAccentsAndSpecialCharactersAndDots',
    patterns.alphabeticWithAccentsAndSpecialCharactersAndDots,
    ['Sta. Fé'],
    ['a1'],
  ],
  [
    'alphabeticWithHyphenAndSpace',
    patterns.alphabeticWithHyphenAndSpace,
    ['', 'Muñoz-Paz Ñu'],
    ['Ibáñez', 'a\tb'],
  ],
  ['billingAddressZipCode', patterns.billingAddressZipCode, ['C1425 ABC'], ['', ' 1425', '14-25']],
  ['cuit', patterns.cuit, ['20123456789', '2712345678'], ['21123456789', '201234567', '201234567890']],
  [
    'creditCardExpirationDate',
    patterns.creditCardExpirationDate,
    ['13/2030'],
    ['1/2030', '12/30', '12/20300'],
  ],
  ['birthDate', patterns.birthDate, ['01/02/1990', '01/02/19901'], ['1/02/1990', '']],
  ['documentExpirationDate', patterns.documentExpirationDate, ['01/02/2030'], ['2030-02-01']],
  ['pnr', patterns.pnr, ['ABCDEF', 'A b!cñ'], ['ABCDE1', 'ABCDEFG', 'ABCDE']],
  ['redressNumber', patterns.redressNumber, ['12345678', '1234567890123'], ['1234567', '12345678901234', '']],
  [
    'email',
    patterns.email,
    ['a.b+c@correo.com.ar', '"a b"@correo.travel'],
    ['', '.a@b.com', 'a..b@b.com', 'a@b', 'a@b.c', 'a@b.abcdefg', 'a@b.com '],
  ],
  ['emailOrNumeric', patterns.emailOrNumeric, ['12345678', 'a@b.co'], ['', '123a', 'a@b.c', 'a@b']],
])('%s', (_, pattern, fits, fails) => {
  expect(fits.filter((text) => !pattern.test(text))).toEqual([]);
  expect(fails.filter((text) => pattern.test(text))).toEqual([]);
});
