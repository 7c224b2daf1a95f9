import { createAction, createReducer } from '@reduxjs/toolkit';
import { getApi } from '@/api/client';
import type { CitySuggestion, PassengerCounts } from '@/api/types/catalogs';
import type { PushNotificationPayload, PushNotificationType } from '@/api/types/device';
import { cabinClasses } from '@/config/cabinClasses';
import { endpoints } from '@/config/endpoints';
import type { FlightType } from '@/config/flightTypes';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { withQuery } from '@/helpers/withQuery';
import {
  selectFlightType,
  setFilters,
  setSelectedCabin,
  setSelectedPassengers,
} from '../shopping/searchFilters';
import type { AppThunk, RootState } from '../types';

interface DeeplinkState {
  error: null;
  isFetching: boolean;
  /** A search that came with a message waits for the search box to run it. */
  searchingPushPromotion: boolean;
  pushNotificationId: string | null;
  notificationType: PushNotificationType | null;
}

export const sendNotificationDataStart = createAction('SEND_NOTIFICATION_DATA_START');
export const sendNotificationDataSuccess = createAction(
  'SEND_NOTIFICATION_DATA_SUCCESS',
  (id?: string, type?: PushNotificationType) => ({ payload: { id, type } }),
);
export const sendNotificationDataError = createAction('SEND_NOTIFICATION_DATA_ERROR', (error: unknown) => ({
  payload: { error },
}));
export const searchingPushPromotion = createAction('SEARCHING_PUSH_PROMOTION', (value: boolean) => ({
  payload: { value },
}));
export const clearPushNotificationId = createAction('CLEAR_PUSH_NOTIFICATION_ID');

const initial: DeeplinkState = {
  error: null,
  isFetching: false,
  searchingPushPromotion: false,
  pushNotificationId: null,
  notificationType: null,
};

/** The message that brought the traveller to the present search. */
export const deeplink = createReducer(initial, (builder) =>
  builder
    .addCase(sendNotificationDataStart, (state) => ({ ...state, isFetching: true }))
    .addCase(sendNotificationDataSuccess, (_, { payload }) => ({
      ...initial,
      searchingPushPromotion: true,
      pushNotificationId: payload.id ?? null,
      notificationType: payload.type ?? null,
    }))
    .addCase(sendNotificationDataError, () => initial)
    .addCase(searchingPushPromotion, (state, { payload }) => ({
      ...state,
      searchingPushPromotion: payload.value,
    }))
    .addCase(clearPushNotificationId, (state) => ({
      ...state,
      pushNotificationId: null,
      notificationType: null,
    })),
);

interface MessageLeg {
  from: string;
  to: string;
  departure: string;
}

const read = <Value>(value: unknown): Value =>
  typeof value === 'boolean' ? (value as Value) : JSON.parse(value as string);

/** The places are looked up one after the other; a code that no place has leaves its end open. */
async function findCity(code: string): Promise<CitySuggestion | null> {
  const api = await getApi();
  const { data } = await api.get<CitySuggestion[]>(withQuery(endpoints.SUGGESTIONS, { term: code }));
  return data.find(({ cityCode }) => cityCode === code) ?? null;
}

/** Fills the search box with the search that a push message carries. */
export const sendNotificationData =
  (message?: PushNotificationPayload): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(sendNotificationDataStart());
    try {
      if (!message) throw new Error('There is no message to read a search from');
      const flexDates = read<boolean>(message.flexDates);
      const awardBooking = read<boolean>(message.awardBooking);
      const [outbound, inbound] = read<MessageLeg[]>(message.legs);
      const passengers = message.passengers && (read<PassengerCounts | null>(message.passengers) ?? {});
      if (!outbound) throw new Error('The message names no flight');

      const from = await findCity(outbound.from);
      const to = await findCity(outbound.to);
      const leg = { from, to, departure: outbound.departure, arrival: inbound?.departure ?? '' };

      dispatch(selectFlightType(message.flightType as FlightType));
      dispatch(setSelectedCabin(cabinClasses[message.cabinClassType as keyof typeof cabinClasses].value));
      dispatch(setFilters(flexDates, awardBooking, [leg]));
      if (passengers) {
        const { ADT, CHD, INF } = passengers as PassengerCounts;
        dispatch(setSelectedPassengers(ADT, CHD, INF));
      }
      const id = message.pushNotificationId || message.id;
      dispatch(sendNotificationDataSuccess(id, message.notificationType));
    } catch (failure) {
      dispatch(sendNotificationDataError(failure));
    }
  };

export const isFetchingDeeplink = (state: RootState) => state.deeplink.isFetching;
export const getDeeplinkError = (state: RootState) => state.deeplink.error;
export const isSearchingPushPromotion = (state: RootState) => state.deeplink.searchingPushPromotion;
export const getPushNotificationId = (state: RootState) => state.deeplink.pushNotificationId;
export const getNotificationType = (state: RootState) => state.deeplink.notificationType;

/** Tells of a step in a search or a purchase that began with a push message. */
export function trackPushMessage(event: string, { deeplink }: RootState, record?: object) {
  const { pushNotificationId: id, notificationType: type } = deeplink;
  if (!id) return;
  const parameters = { push_notification_id: type === 'SEARCH_FLIGHT' && id, notification_type: type };
  trackEventAnalytics(event, parameters, record);
}
