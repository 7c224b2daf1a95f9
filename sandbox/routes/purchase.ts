/*
 * Turns a shopping with its passengers into a booking, paid by cards, with miles where the price
 * has them, or at an outside provider. The price is worked out from the shopping and set against
 * the amount sent. A booking can stay unissued: after certain card failures, when the issue route
 * can still pay it, or while the provider's payment is awaited, whose result the confirmation
 * route gets from askProvider.
 */
import type { Booking } from '../../app/api/types/booking';
import type {
  CardPurchaseRequest,
  ExternalPurchaseRequest,
  MercadoPagoConfirmation,
  PurchasePayment,
} from '../../app/api/types/purchase';
import { currencyTypes } from '../../app/config/currencies';
import { paymentProducts, paymentTypes } from '../../app/config/payment';
import { serverMessageCodes } from '../../app/config/serverMessageCodes';
import { ok, type Routes, type SandboxAnswer, type SandboxRequest } from '../http';
import { findBooking } from '../world/bookings';
import { charge } from '../world/cards';
import { addExtras, priceOfPurchase } from '../world/chosenExtras';
import { sum } from '../world/money';
import { findShopping, type Shopping } from '../world/offers';
import { askProvider, awaitPayment, findOrder } from '../world/provider';
import { book, findPassengers, issue, lacksMeal } from '../world/purchases';
import {
  cardPayments,
  confirmed,
  expired,
  failed,
  invalid,
  payMiles,
  purchased,
  refusal,
  refused,
  wrongAmount,
  wrongPayer,
} from './purchaseAnswer';

const unknownBooking = refused(serverMessageCodes.BOOKING.ERROR.EXPIRED_PNR);
const nothingChosen = refused(serverMessageCodes.BOOKING.ERROR.NO_ITINERARY);

/** What the cards have to pay, as the payment options know it. */
const dueFor = ({ creditCards }: CardPurchaseRequest, amount: number, inMiles: boolean) => {
  // More than one card outweighs the choice between miles and ticket.
  const product = inMiles ? paymentProducts.MILES : paymentProducts.TICKET;
  return { product: creditCards.length > 1 ? paymentProducts.MULTIPLE_PAYMENT : product, amount };
};

function buyWithCards(shopping: Shopping, request: SandboxRequest): SandboxAnswer {
  const body = request.body as CardPurchaseRequest;
  // The interest is made negative so that the sum takes it off: 1,150 with 150 of interest is
  // priced as 1,000. The charge below still gets the full amount.
  const interest = body.creditCards.map(({ installment }) => -(installment?.interestAmount ?? 0));
  const price = priceOfPurchase(shopping, sum([body.amount, ...interest]));
  if (!price) return nothingChosen;
  const wrong = wrongPayer(body);
  if (wrong) return invalid(wrong);

  const charged = charge(body.creditCards, dueFor(body, price.money, shopping.search.award), body.amount);
  // A charge ends in one of three ways: paid, unpaid with the booking kept, or unpaid without it.
  // The last returns here, before any miles are taken.
  if (!charged.isPaid && !charged.keepsBooking) return refusal(charged);
  // Without miles to pay the list is empty but still truthy, so the test below stops the purchase
  // just when payMiles gives nothing back.
  const miles = price.miles ? payMiles(request, price.miles) : [];
  if (!miles) return refused('gds.booking.error.awardAccount');
  if (!charged.isPaid) {
    // One open entry stands for the whole sum due, however many cards were sent; its price is set
    // by hand, as cardPayments is given 0.
    const unpaid = cardPayments(body.creditCards.slice(0, 1), 0).map((payment) => ({
      ...payment,
      price: price.money,
    }));
    const held = book(shopping, [...miles, ...unpaid], 'NOT_ISSUED');
    return refusal(charged, addExtras(held, price.extras));
  }
  const { warnMessages } = charged;
  const payments = [...miles, ...cardPayments(body.creditCards, body.amount)];
  const booking = book(shopping, payments, warnMessages ? 'UNTICKETED' : 'CONFIRMED');
  const mealWarning = lacksMeal(shopping) ? [serverMessageCodes.BOOKING.WARNING.MEALS] : [];
  return purchased(addExtras(booking, price.extras), {
    bookingMetadata: {
      warnMessages: [...(warnMessages ?? []), ...mealWarning],
      infoMessages: [confirmed],
    },
  });
}

