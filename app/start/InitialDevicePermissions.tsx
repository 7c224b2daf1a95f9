import { type ReactNode, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clientReady } from '@/api/client';
import { getTokenValue } from '@/api/token';
import { useFeatures } from '@/components/FeatureFlags';
import { NameEvent } from '@/helpers/analytics/events';
import { getToken, subscribeToMainTopics } from '@/helpers/notificationPermission';
import { getPosition, type Position, requestLocationPermission } from '@/platform/location';
import { getItem, setItem } from '@/platform/storage';
import {
  fetchUploadTokenFirebase,
  getPushNotificationKeepAliveDescriptionError,
  pushNotificationKeepAlive,
  sendGeolocation,
} from '@/store/postbooking/device';
import type { AppDispatch } from '@/store/types';

export const KeepAliveErrors = { deviceNotFound: 'service.device.entity.not-found' } as const;

const lastOpened = '@tovi/lastOpened';
const fiveDays = 5 * 86_400_000;
const startDelay = 3_000;

const rememberOpening = () => setItem(lastOpened, JSON.stringify(new Date()));

/** Tells the airline that the phone is still in use, after more than five days without a start. */
export async function checkLastOpened(deviceCode: string, dispatch: AppDispatch): Promise<void> {
  const stored = (await getItem(lastOpened)) ?? '';
  const now = Date.now();
  const token = await getItem('@tovi/token');
  // No date where there is none, or none that can be read.
  const last = Date.parse(stored.replaceAll('"', ''));
  if (!(now - last <= fiveDays)) dispatch(pushNotificationKeepAlive(deviceCode, token));
  await rememberOpening();
}

const afterStart = (work: () => unknown) =>
  setTimeout(async () => {
    await clientReady;
    await work();
  }, startDelay);

async function requestNotificationPermission(dispatch: AppDispatch) {
  const deviceCode = await getItem('@tovi/deviceId');
  if (deviceCode) {
    afterStart(() => checkLastOpened(deviceCode, dispatch).catch(() => {}));
    return;
  }
  const token = await getToken();
  if (!token) return;
  await rememberOpening();
  subscribeToMainTopics();
  afterStart(() => dispatch(fetchUploadTokenFirebase(token)));
}

/** Registers a new phone for messages, keeps a known one alive, and finds out where it is for the offers. */
export function InitialDevicePermissions({ children }: { children: ReactNode }) {
  const { geolocated_offers: geolocated } = useFeatures();
  const dispatch = useDispatch<AppDispatch>();
  const token = useSelector(getTokenValue);
  const keepAliveError = useSelector(getPushNotificationKeepAliveDescriptionError);
  const [position, setPosition] = useState<Position>();

  useEffect(() => {
    const requestPermissions = async () => {
      await requestNotificationPermission(dispatch).catch(() => {});
      if (geolocated && (await requestLocationPermission())) setPosition(await getPosition());
    };
    requestPermissions().catch(() => {
      // Without a position the offers leave from the default city.
    });
  }, [geolocated, dispatch]);

  useEffect(() => {
    if (!geolocated || !token || !position) return;
    // The first token comes a moment before the client.
    clientReady.then(() => dispatch(sendGeolocation(position.latitude, position.longitude)));
  }, [geolocated, token, position, dispatch]);

  useEffect(() => {
    if (keepAliveError !== KeepAliveErrors.deviceNotFound) return;
    getItem('@tovi/permissionNotificationStatus').then(
      (status) => {
        if (status !== NameEvent.NOTIFICATION_PERMISSION_DISABLED) subscribeToMainTopics();
      },
      () => {},
    );
  }, [keepAliveError]);

  return children;
}
