import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getBookingData, getBookingReservationCode } from '@/store/postbooking/booking/selectors';
import { type BookingData, fetchBooking } from '@/store/postbooking/booking/slice';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams } from '../routes';

/**
 * The store holds one booking, and other features fill and empty its place: whenever the screen comes to the front
 * without its own, it reads it.
 */
export function useOwnBooking({ pnr, lastName }: BookingParams) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [hasFailed, setFailed] = useState(false);
  /** What was answered to this screen: its own, even without a code. */
  const answer = useRef<BookingData | null>(null);

  const isOwn = useCallback(
    (state: RootState) => {
      const data = getBookingData(state);
      const code = getBookingReservationCode(state);
      return Boolean(data) && (data === answer.current || code?.toUpperCase() === pnr.toUpperCase());
    },
    [pnr],
  );

  const read = useCallback(async () => {
    setFailed(false);
    await dispatch(fetchBooking(pnr, lastName));
    answer.current = getBookingData(getState());
    setFailed(!answer.current);
  }, [dispatch, getState, pnr, lastName]);

  useFocusEffect(
    useCallback(() => {
      if (pnr && !isOwn(getState())) read();
    }, [pnr, isOwn, getState, read]),
  );

  const isThere = useSelector(isOwn);
  return { isThere, hasFailed: hasFailed && !isThere, read };
}
