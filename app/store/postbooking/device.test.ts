import { startInTest } from '../startInTest';
import {
  fetchUploadTokenFirebase,
  getCodeFirebase,
  getPushNotificationKeepAliveDescriptionError,
  profileFormatter,
  pushNotificationKeepAlive,
  sendUserInfoData,
} from './device';
import {
  deleteNotification,
  findUnreadNewNotification,
  getPushNotificationTotalElements,
  getPushNotificationUnreadNumber,
  pushNotificationData,
  pushNotificationOpened,
} from './inbox';

const { store } = startInTest();

test('a new phone registers, reads its messages and throws one away', async () => {
  await store.dispatch(fetchUploadTokenFirebase('push-token'));
  const code = getCodeFirebase(store.getState()) ?? null;

  const { data } = await store.dispatch(pushNotificationData(code));
  const entries = data?.resources ?? [];
  const promotion = entries.find(({ notificationType }) => notificationType === 'SEARCH_FLIGHT');
  const message = {
    data: { notificationType: 'SEARCH_FLIGHT', pushNotificationId: promotion?.name },
  } as const;
  const unread = getPushNotificationUnreadNumber(store.getState());

  expect(await store.dispatch(pushNotificationOpened(message, entries))).toEqual({ success: true });
  await store.dispatch(deleteNotification(entries[0]?.id ?? ''));
  await store.dispatch(pushNotificationData(code));
  expect(getPushNotificationTotalElements(store.getState())).toBe(entries.length - 1);
  expect(getPushNotificationUnreadNumber(store.getState())).toBe(unread - 2);
});

test('a phone that the airline lost is told so', async () => {
  await store.dispatch(pushNotificationKeepAlive('gone', 'push-token'));
  expect(getPushNotificationKeepAliveDescriptionError(store.getState())).toBe(
    'service.device.entity.not-found',
  );
});

test('nothing of a member goes out for a phone without a code', async () => {
  const before = store.getState().sendUserInfo;
  await store.dispatch(sendUserInfoData(null, { firstName: 'Ana' } as never));
  expect(store.getState().sendUserInfo).toBe(before);
});

test('a profile leaves out what is not known, but always says whether the member is active', () => {
  const profile = profileFormatter({ firstName: 'Ana', status: 'SUSPENDED' } as never);
  expect(JSON.parse(JSON.stringify(profile))).toEqual({ firstName: 'Ana', active: false });
});

test('an opened message belongs to the last unread entry that fits', () => {
  const entry = { title: 'Hola', message: 'Texto', notificationType: 'GENERAL', deviceCode: 'd' } as const;
  const entries = [
    { ...entry, id: '1', createdDate: '', isRead: false },
    { ...entry, id: '2', createdDate: '', isRead: false },
    { ...entry, id: '3', createdDate: '', isRead: true },
    { ...entry, id: '4', createdDate: '', isRead: false, notificationType: 'LINK_WEB' as const },
  ];
  const find = (notificationType: 'GENERAL' | 'LINK_WEB') =>
    findUnreadNewNotification({ data: { notificationType }, title: 'Hola', body: 'Texto' }, entries)?.id;
  expect(find('GENERAL')).toBe('2');
  expect(find('LINK_WEB')).toBeUndefined();
});
