import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { AxiosError, AxiosResponse } from 'axios';
import { getApi } from '@/api/client';
import type { BookingResponse } from '@/api/types/booking';
import { endpoints } from '@/config/endpoints';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import type {
  BookingAnalyticsFlow,
  CheckinAnalyticsFlow,
  CheckoutAnalyticsFlow,
  ExchangesAnalyticsFlow,
  NotificationAnalyticsFlow,
} from '@/helpers/analytics/records';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { withQuery } from '@/helpers/withQuery';
import type { AppThunk, RootState } from './types';

/** The flights of the booking in use, such as "AEP-MDZ", and how many of its passengers check in. */
interface AnalyticsRoute {
  route: string;
  passengerCheckIn?: number;
}

/** What the events of each flow tell beside their own parameters. A record is always replaced whole. */
interface Flows {
  /** The record of a flow, or the booking that was loaded for one. */
  booking: BookingAnalyticsFlow | BookingResponse | null;
  checkout: CheckoutAnalyticsFlow | null;
  checkin: CheckinAnalyticsFlow | null;
  notification: NotificationAnalyticsFlow | null;
  exchanges: ExchangesAnalyticsFlow | null;
  purchaseSeats?: object | null;
}

interface AnalyticsState {
  data: { analytics: AnalyticsRoute | null; analyticsData: object; flow: Flows };
  /** What the server said when the booking could not be loaded. */
  error: unknown;
  isFetching: boolean;
}

const adding = <Data>(type: string) => createAction(type, (data: Data) => ({ payload: { data } }));

export const addAnalytic = adding<AnalyticsRoute>('ADD_ANALYTIC');
export const addAnalyticsData = adding<object>('ADD_ANALYTICS_DATA');
export const addAnalyticsBookingData = adding<Flows['booking']>('ADD_ANALYTICS_BOOKING_DATA');
export const addAnalyticsCheckoutData = adding<Flows['checkout']>('ADD_ANALYTICS_CHECKOUT_DATA');
export const addAnalyticsCheckinData = adding<Flows['checkin']>('ADD_ANALYTICS_CHECKIN_DATA');
export const addAnalyticsNotificationData = adding<Flows['notification']>('ADD_ANALYTICS_NOTIFICATION_DATA');
export const addAnalyticsExchangesData = adding<Flows['exchanges']>('ADD_ANALYTICS_EXCHANGES_DATA');
export const addAnalyticsPurchaseSeatsData = adding<object>('ADD_ANALYTICS_PURCHASE_SEATS_DATA');

/** Both names empty the booking's record alone. */
export const clearAnalyticsData = createAction('CLEAR_ANALYTICS_DATA');
export const clearAnalyticsBookingFlowData = createAction('CLEAR_ANALYTICS_BOOKING_FLOW_DATA');
export const clearAnalyticsCheckoutFlowData = createAction('CLEAR_ANALYTICS_CHECKOUT_FLOW_DATA');
export const clearAnalyticsCheckinFlowData = createAction('CLEAR_ANALYTICS_CHECKIN_FLOW_DATA');
export const clearAnalyticsExchangesFlowData = createAction('CLEAR_ANALYTICS_EXCHANGES_FLOW_DATA');
export const clearAnalyticsPurchaseSeatsFlowData = createAction('CLEAR_ANALYTICS_PURCHASE_SEATS_FLOW_DATA');
/** After a sign-out no event names the member any more. */
export const forgetAnalyticsMember = createAction('FORGET_ANALYTICS_MEMBER');

export const fetchBookingForAnalyticsStart = createAction('FETCH_BOOKING_FOR_ANALYTICS_START');
export const fetchBookingForAnalyticsSuccess = createAction<AxiosResponse<BookingResponse>>(
  'FETCH_BOOKING_FOR_ANALYTICS_SUCCESS',
);
export const fetchBookingForAnalyticsError = createAction(
  'FETCH_BOOKING_FOR_ANALYTICS_ERROR',
  (error: unknown) => ({ payload: { error } }),
);

const initial: AnalyticsState = {
  data: {
    analytics: null,
    analyticsData: {},
    flow: { booking: null, checkout: null, checkin: null, notification: null, exchanges: null },
  },
  error: null,
  isFetching: false,
};

const withData = (state: AnalyticsState, data: Partial<AnalyticsState['data']>): AnalyticsState => ({
  data: { ...state.data, ...data },
  error: null,
  isFetching: false,
});
const withFlow = (state: AnalyticsState, flow: Partial<Flows>) =>
  withData(state, { flow: { ...state.data.flow, ...flow } });

