import { addNotificationResponseReceivedListener } from 'expo-notifications';
import { notifications } from './notifications';

jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  setNotificationHandler: jest.fn(),
}));

test('a pressed push message brings its data along', () => {
  const listener = jest.fn();
  notifications.onForegroundEvent(listener);
  const [press] = jest.mocked(addNotificationResponseReceivedListener).mock.calls[0] ?? [];
  const payload = { notificationType: 'GENERAL', aps: {} };
  const content = { title: 'Hola', body: '', data: undefined };
  const request = { identifier: '1', content, trigger: { type: 'push', payload } };
  press?.({ notification: { request } } as never);
  expect(listener).toHaveBeenCalledWith({
    pressed: true,
    notification: { id: '1', title: 'Hola', body: '', data: payload },
  });
});
