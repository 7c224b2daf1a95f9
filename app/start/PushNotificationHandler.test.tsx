import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import type { PushNotificationPayload } from '@/api/types/device';
import { renderInTest, settle } from '@/components/renderInTest';
import { homePage } from '@/config/webLinks';
import * as browser from '@/platform/browser';
import { type NotificationEvent, notifications } from '@/platform/notifications';
import { type PushMessage, push } from '@/platform/push';
import { fetchUploadTokenFirebase, getCodeFirebase } from '@/store/postbooking/device';
import { getPushNotificationUnreadNumber, pushNotificationData } from '@/store/postbooking/inbox';
import { startInTest } from '@/store/startInTest';
import { PushNotificationHandler } from './PushNotificationHandler';

const { store } = startInTest();

const navRef = { isReady: () => true, getState: () => undefined, navigate: jest.fn() };
const openAddress = jest.spyOn(browser, 'openAddress').mockResolvedValue(true);

const messageOf = (data: PushNotificationPayload, sentTime = 1): PushMessage => ({
  sentTime,
  data: { ...data },
  notification: {
    id: 'n',
    title: '¡Bienvenido a bordo!',
    body: 'Acá vas a encontrar las novedades de tus viajes.',
  },
});

async function openOn(os: 'android' | 'ios') {
  jest.replaceProperty(Platform, 'OS', os);
  renderInTest(<PushNotificationHandler navRef={navRef as never}>{null}</PushNotificationHandler>, store);
  await settle();
}

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.clearAllMocks();
});

test('a message that launched the app leads to its search, once', async () => {
  const data = { notificationType: 'SEARCH_FLIGHT', pushNotificationId: 'p' } as const;
  jest.spyOn(push, 'getLaunchMessage').mockResolvedValue(messageOf(data, 1234));
  await openOn('android');
  expect(navRef.navigate).toHaveBeenCalledWith('SearchFlights', { dataFromNotification: data });
  expect(await AsyncStorage.getItem('@tovi/lastNotificationTime')).toBe('1234');

  await openOn('android');
  expect(navRef.navigate).toHaveBeenCalledTimes(1);
});

test('an opened message is marked as read, and the inbox shows it', async () => {
  await store.dispatch(fetchUploadTokenFirebase('phone'));
  const code = getCodeFirebase(store.getState()) ?? '';
  await AsyncStorage.setItem('@tovi/deviceId', code);
  await store.dispatch(pushNotificationData(code));
  const unread = getPushNotificationUnreadNumber(store.getState());
  jest.spyOn(push, 'getLaunchMessage').mockResolvedValue(messageOf({ notificationType: 'GENERAL' }, 5));
  await openOn('android');
  expect(getPushNotificationUnreadNumber(store.getState())).toBe(unread - 1);
  expect(navRef.navigate).not.toHaveBeenCalled();
});

test('on an iPhone only a pressed notification leads anywhere', async () => {
  const listen = jest.spyOn(notifications, 'onForegroundEvent');
  await openOn('ios');
  const hear = listen.mock.calls[0]?.[0] as (event: NotificationEvent) => void;
  const notification = { id: 'n', data: { notificationType: 'LINK_WEB' } };
  hear({ pressed: false, notification });
  expect(openAddress).not.toHaveBeenCalled();
  hear({ pressed: true, notification });
  expect(openAddress).toHaveBeenCalledWith(homePage);
});