export const analytics = createReducer(initial, (builder) =>
  builder
    .addCase(addAnalytic, (state, { payload }) => withData(state, { analytics: payload.data }))
    .addCase(addAnalyticsData, (state, { payload }) => withData(state, { analyticsData: payload.data }))
    .addCase(addAnalyticsBookingData, (state, { payload }) => withFlow(state, { booking: payload.data }))
    .addCase(addAnalyticsCheckoutData, (state, { payload }) => withFlow(state, { checkout: payload.data }))
    .addCase(addAnalyticsCheckinData, (state, { payload }) => withFlow(state, { checkin: payload.data }))
    .addCase(addAnalyticsNotificationData, (state, { payload }) =>
      withFlow(state, { notification: payload.data }),
    )
    .addCase(addAnalyticsExchangesData, (state, { payload }) => withFlow(state, { exchanges: payload.data }))
    .addCase(addAnalyticsPurchaseSeatsData, (state, { payload }) =>
      withFlow(state, { purchaseSeats: payload.data }),
    )
    .addCase(clearAnalyticsData, (state) => withFlow(state, { booking: null }))
    .addCase(clearAnalyticsBookingFlowData, (state) => withFlow(state, { booking: null }))
    .addCase(clearAnalyticsCheckoutFlowData, (state) => withFlow(state, { checkout: null }))
    .addCase(clearAnalyticsCheckinFlowData, (state) => withFlow(state, { checkin: null }))
    .addCase(clearAnalyticsExchangesFlowData, (state) => withFlow(state, { exchanges: null }))
    .addCase(clearAnalyticsPurchaseSeatsFlowData, (state) => withFlow(state, { purchaseSeats: null }))
    .addCase(forgetAnalyticsMember, (state) => {
      const told = Object.entries(state.data.flow).filter(
        ([, record]) => record && 'loyaltyMember' in record,
      );
      return withFlow(
        state,
        Object.fromEntries(told.map(([name, record]) => [name, { ...record, loyaltyMember: null }])),
      );
    })
    .addCase(fetchBookingForAnalyticsStart, (state) => ({
      ...withFlow(state, { booking: null }),
      isFetching: true,
    }))
    .addCase(fetchBookingForAnalyticsSuccess, (state, { payload }) =>
      withFlow(state, { booking: payload.data }),
    )
    .addCase(fetchBookingForAnalyticsError, (state, { payload }) => ({
      ...state,
      error: payload.error,
      isFetching: false,
    })),
);

type BookingForAnalytics = { success: true; data: BookingResponse } | { success: false; error: unknown };

/** Loads the booking that a check-in is about. Without it the check-in's events say less, and go out all the same. */
export const fetchBookingForAnalytics =
  (reservationCode: string, lastName: string): AppThunk<Promise<BookingForAnalytics>> =>
  async (dispatch) => {
    dispatch(fetchBookingForAnalyticsStart());
    try {
      const api = await getApi();
      const response = await api.get<BookingResponse>(
        withQuery(endpoints.BOOKING, { reservationCode, lastName }),
        { isQuiet: true },
      );
      dispatch(fetchBookingForAnalyticsSuccess(response));
      return { success: true, data: response.data };
    } catch (failure) {
      const answer = (failure as AxiosError).response?.data;
      dispatch(fetchBookingForAnalyticsError(answer ?? null));
      return { success: false, error: answer ?? failure };
    }
  };

const slice = (state: RootState) => state.analytics;
const flows = createSelector(slice, ({ data }) => data.flow);
export const getAnalyticsData = createSelector(slice, ({ data }) => data.analytics);
export const isFetchingAnalytics = createSelector(slice, ({ isFetching }) => isFetching);
export const getAnalyticsBookingFlow = createSelector(flows, ({ booking }) => booking);
export const getAnalyticsCheckinFlow = createSelector(flows, ({ checkin }) => checkin);
export const getAnalyticsCheckoutFlow = createSelector(flows, ({ checkout }) => checkout);
export const getAnalyticsExchangesFlow = createSelector(flows, ({ exchanges }) => exchanges);
export const getAnalyticsPurchaseSeatsFlow = createSelector(flows, ({ purchaseSeats }) => purchaseSeats);

/** Remembers where a purchase began. */
export const addCheckoutOrigin =
  (origin: string): AppThunk<CheckoutAnalyticsFlow> =>
  (dispatch, getState) => {
    const record = { ...getAnalyticsCheckoutFlow(getState()), origin };
    dispatch(addAnalyticsCheckoutData(record));
    return record;
  };

/** The traveller goes to the search box. */
export const trackSearchBox =
  (origin: string): AppThunk =>
  (dispatch) => {
    trackEventAnalytics(
      NameEvent.SEARCH_BOX,
      { type: TypeEvent.UI_INTERACTION, flow: FlowEvent.BUY },
      dispatch(addCheckoutOrigin(origin)),
    );
  };
