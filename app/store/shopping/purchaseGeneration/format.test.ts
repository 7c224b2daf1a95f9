/*
 * Checks the request bodies that the formatters build from card forms, chosen options and
 * passengers. The data below is the smallest that fills a body, and each test changes the one or
 * two values it is about. Forms and choices are lists by card, so the same position in both
 * belongs to the same card.
 */
import type { PassengersData } from '../passengersData';
import type { CardFormValues, PaymentSelection } from '../payments/slice';
import {
  ancillariesFormatter,
  bookingFormatter,
  bookingFormatterMercadoPago,
  exchangesFormatter,
  seatsPurchaseFormatter,
} from './format';

/**
 * The amount is spread in only when given, so a form without a part of the price has no such key
 * at all.
 */
const form = (number: string, amount?: number): CardFormValues => ({
  creditCard: { cardCode: ['VI'], number, expirationDate: '09/2030', cvc: '123', holderName: 'ANA PAZ' },
  billingAddress: {
    country: ['AR'],
    province: ['Mendoza'],
    city: 'Mendoza',
    street: 'San Martín',
    number: '12',
    zipCode: '5500',
  },
  document: { type: ['NI'], number: '30111222' },
  taxPayer: { category: ['CF'], number: '' },
  ...(amount !== undefined && { amount }),
});

const selection = (values: Partial<PaymentSelection> = {}): PaymentSelection => ({
  name: 'INTEREST_FREE_INSTALLMENTS',
  method: 'VI',
  currency: 'ARS',
  amount: 1500,
  cardIsoCode: 'VISA',
  installments: { months: '1' },
  ...values,
});

const passengers = {
  passengers: [{ type: 'ADT', typeIndex: 1, passengerFormValues: { gender: 'F' } }],
  contactInformationFormValues: {
    type: ['mobile'],
    number: '5550100',
    countryCode: ['032'],
    areaCode: '261',
    email: 'ana@correo.example',
  },
  emergencycontactFormValues: {},
  marketingEngagement: true,
} as unknown as PassengersData;

/**
 * What the card of form becomes on the way out: the code leaves its list, the date goes from
 * 09/2030 to 09-2030, and the currency comes from the chosen option.
 */
const sentCard = {
  cardCode: 'VI',
  number: '4111111111111111',
  cvc: '123',
  expirationDate: '09-2030',
  holderName: 'ANA PAZ',
  currency: 'ARS',
};
/**
 * The tax payer in form has an empty number, so the second document carries the number of the
 * first.
 */
const documents = [
  { documentType: 'NI', documentNumber: '30111222' },
  { documentType: 'CF', documentNumber: '30111222' },
];
const address = { ...form('').billingAddress, country: 'AR', province: 'Mendoza' };
const phone = { type: 'MOBILE', number: '5550100', countryCode: '032', areaCode: '261' };

/** As it travels: what is absent is not there. */
const sent = (body: object) => JSON.parse(JSON.stringify(body));

test('a booking paid with one card names no part of the price', () => {
  // The form says 1380 and the choice 1500. A single card pays the amount of the choice, and its
  // entry in creditCards has no amount.
  expect(sent(bookingFormatter([form('4111111111111111', 1380)], passengers, [selection()]))).toEqual({
    paymentType: 'CREDIT_CARD',
    creditCards: [{ ...sentCard, cardIsoCode: 'VISA' }],
    billingAddress: { ...address, phone },
    documents,
    email: 'ana@correo.example',
    gender: 'F',
    taxPayerCategory: 'CF',
    document: { type: ['NI'], number: '30111222' },
    taxPayer: { category: ['CF'], number: '' },
    amount: 1500,
    currency: 'ARS',
  });
});

test('of two cards the second goes first, each with its part', () => {
  const body = bookingFormatter([form('4111', 1000.1), form('5111', 499.9)], passengers, [
    selection({ installments: { months: '3', totalInterest: 20.5 } }),
    selection({ currency: 'USD' }),
  ]);
  // The part of each card comes from its form, while currency and interest come from its choice:
  // totalInterest 20.5 is sent as interestAmount.
  expect(body.creditCards).toEqual([
    expect.objectContaining({ number: '5111', amount: 499.9, currency: 'USD' }),
    expect.objectContaining({
      number: '4111',
      amount: 1000.1,
      installment: { months: '3', interestAmount: 20.5 },
    }),
  ]);
  // The second card pays in one month, so it has no installment entry. The currency of the body is
  // also that of the second card.
  expect(body.creditCards[0]).not.toHaveProperty('installment');
  expect(body.currency).toBe('USD');
});

test('a card without its form stops the purchase instead of leaving it out', () => {
  // Two choices with one form fail at the second card. In the next line the single form belongs to
  // position 0, while the choice stands at position 1.
  expect(() => bookingFormatter([form('4111')], passengers, [selection(), selection()])).toThrow();
  expect(() => bookingFormatter([form('4111')], passengers, [null, selection()])).toThrow();
});

test('extras, flight changes and seats are paid with the first card alone', () => {
  const forms = [form('4111111111111111'), form('5111')];
  const selections = [selection({ amount: 1234.5 }), selection()];
  const exchange = {
    creditCards: [{ ...sentCard, amount: 1234.5 }],
    billingAddress: address,
    documents,
    amount: 1234.5,
    currency: 'ARS',
  };
  expect(sent(exchangesFormatter(forms, selections))).toEqual(exchange);
  expect(sent(ancillariesFormatter(forms, selections))).toEqual({ paymentType: 'CREDIT_CARD', ...exchange });
  // Seats differ from the other two: amounts are text with two decimals, so 1234.5 becomes
  // '1234.50', and the card's cardIsoCode and the tax payer category are sent too.
  expect(sent(seatsPurchaseFormatter(forms, selections))).toEqual({
    ...exchange,
    paymentType: 'CREDIT_CARD',
    creditCards: [{ ...sentCard, amount: '1234.50', cardIsoCode: 'VISA' }],
    taxPayerCategory: 'CF',
    amount: '1234.50',
  });
});

test('an external payment carries its payer and an amount in pesos', () => {
  // Takes the card out of the form, as the payer of an external payment has none. The price is
  // handed over separately, because there is no choice to read it from.
  const { creditCard: _, ...payer } = form('');
  expect(sent(bookingFormatterMercadoPago([payer], passengers, 99.99))).toMatchObject({
    paymentType: 'EXTERNAL',
    amount: 99.99,
    currency: 'ARS',
    billingAddress: { phone },
  });
});

test.each([
  ['a tax payer of whom nothing is known', [], '', [{ documentType: '', documentNumber: '' }]],
  [
    'a tax payer without a category',
    [],
    '30111222',
    [
      { documentType: '', documentNumber: '30111222' },
      { documentType: '', documentNumber: '30111222' },
    ],
  ],
])('documents of %s', (_, type, number, expected) => {
  // With no numbers at all a single empty document is left. With a payer number and no categories
  // there are two, both with that number and an empty type.
  const values = { ...form(''), document: { type, number }, taxPayer: { category: [], number: '' } };
  expect(exchangesFormatter([values], [selection()]).documents).toEqual(expected);
});
