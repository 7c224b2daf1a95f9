import NetInfo from '@react-native-community/netinfo';
import { act, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import * as browser from '@/platform/browser';
import { requests } from '@/store/startInTest';
import { setFaults } from '../../../sandbox/faults';
import { findOrder, payOrder } from '../../../sandbox/world/provider';
import { MercadoPagoNavigator } from './MercadoPagoNavigator';
import { PaymentsNavigator } from './PaymentsNavigator';
import { fillPayer, storeAtPayment, type } from './testPayment';

let comeBackBy: (event: { url: string }) => void;
jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
  comeBackBy = listener;
  return { remove: () => {} } as never;
});

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) } as never;
});
const returnToApp = () =>
  act(async () => {
    for (const listener of listeners) {
      listener('background');
      listener('active');
    }
  });

afterEach(() => {
  setFaults([]);
  jest.useRealTimers();
});

async function open() {
  const store = await storeAtPayment();
  const opened = await openScreens(
    { Payments: PaymentsNavigator, MercadoPago: MercadoPagoNavigator },
    {
      beside: [
        'Passengers',
        'Purchase',
        'HomeTab',
        'SearchFlights',
        'ServerErrorScreen',
        'NetworkErrorScreen',
      ],
      store,
    },
  );
  await act(async () => opened.navigation.navigate('MercadoPago'));
  await settle();
  return opened;
}

async function book(document?: string) {
  await fillPayer();
  if (document) type('document-number', document);
  await act(async () => {});
  await press(screen.getByTestId('submit-button'));
}

test('after no answer the seats may be booked, and nothing leads back to the payment', async () => {
  const { routes } = await open();
  setFaults([{ path: '/v2/booking/reservations', status: 0, done: true }]);
  await book();
  await waitFor(() => expect(routes()).toEqual(['Payments', 'MercadoPago', 'Passengers']));
});

test('back from the provider, the airline is asked until it knows of the payment', async () => {
  const { store, routes } = await open();
  await book();
  await screen.findByText('Ir a pagar');
  const order = findOrder(store.getState().purchaseGeneration.data?.data.reservationCode ?? '');
  if (order) payOrder(order, 'paid');

  jest.useFakeTimers();
  await act(async () => comeBackBy({ url: 'quellino://elsewhere' }));
  expect(routes()).toEqual(['Payments', 'MercadoPago']);
  await act(async () => comeBackBy({ url: 'quellino://success?status=approved' }));
  expect(routes()).toEqual(['Payments']);
  const asked = () => requests.filter((request) => request.includes('mercado-pago-confirmation')).length;
  expect(asked()).toBe(0);
  await act(() => jest.advanceTimersByTimeAsync(5_100));
  expect(asked()).toBe(1);
  // The phone is put away for longer than anybody waits.
  jest.setSystemTime(Date.now() + 15 * 60_000);
  await act(() => jest.advanceTimersByTimeAsync(5_100));
  jest.useRealTimers();
  await waitFor(() => expect(routes()).toEqual(['Purchase']));
});

test('a payment that is confirmed leads on, also where its booking can not be read', async () => {
  const { store, routes } = await open();
  await book();
  await screen.findByText('Ir a pagar');
  const { reservationCode = '' } = store.getState().purchaseGeneration.data?.data ?? {};
  const order = findOrder(reservationCode);
  if (order) payOrder(order, 'paid');

  setFaults([{ path: '/v2/booking/reservations', status: 503 }]);
  const closing = jest.spyOn(browser, 'closeInAppBrowser');
  await returnToApp();
  await settle();
  expect(routes()).toEqual(['Payments', 'MercadoPago']);
  // Whoever has only looked for a code goes on there.
  expect(closing).not.toHaveBeenCalled();
  await returnToApp();
  await screen.findByTestId('payment-loader');
  expect(routes()).toEqual(['Payments']);
  expect(closing).toHaveBeenCalled();
});

/** What the traveller has paid on the page, and the airline knows of. */
async function confirm({ store }: Awaited<ReturnType<typeof open>>) {
  await screen.findByText('Ir a pagar');
  const order = findOrder(store.getState().purchaseGeneration.data?.data.reservationCode ?? '');
  Object.assign(order ?? {}, { result: 'paid', asked: 1 });
}

test('who has paid and comes back offline is asked for as soon as there is a connection', async () => {
  const opened = await open();
  await book();
  await confirm(opened);
  const network = jest.mocked(NetInfo.fetch).mockResolvedValue({ isConnected: false } as never);
  setFaults([{ path: '/v2/booking', status: 0 }]);
  await returnToApp();
  await waitFor(() => expect(opened.routes()?.at(-1)).toBe('NetworkErrorScreen'));

  network.mockResolvedValue({ isConnected: true } as never);
  setFaults([]);
  await act(async () => opened.navigation.goBack());
  await waitFor(() => expect(opened.routes()).toEqual(['Payments', 'Purchase']));
});

test('a payment of the last minute is no expired reservation', async () => {
  const opened = await open();
  await book('40000000');
  await confirm(opened);
  await press(screen.getByText('Ir a pagar'));
  await waitFor(() => expect(opened.routes()).toEqual(['Payments', 'Purchase']));
});

test('a trip that is booked without a ticket is not booked a second time', async () => {
  const { routes } = await open();
  const bookingMetadata = { warnMessages: ['gds.booking.warn.unticketedWarning'] };
  setFaults([{ path: '/v2/booking', status: 200, body: { reservationCode: 'ABCDEF', bookingMetadata } }]);
  await book();
  await screen.findByText(/^Tu reserva está hecha/);
  expect(screen.queryByTestId('submit-button')).toBeNull();
  expect(screen.queryByText('Cancelar')).toBeNull();
  await press(screen.getByText('Aceptar'));
  expect(routes()).toEqual(['HomeTab', 'SearchFlights']);
});
