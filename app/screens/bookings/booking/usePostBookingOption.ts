import { useNavigation } from '@react-navigation/native';
import { useDispatch, useStore } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { getRedirectURLMobile, openUrl } from '@/components/openUrl';
import { currencyTypes } from '@/config/currencies';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { encodePathPart } from '@/helpers/encodePathPart';
import { BookingOptions, PostBooking, type PostBookingOption } from '@/store/postbooking/booking/options';
import { getBookingPaymentCurrency } from '@/store/postbooking/booking/payments';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams } from '../routes';
import { useCodedPage } from './useCodedPage';

const track = (name: string, flow: string = FlowEvent.BOOKING) =>
  trackEventAnalytics(name, { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: flow });

type Flow = NonNullable<PostBookingOption['screen']> | 'ExchangeNavigator' | 'SeatsPurchaseNavigator';

/** Carries out an option of the booking: in the app, or on a page of the airline. */
export function usePostBookingOption(booking: BookingParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { flight_exchanges, seats_purchase } = useFeatures();
  const openCodedURL = useCodedPage(booking);

  /** Opens a flow of the app, which may find its booking in the store. */
  const openFlow = (name: Flow) => {
    dispatch(addParams(booking));
    if (name === 'CheckIn') navigation.navigate('CheckInTab');
    else navigation.navigate(name, booking);
  };

  /** Options with a way of their own; every other one opens the screen or the page that it names. */
  const ownWays: Partial<Record<string, (url: PostBookingOption['url']) => void | Promise<void>>> = {
    [BookingOptions.EXCHANGE]: (url) => {
      const isInApp = flight_exchanges && getBookingPaymentCurrency(getState()) === currencyTypes.ARS;
      track(isInApp ? NameEvent.EXCHANGE_START : NameEvent.EXCHANGE_REDIRECT, FlowEvent.EXCHANGES);
      return isInApp ? openFlow('ExchangeNavigator') : openCodedURL(url);
    },
    [BookingOptions.SEAT_SELECTION]: (url) =>
      seats_purchase ? openFlow('SeatsPurchaseNavigator') : openCodedURL(url),
  };

  return async ({ option, screen, url }: PostBookingOption) => {
    const event = PostBooking[option];
    if (event) track(event);

    const ownWay = ownWays[option];
    if (ownWay) {
      await ownWay(url);
    } else if (url) {
      const [code, lastName] = [booking.pnr, booking.lastName].map(encodePathPart) as [string, string];
      await openUrl(url.static ?? getRedirectURLMobile(url.dynamic(code, lastName)));
    } else if (screen) {
      openFlow(screen);
    }
  };
}
