/*
 * Plays the provider's payment page: the first route shows an order with a link for each outcome,
 * and the second applies the chosen outcome through payOrder and leads back to the app.
 */
import type { Routes } from '../http';
import { paymentPage } from '../page';
import { findOrder, type Order, type ProviderResult, payOrder } from '../world/provider';

/** The app's own address: its settings are not read here. */
const backToApp = 'quellino://success';

const page = (title: string, content: string) => paymentPage('Mercado Pago', title, content);

/**
 * The keys serve both as the last part of each link and as the list of results that the second
 * route accepts.
 */
const results: Record<ProviderResult, string> = {
  paid: 'Pagar',
  flightGone: 'Pagar cuando ya no quedan lugares',
  refundFailed: 'Pagar, y que la devolución falle',
};

const choices = ({ code, price }: Order) =>
  page(
    `ARS ${price.toLocaleString('es-AR')}`,
    `<p>Reserva ${code}</p>${Object.entries(results)
      .map(([result, label]) => `<a href="/mercado-pago/${code}/${result}">${label}</a>`)
      .join('')}`,
  );

const gone = page('La reserva venció', '<p>Ya no se puede pagar.</p>');

/** The page on which MercadoPago takes a payment. */
export const provider: Routes = {
  'GET /mercado-pago/:code': ({ params }) => {
    const order = findOrder(params.code ?? '');
    return order ? choices(order) : gone;
  },
  'GET /mercado-pago/:code/:result': ({ params }) => {
    const order = findOrder(params.code ?? '');
    // hasOwn leaves out inherited names such as toString, which a plain lookup would find.
    const result = Object.hasOwn(results, params.result ?? '')
      ? (params.result as ProviderResult)
      : undefined;
    // payOrder comes last, so it isn't called without a known order and result.
    if (!order || !result || !payOrder(order, result)) return gone;
    return page('Listo', `<p>Ya podés cerrar esta página.</p><a href="${backToApp}">Volver a la app</a>`);
  },
};
