import { getIn, setIn } from 'formik';
import { failuresOf } from '@/components/forms/failuresOf';
import { translate } from '@/i18n/translate';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import { getCleanValues } from './cardNumber';
import { ValidationSchema } from './cardRules';

jest.useFakeTimers({ now: new Date('2026-12-23T12:00:00Z') });

const values: CardFormValues = {
  creditCard: {
    cardCode: ['VI'],
    number: '4111-1111-1111-1111',
    expirationDate: '12/2026',
    cvc: '123',
    holderName: 'Ana Ibarra',
  },
  document: { type: ['DNI'], number: '30123456' },
  taxPayer: { category: ['CUIL'], number: '20301234563' },
  billingAddress: {
    country: ['AR'],
    province: ['Salta'],
    city: 'Salta',
    street: 'San Martín',
    number: '12 bis',
    zipCode: 'A4400',
    floor: '',
    apartment: '',
  },
};
const context = {
  creditCardDigitCount: [15, 16],
  creditCardSecurityCodeDigitCount: [3],
  bins: [],
  blockedBins: [],
  provinces: ['Salta', 'Jujuy'],
  documentTypeObject: { validationExpression: '^[0-9]*$', minDigits: 7, maxDigits: 8 },
};

const failure = (field: string, value: unknown, change: object = {}) => {
  const changed = setIn(values, field, value);
  const failures = failuresOf(ValidationSchema, getCleanValues(changed), {
    ...context,
    taxPayerObject: changed.taxPayer,
    ...change,
  });
  return getIn(failures, field);
};

test('a card that is in order, in the last month that it is good for', () => {
  expect(failuresOf(ValidationSchema, getCleanValues(values), context)).toEqual({});
});

const number = 'creditCard.number';
const expiry = 'creditCard.expirationDate';
const card = '4111-1111-1111-1111';

test.each<[string, string, unknown, Parameters<typeof translate>[0] | undefined, object?]>([
  ['no number', number, '', 'form.card-number-required'],
  ['a number that is too short', number, '4111-1111-1111-11', 'form.card-number-pattern'],
  ['a number of another bank', number, card, 'form.card-number-wrong-bin', { bins: [{ values: [450102] }] }],
  ['a listed number, written as a text', number, card, undefined, { bins: [{ values: ['411111'] }] }],
  ['a number in a range', number, card, undefined, { bins: [{ start: 411100, end: '411199' }] }],
  ['a refused number', number, card, 'form.card-number-wrong-bin', { blockedBins: [{ values: [411111] }] }],
  ['no end', expiry, '', 'form.expiration-date-required'],
  ['a month that there isn’t', expiry, '13/2030', 'form.expiration-date-pattern'],
  ['last month', expiry, '11/2026', 'form.expiration-date-pattern'],
  ['the last month far ahead', expiry, '11/2046', undefined],
  ['one too far ahead', expiry, '12/2046', 'form.expiration-date-pattern'],
  ['a letter in the code', 'creditCard.cvc', 'a', 'form.cvc-pattern'],
  ['a short document', 'document.number', '123', 'form.document-number-pattern'],
  [
    'a document whose rule can’t be read',
    'document.number',
    'A-1',
    undefined,
    { documentTypeObject: { validationExpression: '(' } },
  ],
  [
    'a document without a rule',
    'document.number',
    'A-1',
    undefined,
    { documentTypeObject: { validationExpression: null, minDigits: null, maxDigits: null } },
  ],
  ['no tax number', 'taxPayer.number', '', 'form.fiscal-situation-number-required'],
  ['a company’s tax number', 'taxPayer.number', '30123456789', 'form.fiscal-situation-number-pattern'],
  ['no city', 'billingAddress.city', '', 'form.city-name-min-length'],
  ['no province', 'billingAddress.province', [], 'form.province-required'],
  ['no province in a country without any', 'billingAddress.province', [], undefined, { provinces: [] }],
  ['a post code that begins with a space', 'billingAddress.zipCode', ' 4400', 'form.zip-code-pattern'],
])('%s', (_, field, value, message, change = {}) => {
  expect(failure(field, value, change)).toBe(message && translate(message));
});

test('who lives abroad needs no tax number, and has no tax document', () => {
  const abroad = { ...values, taxPayer: { category: ['NR'], number: '' } };
  const judge = (type: string) =>
    failuresOf(
      ValidationSchema,
      {
        ...abroad,
        document: { ...values.document, type: [type] },
        creditCard: getCleanValues(values).creditCard,
      },
      { ...context, taxPayerObject: abroad.taxPayer },
    );
  expect(judge('DNI')).toEqual({});
  expect(judge('F')).toEqual({ document: { type: translate('form.document-type-pattern') } });
});

test('a card of the brand that prolonged its cards', () => {
  const old = { ...values.creditCard, expirationDate: '04/2020' };
  expect(failure('creditCard', { ...old, cardCode: ['AX'] })).toBeUndefined();
  expect(failure('creditCard', old)).toEqual({ expirationDate: translate('form.expiration-date-pattern') });
});
