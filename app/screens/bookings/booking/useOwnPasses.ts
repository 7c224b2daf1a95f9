import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import {
  getBoardingPass,
  getUpdateItinenaryData,
  isReprintUnanswered,
} from '@/store/postbooking/checkin/boardingPass';
import { getCheckinItinenaryData, resetCheckinData } from '@/store/postbooking/checkin/checkinItinerary';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams } from '../routes';

/** Whoever opens a booking has asked for its boarding passes. When the answer was lost, they are asked for again. */
export function useOwnPasses({ pnr, lastName }: BookingParams) {
  const navigation = useNavigation();
  const { params } = useRoute();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const before = useRef(getUpdateItinenaryData(getState()));

  const read = useCallback(() => {
    if (pnr) dispatch(getBoardingPass({ pnr, lastName, screen: 'BookingScreen' }));
  }, [dispatch, pnr, lastName]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once: offline, each return from the error would lead there again
  useEffect(() => {
    const state = getState();
    // Another flow has ended here: the page that was open below it has taken the passes along, and they may name a
    // flight or a seat that was given up.
    const areGone = !params && getUpdateItinenaryData(state) && !getCheckinItinenaryData(state);
    if (areGone || isReprintUnanswered(state)) read();
  }, []);

  // The online check-in leaves its passes in the same place, and they don't say whose they are: if there are new
  // ones when the traveller is back from another tab, the booking's own are asked for.
  useEffect(() => {
    const tab = navigation.getParent();
    const ends = [
      tab?.addListener('blur', () => {
        before.current = getUpdateItinenaryData(getState());
      }),
      tab?.addListener('focus', () => {
        if (getUpdateItinenaryData(getState()) === before.current) return;
        dispatch(resetCheckinData());
        read();
      }),
    ];
    return () => {
      for (const end of ends) end?.();
    };
  }, [navigation, dispatch, getState, read]);

  return { areLost: useSelector(isReprintUnanswered), readPasses: read };
}
