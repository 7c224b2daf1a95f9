import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { getApi } from '@/api/client';
import { useFeatures } from '@/components/FeatureFlags';
import { getRedirectURLMobile, openUrl } from '@/components/openUrl';
import { currencyTypes } from '@/config/currencies';
import { endpoints } from '@/config/endpoints';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { encodePathPart } from '@/helpers/encodePathPart';
import { noop } from '@/helpers/noop';
import { toBase64 } from '@/helpers/toBase64';
import type { PostBookingOption } from '@/store/postbooking/booking/options';
import { getBookingPaymentCurrency } from '@/store/postbooking/booking/payments';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams } from '../routes';

export const BookingOptions = {
  SEAT_SELECTION: 'SEAT_SELECTION',
  EXCHANGE: 'EXCHANGE',
  CHECK_IN: 'CHECK_IN',
  REFUND: 'REFUND',
} as const;

/** The options whose press is reported. */
export const PostBooking: Partial<Record<string, string>> = {
  EXCHANGE: NameEvent.BOOKING_EXCHANGES,
  REFUND: NameEvent.BOOKING_REFUND_SERVICES,
  PASSENGER: NameEvent.BOOKING_SPECIAL_REQUESTS,
};

const track = (name: string, flow: string = FlowEvent.BOOKING) =>
  trackEventAnalytics(name, { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: flow });

/** What the airline's pages know the booking by: the middle of a token, encoded once more. */
async function getPageCode({ pnr, lastName }: BookingParams): Promise<string> {
  const api = await getApi();
  const { data } = await api.post(endpoints.BOOKING_TOKEN, { reservationCode: pnr, lastName });
  const [, middle] = String(data?.bookingToken).split('.');
  if (!middle) throw new Error('The token has no middle part');
  return toBase64(middle);
}

/** Carries out an option of the booking: in the app, or on a page of the airline. */
export function usePostBookingOption(booking: BookingParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { flight_exchanges, seats_purchase } = useFeatures();

  /** Nothing shows that the token is on its way: a second press must not open the page twice. */
  const isOpening = useRef(false);

  const openCodedURL = async (url: NonNullable<PostBookingOption['url']>) => {
    if (isOpening.current) return;
    isOpening.current = true;
    try {
      const code = await getPageCode(booking);
      if (url.dynamic && navigation.isFocused()) await openUrl(url.dynamic(code, ''));
    } finally {
      isOpening.current = false;
    }
  };

  return async ({ option, screen, url }: PostBookingOption) => {
    const event = PostBooking[option];
    if (event) track(event);

    const isExchange = option === BookingOptions.EXCHANGE;
    if (isExchange && flight_exchanges && getBookingPaymentCurrency(getState()) === currencyTypes.ARS) {
      dispatch(addParams(booking));
      track(NameEvent.EXCHANGE_START, FlowEvent.EXCHANGES);
      navigation.navigate('ExchangeNavigator', booking);
    } else if (option === BookingOptions.SEAT_SELECTION && seats_purchase) {
      dispatch(addParams(booking));
      navigation.navigate('SeatsPurchaseNavigator', booking);
    } else if (isExchange || option === BookingOptions.SEAT_SELECTION) {
      if (isExchange) track(NameEvent.EXCHANGE_REDIRECT, FlowEvent.EXCHANGES);
      if (url) openCodedURL(url).catch(noop);
    } else if (url) {
      const [code, lastName] = [booking.pnr, booking.lastName].map(encodePathPart) as [string, string];
      await openUrl(url.static ?? getRedirectURLMobile(url.dynamic?.(code, lastName)));
    } else if (screen === 'CheckIn') {
      dispatch(addParams(booking));
      navigation.navigate('CheckInTab');
    } else {
      navigation.navigate(screen as 'Ancillaries', booking);
    }
  };
}
