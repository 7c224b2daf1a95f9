import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { press, settle } from '@/components/renderInTest';
import * as network from '@/platform/network';
import { getSeatsMap } from '@/store/postbooking/checkin/seatsMap';
import { lastRequest, requests } from '@/store/startInTest';
import { holdAnswers, setFaults } from '../../../../sandbox/faults';
import { openCheckInScreen } from '../machine/testCheckIn';
import { passengersOn } from '../machine/testReservation';
import { startOfWalk, withHeldSeats } from '../machine/walk';
import { findPassenger } from '../testForms';
import { SelectSeatsScreen } from './SelectSeatsScreen';

afterEach(() => setFaults([]));

async function open(pnr: string, lastName: string, firstName: string, names = [firstName]) {
  const { store, reservationData } = await findPassenger(pnr, lastName, firstName);
  const chosen = passengersOn(reservationData).filter(({ name }) => names.includes(name ?? ''));
  const passengers = withHeldSeats(chosen, {});
  const context = {
    reservationData,
    selectedPassengers: passengers,
    passengers,
    flights: startOfWalk(reservationData.data.object),
  };
  requests.length = 0;
  const opened = await openCheckInScreen(SelectSeatsScreen, 'seatSelection', {
    store,
    context,
    beside: ['ServerErrorScreen', 'NetworkErrorScreen'],
  });
  await settle();
  const machine = () => opened.machineService.getSnapshot();
  return { ...opened, machine, seats: () => machine().context.passengers?.map(({ seat }) => seat) };
}

const pressSeat = (seat: string) => press(screen.getByLabelText(new RegExp(`^${seat},`)));
/** Chosen for the passenger whose turn it is. */
async function pressFreeSeat() {
  await press(screen.getAllByTestId('seat-available')[0] as never);
  return within(screen.getByTestId('seat-selected')).getByText(/./).props.children;
}
const sent = () => requests.filter((request) => request.includes('select-seat')).length;

async function confirm() {
  await press(screen.getByTestId('buy-button'));
  await settle();
}

test('each passenger gets a request, and the last one leads on', async () => {
  const { machine, seats } = await open('CABOTA', 'Gomez', 'Julia', ['Julia', 'Martin']);
  const [, martins = ''] = seats() ?? [];
  await pressSeat(martins);
  expect(seats()?.[0]).not.toBe(martins);
  const seat = await pressFreeSeat();
  await act(async () => {
    fireEvent.press(screen.getByTestId('buy-button'));
    fireEvent.press(screen.getByTestId('buy-button'));
  });
  await settle();
  expect(sent()).toBe(1);
  expect(machine()).toMatchObject({
    value: 'seatSelection',
    context: { passengers: [{ seatConfirmed: seat }, {}] },
  });
  await confirm();
  expect(sent()).toBe(2);
  expect(machine().value).toBe('confirmLegSelection');
  // The map was asked for once, whatever was pressed.
  expect(requests.filter((request) => request.startsWith('get /v3/checkin/pnr/seats'))).toHaveLength(1);
});

test('a seat that was chosen and left behind is asked for before the way goes on', async () => {
  const { machine } = await open('CABOTA', 'Gomez', 'Julia', ['Julia', 'Martin']);
  const seat = await pressFreeSeat();
  await press(screen.getByTestId('wrapper-passenger-item-1'));
  await confirm();
  expect(machine().value).toBe('seatSelection');
  await confirm();
  expect(machine()).toMatchObject({
    value: 'confirmLegSelection',
    context: { passengers: [{ seatConfirmed: seat }, {}] },
  });
});

test('a refused seat is nobody’s, and the way back gives nothing up', async () => {
  const { machine, seats } = await open('CABOTA', 'Gomez', 'Julia');
  const before = seats();
  await pressSeat('30F');
  await confirm();
  expect(screen.getByText('Asientos no disponibles')).toBeTruthy();
  expect(screen.getByTestId('buy-button')).toBeDisabled();
  await press(screen.getByTestId('close-button-test'));
  expect(machine().value).toBe('flightState');
  expect(seats()).toEqual(before);
});

