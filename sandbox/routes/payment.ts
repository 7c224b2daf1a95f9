import type { Catalog } from '../../app/api/types/catalogs';
import type { PaymentOptionOrderRule, PaymentOptionsRequest } from '../../app/api/types/payment';
import { ok, type Routes } from '../http';
import { paymentMethods, paymentOptions } from '../world/paymentMethods';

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

/** A tile with the name of a card brand or a bank. */
const logo = (name: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 60">
<rect width="96" height="60" rx="8" fill="#EEF3F8"/><text x="48" y="30" text-anchor="middle"
font-family="sans-serif" font-size="13" font-weight="700" fill="#34495E">${name
  .split(' ')
  .map(
    (word, line, words) => `<tspan x="48" y="${36 + 15 * (line - (words.length - 1) / 2)}">${word}</tspan>`,
  )
  .join('')}</text></svg>`;

/** How an amount can be paid, and in which order the app offers it. */
export const payment: Routes = {
  'POST /v1/paymentMethods/rules/paymentOptions/evaluation': ({ body }) => {
    const { product = '', paymentData } = body as PaymentOptionsRequest;
    return ok(paymentOptions(product, { ...paymentData, amount: Number(paymentData.amount) }));
  },
  'GET /v1/catalog/paymentOption': () => ok({ resources: order } satisfies Catalog<PaymentOptionOrderRule>),
  'GET /payment-logos/:code': ({ params }) => {
    const method = paymentMethods.find(({ code }) => code === params.code);
    return method
      ? { status: 200, raw: { type: 'image/svg+xml', content: logo(method.name) } }
      : { status: 404, body: { statusCode: 404 } };
  },
};
