import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import { addParams, getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { getCheckInErrors } from '@/store/postbooking/checkin/checkInErrors';
import { requests } from '@/store/startInTest';
import type { AppDispatch } from '@/store/types';
import { holdAnswers, setFaults } from '../../../sandbox/faults';
import { CheckInNavigator } from './CheckInNavigator';

let openURL: jest.SpyInstance;
beforeEach(() => {
  openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  openURL.mockClear();
});
afterEach(async () => {
  setFaults([]);
  await AsyncStorage.clear();
});

async function open(flags?: Partial<Features>) {
  const { navigation, store } = await openScreens(
    { CheckInTab: CheckInNavigator },
    { beside: ['HomeTab', 'ServerErrorScreen', 'NetworkErrorScreen'], first: 'HomeTab', flags },
  );
  await act(async () => {
    await (store.dispatch as AppDispatch)(getCheckInErrors());
    navigation.navigate('CheckInTab');
  });
  return { navigation, store, inFront: () => navigation.getCurrentRoute()?.name };
}

async function search(pnr: string, lastName: string) {
  fireEvent.changeText(screen.getByTestId('pnr-input-test'), pnr);
  fireEvent.changeText(screen.getByTestId('last-name-input-test'), lastName);
  await press(screen.getByTestId('accept-conditions-checkbox-test'));
  await press(screen.getByTestId('continue-button-test'));
  await settle();
}

const pressTwice = (target: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => {
    fireEvent.press(target);
    fireEvent.press(target);
  });

/** Chosen by their names, and without a look at the seats. */
async function toLastStep(pnr: string, lastName: string, ...names: string[]) {
  await search(pnr, lastName);
  await pressTwice(await screen.findByTestId('accept-prohibited-articles-button'));
  for (const name of names) await press(await screen.findByLabelText(name));
  await press(screen.getByText('Continuar'));
  await press(await screen.findByTestId('continue-without-selection'));
  return screen.findByText('Confirmar y finalizar');
}

const storedTrips = () => AsyncStorage.getItem('@tovi/my-bookings');

test('a refusal at the last step says why, and leads home', async () => {
  const { inFront } = await open();
  await press(await toLastStep('LISTAS', 'Sosa', 'Ivan Sosa'));
  expect(await screen.findByText(/verificar su documentación personal/)).toBeTruthy();
  expect(await storedTrips()).toBeNull();
  await press(screen.getByText('Volver al inicio'));
  expect(inFront()).toBe('HomeTab');
});

test.each([
  ['fails', { status: 500 }],
  ['does not answer', { status: 0 }],
  ['answers with a page', { status: 502, body: '<h1>Bad gateway</h1>' }],
  ['is not reached, but the page of a hotel', { body: '<h1>Bienvenido</h1>' }],
])('when the airline %s at the last step, it can be tried again', async (_, fault) => {
  const { navigation, inFront } = await open();
  const button = await toLastStep('CABOTA', 'Gomez', 'Julia Gomez');
  setFaults([{ path: '/v3/checkin/pnr/checkin', times: 1, ...fault }]);
  await press(button);
  expect(await screen.findByText('Ocurrió un error, por favor intentá más tarde')).toBeTruthy();
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['HomeTab', 'CheckInTab']);
  await press(screen.getByText('Volver a intentar'));
  expect(inFront()).toBe('FlightState');
  expect(screen.getByTestId('continue-without-selection')).toBeEnabled();
});

// From here on some are checked in: the airline knows that to the end of the file.
test('two travellers check in with the seats that they have, and the phone keeps the trip', async () => {
  await AsyncStorage.setItem('@tovi/my-bookings', 'no list');
  const { store } = await open();
  const button = await toLastStep('cabota', ' Gomez ', 'Julia Gomez', 'Martin Gomez');
  // Only the page that follows needs the booking.
  const answer = holdAnswers({ path: '/v2/booking' });
  await pressTwice(button);
  expect(await screen.findByTestId('go-to-my-bookings')).toBeTruthy();
  answer();
  // Under the screen that slides in it can still be pressed.
  await press(button);
  await settle();
  const confirmations = requests.filter((request) => request.startsWith('post /v3/checkin/pnr/checkin'));
  expect(confirmations).toHaveLength(1);
  expect(JSON.parse((await storedTrips()) ?? '')).toEqual([{ pnr: 'CABOTA', lastName: 'Gomez' }]);
  expect(getParamsData(store.getState())).toEqual([{ pnr: 'CABOTA', lastName: 'Gomez' }]);
});

