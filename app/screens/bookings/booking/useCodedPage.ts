import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { getApi } from '@/api/client';
import { getNetworkError, getServerError } from '@/api/failures';
import { openUrl } from '@/components/openUrl';
import { endpoints } from '@/config/endpoints';
import { toBase64 } from '@/helpers/toBase64';
import type { PostBookingOption } from '@/store/postbooking/booking/options';
import type { RootState } from '@/store/types';
import type { BookingParams } from '../routes';

/** What the airline's pages know the booking by: the middle of a token, encoded once more. */
async function getPageCode({ pnr, lastName }: BookingParams): Promise<string> {
  const api = await getApi();
  const { data } = await api.post(endpoints.BOOKING_TOKEN, { reservationCode: pnr, lastName });
  const [, middle] = String(data?.bookingToken).split('.');
  if (!middle) throw new Error('The token has no middle part');
  return toBase64(middle);
}

/** Opens a page of the airline that must know the booking, or says that it can't be had. */
export function useCodedPage(booking: BookingParams) {
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();

  return async function openCodedURL(url: PostBookingOption['url']) {
    if (!url?.dynamic) return;
    try {
      const code = await getPageCode(booking);
      if (navigation.isFocused()) await openUrl(url.dynamic(code, ''));
    } catch {
      // A server or a connection that is down has a screen of its own.
      const isTold = getServerError(getState()) || getNetworkError(getState());
      if (!isTold && navigation.isFocused()) navigation.navigate('ErrorScreen');
    }
  };
}
