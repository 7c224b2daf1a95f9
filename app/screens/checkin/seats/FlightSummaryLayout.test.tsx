import { screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import type { SeatsMap } from '@/api/types/checkin';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { getFlightSeatsSuccess } from '@/store/postbooking/checkin/seatsMap';
import { startedStore } from '@/store/startInTest';
import { passengersOn, testReservation } from '../machine/testReservation';
import { getFlightItinerary } from '../trip/flightItinerary';
import { FlightSummaryLayout } from './FlightSummaryLayout';

const reservation = testReservation(['AEP-MDZ'], ['MDZ-AEP']);
const passengers = [0, 1].map((leg) => [
  passengersOn(reservation, leg).map((passenger) => ({ ...passenger, seatCode: '4B' })),
]);
const flightItinerary = getFlightItinerary(reservation.data.object);

let given: Partial<Parameters<typeof FlightSummaryLayout>[0]>;
const Summary = () => (
  <FlightSummaryLayout flightItinerary={flightItinerary} passengers={passengers} {...given} />
);

/** The flight whose seats were looked at last has none left. */
async function open(props: typeof given) {
  const store = await startedStore();
  const map = { seatMapDetail: { seatsAvailable: false, rows: [] } } as Partial<SeatsMap>;
  store.dispatch(getFlightSeatsSuccess({ data: map } as AxiosResponse));
  given = props;
  await openScreens({ Summary }, { store });
  const notice = () => screen.queryByText('Asientos no disponibles');
  expect(notice()).toBeTruthy();
  await press(screen.getByTestId('close-button-test'));
  expect(notice()).toBeNull();
}

test('who found a full flight can still check in', async () => {
  const onSubmit = jest.fn();
  await open({ onSubmit, allowDisabledButton: false });
  await press(screen.getByText('Confirmar y finalizar'));
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test('a seat is not changed on a full flight', async () => {
  const [goBack, redirectToSelectSeats] = [jest.fn(), jest.fn()];
  await open({ goBack, redirectToSelectSeats, isChangeSeat: true });
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('button')).toBeDisabled();
  const leoOnTheWayBack = passengers[1]?.[0]?.[2];
  await press(screen.getAllByLabelText('Editar, Leo Paz')[1] as never);
  expect(redirectToSelectSeats).toHaveBeenCalledWith(leoOnTheWayBack, 1, 0);
});
