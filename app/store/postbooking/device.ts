import { createSelector } from '@reduxjs/toolkit';
import type { ClosestAirports, DeviceRegistrationResponse } from '@/api/types/device';
import type { ServerError } from '@/api/types/errors';
import type { LoyaltyMemberResponse } from '@/api/types/loyalty';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { type Answer, answerOfFailure } from '../answer';
import { failedBody, type Outcome, requestSlice } from '../requestSlice';
import type { AppThunk, RootState } from '../types';

type Code = string | null;

/** The airline's record of this phone, made from its push token. */
export const registration = requestSlice<
  DeviceRegistrationResponse,
  DeviceRegistrationResponse,
  Answer<unknown> | null
>('FETCH_UPLOAD_TOKEN_FIREBASE', { error: answerOfFailure });

export const {
  start: fetchUploadTokenFirebaseStart,
  success: fetchUploadTokenFirebaseSuccess,
  error: fetchUploadTokenFirebaseError,
} = registration;

export const fetchUploadTokenFirebase = (fcmToken: string) =>
  registration.request((api) => api.post(endpoints.UPLOAD_TOKEN_FIREBASE, { fcmToken }));

const mobile = (code: string) => endpoints.NOTIFICATION_ACTIVE(encodePathPart(code));

// A phone without a code has no record to change, and the address of "no phone" is everybody's.
const forDevice =
  (
    code: Code,
    action: (code: string) => AppThunk<Promise<Outcome<unknown>>>,
  ): AppThunk<Promise<Outcome<unknown> | undefined>> =>
  async (dispatch) =>
    code ? dispatch(action(code)) : undefined;

/** Whether this phone wants messages. Gives no outcome where the airline doesn't know the phone. */
export const activation = requestSlice<unknown, unknown, ServerError | null>('FETCH_NOTIFICATION_ACTIVE', {
  error: failedBody,
});

export const {
  start: fetchNotificationActiveStart,
  success: fetchNotificationActiveSuccess,
  error: fetchNotificationActiveError,
} = activation;

export const fetchNotificationActivePut = (deviceCode: Code, notificationActive: boolean) =>
  forDevice(deviceCode, (code) => activation.request((api) => api.put(mobile(code), { notificationActive })));

export const profileFormatter = (member: LoyaltyMemberResponse) => ({
  firstName: member.firstName,
  lastName: member.lastName,
  membershipCode: member.membershipCode,
  latitude: member.latitude,
  longitude: member.longitude,
  milesAmount: member.points,
  category: member.tier,
  birthDate: member.birthDate,
  active: member.status === 'ACTIVE',
  address: member.contactInformation?.address,
});

/** Tells the airline which member uses this phone. */
export const profile = requestSlice<unknown, unknown, ServerError | null>('SEND_USER_INFO', {
  error: failedBody,
});

export const { start: sendUserInfoStart, success: sendUserInfoSuccess, error: sendUserInfoError } = profile;

export const sendUserInfoData = (deviceCode: Code, member: LoyaltyMemberResponse) =>
  forDevice(deviceCode, (code) =>
    profile.request((api) => api.put(mobile(code), { profile: profileFormatter(member) })),
  );

export const keepAlive = requestSlice<unknown, unknown, ServerError | null>('PUSH_NOTIFICATION_KEEP_ALIVE', {
  error: failedBody,
});

export const {
  start: pushNotificationKeepAliveStart,
  success: pushNotificationKeepAliveSuccess,
  error: pushNotificationKeepAliveError,
} = keepAlive;

export const pushNotificationKeepAlive = (deviceCode: Code, fcmToken: string | null) =>
  forDevice(deviceCode, (code) =>
    keepAlive.request((api) =>
      api.put(endpoints.PUSH_NOTIFICATIONS_KEEP_ALIVE(encodePathPart(code)), { fcmToken }),
    ),
  );

/** The airports around the traveller, for the offers from there. */
export const position = requestSlice<ClosestAirports, ClosestAirports, Answer<unknown> | null>(
  'SEND_GEOLOCATION',
  { error: answerOfFailure },
);

export const {
  start: sendGeolocationStart,
  success: sendGeolocationSuccess,
  error: sendGeolocationError,
} = position;

export const sendGeolocation = (latitude: number, longitude: number) =>
  position.request((api) => api.post(endpoints.CLOSEST_AIRPORTS, { latitude, longitude }));

const noResources: unknown[] = [];
const registered = (state: RootState) => state.uploadTokenFirebase;
export const getUploadTokenFirebaseData = createSelector(registered, ({ data }) => data);
export const getCodeFirebase = createSelector(registered, ({ data }) => data?.code);
export const getUploadTokenFirebase = createSelector(
  registered,
  ({ data }) => data?.resources ?? noResources,
);
export const isFetchingUploadTokenFirebase = createSelector(registered, ({ isFetching }) => isFetching);

const alive = (state: RootState) => state.pushNotificationKeepAlive;
export const isFetchingPushNotificationKeepAlive = createSelector(alive, ({ isFetching }) => isFetching);
export const getPushNotificationKeepAliveData = createSelector(alive, ({ data }) => data);
export const getPushNotificationKeepAliveError = createSelector(alive, ({ error }) => error);
export const getPushNotificationKeepAliveDescriptionError = createSelector(alive, ({ error }) =>
  Array.isArray(error?.description) ? error.description[0] : undefined,
);

const located = (state: RootState) => state.geolocation;
export const isFetchingGeolocation = createSelector(located, ({ isFetching }) => isFetching);
export const getGeolocationData = createSelector(located, ({ data }) => data);
export const getGeolocationError = createSelector(located, ({ error }) => error);
/** The city of the closest airport, as a list of one; false where none is known. */
export const getGeolocationCode = createSelector(located, ({ data }) => {
  const first = data?.totalElements ? data.resources?.[0] : undefined;
  return first?.city?.iataCode ? [first.city.iataCode] : false;
});
export const notFoundedClosestAirport = createSelector(located, ({ data }) => !data?.totalElements);
