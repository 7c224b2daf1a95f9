import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setServerError } from '@/api/failures';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { changeMyBookings, getMyBookings } from '@/helpers/myBookings';
import { translate } from '@/i18n/translate';
import { getAlertsData } from '@/store/postbooking/alerts';
import { requests } from '@/store/startInTest';
import { holdAnswers, setFaults } from '../../../../sandbox/faults';
import { AddBookingScreen } from './AddBookingScreen';

const submit = () => screen.getByTestId('booking-submit-button');

async function add(pnr: string, lastName: string) {
  fireEvent.changeText(screen.getByTestId('pnr-input'), pnr);
  fireEvent.changeText(screen.getByTestId('pnr-lastname-input'), lastName);
  await press(submit());
  await settle();
}

async function openForm(...codes: string[]) {
  const bookings = codes.map((pnr) => ({ pnr, lastName: 'Paz' }));
  await AsyncStorage.setItem('@tovi/my-bookings', JSON.stringify(bookings));
  return openScreens({ AddBooking: AddBookingScreen }, { beside: ['Booking', 'ServerErrorScreen'] });
}

test('a booking joins the list once, with its dates, beside what was bought meanwhile', async () => {
  const { store, navigation, routes } = await openForm('VIAJES');
  await changeMyBookings((bookings) => [...bookings, { pnr: 'VECINO', lastName: 'Paz' }]);
  fireEvent.changeText(screen.getByTestId('pnr-input'), 'europa');
  fireEvent.changeText(screen.getByTestId('pnr-lastname-input'), 'Aguirre');
  await act(async () => {
    fireEvent.press(submit());
    fireEvent.press(submit());
  });
  await settle();

  const stored = await getMyBookings();
  expect(stored.map(({ pnr }) => pnr)).toEqual(['VIAJES', 'VECINO', 'EUROPA']);
  const entry = { pnr: 'EUROPA', lastName: 'AGUIRRE', expirationDate: expect.stringContaining('T') };
  expect(stored[2]).toMatchObject({ ...entry, departureDate: expect.stringContaining('T') });
  expect(routes()).toEqual(['AddBooking', 'Booking']);
  expect(navigation.getCurrentRoute()?.params).toMatchObject(entry);
  expect(getAlertsData(store.getState())).toEqual([{ code: 'EUROPA', isOpen: true }]);
});

test.each([
  ['a code that is in the list', 'viajes', 'Paz', 'already-add-booking', false],
  ['a code that nobody knows', 'ZZZZZZ', 'Paz', 'booking-not-found', true],
] as const)('%s is told', async (_, pnr, lastName, message, isAsked) => {
  const { routes } = await openForm('VIAJES');
  requests.length = 0;
  await add(pnr, lastName);
  screen.getByText(translate(`modal.confirmation.${message}`));
  expect(requests.length > 0).toBe(isAsked);
  expect(routes()).toEqual(['AddBooking']);
  expect((await getMyBookings()).length).toBe(1);
});

test.each([0, 408, 429])('a booking that nobody has looked for is not called missing: %i', async (status) => {
  await openForm();
  setFaults([{ path: '/v2/booking/reservations', status }]);
  await add('EUROPA', 'Aguirre');
  setFaults([]);
  screen.getByText(translate('errors.server.description'));
});

test('a booking is added also when another request leads to an error first', async () => {
  const { navigation, routes, store } = await openForm();
  const answer = holdAnswers({ path: '/v2/booking/reservations' });
  await add('EUROPA', 'Aguirre');
  await act(async () => store.dispatch(setServerError(true)));
  expect(routes()).toEqual(['AddBooking', 'ServerErrorScreen']);
  answer();
  await settle();
  setFaults([]);
  await act(async () => navigation.goBack());
  await settle();
  expect(routes()).toEqual(['AddBooking', 'Booking']);
  expect(await getMyBookings()).toHaveLength(1);
});

test('a booking that can not be stored is not called added, and stays typed', async () => {
  const { routes } = await openForm();
  const write = jest.mocked(AsyncStorage.setItem);
  const works = write.getMockImplementation();
  write.mockImplementation(async (key) => {
    if (key === '@tovi/my-bookings') throw new Error('full');
  });
  await add('EUROPA', 'Aguirre');
  write.mockImplementation(works);
  screen.getByText(translate('errors.server.description'));
  expect(screen.getByTestId('pnr-input').props.value).toBe('EUROPA');
  expect(routes()).toEqual(['AddBooking']);
});

test.each([
  ['', 'Pérez-Núñez', 'form.pnr-required'],
  ['ABC12X', 'De la Cruz', 'form.pnr-pattern'],
  ['AB CDE', "O'Neil", 'form.booking-last-name-pattern'],
  ['EUROPA', 'P', 'form.booking-last-name-length'],
  ['EUROPA', 'P'.repeat(30), 'form.booking-last-name-length'],
] as const)('%p of %p is refused by the form', async (pnr, lastName, message) => {
  await openForm();
  requests.length = 0;
  await add(pnr, lastName);
  screen.getByText(translate(message));
  expect(requests).toEqual([]);
});
