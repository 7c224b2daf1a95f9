import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import {
  getBookingExpirationDate,
  getBookingFirstDepartureDates,
} from '@/store/postbooking/booking/selectors';
import { resetParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { getCheckinItinenaryData, resetCheckinData } from '@/store/postbooking/checkin/checkinItinerary';
import type { RootState } from '@/store/types';
import type { BookingParams, DatedBookingParams } from '../routes';

const list = (params: DatedBookingParams) =>
  CommonActions.reset({ index: 0, routes: [{ name: 'BookingsList', params }] });

/** Only the arrow of the header leads away from a booking, and from the screens that it has opened. */
function useNoHardwareBack() {
  const navigation = useNavigation();
  useEffect(() => {
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      // Behind another tab, the button is none of its business.
      () => navigation.getParent()?.isFocused() ?? true,
    );
    return () => subscription.remove();
  }, [navigation]);
}

/** The way back. The list learns what it doesn't know yet of the booking. */
export function useBackToList({ pnr, lastName }: BookingParams, isBookingThere: boolean) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const hasPasses = useSelector(getCheckinItinenaryData) !== null;
  const goMyBookingsList = useRef(false);
  goMyBookingsList.current ||= hasPasses;
  useNoHardwareBack();

  return () => {
    const state = getState();
    const params: DatedBookingParams = {
      pnr,
      lastName,
      ...(isBookingThere && {
        expirationDate: getBookingExpirationDate(state),
        departureDate: getBookingFirstDepartureDates(state),
      }),
    };
    dispatch(resetCheckinData());
    dispatch(resetParams());
    const isListOpen = navigation.getState()?.routes.some(({ name }) => (name as string) === 'BookingsList');
    if (goMyBookingsList.current && isListOpen) navigation.navigate('BookingsList', params);
    // Above this screen, the list would lead the next booking back into it.
    else navigation.dispatch(list(params));
  };
}
