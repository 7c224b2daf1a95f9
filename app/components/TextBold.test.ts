import { getWords } from './TextBold';

const bold = (shown: string) => ({ bold: true, shown });
const plain = (shown: string) => ({ bold: false, shown });

test.each([
  [
    '¡Lo#sentimos!# Millas insuficientes',
    [bold('¡Lo sentimos!  '), plain('Millas '), plain('insuficientes')],
  ],
  ['sin| espacio con|# espacio', [plain('sin '), plain('espacio '), bold('con   '), plain('espacio')]],
  ['"a"  b ', [plain(' a  '), plain(' '), plain('b '), plain('')]],
])('%s', (text, words) => {
  expect(getWords(text)).toEqual(words);
});
