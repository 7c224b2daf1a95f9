import type { AxiosResponse } from 'axios';
import { setNetworkError } from '@/api/failures';
import { isConnected } from '@/platform/network';
import { fetchFlightSummarySuccess, resetFlightSummary } from '@/store/shopping/flightSummary/slice';
import { sendBookingExchangesNoCharge } from '@/store/shopping/purchaseGeneration/slice';
import { startInTest } from '@/store/startInTest';
import { setFaults } from '../../../sandbox/faults';
import { freeChange, paidChange } from '../bookings/change/flightChange';
import { seats } from '../bookings/seats/seats';
import { extras, extrasInMiles } from '../extras/booking/extras';
import { tripAtProvider } from './mercadoPago/tripAtProvider';
import type { Product } from './purchaseEnd';
import { runPurchase } from './runPurchase';
import { trip } from './step/trip';

jest.mock('@/platform/network', () => ({
  ...jest.requireActual('@/platform/network'),
  isConnected: jest.fn(async () => true),
}));

const { store, dispatch } = startInTest();
afterEach(() => setFaults([]));

const products = {
  trip: trip(false),
  'trip that another card can pay': trip(true),
  'trip at MercadoPago': tripAtProvider,
  'paid change': paidChange,
  'free change': freeChange,
  seats,
  extras,
  'extras in miles': extrasInMiles,
} satisfies Record<string, Product>;
type Name = keyof typeof products;
const names = Object.keys(products) as Name[];

const send = sendBookingExchangesNoCharge({ amount: 0, currency: 'ARS', shoppingId: '' });

/** The end of a purchase with this answer, in one line. */
async function endOf(name: Name, status: number, body: unknown) {
  setFaults([{ path: '/v2/booking', status, body }]);
  const end = await dispatch(runPurchase(send, products[name]));
  if (end.to !== 'form') return end.to;
  return `form${end.isReserved ? ', reserved' : ''}: ${end.message}`;
}

const failure = (statusCode: number, errorMessage: string, more = {}) => ({
  statusCode,
  errorMessage,
  ...more,
});

describe.each(names)('%s', (name) => {
  test.each<[string, number, unknown]>([
    ['nobody answers', 0, undefined],
    ['a server has failed', 500, failure(500, 'INTERNAL_SERVER_ERROR')],
    ['a gateway is down', 502, ''],
    ['a gateway gave up', 504, failure(504, 'x')],
    ['an answer names a server that has failed', 400, failure(500, 'x')],
    ['an answer is empty', 200, ''],
    ['a refusal is empty', 403, ''],
    ['a gateway refuses', 403, { message: 'Forbidden' }],
    ['a page refuses', 404, '<html></html>'],
    ['an answer says nothing', 200, {}],
    ['a page comes in its place', 200, '<html></html>'],
    ['it is only received', 202, { reservationCode: 'ABCDEF', success: true }],
  ])('may be bought where %s', async (_, status, body) => {
    expect(await endOf(name, status, body)).toBe('unknown');
    expect(store.getState().serverError.serverError).toBe(false);
  });
});

test.each(names)('%s: a refusal that does not repeat its status is one', async (name) => {
  expect(await endOf(name, 400, { errorMessage: 'gds.booking.error.invalidCard' })).toBe('refused');
  expect(await endOf(name, 404, { errorMessage: 'NOT_FOUND' })).toBe('refused');
});

const warned = (...warnMessages: string[]) => ({
  reservationCode: 'ABCDEF',
  lastName: 'Paz',
  success: true,
  bookingMetadata: { warnMessages, infoMessages: ['gds.booking.info.confirmationsuccess'] },
});
const unticketed = 'gds.booking.warn.unticketedWarning';
const unpaid = 'gds.booking.warn.authorizationFailure';
const declined = {
  authorization: { messageCode: 'FAILURE', details: 'gds.booking.error.insufficientFunds' },
};
const said = (...infoMessages: string[]) => ({
  reservationCode: 'ABCDEF',
  bookingMetadata: { infoMessages },
});
const invalidTaxPayer = 'booking.document.document-number.not-valid';
const cardDebt = 'gds.booking.error.unableToCreateCardDebt';
const crash = (description: string) => failure(500, 'INTERNAL_SERVER_ERROR', { description });

