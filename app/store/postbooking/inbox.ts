import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { AxiosError, AxiosResponse } from 'axios';
import { getApi } from '@/api/client';
import type { InboxNotification, InboxPage, PushNotificationPayload } from '@/api/types/device';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { type Answer, answerOfFailure } from '../answer';
import { requestSlice } from '../requestSlice';
import type { AppThunk, RootState } from '../types';

export const pushNotificationTypes = {
  GENERAL: 'GENERAL',
  SEARCH_FLIGHT: 'SEARCH_FLIGHT',
  UNFINISHED_SHOPPING: 'UNFINISHED_SHOPPING',
  LINK_WEB: 'LINK_WEB',
} as const;

/** A push message that the traveller opened, with the title and text as the phone showed them. */
export interface OpenedMessage {
  data: PushNotificationPayload;
  title?: string;
  body?: string;
}

export const inbox = requestSlice<InboxPage, InboxPage, Answer<unknown> | null>('PUSH_NOTIFICATION', {
  error: answerOfFailure,
});
export const {
  start: pushNotificationStart,
  success: pushNotificationSuccess,
  error: pushNotificationError,
} = inbox;

/** Loads the messages of this device. Without a device code the airline is asked all the same, and refuses. */
export const pushNotificationData =
  (deviceCode: string | null): AppThunk<Promise<{ success: boolean; data?: InboxPage }>> =>
  async (dispatch) => {
    const { response, failure } = await dispatch(
      inbox.request((api) => api.get(endpoints.PUSH_NOTIFICATIONS(encodePathPart(String(deviceCode))))),
    );
    // A phone that the airline has forgotten has no messages.
    return response ? { success: true, data: response.data } : { success: failure.response?.status === 404 };
  };

export const deletion = requestSlice<unknown, unknown, Answer<unknown> | null>('DELETE_NOTIFICATION', {
  error: answerOfFailure,
});
export const {
  start: deleteNotificationStart,
  success: deleteNotificationSuccess,
  error: deleteNotificationError,
} = deletion;

export const deleteNotification =
  (id: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      deletion.request((api) => api.delete(endpoints.PUSH_NOTIFICATIONS_DELETE(encodePathPart(id)))),
    );
  };

export const pushNotificationReadStart = createAction('PUSH_NOTIFICATION_READ_START');
export const pushNotificationReadSuccess = createAction<AxiosResponse>('PUSH_NOTIFICATION_READ_SUCCESS');
export const pushNotificationReadError = createAction<{ error: Answer<unknown> | null }>(
  'PUSH_NOTIFICATION_READ__ERROR',
);

/** Nothing waits for this: the next load of the inbox shows what came of it. */
export const pushNotificationReadData =
  (id: string, deviceCode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(pushNotificationReadStart());
    try {
      const api = await getApi();
      const path = endpoints.PUSH_NOTIFICATIONS_READ(encodePathPart(id));
      dispatch(pushNotificationReadSuccess(await api.put(path, { deviceCode, notificationRead: true })));
    } catch (failure) {
      dispatch(pushNotificationReadError({ error: answerOfFailure(failure as AxiosError) }));
    }
  };

/** The entry that came with an opened message: the last one that fits and is not read yet. */
export function findUnreadNewNotification(
  { data, title, body }: OpenedMessage,
  entries: readonly InboxNotification[],
): InboxNotification | undefined {
  const type = data.notificationType;
  const fits = (entry: InboxNotification) => {
    if (entry.notificationType !== type || entry.isRead === true) return false;
    if (type === 'GENERAL') return entry.title === title && entry.message === body;
    return type !== 'LINK_WEB' && entry.name === data.pushNotificationId;
  };
  return entries.findLast(fits);
}

interface OpenedState {
  error?: unknown;
  isFetching: boolean;
}

export const pushNotificationOpenedStart = createAction('PUSH_NOTIFICATION_OPENED_START');
export const pushNotificationOpenedSuccess = createAction('PUSH_NOTIFICATION_OPENED_SUCCESS');
export const pushNotificationOpenedError = createAction<{ error: unknown }>('PUSH_NOTIFICATION_OPENED_ERROR');

export const opened = createReducer<OpenedState>({ error: null, isFetching: false }, (builder) =>
  builder
    .addCase(pushNotificationOpenedStart, () => ({ error: null, isFetching: true }))
    .addCase(pushNotificationOpenedSuccess, () => ({ isFetching: false }))
    .addCase(pushNotificationOpenedError, (_, { payload }) => ({ isFetching: false, error: payload.error })),
);

/** Marks the entry of an opened message as read. */
export const pushNotificationOpened =
  (message: OpenedMessage, entries: readonly InboxNotification[]): AppThunk<Promise<{ success: boolean }>> =>
  async (dispatch) => {
    dispatch(pushNotificationOpenedStart());
    try {
      const entry = findUnreadNewNotification(message, entries);
      if (entry) dispatch(pushNotificationReadData(entry.id, entry.deviceCode));
      dispatch(pushNotificationOpenedSuccess());
      return { success: true };
    } catch (error) {
      dispatch(pushNotificationOpenedError({ error }));
      return { success: false };
    }
  };

const slice = (state: RootState) => state.pushNotificationData;
export const isFetchingPushNotification = createSelector(slice, ({ isFetching }) => isFetching);
export const getPushNotificationData = createSelector(slice, ({ data }) => data);
export const getPushNotificationDataResources = createSelector(slice, ({ data }) => data?.resources);
export const getPushNotificationTotalElements = createSelector(slice, ({ data }) => data?.totalElements ?? 0);
export const getPushNotificationUnreadNumber = createSelector(
  getPushNotificationDataResources,
  (entries) => entries?.filter(({ isRead }) => isRead === false).length ?? 0,
);
