import type { RootState } from '@/store/types';
import { getPurchaseEnd } from './purchaseEnd';

type Circumstances = { multiplePayment?: boolean; wasConnected?: boolean; awardBooking?: boolean };

/** The end of a purchase with this answer; `null` is none at all. */
function endOf(
  status: number | null,
  body: unknown,
  { multiplePayment = false, wasConnected = true, awardBooking = false }: Circumstances = {},
) {
  const answer = status && { status, data: body };
  const isSuccess = status && status < 300;
  const purchaseGeneration = { data: isSuccess ? answer : null, error: isSuccess ? null : answer };
  const networkError = { networkError: !wasConnected };
  const state = { purchaseGeneration, networkError, searchFilters: { awardBooking } } as unknown as RootState;
  const end = getPurchaseEnd(state, { multiplePayment, wasConnected });
  if (!('message' in end)) return end.to;
  return `${end.to}${'isReserved' in end && end.isReserved ? ' reserved' : ''}: ${end.message}`;
}

const unticketed = 'gds.booking.warn.unticketedWarning';
const unpaid = 'gds.booking.warn.authorizationFailure';
const notIssued = {
  warnMessages: [unpaid, unticketed, 'gds.booking.warn.bookingUpdatedNotTicketedWarning'],
  infoMessages: ['gds.booking.info.confirmationsuccess'],
};
const booked = { reservationCode: 'ABCDEF', lastName: 'Ibarra' };
const refusedCard = { messageCode: 'FAILURE', details: 'gds.booking.error.invalidCard' };

test.each<[string, string | RegExp, unknown, Circumstances?]>([
  ['a booking', 'confirmation', booked],
  ['a booking that names nobody', 'confirmation', { reservationCode: 'ABCDEF' }],
  ['a refused card', 'form: La tarjeta no es válida', { authorization: refusedCard }],
  ['a refused card with its reservation', /^form: La tarjeta/, { ...booked, authorization: refusedCard }],
  ['a refusal without a reason', /^form: No pudimos procesar/, { authorization: { messageCode: 'FAILURE' } }],
  [
    'a booking without tickets',
    /^form reserved: Tu reserva/,
    { ...booked, bookingMetadata: { warnMessages: [unticketed] } },
  ],
  [
    'the same, which another card can pay',
    /^form: Tu reserva/,
    { ...booked, bookingMetadata: { warnMessages: [unticketed] } },
    { multiplePayment: true },
  ],
  ['money that the bank kept', /^form: Tu banco/, { ...booked, bookingMetadata: notIssued }],
  [
    'a fare in miles without tickets',
    'confirmation',
    { ...booked, bookingMetadata: notIssued },
    { awardBooking: true },
  ],
  [
    'the same with one more warning',
    /^form: Tu banco/,
    { ...booked, bookingMetadata: { ...notIssued, warnMessages: [...notIssued.warnMessages, 'more'] } },
    { awardBooking: true },
  ],
  ['a page in place of an answer', 'unknown', '<html></html>'],
])('after %s: %s', (_, expected, body, circumstances = {}) => {
  expect(endOf(200, body, circumstances)).toMatch(expected);
});

const multiplePayment = { multiplePayment: true };
const unprocessed = (description: string) => ({
  errorMessage: 'BAD_REQUEST',
  description: [description],
  cardNumber: '4000000000000036',
});

test.each<[string, string | RegExp, object, Circumstances?]>([
  [
    'a card without money',
    /^form: La tarjeta no tiene fondos/,
    { errorMessage: 'gds.booking.error.insufficientFunds' },
  ],
  ['a code of the other kind', 'refused', { errorMessage: 'gds.booking.error.invalidCard' }],
  ['an expired session', 'sessionExpired', { errorMessage: 'gds.booking.session.expired' }],
  [
    'a card that was not charged',
    'form: Error en la tarjeta XXXXXXXXXXXX0036',
    unprocessed('gds.booking.error.unableToCreateCardDebt'),
    multiplePayment,
  ],
  [
    'the same without a second try',
    /^form: No pudimos procesar/,
    unprocessed('gds.booking.error.unableToCreateCardDebt'),
  ],
  ['an unknown description', 'form: gds.other', unprocessed('gds.other'), multiplePayment],
  ['no description', /^form: No pudimos procesar/, { errorMessage: 'BAD_REQUEST' }, multiplePayment],
  ['a wrong payer', /^form: Hay datos de pago/, { errorMessage: 'VALIDATION_ERROR' }],
  [
    'a wrong tax number',
    /^form: El número de situación fiscal/,
    {
      errorMessage: 'VALIDATION_ERROR',
      validationDetails: { GENERAL_REQUEST: ['booking.document.document-number.not-valid'] },
    },
  ],
])('after a refusal for %s: %s', (_, expected, body, circumstances = {}) => {
  expect(endOf(400, { statusCode: 400, ...body }, circumstances)).toMatch(expected);
});

test.each<[string, string | RegExp, number | null, Circumstances?]>([
  ['no answer', 'unknown', null],
  ['no connection', /^form: No pudimos conectarnos/, null, { wasConnected: false }],
  ['a gateway that gave up', 'unknown', 504],
  ['an answer that only says "accepted"', 'unknown', 202],
  ['a server that is down', /^serverDown: No pudimos confirmar tu compra/, 503],
  ['a reservation that is not there', 'refused', 404],
])('after %s: %s', (_, expected, status, circumstances = {}) => {
  expect(endOf(status, { statusCode: status, ...booked }, circumstances)).toMatch(expected);
});