test.each<[Name, string, number, object, string | RegExp]>([
  ['trip', 'booked', 200, { reservationCode: 'ABCDEF' }, 'confirmation'],
  ['trip', 'booked without tickets', 200, warned(unticketed), /^form, reserved: Tu reserva/],
  ['trip', 'not authorised', 200, warned(unticketed, unpaid), /^form: Tu banco/],
  ['trip', 'declined', 200, declined, /^form: La tarjeta no tiene fondos/],
  [
    'trip',
    'refused with a text',
    400,
    failure(400, 'gds.booking.error.invalidChecksum'),
    /^form: No pudimos/,
  ],
  [
    'trip',
    'refused for a reason that no form answers',
    400,
    failure(400, 'gds.booking.error.invalidCard'),
    'refused',
  ],
  ['trip', 'refused for its payer', 400, failure(400, 'VALIDATION_ERROR'), /^form: Hay datos de pago/],
  ['trip', 'too late', 400, failure(400, 'gds.booking.session.expired'), 'sessionExpired'],
  ['trip', 'not there', 404, failure(404, 'NOT_FOUND'), 'refused'],
  ['trip that another card can pay', 'booked without tickets', 200, warned(unticketed), /^form: Tu reserva/],
  [
    'trip that another card can pay',
    'refused for one of the cards',
    400,
    failure(400, 'BAD_REQUEST', { description: [cardDebt], cardNumber: '4000000000000036' }),
    'form: Error en la tarjeta XXXXXXXXXXXX0036',
  ],
  ['trip at MercadoPago', 'booked', 200, { bookingMetadata: { bookingStatus: 'CONFIRMED' } }, 'instructions'],
  [
    'trip at MercadoPago',
    'not booked',
    200,
    { bookingMetadata: { bookingStatus: 'FAILED' } },
    /^form: No pudimos/,
  ],
  [
    'trip at MercadoPago',
    'without its page',
    500,
    crash('gds.booking.error.mercado-pago.preference-creation'),
    /iniciar el pago/,
  ],
  [
    'trip at MercadoPago',
    'not started',
    400,
    failure(400, 'gds.booking.error.flowNotInitialized'),
    /iniciar el pago/,
  ],
  [
    'trip at MercadoPago',
    'of another price',
    400,
    failure(400, 'gds.booking.error.wrongAmount'),
    /^form: El monto/,
  ],
  ['paid change', 'made', 200, said('gds.booking.info.flightExchangeConfirmation'), 'confirmation'],
  ['paid change', 'made without tickets', 200, warned(unticketed), /^form, reserved/],
  ['paid change', 'declined', 200, declined, /^form: La tarjeta no tiene fondos/],
  ['paid change', 'too late', 400, failure(400, 'gds.booking.session.expired'), 'sessionExpired'],
  ['free change', 'made without tickets', 200, warned(unticketed), 'confirmation'],
  ['free change', 'refused', 400, failure(400, 'gds.booking.error.wrongAmount'), 'refused'],
  ['seats', 'bought', 200, { success: true }, 'confirmation'],
  ['seats', 'bought without tickets', 200, warned(unticketed), /^form, reserved/],
  ['seats', 'declined', 200, declined, /^form: La tarjeta no tiene fondos/],
  [
    'seats',
    'refused in the description',
    400,
    failure(400, 'VALIDATION_ERROR', { description: ['gds.booking.error.insufficientFunds'] }),
    /^form: La tarjeta no tiene fondos/,
  ],
  ['seats', 'too late', 400, failure(400, 'gds.booking.session.expired'), 'refused'],
  ['seats', 'paid, not issued', 500, crash('gds.booking.error.issue-emd: 12A'), 'notIssued'],
  ['seats', 'not charged', 500, crash(cardDebt), /^form: No pudimos procesar/],
  ['extras', 'bought', 200, { reservationCode: 'ABCDEF' }, 'confirmation'],
  ['extras', 'approved', 200, { authorization: { messageCode: 'APPROVED' } }, 'confirmation'],
  ['extras', 'answered without a word on them', 200, { message: 'ok' }, 'unknown'],
  ['extras', 'bought without tickets', 200, warned(unticketed), 'confirmation'],
  ['extras', 'declined', 200, declined, 'refused'],
  ['extras', 'not authorised', 200, warned(unticketed, unpaid), 'refused'],
  [
    'extras',
    'refused for their payer',
    400,
    failure(400, invalidTaxPayer),
    /^form: El número de situación fiscal/,
  ],
  [
    'extras in miles',
    'bought',
    200,
    said('gds.booking.info.ancillariesMTOConfirmationsuccess'),
    'confirmation',
  ],
  ['extras in miles', 'answered, not confirmed', 200, said(), 'unknown'],
  ['extras in miles', 'declined', 200, declined, 'refused'],
])('%s, %s', async (name, _, status, body, end) => {
  expect(await endOf(name, status, body)).toMatch(end);
});

test('a fare in miles is bought before its tickets are there', async () => {
  const summaryMetadata = { currency: 'FFCURRENCY' };
  dispatch(fetchFlightSummarySuccess({ data: { summaryMetadata } } as AxiosResponse));
  const answer = warned(unticketed, 'gds.booking.warn.bookingUpdatedNotTicketedWarning', unpaid);
  expect(await endOf('trip', 200, answer)).toBe('confirmation');
  dispatch(resetFlightSummary());
});

test.each([
  ['back online in time to send', false, 'unknown'],
  ['offline all the time', true, 'form'],
])('no answer to a phone that was %s', async (_, isOffline, to) => {
  jest.mocked(isConnected).mockResolvedValueOnce(false);
  setFaults([{ path: '/v2/booking', status: 0 }]);
  const sending = runPurchase(async () => {
    await dispatch(send);
    dispatch(setNetworkError(isOffline));
  }, seats);
  expect(await dispatch(sending)).toMatchObject({ to });
});
