import type { RootState } from '@/store/types';
import { getSeatsPurchaseEnd } from './seatsPurchaseEnd';

/** How the store stands after an answer, a refusal, or nothing. */
const after = (status: number, data: object | null, networkError = false) =>
  ({
    purchaseGeneration: {
      data: status < 300 && status ? { status, data } : null,
      error: status >= 300 ? { status, data: data && { statusCode: status, ...data } } : null,
      isFetching: false,
    },
    networkError: { networkError },
  }) as unknown as RootState;

const warning = (...warnMessages: string[]) => ({ success: true, bookingMetadata: { warnMessages } });
const unticketed = 'gds.booking.warn.unticketedWarning';
const crash = (description?: string) => ({ errorMessage: 'INTERNAL_SERVER_ERROR', description });
const badRequest = (description: string, rest = {}) => ({
  errorMessage: 'BAD_REQUEST',
  description: [description],
  ...rest,
});
const taxPayer = { GENERAL_REQUEST: ['booking.document.document-number.not-valid'] };

const form = (message: RegExp, isPaid?: boolean) => ({
  to: 'Checkout',
  message: expect.stringMatching(message),
  ...(isPaid !== undefined && { isPaid }),
});
const refused = { to: 'ServerError', isPurchaseUnknown: false };
const unknown = { to: 'ServerError', isPurchaseUnknown: true };

test.each([
  ['seats that are bought', 200, { success: true }, { to: 'Confirm' }],
  ['seats without their ticket, which are paid', 200, warning(unticketed), form(/ticket/, true)],
  [
    'a card without its authorization',
    200,
    warning(unticketed, 'gds.booking.warn.authorizationFailure'),
    form(/./, false),
  ],
  [
    'a refused card',
    200,
    { authorization: { messageCode: 'FAILURE', details: 'gds.booking.error.unauthorizedCard' } },
    form(/banco/),
  ],
  ['an empty answer', 200, {}, unknown],
  ['an answer that is none of the agreed ones', 201, { success: true }, unknown],
  ['no money', 400, { errorMessage: 'gds.booking.error.insufficientFunds' }, form(/./)],
  [
    'no money, told in the description',
    400,
    { errorMessage: 'VALIDATION_ERROR', description: ['gds.booking.error.insufficientFunds'] },
    form(/./),
  ],
  ['a mistyped form', 400, { errorMessage: 'VALIDATION_ERROR' }, form(/./)],
  [
    'a wrong tax payer',
    400,
    { errorMessage: 'VALIDATION_ERROR', validationDetails: taxPayer },
    form(/situación fiscal/),
  ],
  ['a card in debt', 400, badRequest('gds.reservation.issue-vcr.invalid-card'), form(/call center/)],
  [
    'a card that is named',
    400,
    badRequest('gds.booking.error.unableToCreateCardDebt', { cardNumber: '4111111111111111' }),
    form(/X1111$/),
  ],
  ['an expired session', 400, { errorMessage: 'gds.booking.session.expired' }, refused],
  ['a refusal without a word', 400, null, refused],
  ['somebody who may not', 403, null, refused],
  ['seats that were not issued', 500, crash('gds.booking.error.issue-emd: 12A'), { to: 'ErrorPayment' }],
  ['a card that was not charged', 500, crash('gds.booking.error.unableToCreateCardDebt'), form(/./)],
  ['a crash with another story', 500, crash('a stack trace'), unknown],
  ['a crash without one', 500, crash(), unknown],
  ['a crash with an empty one', 500, { ...crash(), description: [null] }, unknown],
  ['a gateway that gave up', 504, null, unknown],
  ['no answer', 0, null, unknown],
])('%s', (_, status, data, end) => {
  expect(getSeatsPurchaseEnd(after(status, data), { isFree: false, wasConnected: true })).toEqual(end);
});

test('only a phone that was offline has sent nothing', () => {
  const end = (wasConnected: boolean, isOffline: boolean, isFree = false) =>
    getSeatsPurchaseEnd(after(0, null, isOffline), { isFree, wasConnected });
  expect(end(false, true)).toEqual(form(/conexión/));
  expect([end(true, true), end(false, false)]).toEqual([unknown, unknown]);
  expect(end(false, true, true)).toEqual(refused);
});

test('free seats have no form to come back to', () => {
  const end = getSeatsPurchaseEnd(after(200, warning(unticketed)), { isFree: true, wasConnected: true });
  expect(end).toEqual(refused);
});
