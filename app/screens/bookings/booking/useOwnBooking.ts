import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import {
  getBookingData,
  getBookingReservationCode,
  isFetchingBooking,
} from '@/store/postbooking/booking/selectors';
import { type BookingData, fetchBooking } from '@/store/postbooking/booking/slice';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams } from '../routes';

/**
 * The store holds one booking, and other features fill and empty its place: whenever the screen comes to the front
 * without its own, it reads it.
 */
export function useOwnBooking({ pnr, lastName }: BookingParams = { pnr: '', lastName: '' }) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const data = useSelector(getBookingData);
  const code = useSelector(getBookingReservationCode);
  const isFetching = useSelector(isFetchingBooking);
  /** What this screen was answered is its own, also without a code. */
  const [answer, setAnswer] = useState<BookingData | null>(null);
  const [wasInFront, setInFront] = useState(false);

  const isThere = data !== null && (data === answer || code?.toUpperCase() === pnr.toUpperCase());
  const latest = useRef(isThere);
  latest.current = isThere;

  /** Its failure may have opened an error screen: whoever is back from there decides when to try again. */
  const wasLost = useRef(false);

  const read = useCallback(async () => {
    await dispatch(fetchBooking(pnr, lastName));
    const data = getBookingData(getState());
    wasLost.current = data === null;
    setAnswer(data);
  }, [dispatch, getState, pnr, lastName]);

  useFocusEffect(
    useCallback(() => {
      setInFront(true);
      if (pnr && !latest.current && !wasLost.current) read();
    }, [pnr, read]),
  );

  return { isThere, hasFailed: wasInFront && !isThere && !isFetching, read };
}
