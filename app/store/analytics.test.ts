import axios, { AxiosError, type AxiosResponse } from 'axios';
import { getApi } from '@/api/client';
import {
  addAnalyticsCheckinData,
  addAnalyticsCheckoutData,
  clearAnalyticsData,
  fetchBookingForAnalytics,
  fetchBookingForAnalyticsStart,
  getAnalyticsBookingFlow,
  getAnalyticsCheckinFlow,
  getAnalyticsCheckoutFlow,
  getAnalyticsPurchaseSeatsFlow,
  isFetchingAnalytics,
} from './analytics';
import { createStore } from './index';

const { store } = createStore();
const state = () => store.getState();

const booking = { bookingMetadata: { market: 'REGIONAL' } };

beforeAll(async () => {
  axios.defaults.adapter = async (config) => {
    const found =
      config.url === '/v2/booking/reservations?reservationCode=ABC123&lastName=Pe%C3%B1a%20%26%20C%C3%ADa';
    const response = {
      config,
      status: found ? 200 : 404,
      data: found ? booking : 'NOT_FOUND',
    } as AxiosResponse;
    if (found) return response;
    throw new AxiosError('404', undefined, config, undefined, response);
  };
  await getApi(store);
});

test('clearing takes the booking alone', () => {
  expect(getAnalyticsPurchaseSeatsFlow(state())).toBeFalsy();
  store.dispatch(addAnalyticsCheckoutData({ origin: 'home' }));
  store.dispatch(addAnalyticsCheckinData({ passengersSelected: 2 }));
  store.dispatch(clearAnalyticsData());
  expect(getAnalyticsCheckoutFlow(state())).toEqual({ origin: 'home' });
  expect(getAnalyticsCheckinFlow(state())).toEqual({ passengersSelected: 2 });
  expect(getAnalyticsBookingFlow(state())).toBeNull();
});

test('a record that is added ends the waiting for a booking', () => {
  store.dispatch(fetchBookingForAnalyticsStart());
  expect(isFetchingAnalytics(state())).toBe(true);
  store.dispatch(addAnalyticsCheckoutData({ origin: 'header' }));
  expect(isFetchingAnalytics(state())).toBe(false);
});

test('a booking is loaded, and one that is not there leaves what the server said', async () => {
  const found = await store.dispatch(fetchBookingForAnalytics('ABC123', 'Peña & Cía'));
  expect(found).toEqual({ success: true, data: booking });
  expect(getAnalyticsBookingFlow(state())).toEqual(booking);

  const missing = await store.dispatch(fetchBookingForAnalytics('ABC123', 'Otra'));
  expect(missing).toEqual({ success: false, error: 'NOT_FOUND' });
  expect(getAnalyticsBookingFlow(state())).toBeNull();
  expect(state().analytics).toMatchObject({ error: 'NOT_FOUND', isFetching: false });
});
