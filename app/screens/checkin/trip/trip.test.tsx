import { screen } from '@testing-library/react-native';
import type { CheckinFlight } from '@/api/types/checkin';
import { press, renderInTest } from '@/components/renderInTest';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { startedStore } from '@/store/startInTest';
import { passengersOn, testReservation } from '../machine/testReservation';
import { getDataStatusText, isDataComplete } from './dataStatus';
import { FlightState } from './FlightState';
import { LegCheckin } from './LegCheckin';
import { PassengerDetailCheckIn } from './PassengerDetailCheckIn';

const contact = { contactName: 'Eva', countryCode: 'AR', phoneNumber: '1' };
const frequentFlyer = { airline: '', number: '7' };

test.each<[string, Partial<CheckinPassenger>, string | null]>([
  ['all there', { completed: true, emergencyContact: [contact] }, null],
  ['an infant', { completed: true, passengerType: 'INF' }, null],
  ['without a contact', { completed: true }, 'Confirmar datos'],
  ['nothing there', { completed: false, frequentFlyer }, 'Completar datos'],
  ['a contact only', { completed: false, emergencyContact: [contact] }, 'Completar datos'],
  [
    'a frequent flyer with a contact',
    { completed: false, emergencyContact: [contact], frequentFlyer },
    'Confirmar datos',
  ],
])('the data of a passenger: %s', (_, data, link) => {
  const passenger = { ...passengersOn(testReservation(['AEP-MDZ']))[0], ...data } as CheckinPassenger;
  expect(isDataComplete(passenger)).toBe(link === null);
  if (link) expect(getDataStatusText(passenger)).toBe(link);
});

const [ana, uma, leo] = passengersOn(testReservation(['AEP-MDZ'])) as [
  CheckinPassenger,
  CheckinPassenger,
  CheckinPassenger,
];

test("an infant's form waits for its adult's contact", async () => {
  const redirectToForm = jest.fn();
  const rows = (adult: CheckinPassenger) => (
    <PassengerDetailCheckIn passengers={[adult, uma]} redirectToForm={redirectToForm} />
  );
  const { rerender } = renderInTest(rows(ana));
  const openUma = () => press(screen.getByLabelText('Datos completos, Uma Paz'));
  await openUma();
  expect(screen.getByText('¡Atención!')).toBeTruthy();
  expect(redirectToForm).not.toHaveBeenCalled();

  await press(screen.getByTestId('close-button-test'));
  rerender(rows({ ...ana, emergencyContact: [contact] }));
  await openUma();
  expect(redirectToForm).toHaveBeenCalledWith(uma);
});

test('seats, and the way to change them', async () => {
  const redirectToSelectSeats = jest.fn();
  const changed = { ...leo, seatCode: '4B', seat: '9F', seatConfirmed: '7C' };
  const passengers = [{ ...ana, seat: '', seatConfirmed: '' }, uma, changed];
  renderInTest(
    <PassengerDetailCheckIn
      passengers={passengers}
      redirectToSelectSeats={redirectToSelectSeats}
      edit
      legIndex={1}
      segmentIndex={0}
    />,
  );
  const seats = screen.getAllByTestId('seat-test').map(({ props }) => props.children);
  expect([seats[0], seats[2]]).toEqual(['-', '7C']);
  expect(screen.getAllByTestId('edit-button-test')).toHaveLength(2);
  await press(screen.getByLabelText('Editar, Leo Paz'));
  expect(redirectToSelectSeats).toHaveBeenCalledWith(changed, 1, 0);
});

test('after the check-in nobody can change a seat that was never there', () => {
  const passengers = [
    { ...ana, alreadyCheckin: true },
    uma,
    leo,
    { ...leo, nameAssociationId: 9, seatCode: '4B' },
  ];
  renderInTest(<PassengerDetailCheckIn passengers={passengers} edit isChangeSeat />);
  expect(screen.getAllByText('Te asignamos el asiento en el aeropuerto')).toHaveLength(1);
  expect(screen.getAllByText('Editar')).toHaveLength(1);
});

test('a trip has a card for each leg, with the days of where the traveller is', async () => {
  const flight = (origin: string, destination: string): CheckinFlight => ({
    origin,
    destination,
    airline: 'CS',
    flightNumber: '1234',
    departure: '2027-03-05',
    arrival: '2027-03-06',
    departureTime: '23:10',
    arrivalTime: '00:55',
    bookingClass: 'Y',
  });
  const legs = [[flight('EZE', 'MIA'), flight('MIA', 'MCO')], [flight('MCO', 'EZE')]];
  const store = await startedStore();
  renderInTest(<FlightState flightItinerary={legs} />, store);
  expect(screen.getAllByTestId('content-test')).toHaveLength(2);
  expect(screen.getAllByTestId('date').map(({ props }) => props.children)).toEqual([
    'IDA 05 Mar 2027',
    'IDA 05 Mar 2027',
    'VUELTA 05 Mar 2027',
  ]);
  expect(screen.getAllByTestId('arrival')[0]).toHaveTextContent('Sábado');
  expect(screen.getAllByTestId('card-separator-wrapper-id', { includeHiddenElements: true })).toHaveLength(1);

  // The way out was flown.
  renderInTest(<LegCheckin title="Tramo" flight={{ ...flight('MIA', 'EZE'), leg: 1 }} leg={0} />, store);
  expect(screen.getByTestId('text')).toHaveTextContent('Vuelo de vuelta');
  expect(screen.getByTestId('date')).toHaveTextContent(/^VUELTA/);
});
