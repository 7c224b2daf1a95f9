import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, settle } from '@/components/renderInTest';
import { getCheckinPassengers } from '@/store/postbooking/checkin/setPassengers';
import { requests } from '@/store/startInTest';
import { setFaults } from '../../../../sandbox/faults';
import { ConfirmLegSelectionScreen } from '../confirmation/ConfirmLegSelectionScreen';
import { ConfirmSelectionScreen } from '../confirmation/ConfirmSelectionScreen';
import { openCheckInScreen } from '../machine/testCheckIn';
import { passengersOn, testReservation } from '../machine/testReservation';
import { startOfWalk } from '../machine/walk';
import { InterlineOrCodeShareScreen } from '../notices/InterlineOrCodeShareScreen';
import { reloadPassengers } from '../passengerForm/reloadPassengers';
import { findPassenger } from '../testForms';
import { FlightStateScreen } from './FlightStateScreen';

const pressTwice = (target: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => {
    fireEvent.press(target);
    fireEvent.press(target);
  });

test.each([
  ['all there', ['Carolina'], true],
  ['somebody with data missing', ['Carolina', 'Diego'], false],
  ['nobody', [], false],
])('the way on with %s', async (_, names, isOpen) => {
  const { store, reservationData } = await findPassenger('FAMILI', 'Rossi', 'Carolina');
  const passengers = passengersOn(reservationData).filter(({ name }) => names.includes(name as never));
  await openCheckInScreen(FlightStateScreen, 'flightState', {
    store,
    context: { reservationData, passengers },
  });
  await settle();
  expect(requests).toContain('get /v1/rules/checkout/documents?route=AEP-BRC');
  for (const way of ['select-seats', 'continue-without-selection']) {
    if (isOpen) expect(screen.getByTestId(way)).toBeEnabled();
    else expect(screen.getByTestId(way)).toBeDisabled();
  }
});

test('passengers that could not be read again are asked for once more', async () => {
  const { store, reservationData, passenger } = await findPassenger('FAMILI', 'Rossi', 'Carolina');
  const context = { reservationData, passengers: [{ ...passenger, completed: false }] };
  setFaults([{ path: '/v3/checkin/pnr', status: 404, times: 1 }]);
  await store.dispatch(reloadPassengers(reservationData.data, 'PassengerForm'));
  await openCheckInScreen(FlightStateScreen, 'flightState', { store, context });
  await settle();
  expect(screen.getByTestId('select-seats')).toBeDisabled();
  await press(screen.getByText('Reintentar'));
  await settle();
  expect(screen.queryByText('Reintentar')).toBeNull();
  expect(screen.getByTestId('select-seats')).toBeEnabled();
});

test('passengers are read again as the first flight that is left knows them', async () => {
  const { store, reservationData } = await findPassenger('CABOTA', 'Gomez', 'Julia');
  const legs = reservationData.data.object.map(({ passengerDataItineraries }, leg) => ({
    segmentList: passengerDataItineraries.map(({ enabledSegment, passengersDetails }) => ({
      segment: leg > 0 ? enabledSegment : undefined,
      passengersDetails,
    })),
  }));
  setFaults([{ path: '/v3/checkin/pnr', body: { legs, pnr: 'CABOTA', lastName: 'Gomez' }, times: 1 }]);
  await store.dispatch(reloadPassengers(reservationData.data, 'PassengerForm'));
  expect(getCheckinPassengers(store.getState())).toEqual(passengersOn(reservationData, 1));
});

test('where a partner flies all the way nobody reads that they are checked in', async () => {
  const { machineService } = await openCheckInScreen(ConfirmSelectionScreen, 'confirmSelection', {
    context: { reservationData: testReservation(['MIA-MCO*']) },
  });
  await press(screen.getByText('Confirmar y finalizar'));
  expect(machineService.getSnapshot().value).toBe('errorPassengerForm');
  expect(requests.some((request) => request.startsWith('post'))).toBe(false);
});

describe('between two flights', () => {
  const reservationData = testReservation(['AEP-MDZ', 'MDZ-SCL*'], ['SCL-AEP']);
  const legs = reservationData.data.object;
  const selectedPassengers = passengersOn(reservationData).slice(0, 2);
  const context = {
    reservationData,
    selectedPassengers,
    passengers: selectedPassengers,
    flights: startOfWalk(legs),
    acceptedSeats: { '101': '7C' },
  };

  test('two presses confirm one flight', async () => {
    const { machineService } = await openCheckInScreen(ConfirmLegSelectionScreen, 'confirmLegSelection', {
      context,
    });
    await pressTwice(screen.getByText('Confirmar y seguir con el próximo tramo'));
    const { value, context: after } = machineService.getSnapshot();
    expect(value).toBe('interlineOrCodeShare');
    expect(after.flights).toMatchObject({ currentLeg: 0, currentSegment: 1 });
    expect(after.passengers).toMatchObject([{ passengerId: '011' }, { passengerId: '011' }]);
  });

  test("a partner's flight is passed once, and the next one has its own seats", async () => {
    const { machineService } = await openCheckInScreen(InterlineOrCodeShareScreen, 'interlineOrCodeShare', {
      context: { ...context, flights: { ...startOfWalk(legs), currentSegment: 1 } },
    });
    await pressTwice(screen.getByTestId('continue-button'));
    const { value, context: after } = machineService.getSnapshot();
    expect(value).toBe('seatSelection');
    expect(after.flights).toMatchObject({ currentLeg: 1, currentSegment: 0 });
    expect(after.passengers).toMatchObject([
      { passengerId: '101', seat: '7C' },
      { passengerId: '101', seat: '7C' },
    ]);
  });
});
