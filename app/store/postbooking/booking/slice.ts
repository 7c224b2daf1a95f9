import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { BookingResponse } from '@/api/types/booking';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { withQuery } from '@/helpers/withQuery';
import { addAnalytic } from '@/store/analytics';
import { type Reason, reasonOf } from '@/store/answer';
import { type RequestState, requestSlice } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';

/** The stored booking, marked when its purchase warned that no ticket was issued. */
export type BookingData = BookingResponse & { isUnticketed?: boolean };

const reading = requestSlice<BookingResponse, BookingData, Reason>('FETCH_BOOKING', {
  error: reasonOf,
  reset: 'RESET_BOOKINGS',
});

export const {
  start: fetchBookingStart,
  success: fetchBookingSuccess,
  error: fetchBookingError,
  reset: resetBookings,
} = reading;

export const setIsUnticketedBooking = createAction('SET_IS_UNTICKETED_BOOKING', (warnings?: string[]) => ({
  payload: { warnings },
}));

/** The reservation in view: read again whenever a screen needs it fresh. */
export const booking: Reducer<RequestState<BookingData, Reason>> = (state, action) => {
  const next = reading.reducer(state, action);
  if (!setIsUnticketedBooking.match(action)) return next;
  const isUnticketed = action.payload.warnings?.includes('gds.booking.warn.unticketedWarning') ?? false;
  return { ...next, data: { ...next.data, isUnticketed } };
};

/** After a purchase a booking that can't be read hides nothing: the traveller has to see how it ended. */
export const fetchBooking =
  (reservationCode: string, lastName: string, config?: { isQuiet: boolean }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { response } = await dispatch(
      reading.request((api) => api.get(withQuery(endpoints.BOOKING, { reservationCode, lastName }), config)),
    );
    const segments = response?.data?.legs?.[0]?.segments ?? [];
    const [first, last] = [segments[0], segments.at(-1)];
    if (first && last) dispatch(addAnalytic({ route: `${first.origin}-${last.destination}` }));
  };

const addition = requestSlice<unknown, unknown, Reason>('ADD_BOOKING_EMAIL', { error: reasonOf });

export const {
  start: addBookingEmailStart,
  success: addBookingEmailSuccess,
  error: addBookingEmailError,
  reducer: emailAddition,
} = addition;

/** Adds an address that gets the reservation's news. The stored booking keeps its old list. */
export const addBookingEmail = (reservationCode: string, email: string) =>
  addition.request((api) =>
    api.put(endpoints.RESERVATION_PNR(encodePathPart(reservationCode)), { email }, { isQuiet: true }),
  );