const doneBefore = { errorMessages: ['checkin.error.passenger-data.already-for-checkin'] };

test.each([
  ['was lost', { status: 0 }, 'VUELVE', 'Camila Rios'],
  ['refuses to do it twice', { status: 400, body: doneBefore }, 'PARCIA', 'Mora Quiroga'],
  ['came from a gateway', { status: 503, body: '<h1>Service unavailable</h1>' }, 'ESPERA', 'Sofia Luna'],
])('who is checked in reads so, though the answer %s', async (_, fault, pnr, name) => {
  const { navigation } = await open();
  const button = await toLastStep(pnr, name.split(' ')[1] ?? '', name);
  let answer = () => {};
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  setFaults([
    { path: '/v3/checkin/pnr/checkin', done: true, ...fault },
    { path: '/v3/checkin/pnr/after-checkin', held },
  ]);
  await press(button);
  await settle();
  expect(navigation.getRootState()?.routes.map((route) => route.name)).toEqual(['HomeTab', 'CheckInTab']);
  answer();
  expect(await screen.findByTestId('go-to-my-bookings')).toBeTruthy();
  expect(await storedTrips()).toContain(pnr);
});

test('who reads that the check-in was done before finds the trip, though the reservation does not answer', async () => {
  await open();
  const button = await toLastStep('LISTAS', 'Sosa', 'Ivan Sosa');
  setFaults([
    { path: '/v3/checkin/pnr/checkin', status: 400, body: doneBefore },
    { path: '/v3/checkin/pnr/after-checkin', status: 0 },
  ]);
  await press(button);
  expect(await screen.findByText(/ya tiene el checkin confirmado/)).toBeTruthy();
  expect(await storedTrips()).toContain('LISTAS');
});

test.each([
  ['says so of somebody', {}],
  ['refuses to look further', { status: 400, body: { errorMessage: 'BAD_REQUEST', ...doneBefore } }],
])('who was checked in before the search finds the trip, too, when the airline %s', async (_, fault) => {
  await open();
  setFaults([{ path: '/v3/checkin/pnr/HECHOS', ...fault }]);
  await search('HECHOS', 'Nunez');
  expect(await storedTrips()).toContain('HECHOS');
});

test.each([
  ['write nothing', 'setItem', 'LLENOS', 'Pablo Molina'],
  ['read nothing', 'getItem', 'ASIENT', 'Rita Campos'],
] as const)('who is checked in reads so, though the phone can %s', async (_, method, pnr, name) => {
  await open();
  const button = await toLastStep(pnr, name.split(' ')[1] ?? '', name);
  jest.spyOn(AsyncStorage, method).mockRejectedValue(new Error('full'));
  await press(button);
  expect(await screen.findByTestId('go-to-my-bookings')).toBeTruthy();
  jest.mocked(AsyncStorage[method]).mockRestore();
});

