// MercadoPago: bookings that are paid on its own page, at /mercado-pago/<reservation code>.
//
// - `awaitPayment(booking, price, deadline)`: the page and the deadline that the purchase answers.
// - `findOrder(code)`: what waits there; `payOrder(order, result)`: the traveller presses a button of the page.
// - `askProvider(order)`: whether the payment has arrived. The first answer after it was made is always "not yet".

import type { Booking } from '../../app/api/types/booking';
import type { MercadoPagoRefusal, PurchasePayment } from '../../app/api/types/purchase';
import { currencyTypes } from '../../app/config/currencies';
import { findBookingByCode } from './bookings';
import { issue } from './purchases';

/** What may happen to a payment; the traveller chooses on the page. */
export type ProviderResult = 'paid' | 'flightGone' | 'refundFailed';

export interface Order {
  code: string;
  price: number;
  deadline: number;
  result?: ProviderResult;
  asked: number;
}

const orders = new Map<string, Order>();

export const findOrder = (code: string): Order | undefined => orders.get(code.toUpperCase());

export function awaitPayment(booking: Booking, price: number, deadline: number): void {
  const code = booking.bookingMetadata.reservationCode;
  orders.set(code, { code, price, deadline, asked: 0 });
}

/** False when the reservation has expired. */
export function payOrder(order: Order, result: ProviderResult): boolean {
  if (Date.now() > order.deadline) return false;
  order.result ??= result;
  return true;
}

const operation = ({ code }: Order) =>
  7_000_000_000 + [...code].reduce((number, letter) => number * 26 + letter.charCodeAt(0) - 65, 0);

const refusals: Record<Exclude<ProviderResult, 'paid'>, (order: Order) => MercadoPagoRefusal> = {
  flightGone: (order) => ({
    description: ['gds.booking.issue-reservation.error'],
    paymentId: operation(order),
  }),
  refundFailed: (order) => ({
    description: ['gds.booking.refund-payment.error'],
    paymentsId: [operation(order), operation(order) + 1],
  }),
};

const notYet: MercadoPagoRefusal = {
  description: ['gds.booking.error.mercado-pago.response-not-found'],
};

/** The payments of an order that is paid, or why there are none. */
export function askProvider(order: Order): PurchasePayment[] | MercadoPagoRefusal {
  if (!order.result) return notYet;
  order.asked += 1;
  if (order.asked === 1) return notYet;
  if (order.result !== 'paid') return refusals[order.result](order);
  const booking = findBookingByCode(order.code);
  if (!booking) return notYet;
  if (booking.bookingMetadata.bookingStatus === 'CONFIRMED') return booking.payments;
  const payment: PurchasePayment = {
    paymentType: 'EXTERNAL',
    paymentCode: 'MP',
    currency: currencyTypes.ARS,
    price: order.price,
    authorizationCode: String(operation(order)),
  };
  return issue(booking, [payment]).payments;
}