/** Pays a booking that an earlier card has left unpaid. */
function issueWithCards(booking: Booking, body: CardPurchaseRequest): SandboxAnswer {
  // The miles were paid when the booking was made, so they are carried over, while the unpaid card
  // entry is left behind and the new card payments take its place.
  const miles = booking.payments.filter(({ currency }) => currency === currencyTypes.FFCURRENCY);
  const due = dueFor(body, booking.revenueData.total, miles.length > 0);
  const charged = charge(body.creditCards, due, body.amount);
  if (!charged.isPaid) return refusal(charged, booking);
  const issued = issue(booking, [...miles, ...cardPayments(body.creditCards, body.amount)]);
  const { warnMessages } = charged;
  return purchased(issued, { bookingMetadata: { warnMessages, infoMessages: [confirmed] } });
}

const halfAnHour = 30 * 60_000;

function buyAtProvider(shopping: Shopping, { body, headers }: SandboxRequest): SandboxAnswer {
  const request = body as ExternalPurchaseRequest;
  const due = priceOfPurchase(shopping, request.amount);
  if (!due) return nothingChosen;
  const price = due.money;
  // No interest is taken off here, unlike with cards: the amount and the price must be equal.
  if (price !== request.amount) return wrongAmount;
  const wrong = wrongPayer(request);
  if (wrong) return invalid(wrong);
  const payer = request.documents[0]?.documentNumber;
  if (payer === '50000000') {
    const description = 'gds.booking.error.mercado-pago.preference-creation';
    return failed({ errorMessage: 'INTERNAL_SERVER_ERROR', description }, 500);
  }
  // This payer always comes too late.
  const created = Date.now() - (payer === '40000000' ? halfAnHour + 1_000 : 0);
  // For the late payer created lies 30 minutes and 1 second back, so this deadline has already
  // passed by a second when the booking is made.
  const deadline = created + halfAnHour;
  const expirationDate = new Date(deadline).toISOString();
  const payment: PurchasePayment = {
    paymentType: paymentTypes.EXTERNAL,
    paymentCode: 'MP',
    price,
    currency: request.currency,
  };
  // The extras go in before awaitPayment, which gets the finished booking and the same deadline
  // that the app is told.
  const booking = addExtras(book(shopping, [payment], 'NOT_ISSUED', expirationDate), due.extras);
  awaitPayment(booking, price, deadline);
  const { reservationCode } = booking.bookingMetadata;
  // The host of the request is used again, so the page opens at the address by which the app
  // reached the sandbox. The path has to match the first route of the provider's page.
  const externalInformation = {
    redirectUrl: `http://${headers.host ?? 'localhost:4010'}/mercado-pago/${reservationCode}`,
    creationDate: new Date(created).toISOString(),
    expirationDate,
    epochExpirationDate: deadline,
  };
  // The seats are the traveller's until the deadline, although there are no tickets yet.
  return purchased(booking, {
    payments: [{ ...payment, externalInformation }],
    bookingMetadata: { bookingStatus: 'CONFIRMED' },
  });
}

/** New bookings. A purchase that is sent twice buys twice. */
export const purchase: Routes = {
  'POST /v2/booking/reservations': (request) => {
    const { shoppingId, paymentType } = request.body as { shoppingId: string; paymentType: string };
    const shopping = findShopping(shoppingId);
    if (!shopping) return expired;
    if (!findPassengers(shopping)) return refused('gds.booking.error.flowNotInitialized');
    return paymentType === paymentTypes.EXTERNAL
      ? buyAtProvider(shopping, request)
      : buyWithCards(shopping, request);
  },

  'PUT /v2/booking/reservations/:code/issue': ({ params, body }) => {
    const request = body as CardPurchaseRequest & { lastName: string };
    const booking = findBooking(params.code ?? '', request.lastName);
    return booking ? issueWithCards(booking, request) : unknownBooking;
  },

  'GET /v2/booking/external/mercado-pago-confirmation': ({ query }) => {
    const code = query.get('reservationCode') ?? '';
    const order = findOrder(code);
    // The order and the booking must both be found, the booking by its last name as well as its
    // code.
    if (!order || !findBooking(code, query.get('lastName') ?? '')) return unknownBooking;
    const result = askProvider(order);
    // An array holds the payments; anything else is an error, which failed turns into the answer.
    if (!Array.isArray(result)) return failed(result);
    const payments = result.map(({ paymentCode, authorizationCode, currency, price }) => ({
      paymentCode,
      authorizationCode: authorizationCode ?? '',
      currency,
      price,
    }));
    return ok({ payments } satisfies MercadoPagoConfirmation);
  },
};
