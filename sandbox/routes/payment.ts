/*
 * Tells the app how an amount can be paid, by asking the payment methods world, and serves a fixed
 * list that ranks the kinds of payment.
 */
import type { Catalog } from '../../app/api/types/catalogs';
import type { PaymentOptionOrderRule, PaymentOptionsRequest } from '../../app/api/types/payment';
import { ok, type Routes } from '../http';
import { paymentOptions } from '../world/paymentMethods';

/**
 * The place in this list becomes the order sent, counted from 1 and written as text: P1T gets "1"
 * and P2T gets "3".
 */
const order = [
  ['P1T', 'Una tarjeta'],
  ['MP', 'Mercado Pago'],
  ['P2T', 'Dos tarjetas'],
].map(
  ([code = '', name = ''], index): PaymentOptionOrderRule => ({
    active: true,
    name,
    code,
    pointOfSale: ['MOBILE_QY', 'WEB_QY'],
    order: String(index + 1),
  }),
);

/** How an amount can be paid, and in which order the app offers it. */
export const payment: Routes = {
  'POST /v1/paymentMethods/rules/paymentOptions/evaluation': ({ body }) => {
    const { product = '', paymentData } = body as PaymentOptionsRequest;
    return ok(paymentOptions(product, { ...paymentData, amount: Number(paymentData.amount) }));
  },
  'GET /v1/catalog/paymentOption': () => ok({ resources: order } satisfies Catalog<PaymentOptionOrderRule>),
};
