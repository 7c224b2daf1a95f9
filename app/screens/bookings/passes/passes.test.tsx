import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import type { BoardingPassPassenger, BoardingPassResponse } from '@/api/types/boardingPass';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import { fetchAirports } from '@/store/shopping/catalogs/airports';
import { lastRequest, requests, startedStore } from '@/store/startInTest';
import { setFaults } from '../../../../sandbox/faults';
import { CheckinSection } from '../booking/CheckinSection';

const booking = { pnr: 'HECHOS', lastName: ' Nunez' };
const reprint = '/v3/checkin/pnr/reprint';

const Booking = () => <CheckinSection {...booking} />;

async function open(passes?: BoardingPassResponse) {
  const store = await startedStore();
  await store.dispatch(fetchAirports());
  setFaults(passes ? [{ path: reprint, body: [passes] }] : []);
  await store.dispatch(getBoardingPass({ ...booking, screen: 'test' }));
  setFaults([]);
  const opened = await openScreens({ Booking }, { store, beside: ['ErrorScreen'] });
  await press(screen.getByText('Tu check-in'));
  return { ...opened, front: () => opened.routes()?.at(-1) };
}

const texts = (testID: string) => screen.getAllByTestId(testID).map(({ props }) => props.children);

const detail = {
  boardingTime: '07:45:00',
  estimatedDepartureTime: '08:30:00',
  estimatedDepartureDate: '2026-03-05',
  scheduledArrivalTime: '',
  groupZone: 'GRUPO 2',
  bookingClass: 'Y',
  origin: 'AEP',
  destination: 'XXX',
  vcrNumber: '9992400000001',
};

const passenger = (name: string, more: Partial<BoardingPassPassenger> = {}): BoardingPassPassenger => ({
  name,
  lastName: 'Paz',
  seatCode: '12C',
  boardingPassDetail: detail,
  boardingPassQr: 'UVI=',
  ...more,
});

test('a pass says what the gate asks for, and leaves open what nobody knows', async () => {
  await open({
    interlineOrCodeshareSegment: true,
    boardingPassItineraries: [
      {
        checkinItineraryDetail: { airline: 'QY', flightNumber: '1128', door: '13' },
        checkinPassengers: [
          passenger('Ana', { skyPriorityPassenger: true }),
          passenger('Leo', { boardingPassQr: '', boardingPassDetail: { ...detail, groupZone: '2' } }),
          passenger('Eva', { boardingPassQr: null }),
        ],
      },
      {
        checkinItineraryDetail: { airline: 'QY', flightNumber: '1129' },
        checkinPassengers: [passenger('Ana'), passenger('Leo', { boardingPassDetail: null })],
      },
      { checkinPassengers: [passenger('Leo', { boardingPassDetail: null })] },
    ],
  });
  expect(texts('name')).toEqual(['Ana', 'Leo', 'Ana']);
  expect(texts('flight-number')).toEqual(['QY1128', 'QY1128', 'QY1129']);
  expect(texts('zone')).toEqual(['2', '-', '2']);
  expect(texts('departure-door')).toEqual(['13', '13', '-']);
  expect(texts('boarding')[0]).toBe('07:45');
  expect(texts('scheduled-arrival-time')[0]).toBe('');
  expect(screen.getAllByText('05/03/26')).toHaveLength(3);
  expect([texts('origin-city')[0], texts('destination')[0], texts('destination-city')[0]]).toEqual([
    'Buenos Aires',
    'XXX',
    '',
  ]);
  expect(screen.getAllByTestId('sky-priority-banner')).toHaveLength(1);
  expect(screen.getAllByTestId('qr-code').map(({ props }) => props.source?.uri)).toEqual([
    'data:image/png;base64,UVI=',
    undefined,
    'data:image/png;base64,UVI=',
  ]);
  expect(screen.getAllByTestId('retry-button')).toHaveLength(3);

  const notice = /la opera otra aerolínea/;
  expect(screen.getByText(notice)).toBeTruthy();
  await press(screen.getByTestId('update-button'));
  expect(screen.queryByText(notice)).toBeNull();
});

test('the dots follow the pages', async () => {
  await open();
  const { width } = Dimensions.get('window');
  const active = () =>
    screen
      .getAllByTestId(/^(active-)?dot$/, { includeHiddenElements: true })
      .map(({ props }) => props.testID);
  expect(active()).toEqual(['active-dot', 'dot', 'dot', 'dot']);
  fireEvent.scroll(screen.getByTestId('scroll-container'), {
    nativeEvent: { contentOffset: { x: width * 1.6, y: 0 } },
  });
  expect(active()).toEqual(['dot', 'dot', 'active-dot', 'dot']);
});

test('passes that could not be loaded again are not shown, until they are', async () => {
  const { store } = await open();
  setFaults([{ path: reprint, status: 500, times: 1 }]);
  await act(() => store.dispatch(getBoardingPass({ ...booking, screen: 'test' })));
  expect(screen.queryByTestId('qr-code')).toBeNull();
  expect(screen.getByText('Descargar tarjetas de embarque')).toBeDisabled();

  const [retry] = screen.getAllByTestId('retry-button');
  await press(retry as never);
  await settle();
  expect(requests[0]).toBe(`get ${reprint}/HECHOS_Nunez`);
  expect(screen.getAllByTestId('qr-code')).toHaveLength(4);
});

const send = () => press(screen.getByText('Enviar'));
const write = (address: string) => fireEvent.changeText(screen.getByTestId('email-input'), address);

test('the passes go to an address, once it is one', async () => {
  const { front } = await open();
  await press(screen.getByText('Enviar por e-mail'));
  await send();
  expect(screen.getByText('Debes ingresar un email para contactarte.')).toBeTruthy();
  write('ana.test');
  await settle();
  expect(screen.getByText('Verificá que sea un email válido.')).toBeTruthy();
  expect(requests[0]).not.toContain('email');

  write(' Ana@Example.com ');
  await send();
  await settle();
  expect(requests[0]).toBe('post /v3/checkin/pnr/email/HECHOS_NUNEZ');
  expect(JSON.parse(lastRequest.data)).toEqual({ recipients: ['ana@example.com'] });
  expect(screen.getByText(/Enviamos.* Ana@Example.com/)).toBeTruthy();
  await press(screen.getByText('Aceptar'));
  expect(screen.queryByText(/Enviamos/)).toBeNull();
  expect(front()).toBe('Booking');
});

test('passes that were not sent say so, and the next try begins with the form', async () => {
  const { front, navigation } = await open();
  const openForm = () => press(screen.getByText('Enviar por e-mail'));
  await openForm();
  write('ana@rebota.test');
  await send();
  await settle();
  expect(front()).toBe('ErrorScreen');
  await act(async () => navigation.goBack());
  await openForm();
  expect(screen.getByTestId('email-input')).toHaveProp('value', '');
  expect(front()).toBe('Booking');
});

test('the passes are saved on the phone, or the error says that they are not', async () => {
  const { front } = await open();
  const download = async () => {
    await press(screen.getByText('Descargar tarjetas de embarque'));
    await settle(100);
  };
  await download();
  expect(screen.getByText(/ya están en tu teléfono/)).toBeTruthy();
  await press(screen.getByTestId('icon-close'));
  setFaults([{ path: '/v3/checkin/pnr/boardingpass-pdf', status: 500 }]);
  await download();
  expect(front()).toBe('ErrorScreen');
});
