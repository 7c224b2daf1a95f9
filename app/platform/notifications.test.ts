import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
} from 'expo-notifications';
import { notifications } from './notifications';

jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  setNotificationHandler: jest.fn(),
}));

const payload = { notificationType: 'GENERAL', aps: {} };
const content = { title: 'Hola', body: '', data: undefined };
const request = { identifier: '1', content, trigger: { type: 'push', payload } };
const response = { notification: { request } } as never;
const pressed = { pressed: true, notification: { id: '1', title: 'Hola', body: '', data: payload } };

test('a pressed push message brings its data along', () => {
  const listener = jest.fn();
  notifications.onForegroundEvent(listener);
  const [press] = jest.mocked(addNotificationResponseReceivedListener).mock.calls[0] ?? [];
  press?.(response);
  expect(listener).toHaveBeenCalledWith(pressed);
});

test('the press that launched the app counts once', () => {
  jest.mocked(getLastNotificationResponse).mockReturnValueOnce(response);
  const listener = jest.fn();
  notifications.onForegroundEvent(listener);
  expect(listener.mock.calls).toEqual([[pressed]]);
  expect(clearLastNotificationResponse).toHaveBeenCalled();
});
