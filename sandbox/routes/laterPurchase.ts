/*
 * Sells ancillaries, flight changes and paid seats for a booking that exists already. forBooking
 * finds the booking; the handler then works out the price from what was chosen, takes the payment
 * and changes the booking last, so a refusal returns before that change. The cards world decides
 * whether a charge succeeds, and purchaseAnswer supplies the replies.
 */
import type { Booking } from '../../app/api/types/booking';
import type {
  AncillariesPurchaseRequest,
  ExchangePurchaseRequest,
  PurchasePayment,
  PurchaseResponse,
  SeatsPurchaseRequest,
} from '../../app/api/types/purchase';
import { paymentProducts, paymentTypes } from '../../app/config/payment';
import { serverMessageCodes } from '../../app/config/serverMessageCodes';
import type { Route, Routes, SandboxAnswer, SandboxRequest } from '../http';
import { bookingOfSession, findBooking, saveBooking } from '../world/bookings';
import { charge } from '../world/cards';
import { addExtras, chosenExtras } from '../world/chosenExtras';
import { tripOfBooking } from '../world/extras';
import { signedInMember } from '../world/members';
import { findShopping } from '../world/offers';
import { confirmChosenSeats, priceOfChosenSeats } from '../world/paidSeats';
import { changeFlights } from '../world/purchases';
import { changeSummaryOf } from '../world/summaries';
import {
  cardPayments,
  confirmed,
  expired,
  invalid,
  payMiles,
  purchased,
  refusal,
  refused,
  wrongAmount,
  wrongPayer,
} from './purchaseAnswer';

/**
 * A request with a reservationCode is looked up by code and lastName; otherwise the session has to
 * lead to the booking. The handler runs only when one is found, so it needn't check for that.
 */
const forBooking =
  (buy: (booking: Booking, request: SandboxRequest) => SandboxAnswer): Route =>
  (request) => {
    const { reservationCode = '', lastName = '' } = request.body as Record<string, string | undefined>;
    // A free flight change names no booking.
    const booking = reservationCode ? findBooking(reservationCode, lastName) : bookingOfSession(request);
    return booking ? buy(booking, request) : refused(serverMessageCodes.BOOKING.ERROR.EXPIRED_PNR);
  };

/** The booking keeps every payment; the answer is about the new ones. */
function paidFor(
  booking: Booking,
  payments: PurchasePayment[],
  said: Partial<PurchaseResponse> = {},
): SandboxAnswer {
  // saveBooking gets the old and new payments together, while purchased gets the new ones; they
  // are spread last, so said can't replace them.
  const paid = saveBooking({ ...booking, payments: [...booking.payments, ...payments] });
  return purchased(paid, { ...said, payments });
}

/** What is bought for a booking that is there already. */
export const laterPurchase: Routes = {
  'POST /v2/booking/ancillaries': forBooking((booking, request) => {
    const body = request.body as AncillariesPurchaseRequest | { paymentType: 'AWARD'; amount: number };
    const choice = chosenExtras(tripOfBooking(booking));
    if (!choice) return refused('gds.booking.error.flowNotInitialized');
    // To be called once the payment has gone through, as it adds the chosen extras and saves the
    // booking with its payments in one go.
    const buy = (payments: PurchasePayment[]) =>
      paidFor(addExtras(booking, choice.groups), payments, {
        authorization: { messageCode: 'APPROVED' },
        bookingMetadata: { infoMessages: ['gds.booking.info.ancillariesMTOConfirmationsuccess'] },
      });

    if (body.paymentType === paymentTypes.AWARD) {
      // Miles can't settle extras that cost any money, and the amount sent must match the miles
      // exactly.
      if (choice.money > 0 || body.amount !== choice.miles) return wrongAmount;
      const payments = signedInMember(request) && payMiles(request, choice.miles);
      return payments ? buy(payments) : refused('gds.booking.error.awardAccount');
    }
    // The reverse holds for the other ways to pay: extras that cost miles aren't sold for money.
    if (choice.miles > 0) return wrongAmount;
    const wrong = wrongPayer(body)?.GENERAL_REQUEST;
    if (wrong?.[0]) return refused(wrong[0]);
    const due = { product: paymentProducts.ANCILLARIES, amount: choice.money };
    const charged = charge(body.creditCards, due, body.amount);
    return charged.isPaid ? buy(cardPayments(body.creditCards, body.amount)) : refusal(charged);
  }),

  'POST /v2/booking/reservations/exchanges': forBooking((booking, { body }) => {
    const request = body as Partial<ExchangePurchaseRequest> & { amount: number; shoppingId: string };
    const shopping = findShopping(request.shoppingId);
    // Undefined means that there is no price to go by, whereas zero is a valid price, so the test
    // below can't be a plain falsy check.
    const price = shopping && changeSummaryOf(shopping, booking)?.total;
    if (!shopping || price === undefined) return expired;

    const { creditCards = [], documents, billingAddress, amount } = request;
    let warnMessages: string[] | undefined;
    // Charging is skipped just when neither the price nor the amount is above zero. An amount sent
    // for a free change still goes to charge, with 0 as the sum due.
    if (price > 0 || amount > 0) {
      if (creditCards.length === 0) return wrongAmount;
      const wrong = documents && billingAddress && wrongPayer({ documents, billingAddress });
      if (wrong) return invalid(wrong);
      const charged = charge(creditCards, { product: paymentProducts.EXCHANGE, amount: price }, amount);
      if (!charged.isPaid) return refusal(charged, charged.keepsBooking ? booking : undefined);
      warnMessages = charged.warnMessages;
    }
    // A charge that succeeds with warnings leaves the changed flights without tickets, and then no
    // confirmation message is sent.
    const status = warnMessages ? 'UNTICKETED' : 'CONFIRMED';
    const payments = cardPayments(creditCards, amount);
    const changed = changeFlights(booking, shopping, payments, status);
    const infoMessages = warnMessages ? [] : ['gds.booking.info.flightExchangeConfirmation'];
    // The booking keeps every payment; the answer is about the new ones.
    return purchased(changed, { payments, bookingMetadata: { warnMessages, infoMessages } });
  }),

  'POST /v2/booking/seats/purchase': forBooking((booking, { body }) => {
    const { creditCards = [], amount } = body as Partial<SeatsPurchaseRequest>;
    const price = priceOfChosenSeats(booking);
    // A missing amount becomes NaN, which is not above zero, so then the price alone decides
    // whether cards are needed.
    const paid = Number(amount);
    let warnMessages: string[] | undefined;
    if (price > 0 || paid > 0) {
      if (creditCards.length === 0) return wrongAmount;
      const charged = charge(creditCards, { product: paymentProducts.PAID_SEATS, amount: price }, paid);
      // Here a failed charge that keeps the booking is answered as a success with a warning and no
      // payments. It returns before confirmChosenSeats, so the seats aren't confirmed.
      if (!charged.isPaid && charged.keepsBooking) {
        const unpaid = [serverMessageCodes.SEATS_PURCHASE.ERROR_PAYMENT_SEATS];
        return purchased(booking, { success: true, payments: [], baseMetadata: { warnMessages: unpaid } });
      }
      if (!charged.isPaid) return refusal(charged);
      ({ warnMessages } = charged);
    }
    confirmChosenSeats(booking);
    return paidFor(booking, cardPayments(creditCards, paid), {
      success: true,
      bookingMetadata: { warnMessages, infoMessages: [confirmed] },
    });
  }),
};