test('a server that is down takes no seat away: the choice stays, and can be sent again', async () => {
  const { machine, navigation, routes } = await open('CABOTA', 'Gomez', 'Julia');
  const seat = await pressFreeSeat();
  setFaults([{ path: '/v3/checkin/pnr/seats/select-seat', status: 500, times: 1 }]);
  await confirm();
  expect(routes()?.at(-1)).toBe('ServerErrorScreen');
  await act(async () => navigation.goBack());
  await settle();
  expect(screen.queryByText('Asientos no disponibles')).toBeNull();
  await confirm();
  expect(machine()).toMatchObject({
    value: 'confirmLegSelection',
    context: { passengers: [{ seatConfirmed: seat }] },
  });
});

test('a seat that was given is not lost with its answer', async () => {
  const { machine } = await open('CABOTA', 'Gomez', 'Julia');
  const seat = await pressFreeSeat();
  setFaults([{ path: '/v3/checkin/pnr/seats/select-seat', body: '<html>', done: true }]);
  await confirm();
  expect(machine()).toMatchObject({
    value: 'confirmLegSelection',
    context: { passengers: [{ seatConfirmed: seat }] },
  });
});

test('a connection that breaks off during the request takes no seat away', async () => {
  const { machine, navigation, routes } = await open('CABOTA', 'Gomez', 'Julia');
  const seat = await pressFreeSeat();
  const connection = jest.spyOn(network, 'isConnected').mockResolvedValueOnce(true).mockResolvedValue(false);
  setFaults([{ path: '/v3/checkin/pnr', status: 0 }]);
  await confirm();
  expect(routes()?.at(-1)).toBe('NetworkErrorScreen');
  connection.mockRestore();
  setFaults([]);
  await act(async () => navigation.goBack());
  await settle();
  expect(screen.queryByText('Asientos no disponibles')).toBeNull();
  await confirm();
  expect(machine()).toMatchObject({
    value: 'confirmLegSelection',
    context: { passengers: [{ seatConfirmed: seat }] },
  });
});

test('a seat that is given after the way back leads nowhere, and is held', async () => {
  const { machine, machineService, seats } = await open('CABOTA', 'Gomez', 'Julia');
  const seat = await pressFreeSeat();
  const answer = holdAnswers({ path: '/v3/checkin/pnr/seats/select-seat' });
  await press(screen.getByTestId('buy-button'));
  act(() => machineService.send({ type: 'BACK' }));
  expect(seats()).not.toEqual([seat]);
  requests.length = 0;
  answer();
  await settle();
  expect(machine().value).toBe('flightState');
  expect(requests[0]).toMatch(/^get \/v3\/checkin\/pnr\/CABOTA/);
  expect(seats()).toEqual([seat]);
});

test('a seat that one passenger leaves to another is given up first', async () => {
  const { machine, seats } = await open('CABOTA', 'Gomez', 'Julia', ['Julia', 'Martin']);
  const [, martins = ''] = seats() ?? [];
  await press(screen.getByTestId('wrapper-passenger-item-1'));
  const seat = await pressFreeSeat();
  await press(screen.getByTestId('wrapper-passenger-item-0'));
  await pressSeat(martins);
  await confirm();
  await confirm();
  expect(machine()).toMatchObject({
    value: 'confirmLegSelection',
    context: { passengers: [{ seatConfirmed: martins }, { seatConfirmed: seat }] },
  });
});

test('an infant that comes first in the list does not give up the seat of its adult', async () => {
  const { machineService, seats } = await open('CABOTA', 'Gomez', 'Julia');
  const [adult] = machineService.getSnapshot().context.passengers ?? [];
  if (!adult) throw new Error('nobody');
  const before = seats()?.[0];
  const infant = { ...adult, passengerType: 'INF', seat: '', seatCode: '', seatConfirmed: '' };
  act(() => machineService.send({ type: 'SET_PASSENGERS', passengers: [infant, adult] }));
  await confirm();
  expect(JSON.parse(lastRequest.data).segmentList[0].checkinPassengers).toMatchObject([
    { seatCodeNew: before },
  ]);
});

