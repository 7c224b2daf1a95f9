import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { getBoardingPass, getUpdateItinenaryData } from '@/store/postbooking/checkin/boardingPass';
import { resetCheckinData } from '@/store/postbooking/checkin/checkinItinerary';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams } from '../routes';

/**
 * The online check-in leaves its boarding passes in the place of those shown here, and they don't say whose they
 * are: if there are new ones when the traveller is back from another tab, the booking's own are asked for.
 */
export function useOwnPasses({ pnr, lastName }: BookingParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();

  const before = useRef(getUpdateItinenaryData(getState()));

  useEffect(() => {
    const tab = navigation.getParent();
    const ends = [
      tab?.addListener('blur', () => {
        before.current = getUpdateItinenaryData(getState());
      }),
      tab?.addListener('focus', () => {
        if (getUpdateItinenaryData(getState()) === before.current) return;
        dispatch(resetCheckinData());
        dispatch(getBoardingPass({ pnr, lastName, screen: 'BookingScreen' }));
      }),
    ];
    return () => {
      for (const end of ends) end?.();
    };
  }, [navigation, dispatch, getState, pnr, lastName]);
}
