import { endpoints } from '@/config/endpoints';
import type { ReservationItinerary } from '@/helpers/checkin/reservation';
import { encodePathPart } from '@/helpers/encodePathPart';
import { clientFirst, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import {
  checkinFailed,
  type FailureKeys,
  failureKeys,
  hiddenLastName,
  inWords,
  reportCheckinFailure,
} from './checkinFailure';
import { type ReservationResult, readReservation } from './reservationItinerary';

const lookup = requestSlice<ReservationItinerary, ReservationItinerary, FailureKeys>(
  'RESERVATION_AFTER_CHECKIN',
  { error: failureKeys },
);

/** A reservation that is checked in, with the seats to change. The seat change works on a copy of it. */
export const {
  start: reservationAfterCheckinStart,
  success: reservationAfterCheckinSuccess,
  error: reservationAfterCheckinError,
  reducer: reservationAfterCheckin,
} = lookup;

export const fetchReservationAfterCheckin =
  (pnr: string, lastName: string, screen: string): AppThunk<Promise<ReservationResult>> =>
  async (dispatch) => {
    const path = endpoints.RESERVATION_AFTER_CHECKIN_MVP3(encodePathPart(pnr), encodePathPart(lastName));
    const { response, failure } = await dispatch(
      lookup.request((api) => readReservation(api, path), clientFirst),
    );
    if (response) return { status: 'success', data: response.data };
    dispatch(
      reportCheckinFailure(failure, {
        endpoint: endpoints.RESERVATION_AFTER_CHECKIN_MVP3(pnr, hiddenLastName),
        screen,
        words: inWords.plain,
        counterWords: inWords.message,
        counterLast: true,
      }),
    );
    return checkinFailed(failure);
  };

export const isFetchingReservationAfterCheckin = (state: RootState) =>
  state.reservationAfterCheckin.isFetching;
export const getReservationAfterCheckinData = (state: RootState) => state.reservationAfterCheckin.data;
export const getReservationAfterCheckinError = (state: RootState) => state.reservationAfterCheckin.error;
