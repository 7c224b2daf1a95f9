import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { getApi } from '@/api/client';
import { openUrl } from '@/components/openUrl';
import { endpoints } from '@/config/endpoints';
import { noop } from '@/helpers/noop';
import { toBase64 } from '@/helpers/toBase64';
import type { PostBookingOption } from '@/store/postbooking/booking/options';
import type { BookingParams } from '../routes';

/** What the airline's pages know the booking by: the middle of a token, encoded once more. */
async function getPageCode({ pnr, lastName }: BookingParams): Promise<string> {
  const api = await getApi();
  const { data } = await api.post(endpoints.BOOKING_TOKEN, { reservationCode: pnr, lastName });
  const [, middle] = String(data?.bookingToken).split('.');
  if (!middle) throw new Error('The token has no middle part');
  return toBase64(middle);
}

/** Opens a page of the airline that must know the booking. Nobody waits for it, and a failure is not told. */
export function useCodedPage(booking: BookingParams) {
  const navigation = useNavigation();

  /** Nothing shows that the token is on its way: a second press must not open the page twice. */
  const isOpening = useRef(false);

  return function openCodedURL(url: PostBookingOption['url']) {
    if (!url?.dynamic || isOpening.current) return;
    isOpening.current = true;
    getPageCode(booking)
      .then((code) => navigation.isFocused() && openUrl(url.dynamic(code, '')))
      .catch(noop)
      .finally(() => {
        isOpening.current = false;
      });
  };
}
