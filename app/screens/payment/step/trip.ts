import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { isReservationNotIssued } from '../isReservationNotIssued';
import { afterRefusal, objection, type Product } from '../purchaseEnd';

/** A new trip. With `multiplePayment`, a reservation that is left unpaid can be paid with another card. */
export const trip = (multiplePayment: boolean): Product => ({
  good: (answer, state) => {
    const { reservationCode, lastName, bookingMetadata } = answer;
    const isMilesBooking =
      isFareInMiles(state) &&
      isReservationNotIssued(bookingMetadata?.warnMessages, bookingMetadata?.infoMessages);
    if (isMilesBooking && reservationCode && lastName) return { to: 'confirmation' };

    const end = objection(answer);
    if (end?.to === 'form') {
      return { ...end, isReserved: end.isReserved && !multiplePayment && Boolean(reservationCode) };
    }
    return reservationCode ? { to: 'confirmation' } : undefined;
  },
  refused: (reply) => afterRefusal(reply, multiplePayment),
});
