import type { MercadoPagoRefusal } from '@/api/types/purchase';
import { openScreens } from '@/components/openScreens';
import { updateMercadoPagoOption } from '@/store/shopping/payments/slice';
import { startedStore } from '@/store/startInTest';
import { PaymentLoaderScreen } from './PaymentLoaderScreen';
import { afterFailure } from './useProviderPayment';

const refusal = (...description: string[]) => ({ statusCode: 400, description });
const failed = 'gds.booking.refund-payment.error';

test.each<[string, MercadoPagoRefusal | string | undefined, ReturnType<typeof afterFailure>]>([
  ['not paid yet', refusal('gds.booking.error.mercado-pago.response-not-found'), null],
  ['nothing said', { statusCode: 400 }, null],
  ['money that does not come back', refusal(failed), { errorDescription: failed }],
  ['the same as a text', { statusCode: 400, description: failed }, { errorDescription: failed }],
  ['an unknown refusal', refusal('constructor'), {}],
  ['a failing server', { statusCode: 500 }, null],
  ['a lost answer', 'Network Error', null],
])('asked for the payment: %s', (_, error, leadsTo) => {
  expect(afterFailure(error)).toEqual(leadsTo);
});

test('there is nothing to wait for without a reservation', async () => {
  const store = await startedStore();
  store.dispatch(updateMercadoPagoOption(true));
  const { routes } = await openScreens(
    { PaymentLoader: PaymentLoaderScreen },
    { store, beside: ['ErrorMercadoPagoPayment'] },
  );
  expect(routes()).toEqual(['ErrorMercadoPagoPayment']);
});