test('a seat that was left to a fellow traveller is not offered again from a confirmation', async () => {
  const { machine, machineService, seats } = await open('CABOTA', 'Gomez', 'Julia', ['Julia', 'Martin']);
  const [own = ''] = seats() ?? [];
  const seat = await pressFreeSeat();
  await press(screen.getByTestId('wrapper-passenger-item-1'));
  await pressSeat(own);
  await confirm();
  await confirm();
  expect(machine()).toMatchObject({
    value: 'confirmLegSelection',
    context: { passengers: [{ seatConfirmed: seat }, { seatConfirmed: own }] },
  });

  const [passenger] = machine().context.passengers ?? [];
  const seatsSelectedByOtherPassengers = [null, own];
  act(() =>
    machineService.send({
      type: 'GO_TO_SEAT_SELECTION',
      passenger,
      editSeat: true,
      seatsSelectedByOtherPassengers,
    }),
  );
  await settle();
  expect(screen.getByLabelText(new RegExp(`^${own},`))).toBeDisabled();
  const other = await pressFreeSeat();
  await confirm();
  expect(machine()).toMatchObject({
    value: 'confirmLegSelection',
    context: { passengers: [{ seatConfirmed: other }, { seatConfirmed: own }] },
  });
});

test('a seat given in the app stays to be had in a map that calls it taken', async () => {
  const { machine, machineService, store } = await open('CABOTA', 'Gomez', 'Julia');
  const seat = await pressFreeSeat();
  await confirm();
  const map = JSON.parse(JSON.stringify(getSeatsMap(store.getState())));
  for (const row of map.seatMapDetail.rows) {
    for (const place of row.seats ?? [])
      if (`${row.rowNumber}${place.code}` === seat) place.available = false;
  }
  setFaults([{ path: '/v3/checkin/pnr/seats/CABOTA', body: map }]);
  const [passenger] = machine().context.passengers ?? [];
  act(() => machineService.send({ type: 'GO_TO_SEAT_SELECTION', passenger, editSeat: true }));
  await settle();
  await pressFreeSeat();
  await pressSeat(seat);
  expect(within(screen.getByTestId('seat-selected')).getByText(seat)).toBeTruthy();
});

test('a flight without any of the travellers leads on', async () => {
  const { machine, machineService } = await open('CABOTA', 'Gomez', 'Julia');
  act(() => machineService.send({ type: 'SET_PASSENGERS', passengers: [] }));
  await confirm();
  expect(sent()).toBe(0);
  expect(machine().value).toBe('confirmLegSelection');
});

test.each([
  ['the last seat', ['Julia'], 1],
  ['a flight that nobody is on', [], 0],
])('a press that comes after %s has led on does nothing', async (_, names, requestsSent) => {
  const { machine, machineService } = await open('CABOTA', 'Gomez', 'Julia', names);
  const events = jest.spyOn(machineService, 'send');
  const late = screen.getByTestId('buy-button');
  await confirm();
  fireEvent.press(late);
  await settle();
  expect(machine().value).toBe('confirmLegSelection');
  expect(events.mock.calls.filter(([{ type }]) => type === 'NEXT')).toHaveLength(1);
  expect(sent()).toBe(requestsSent);
});

test.each([
  ['does not come', { status: 0 }],
  ['has no rows', { body: { seatMapDetail: { rows: null } } }],
])('a map that %s can be asked for again', async (_, fault) => {
  setFaults([{ path: '/v3/checkin/pnr/seats', times: 1, ...fault }]);
  await open('CABOTA', 'Gomez', 'Julia');
  expect(screen.queryAllByTestId('seat-pressable')).toHaveLength(0);
  await press(screen.getByText('Reintentar'));
  await settle();
  expect(screen.getAllByTestId('seat-pressable').length).toBeGreaterThan(100);
});

test('a later flight whose map does not come can be left', async () => {
  const { store, reservationData } = await findPassenger('CABOTA', 'Gomez', 'Julia');
  setFaults([{ path: '/v3/checkin/pnr/seats', status: 0 }]);
  const context = {
    reservationData,
    passengers: passengersOn(reservationData, 1),
    flights: startOfWalk(reservationData.data.object, { currentLeg: 1 }),
  };
  await openCheckInScreen(SelectSeatsScreen, 'seatSelection', { store, context });
  await settle();
  expect(screen.getByTestId('header-left')).toBeTruthy();
});

test('a flight whose map the airline refuses ends on the error screen', async () => {
  const { machine } = await open('ASIENT', 'Campos', 'Rita');
  expect(machine()).toMatchObject({ value: 'errorPassengerForm', context: { errorSeatmapNotFound: true } });
});
