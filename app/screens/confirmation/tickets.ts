import { getBookingPassengerSegments } from '@/store/postbooking/booking/selectors';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import {
  getMercadoPagoRedirectUrl,
  getPassengerLastName,
  getPurchasePassengerSegments,
  mapBookingPurchaseData,
} from '@/store/shopping/purchaseGeneration/selectors';
import { isPaidAtProvider } from '@/store/shopping/purchaseMercadoPago';
import type { AppThunk, RootState } from '@/store/types';

// Whoever pays at the provider gets the tickets after the purchase was answered: they stand in the booking.

const isPaidLater = (state: RootState) => getMercadoPagoRedirectUrl(state) !== null;

/** The flights of the purchase, with everybody's tickets. */
export const getTickets = (state: RootState) =>
  isPaidLater(state) && isPaidAtProvider(state)
    ? getBookingPassengerSegments(state)
    : getPurchasePassengerSegments(state);

/** The provider's link leads to the confirmation before anybody has read the booking again. */
export const readTickets = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { reservationCode, lastName } = mapBookingPurchaseData(state);
  if (!reservationCode || !isPaidLater(state) || isPaidAtProvider(state)) return;
  dispatch(fetchBooking(reservationCode, lastName || getPassengerLastName(state) || '', { isQuiet: true }));
};
