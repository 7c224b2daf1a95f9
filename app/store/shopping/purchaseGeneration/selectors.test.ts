import type { PurchaseFailure, PurchasePayment, PurchaseResponse } from '@/api/types/purchase';
import type { RootState } from '@/store/types';
import {
  getMercadoPagoTimeToCompleteReserve,
  getPaymentCodeName,
  getPaymentTypeName,
  getPurchaseGenerationWarning,
  getPurchasePaymentCurrency,
  getPurchaseStatus,
} from './selectors';

const state = (data: PurchaseResponse | null, error: PurchaseFailure | null = null) =>
  ({
    purchaseGeneration: {
      data: data && { status: 200, data },
      error: error && { status: 400, data: error },
      isFetching: false,
    },
    paymentMethods: { data: { resources: [{ code: 'VI', name: 'Visa' }] } },
  }) as unknown as RootState;

const paid = (payment: Partial<PurchasePayment>) => state({ payments: [payment as PurchasePayment] });

const details = { GENERAL_REQUEST: ['booking.document.document-number.not-valid'] };
const badRequest = {
  statusCode: 400,
  errorMessage: 'BAD_REQUEST',
  validationDetails: details,
  cardNumber: '1111',
};

test.each([
  ['nothing was bought', state(null), null],
  ['a booking', state({ reservationCode: 'ABCDEF' }), { status: 200, reservationCode: 'ABCDEF' }],
  [
    'a refusal',
    state(null, badRequest),
    { status: 400, errorMessage: 'BAD_REQUEST', validationDetails: details },
  ],
  [
    'a refusal that is described',
    state(null, { ...badRequest, description: ['first', 'second'] }),
    expect.objectContaining({ status: 400, descriptionMessage: 'first', cardNumber: '1111' }),
  ],
])('the outcome of %s', (_, after, outcome) => {
  expect(getPurchaseStatus(after)).toEqual(outcome);
});

test.each([
  [{ paymentType: 'EXTERNAL', paymentCode: 'MP' }, 'Tarjeta de Débito', ''],
  [{ paymentType: 'CREDIT_CARD', paymentCode: 'VI' }, 'Tarjeta de Crédito', 'Visa'],
  [{ paymentType: 'AFOP', paymentCode: 'OP-102' }, 'Efectivo', 'Pago Facil'],
])('%j is named', (payment, type, method) => {
  expect(getPaymentTypeName(paid(payment))).toBe(type);
  expect(getPaymentCodeName(paid(payment))).toBe(method);
});

test('what is missing has a harmless value', () => {
  expect(getPaymentTypeName(state(null))).toBe('');
  expect(getPurchasePaymentCurrency(state(null))).toBe('ARS');
  expect(getPurchaseGenerationWarning(state({ bookingMetadata: { warnMessages: [] } }))).toBeUndefined();
});

test('the time to pay on the provider’s page keeps its half minutes', () => {
  const day = '2024-03-05T';
  const externalInformation = {
    redirectUrl: '',
    creationDate: `${day}10:00:00`,
    expirationDate: `${day}10:30:30`,
    epochExpirationDate: 0,
  };
  expect(getMercadoPagoTimeToCompleteReserve(paid({ externalInformation }))).toBe(30.5);
});
