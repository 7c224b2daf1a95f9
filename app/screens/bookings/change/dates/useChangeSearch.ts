import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { getApi } from '@/api/client';
import { getTokenValue } from '@/api/token';
import { endpoints } from '@/config/endpoints';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { addAnalyticsExchangesData, getAnalyticsExchangesFlow } from '@/store/analytics';
import {
  getBookingLegs,
  getBookingMetadata,
  getBookingPassengersDataList,
} from '@/store/postbooking/booking/selectors';
import type { BookingParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import type { ExchangeSearch } from '@/store/shopping/searchQueries';
import { fetchExchangeFlightSearchResults } from '@/store/shopping/searchResults';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import type { SelectedDates } from '../routes';
import { getFlightsSearchData } from './flightsSearchData';

/** Opens a session for the booking: all that follows in a change is about it. */
async function getBookingToken({ pnr, lastName }: BookingParams): Promise<string> {
  const api = await getApi();
  const { data } = await api.post(endpoints.BOOKING_TOKEN, { reservationCode: pnr, lastName });
  if (typeof data?.bookingToken !== 'string') throw new Error('The booking has no session');
  return data.bookingToken;
}

const trackSearch =
  ({ from, to, departureDate, returnDate }: ExchangeSearch): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const metadata = getBookingMetadata(state);
    const record = {
      ...getAnalyticsExchangesFlow(state),
      flow: FlowEvent.EXCHANGES,
      newOutboundDate: departureDate ?? null,
      newInboundDate: returnDate ?? null,
      flightOrigin: from || null,
      fligthDestination: to || null,
      category: metadata?.cabinClass ?? null,
      flightData: metadata,
      legsData: getBookingLegs(state),
      totalPassengers: getBookingPassengersDataList(state)?.length ?? null,
    };
    dispatch(addAnalyticsExchangesData(record));
    trackEventAnalytics(
      NameEvent.EXCHANGE_SELECT_NEW_DATE,
      { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: FlowEvent.EXCHANGES },
      record,
    );
  };

/** Looks for flights on the new days, and goes on to where they are shown. */
export function useChangeSearch(booking?: BookingParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [isOpening, setOpening] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const searchExchangeOffers = async (dates: SelectedDates) => {
    setFailed(false);
    setOpening(true);
    const token = booking && (await getBookingToken(booking).catch(() => null));
    setOpening(false);
    if (!token) {
      setFailed(true);
      return;
    }
    if (!navigation.isFocused()) return;
    const flightsSearchData = getFlightsSearchData(getBookingMetadata(getState()), dates);
    dispatch(fetchExchangeFlightSearchResults(flightsSearchData, getTokenValue(getState()), token));
    dispatch(trackSearch(flightsSearchData));
    navigation.navigate('FlightResults', { flightsSearchData });
  };

  return { isOpening, hasFailed, searchExchangeOffers };
}
