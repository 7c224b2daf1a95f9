import { act, screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { endpoints } from '@/config/endpoints';
import { fetchBooking, fetchBookingSuccess, resetBookings } from '@/store/postbooking/booking/slice';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { lastRequest, requests, startedStore } from '@/store/startInTest';
import { setFaults } from '../../../../sandbox/faults';
import { SeatsPurchaseNavigator } from './SeatsPurchaseNavigator';

afterEach(() => setFaults([]));

async function open(pnr: string, lastName: string) {
  const store = await startedStore();
  store.dispatch(addParams({ pnr, lastName }));
  await store.dispatch(fetchBooking(pnr, lastName));
  requests.length = 0;
  await openScreens(
    { Seats: SeatsPurchaseNavigator as never },
    { beside: ['HomeTab', 'MyBookings', 'PassengerDetails'], store },
  );
  return store;
}

async function openMap() {
  await press((await screen.findAllByTestId('edit-button-test'))[0] as never);
  await press(screen.getByTestId('close-button-test'));
}
const free = () => press(screen.getAllByLabelText(/Sin cargo$/)[0] as never);
const seatsInTabs = () => screen.getAllByTestId(/^(seat|empty-seat)$/).map(({ props }) => props.children);

test('an infant between two adults has no turn', async () => {
  const store = await open('VIAJES', 'Fernández');
  const { data } = store.getState().booking;
  const types = ['ADT', 'INF', 'CHD', 'ADT'];
  const passengersData = data?.passengersData?.map((one, index) => ({ ...one, passengerType: types[index] }));
  act(() => {
    store.dispatch(fetchBookingSuccess({ data: { ...data, passengersData } } as AxiosResponse));
  });
  await openMap();
  const active = () => store.getState().seatsPurchaseSelection.activePassenger;
  const turns = [active()];
  for (const _ of passengersData ?? []) {
    await free();
    turns.push(active());
  }
  expect(turns).toEqual([1, 3, 4, 4, 4]);
  expect(seatsInTabs()).toHaveLength(3);

  // Given up, everybody sits where they did.
  await press(screen.getByText('Omitir selección'));
  await press(screen.getByText('Sí'));
  expect(screen.getByText('Comprar asientos')).toBeDisabled();
});

test('whoever comes back after another feature has emptied the booking finds its passengers', async () => {
  const store = await open('VIAJES', 'Fernández');
  await screen.findAllByTestId('edit-button-test');
  await act(async () => store.dispatch(resetBookings()));
  expect(screen.queryByTestId('edit-button-test')).toBeNull();
  screen.unmount();
  await openScreens({ Seats: SeatsPurchaseNavigator as never }, { store });
  expect(await screen.findAllByTestId('edit-button-test')).not.toHaveLength(0);
});

test('seats are chosen for the booking that they were opened for, whichever one is checked in meanwhile', async () => {
  const store = await open('VECINO', 'Aguirre');
  await openMap();
  await free();
  await press(screen.getByTestId('buy-button'));
  act(() => void store.dispatch(addParams({ pnr: 'VIAJES', lastName: 'Fernández' })));
  setFaults([{ path: endpoints.SEATS_PURCHASE_SELECT, status: 400 }]);
  await press(screen.getByText('Comprar asientos'));
  expect(JSON.parse(lastRequest.data)).toMatchObject({ reservationCode: 'VECINO', lastName: 'Aguirre' });
});

test('free seats that are refused end on a screen that leads back to the booking', async () => {
  await open('VECINO', 'Aguirre');
  await openMap();
  await free();
  await press(screen.getByTestId('buy-button'));
  setFaults([{ path: endpoints.SEATS_PURCHASE_CONFIRMATION, status: 400, body: { statusCode: 400 } }]);
  await press(screen.getByText('Comprar asientos'));
  await screen.findByText('No pudimos procesar tu pedido.');
  expect(screen.queryByTestId('payment-loader')).toBeNull();
  await press(screen.getByText('Reintentar'));
  expect(screen.getByText('MyBookings')).toBeTruthy();
});

test.each([
  ['can not be read', { status: 400 }],
  ['come for no flight', { body: { legSeatMaps: [] } }],
])('seats that %s are asked for again', async (_, fault) => {
  setFaults([{ path: endpoints.SEATS_PURCHASE_SEATSMAP, times: 1, ...fault }]);
  await open('VECINO', 'Aguirre');
  await press(await screen.findByText('Reintentar'));
  expect(await screen.findAllByText('Seleccionar')).toHaveLength(2);
});
