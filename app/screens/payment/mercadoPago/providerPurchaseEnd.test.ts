import type { RootState } from '@/store/types';
import { getProviderPurchaseEnd } from './providerPurchaseEnd';

function endOf(status: number, body: object) {
  const answer = { status, data: status < 300 ? body : { statusCode: status, ...body } };
  const purchaseGeneration = status < 300 ? { data: answer, error: null } : { data: null, error: answer };
  const end = getProviderPurchaseEnd({ purchaseGeneration } as unknown as RootState);
  return end.to === 'form' ? end.message : end.to;
}

const booked = { bookingStatus: 'CONFIRMED' };
const warned = { ...booked, warnMessages: ['gds.booking.warn.authorizationFailure'] };

test.each<[string, string | RegExp, number, object]>([
  ['seats are kept', 'instructions', 200, { bookingMetadata: booked }],
  ['a warning comes with the seats', /Tu banco no autorizó/, 200, { bookingMetadata: warned }],
  ['no seats are kept', /No pudimos procesar el pago/, 200, { bookingMetadata: { bookingStatus: 'FAILED' } }],
  [
    'the flow has to start anew',
    /iniciar el pago/,
    400,
    { errorMessage: 'gds.booking.error.invalidRequest' },
  ],
  ['the price has changed', /El monto no coincide/, 400, { errorMessage: 'gds.booking.error.wrongAmount' }],
  ['a code is for cards only', 'refused', 400, { errorMessage: 'gds.booking.error.insufficientFunds' }],
  ['the session has expired', 'sessionExpired', 400, { errorMessage: 'gds.booking.session.expired' }],
  [
    'the provider has no page',
    /iniciar el pago/,
    500,
    {
      errorMessage: 'INTERNAL_SERVER_ERROR',
      description: 'gds.booking.error.mercado-pago.preference-creation',
    },
  ],
])('when %s: %s', (_, expected, status, body) => {
  expect(endOf(status, body)).toMatch(expected);
});
