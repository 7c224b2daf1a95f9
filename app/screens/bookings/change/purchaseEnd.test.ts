import type { PurchaseFailure, PurchaseResponse } from '@/api/types/purchase';
import type { RootState } from '@/store/types';
import { getFreeChangeEnd, getPaidChangeEnd } from './purchaseEnd';

const after = (
  answer: PurchaseResponse | null,
  failure: PurchaseFailure | null = null,
  status = failure ? 400 : 200,
  networkError = false,
) =>
  ({
    purchaseGeneration: {
      data: answer && { status, data: answer },
      error: failure && { status, data: failure },
      isFetching: false,
    },
    networkError: { networkError },
  }) as unknown as RootState;

const said = (warnMessages: string[], infoMessages: string[] = []): PurchaseResponse => ({
  reservationCode: 'VIAJES',
  bookingMetadata: { warnMessages, infoMessages },
});
const failed = (errorMessage: string, more: Partial<PurchaseFailure> = {}) =>
  after(null, { statusCode: 400, errorMessage, ...more });

const changed = 'gds.booking.info.flightExchangeConfirmation';
const unticketed = 'gds.booking.warn.unticketedWarning';
const unauthorised = 'gds.booking.warn.authorizationFailure';
const refusedCard = { messageCode: 'FAILURE', details: 'gds.booking.error.insufficientFunds' };

test.each<[string, RootState, object]>([
  ['is confirmed', after(said([unticketed], [changed])), { to: 'confirmation' }],
  ['says nothing of itself', after(said([])), { to: 'confirmation' }],
  [
    'is paid, and lacks its ticket',
    after(said([unticketed], [changed, 'x'])),
    { to: 'form', isReserved: true },
  ],
  ['is not authorised', after(said([unticketed, unauthorised])), { to: 'form', isReserved: false }],
  ['has no money', after({ authorization: refusedCard }), { to: 'form', message: /fondos/ }],
  ['was answered by somebody else', after({}), { to: 'unknown' }],
  ['is still on its way', after(said([]), null, 202), { to: 'unknown' }],
  ['has the wrong amount', failed('gds.booking.error.wrongAmount'), { to: 'form' }],
  [
    'has a card without its number',
    failed('BAD_REQUEST', { description: ['gds.booking.error.unableToCreateCardDebt'] }),
    { to: 'form', message: /pago/ },
  ],
  ['has a wrong tax payer', failed('VALIDATION_ERROR'), { to: 'form' }],
  ['took too long', failed('gds.booking.session.expired'), { to: 'sessionExpired' }],
  ['is refused', failed('gds.booking.error.other'), { to: 'refused' }],
  [
    'ends in a failure of the server',
    after(null, { statusCode: 503 } as PurchaseFailure, 503),
    { to: 'unknown' },
  ],
  ['is refused in the name of a server that failed', failed('x', { statusCode: 500 }), { to: 'unknown' }],
  ['ends without an answer', after(null), { to: 'unknown' }],
])('a paid change that %s', (_, state, end) => {
  const { message, ...rest } = end as { message?: RegExp };
  const reached = getPaidChangeEnd(state, true);
  expect(reached).toMatchObject(rest);
  if (message) expect('message' in reached && reached.message).toMatch(message);
});

test('only a phone that was offline all the time has paid nothing', () => {
  const offline = after(null, null, 0, true);
  expect(getPaidChangeEnd(offline, false)).toMatchObject({ to: 'form' });
  expect(getPaidChangeEnd(offline, true)).toEqual({ to: 'unknown' });
  expect(getFreeChangeEnd(offline, false)).toEqual({ to: 'refused' });
});

test.each<[string, RootState, string]>([
  ['is made', after(said([unticketed])), 'confirmation'],
  ['was answered by somebody else', after({}), 'unknown'],
  ['took too long', failed('gds.booking.session.expired'), 'sessionExpired'],
  ['is refused', failed('gds.booking.error.wrongAmount'), 'refused'],
  ['ends without an answer', after(null), 'unknown'],
])('a free change that %s', (_, state, to) => {
  expect(getFreeChangeEnd(state, true)).toEqual({ to });
});
