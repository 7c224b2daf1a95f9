import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { resetExchangeNavigator } from '@/components/navigation/resets';
import { resetBookings } from '@/store/postbooking/booking/slice';

/** Out of a purchase for a booking, to its page, which reads it again: it may have changed, whatever was answered. */
export function useReturnToBooking() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  return () => {
    dispatch(resetBookings());
    resetExchangeNavigator(navigation, 'Booking');
  };
}
