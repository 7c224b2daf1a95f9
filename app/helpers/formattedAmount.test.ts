import { amountText, formattedAmount, priceText } from './formattedAmount';

test.each([
  ['ARS', 12345.67, '12.345,67', 'ARS 12.345,67', 'ARS 12.345,67'],
  ['ARS', 0.1 + 0.2, '0,3', 'ARS 0,3', 'ARS 0,3'],
  [null, 4900, '4.900', 'ARS 4.900', 'ARS 4.900'],
  ['millas', 12345, '12.345', 'millas 12.345', '12345'],
  ['FFCURRENCY', 12345, '12.345', 'FFCURRENCY 12.345', '12345'],
  ['MILES', 12345, '12.345', 'MILES 12.345', '12345'],
])('a price in %s: %p', (currency, amount, alone, withCurrency, formatted) => {
  expect(amountText(amount, currency)).toBe(alone);
  expect(priceText(amount, currency)).toBe(withCurrency);
  expect(formattedAmount(amount, currency)).toBe(formatted);
});
