import { act, screen, waitFor } from '@testing-library/react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { getItem, removeItem, setItem } from '@/platform/storage';
import { fetchUploadTokenFirebase } from '@/store/postbooking/device';
import { lastRequest, requests, startedStore } from '@/store/startInTest';
import { type Fault, holdAnswers, setFaults } from '../../../sandbox/faults';
import { ActiveNotificationScreen } from './ActiveNotificationScreen';
import { NotificationTrayScreen } from './NotificationTrayScreen';

const flag = '@tovi/enableNotification';
const device = '/v2/device/mobile';

beforeEach(async () => {
  jest.spyOn(notifications, 'requestPermission').mockResolvedValue(true);
  jest.spyOn(push, 'getPushToken').mockResolvedValue('push-token');
  for (const key of [flag, '@tovi/deviceId', '@tovi/token']) await removeItem(key);
});
afterEach(() => {
  setFaults([]);
  jest.restoreAllMocks();
});

/** A phone that the airline knows. */
async function registeredPhone(enabled: string) {
  const store = await startedStore();
  const { response } = await store.dispatch(fetchUploadTokenFirebase('push-token'));
  await setItem('@tovi/deviceId', response?.data.code ?? '');
  await setItem(flag, enabled);
  return store;
}

const toggle = () => screen.getByTestId('switch-toggle');
const isOn = () => toggle().props.accessibilityState.checked;

test('messages are turned off and on, and the airline hears of it first', async () => {
  await openScreens({ ActiveNotificationScreen }, { store: await registeredPhone('true') });
  await waitFor(() => expect(isOn()).toBe(true));
  const unsubscribe = jest.spyOn(push, 'unsubscribe');

  for (const fault of [{ status: 400 }, { status: 0 }]) {
    setFaults([{ path: device, ...fault }]);
    await press(toggle());
    expect([isOn(), await getItem(flag)]).toEqual([true, 'true']);
    expect(screen.getByText('No pudimos procesar tu pedido.')).toBeTruthy();
  }
  expect(unsubscribe).not.toHaveBeenCalled();

  setFaults([]);
  await press(toggle());
  expect(JSON.parse(lastRequest.data)).toEqual({ notificationActive: false });
  expect([isOn(), await getItem(flag)]).toEqual([false, 'false']);
  expect(unsubscribe).toHaveBeenCalledWith('GENERAL_NOTIFICATION_TOPIC');
  await press(toggle());
  expect([isOn(), await getItem(flag)]).toEqual([true, 'true']);
});

test('a phone that the airline has forgotten is off when it says so, and registers to be on', async () => {
  await openScreens({ ActiveNotificationScreen }, { store: await registeredPhone('true') });
  await waitFor(() => expect(isOn()).toBe(true));
  setFaults([{ path: `${device}/`, status: 404 }]);
  await press(toggle());
  expect(isOn()).toBe(false);
  setFaults([
    { path: `${device}/`, status: 404 },
    { path: device, status: 400, times: 1 },
  ]);
  await press(toggle());
  expect([isOn(), await getItem(flag)]).toEqual([false, 'false']);
  await press(toggle());
  expect(isOn()).toBe(true);
  expect(requests[0]).toBe(`post ${device}`);
});

test('a new phone registers with the first press; until then it is off, whatever was stored', async () => {
  await setItem(flag, 'true');
  await openScreens({ ActiveNotificationScreen });
  expect(isOn()).toBe(false);
  setFaults([{ path: device, status: 400, times: 1 }]);
  await press(toggle());
  expect(isOn()).toBe(false);
  await press(toggle());
  expect(isOn()).toBe(true);
});

test('a registration at the start does not turn the switch over', async () => {
  const { store } = await openScreens({ ActiveNotificationScreen });
  await setItem(flag, 'true');
  await act(async () => {
    await store.dispatch(fetchUploadTokenFirebase('push-token'));
  });
  await waitFor(() => expect(isOn()).toBe(true));
});

test('who has refused messages is led to the settings of the phone', async () => {
  jest.spyOn(notifications, 'requestPermission').mockResolvedValue(false);
  await openScreens({ ActiveNotificationScreen });
  await press(toggle());
  expect(screen.getByText('Activá las notificaciones')).toBeTruthy();
  expect(requests).toEqual([]);
});

const openTray = async (faults: Fault[] = []) => {
  const store = await registeredPhone('true');
  setFaults(faults);
  const opened = await openScreens({ NotificationTrayScreen }, { store, beside: ['SearchFlights'] });
  await settle();
  return opened;
};

test('a message is read where it stands, or leads to its search', async () => {
  const { navigation } = await openTray();
  const titles = () => screen.getAllByTestId('title').map(({ props }) => props.children);
  expect(titles()).toEqual(['Hoy', 'Anteriores']);
  const loads = () => requests.filter((request) => request.startsWith('get /v2/device/inbox')).length;
  const before = loads();
  await press(screen.getByText('¡Bienvenido a bordo!'));
  expect(loads()).toBe(before + 1);

  await press(screen.getByText('Bariloche te espera'));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'SearchFlights',
    params: {
      dataFromNotification: {
        legs: expect.stringContaining('"from":"BUE","to":"BRC"'),
        passengers: '{"ADT":2,"CHD":0,"INF":0}',
      },
    },
  });
});

test('an inbox that could not be read is asked for again, and what was there stays while the phone is known', async () => {
  await openTray([{ path: '/v2/device/inbox', status: 400, times: 1 }]);
  expect(screen.queryByText('No tenés notificaciones')).toBeNull();
  const answer = holdAnswers({ path: '/v2/device/inbox' });
  await press(screen.getByText('Reintentar'));
  expect(screen.getByLabelText('Cargando')).toBeTruthy();
  answer();
  const welcome = await screen.findByText('¡Bienvenido a bordo!');
  setFaults([{ path: '/v2/device/inbox', status: 400 }]);
  await press(welcome);
  expect(screen.getByText('¡Bienvenido a bordo!')).toBeTruthy();
  setFaults([{ path: '/v2/device/inbox', status: 404 }]);
  await press(screen.getByText('Reintentar'));
  expect(screen.getByText('No tenés notificaciones')).toBeTruthy();
});

test('a message is deleted by its button, and is gone a moment later', async () => {
  await openTray();
  const count = screen.getAllByTestId('box-content').length;
  const card = screen.getAllByTestId('box-content')[0];
  const { onAccessibilityAction } = card?.props ?? {};
  jest.useFakeTimers();
  act(() => onAccessibilityAction({ nativeEvent: { actionName: 'delete' } }));
  await act(async () => jest.advanceTimersByTimeAsync(1100));
  jest.useRealTimers();
  await waitFor(() => expect(screen.getAllByTestId('box-content')).toHaveLength(count - 1));
});

test.each([{ body: { totalElements: 0, resources: null } }, { status: 404 }])(
  'an inbox that is empty or unknown says so: %j',
  async (fault) => {
    await openTray([{ path: '/v2/device/inbox', ...fault }]);
    expect(screen.getByText('No tenés notificaciones')).toBeTruthy();
  },
);

test('the inbox of a new phone is read as soon as the airline knows it', async () => {
  const { store } = await openScreens({ NotificationTrayScreen });
  await settle();
  expect(screen.getByText('No tenés notificaciones')).toBeTruthy();
  await act(async () => {
    await store.dispatch(fetchUploadTokenFirebase('push-token'));
  });
  expect(await screen.findByText('Bariloche te espera')).toBeTruthy();
});
