import { act, screen } from '@testing-library/react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { passengersOn, testReservation } from '@/screens/checkin/machine/testReservation';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import { lastRequest, requests, startedStore } from '@/store/startInTest';
import { setFaults } from '../../../../sandbox/faults';
import { CheckinSection } from '../booking/CheckinSection';
import { ChangeSeatNavigator } from './ChangeSeatNavigator';
import { ChangeSeatSuccessScreen } from './ChangeSeatSuccessScreen';

const booking = { pnr: 'HECHOS', lastName: 'Nunez' };
const change = '/v3/checkin/pnr/seats/change-seats';
const map = '/v3/checkin/pnr/seats/HECHOS';

const Booking = () => <CheckinSection {...booking} />;

/** A booking that is checked in, with its passes. */
async function open() {
  setFaults([]);
  const store = await startedStore();
  await store.dispatch(getBoardingPass({ ...booking, screen: 'test' }));
  const { navigation } = await openScreens({ Booking, ChangeSeatNavigator }, { store });
  await press(screen.getByText('Tu check-in'));
  return () => navigation.getCurrentRoute()?.name;
}

type Target = Parameters<typeof press>[0];

async function go(...[target]: [Target | undefined]) {
  await press(target as Target);
  await settle();
}

const toSummary = () => go(screen.getByText('Cambiar asiento'));
const edit = (index = 0) => go(screen.getAllByLabelText(/^Editar/)[index]);
const choose = (seat = '') => go(screen.getByLabelText(`${seat}, Disponible`));
/** Seats that nobody has, of this booking neither. */
const freeSeats = () =>
  screen
    .getAllByLabelText(/, Disponible$/)
    .filter(({ props }) => !props.accessibilityState.selected)
    .map(({ props }) => props.accessibilityLabel.split(',')[0] as string);
const confirm = () => go(screen.getByTestId('buy-button'));
const back = () => go(screen.getAllByTestId('header-left').at(-1));
const shownSeats = () => screen.getAllByTestId('seat-test').map(({ props }) => props.children);

test('a new seat is on the summary and on the boarding pass', async () => {
  const front = await open();
  const [old, neighbour] = screen.getAllByTestId('seat').map(({ props }) => props.children);
  await toSummary();
  expect(screen.queryByText('Finalizar cambio de asiento')).toBeNull();

  await edit();
  expect(screen.getByTestId('buy-button')).toBeDisabled();
  const [first, seat] = freeSeats();
  await choose(first);
  await choose(seat);
  // Somebody else's, who travels along.
  await choose(neighbour);
  await confirm();
  const [{ segmentList }] = JSON.parse(lastRequest.data).legs;
  expect(segmentList).toEqual([
    {
      segment: expect.objectContaining({ departureDate: expect.stringMatching(/^\d{4}-\d\d-\d\d$/) }),
      seatChangeTypeList: { seatChangeList: [{ assignedSeat: old, requestedSeat: seat }] },
    },
  ]);

  // The cross of the notice leads on as its button does.
  await go(screen.getByTestId('close-button'));
  expect(front()).toBe('ChangeSeatFlightSummary');
  expect(shownSeats().slice(0, 2)).toEqual([seat, neighbour]);
  expect(screen.queryByTestId('header-left')).toBeNull();
  await go(screen.getByText('Finalizar cambio de asiento'));
  await go(screen.getByTestId('go-to-my-bookings'));
  expect(front()).toBe('Booking');
  expect(screen.getAllByTestId('seat')[0]).toHaveTextContent(seat as string);
});

test('a seat that was just taken leaves everything as it was', async () => {
  const front = await open();
  await toSummary();
  const before = shownSeats();
  await edit();
  await choose('30F');
  await confirm();
  expect(requests).toContain(`post ${change}/HECHOS`);
  expect(screen.queryByText('Cambiaste tu asiento.')).toBeNull();
  expect(screen.getByTestId('buy-button')).toBeEnabled();
  await back();
  expect(front()).toBe('ChangeSeatFlightSummary');
  expect(shownSeats()).toEqual(before);
  await back();
  expect(front()).toBe('Booking');
});

test('a seat that was changed is not lost with its answer', async () => {
  await open();
  await toSummary();
  await edit();
  await choose(freeSeats()[0]);
  setFaults([{ path: change, status: 0, done: true }]);
  await confirm();
  expect(screen.getByText('Cambiaste tu asiento.')).toBeTruthy();
});

test('a full flight leads out, once, and not past a seat that was changed before', async () => {
  const front = await open();
  const notice = 'Asientos no disponibles';
  const close = () => go(screen.getByTestId('close-button-test'));
  const meetFullFlight = async () => {
    setFaults([{ path: map, body: { seatMapDetail: { seatsAvailable: false, rows: [] } } }]);
    await edit();
    expect(screen.getAllByText(notice)).toHaveLength(1);
    await close();
    expect(front()).toBe('ChangeSeatFlightSummary');
    await close();
    setFaults([]);
  };

  await toSummary();
  await meetFullFlight();
  expect(front()).toBe('Booking');

  await toSummary();
  expect(screen.queryByText(notice)).toBeNull();
  await edit();
  await choose(freeSeats()[0]);
  await confirm();
  await go(screen.getByTestId('confirm-button'));
  await meetFullFlight();
  expect(front()).toBe('ChangeSeatSuccess');
});

test('the way back to the booking leads there, also past the error of a server that is down', async () => {
  setFaults([{ path: '/v2/booking/reservations', status: 500 }]);
  const { navigation } = await openScreens(
    { ChangeSeatSuccess: ChangeSeatSuccessScreen },
    { params: booking, beside: ['Booking', 'ServerErrorScreen'] },
  );
  await go(screen.getByTestId('go-to-my-bookings'));
  expect(navigation.getCurrentRoute()?.name).toBe('ServerErrorScreen');
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Booking');
});

test("a partner's flight is left out, and the next one keeps its own passengers", async () => {
  const { data } = testReservation(['EZE-MIA*', 'MIA-MCO']);
  for (const passenger of passengersOn({ status: 'success', data }, 0, 1)) passenger.seatCode = '4B';
  // Nor does a place without a flight move them.
  data.object[0]?.passengerDataItineraries.unshift({ alreadyCheckin: false, passengersDetails: [] });
  const params = { response: { status: 'success', data } };
  const { navigation } = await openScreens({ ChangeSeatNavigator }, { params });
  expect(screen.getAllByText('Editar')).toHaveLength(2);
  await edit(1);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    flightItinerary: { origin: 'MIA' },
    selectedPassenger: { passengerId: '012' },
    passengers: [{ passengerId: '011' }, { passengerId: '011' }, { passengerId: '012' }],
  });
});