describe('the search', () => {
  const webCheckIn = (pnr: string, lastName: string) =>
    expect.stringMatching(new RegExp(`recordLocator=${pnr}&lastName=${lastName}&mobile=true$`));

  test.each<[string, string, Partial<Features>]>([
    ['GRUPOS', 'DE%20LA%20PAZ', {}],
    ['CABOTA', 'GOMEZ', { checkin_cabotage: false }],
    ['REGION', 'SILVA', { checkin_regional: false }],
    ['MUNDOS', 'TORRES', { checkin_internacional: false }],
  ])('%s goes on in the web check-in', async (pnr, lastName, flags) => {
    const { inFront } = await open(flags);
    await search(pnr, ` ${decodeURIComponent(lastName).toLowerCase()}`);
    expect(openURL).toHaveBeenLastCalledWith(webCheckIn(pnr, lastName));
    expect(inFront()).toBe('SearchReservation');
  });

  test('a reservation whose flights are all gone says so, and is no empty list', async () => {
    const { inFront } = await open();
    const gone = { legs: [{ segmentList: [{ passengersDetails: [] }] }], pnr: 'CABOTA', lastName: 'Gomez' };
    setFaults([{ path: '/v3/checkin/pnr/CABOTA', body: gone }]);
    await search('CABOTA', 'Gomez');
    expect(screen.getByText('Ocurrió un error, por favor intentá más tarde')).toBeTruthy();
    expect(inFront()).toBe('SearchReservation');
  });

  test('a booking of my trips only needs the conditions, whatever accents its name has', async () => {
    const { navigation, store } = await open();
    await act(async () => navigation.goBack());
    store.dispatch(addParams({ pnr: 'CABOTA', lastName: 'GÓMEZ ÑAÑEZ' }));
    await act(async () => navigation.navigate('CheckInTab'));
    expect(screen.getByTestId('last-name-input-test').props.value).toBe('GOMEZ ÑAÑEZ');
    await press(screen.getByTestId('accept-conditions-checkbox-test'));
    await press(screen.getByTestId('continue-button-test'));
    expect(requests.at(-1)).toContain('/v3/checkin/pnr/CABOTA');
  });

  test('a press that comes after the reservation was found does not look for it again', async () => {
    const { inFront } = await open();
    const button = screen.getByTestId('continue-button-test');
    await search('CABOTA', 'Gomez');
    await press(button);
    await settle();
    expect(requests.filter((request) => request.startsWith('get /v3/checkin/pnr/CABOTA'))).toHaveLength(1);
    expect(inFront()).toBe('RestrictedElements');
  });

  test('any other refusal says why, and the form stays filled', async () => {
    await open();
    await search('CERRAD', 'Perez');
    expect(await screen.findByText(/ya no se encuentra disponible/)).toBeTruthy();
    await press(screen.getByText('Aceptar'));
    expect(screen.getByTestId('pnr-input-test').props.value).toBe('CERRAD');
    expect(openURL).not.toHaveBeenCalled();
  });

  test('goes on without what only analytics would have been told', async () => {
    const { inFront } = await open();
    setFaults([{ path: '/v2/booking', status: 500 }]);
    await search('CABOTA', 'Gomez');
    expect(inFront()).toBe('RestrictedElements');
  });

  test('a server that is down has one screen, and no dialog over it', async () => {
    const { inFront } = await open();
    setFaults([{ path: '/v3/checkin', status: 500 }]);
    await search('CABOTA', 'Gomez');
    expect(inFront()).toBe('ServerErrorScreen');
    expect(screen.queryByTestId('confirmation-modal')).toBeNull();
  });

  test('an answer for a tab that was left opens nothing', async () => {
    const { navigation, inFront } = await open();
    const answer = holdAnswers({ path: '/v3/checkin' });
    await search('GRUPOS', 'Perez');
    await act(async () => navigation.goBack());
    answer();
    await settle();
    expect(inFront()).toBe('HomeTab');
    expect(openURL).not.toHaveBeenCalled();
  });

  test.each([
    ['ABC12D', 'Paz', 'Verificá que el código sea válido.'],
    ['', 'Paz', 'Debes indicar el código de reserva'],
    ['ABCDEF', 'Pérez', /sin acentos/],
    ['ABCDEF', 'P', /entre 2 y 29/],
    ['ABCDEF', 'P'.repeat(30), /entre 2 y 29/],
  ])('"%s" and "%s" are not looked up', async (pnr, lastName, message) => {
    await open();
    await search(pnr, lastName);
    expect(screen.getByText(message)).toBeTruthy();
    expect(requests.some((request) => request.includes('/v3/checkin'))).toBe(false);
  });
});
