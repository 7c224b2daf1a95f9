import type { AxiosError, AxiosResponse } from 'axios';
import type { MercadoPagoConfirmation, MercadoPagoRefusal } from '@/api/types/purchase';
import type { RootState } from '../types';
import {
  getErrorMessage,
  getPurchaseMercadoPagoError,
  getPurchaseMercadoPagoPaymentId,
  getPurchaseMercadoPagoTotalPrice,
  purchaseMercadoPago,
  sendPurchaseMpError,
  sendPurchaseMpSuccess,
} from './purchaseMercadoPago';

const after = (action?: ReturnType<typeof sendPurchaseMpError | typeof sendPurchaseMpSuccess>) =>
  ({
    purchaseMercadoPago: purchaseMercadoPago.reducer(undefined, action ?? { type: '' }),
  }) as unknown as RootState;

const paid = (...prices: number[]): MercadoPagoConfirmation => ({
  payments: prices.map((price) => ({ paymentCode: 'MP', authorizationCode: '1', currency: 'ARS', price })),
});

test.each([
  [paid(1500.1, 2300.2), 3800.3],
  [paid(), 0],
  [{}, null],
])('%j adds up to %p', (data, total) => {
  const state = after(sendPurchaseMpSuccess({ data } as AxiosResponse<MercadoPagoConfirmation>));
  expect(getPurchaseMercadoPagoTotalPrice(state)).toBe(total);
});

test.each<[MercadoPagoRefusal, unknown, string | undefined]>([
  [{ paymentId: 987, description: ['first', 'second'] }, [987], 'first'],
  [{ paymentsId: [1, 2], description: 'only' }, [1, 2], 'only'],
  [{ statusCode: 400 }, null, undefined],
])('%j is read', (data, operations, message) => {
  const state = after(sendPurchaseMpError({ response: { data } } as AxiosError));
  expect(getPurchaseMercadoPagoPaymentId(state)).toEqual(operations);
  expect(getErrorMessage(state)).toBe(message);
});

test('without an answer the failure itself is kept, and it has no message key', () => {
  const state = after(sendPurchaseMpError({ message: 'Network Error' } as AxiosError));
  expect(getPurchaseMercadoPagoError(state)).toBe('Network Error');
  expect(getErrorMessage(state)).toBeUndefined();
  expect(getPurchaseMercadoPagoTotalPrice(after())).toBe(0);
});
