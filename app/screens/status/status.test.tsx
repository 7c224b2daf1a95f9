import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { NoResults } from '@/components/errors/NoResults';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { fetchFlightStatus, fetchFlightStatusSuccess, parseFlightStatus } from '@/store/flightStatus';
import { fetchAirports } from '@/store/shopping/catalogs/airports';
import { requests } from '@/store/startInTest';
import { type Fault, holdAnswers, setFaults } from '../../../sandbox/faults';
import { today } from '../../../sandbox/world/places';
import { flightsOn } from '../../../sandbox/world/timetable';
import { CitySuggestionsScreen } from '../search/cities/CitySuggestionsScreen';
import { DatesScreen } from './DatesScreen';
import { FlightDetailsScreen } from './FlightDetailsScreen';
import { FlightListScreen } from './FlightListScreen';
import { FlightStatusSearchScreen } from './FlightStatusSearchScreen';

afterEach(() => setFaults([]));

const open = () =>
  openScreens({
    FlightStatusSearch: FlightStatusSearchScreen,
    Dates: DatesScreen,
    CitySuggestionsScreen,
    FlightStatusDetails: FlightDetailsScreen,
    FlightList: FlightListScreen,
    FlightStatusNoResults: NoResults,
  });

const status = '/v1/flights/status';
const number = flightsOn('AEP', 'COR', today())[0]?.number ?? '';

async function search(flightNumber: string) {
  fireEvent.changeText(screen.getByTestId('flight-number'), flightNumber);
  await press(screen.getByText('Buscar'));
}

test('a flight is found by its number, as soon as the airports are there too', async () => {
  const { routes } = await open();
  expect(screen.getByText('Buscar')).toBeDisabled();
  fireEvent.changeText(screen.getByTestId('flight-number'), '12a4');
  expect(screen.getByText('El número de vuelo debe contener sólo números.')).toBeTruthy();
  expect(screen.getByText('Buscar')).toBeDisabled();

  const airports = holdAnswers({ path: '/v1/catalog/airports' });
  await search(number);
  expect(routes()).toEqual(['FlightStatusSearch']);
  airports();
  await settle();
  expect(routes()).toEqual(['FlightStatusSearch', 'FlightStatusDetails']);
  expect(screen.getByTestId('flight-status')).toHaveTextContent(new RegExp(`QY${number}`));
});

const lost = '¡Lo sentimos!';
test.each<[string, string, Fault[], string]>([
  ['nobody flies', '0001', [], 'No encontramos vuelos'],
  [
    'that is answered with nothing',
    number,
    [{ path: status, status: 204, body: '' }],
    'No encontramos vuelos',
  ],
  ['whose source fails', '9999', [], 'no está disponible en este momento'],
  ['that is refused without a word', number, [{ path: status, status: 404, body: '' }], 'contáctate'],
  ['answered with a page', number, [{ path: status, body: '<html></html>' }], 'contáctate'],
])('a flight %s', async (_, flightNumber, faults, words) => {
  await open();
  setFaults(faults);
  await search(flightNumber);
  expect(await screen.findByText(lost)).toBeTruthy();
  expect(screen.getByText(new RegExp(words))).toBeTruthy();
});

test('who has left the search is not pulled to its outcome', async () => {
  const { navigation, routes, store } = await open();
  let answer = holdAnswers({ path: status });
  await search(number);
  act(() => navigation.navigate('Dates', { date: new Date(), handleDateChange: jest.fn() }));
  act(() => navigation.goBack());
  answer();
  await settle();
  expect(routes()).toEqual(['FlightStatusSearch']);

  answer = holdAnswers({ path: status });
  await search(number);
  act(() => navigation.navigate('Dates', { date: new Date(), handleDateChange: jest.fn() }));
  answer();
  await settle();
  expect(routes()).toEqual(['FlightStatusSearch', 'Dates']);
  // Nor does a request of somebody else lead anywhere.
  act(() => navigation.goBack());
  await act(() => store.dispatch(fetchFlightStatus({ flightNumber: number, flightDate: new Date() })));
  expect(routes()).toEqual(['FlightStatusSearch']);
});

test('a route shows its flights, and how each stands', async () => {
  const { routes } = await open();
  await press(screen.getByText('Ruta'));
  for (const [field, city] of [
    ['Origen', 'Córdoba'],
    ['Destino', 'Buenos Aires'],
  ]) {
    await press(screen.getByLabelText(field as string));
    fireEvent.changeText(screen.getByTestId('search-field'), city);
    await press(await screen.findByText(new RegExp(`^${city}, Argentina`)));
    await waitFor(() => expect(routes()).toHaveLength(1));
  }
  await press(screen.getByText('Buscar'));
  await waitFor(() => expect(routes()).toEqual(['FlightStatusSearch', 'FlightList']));
  expect(requests.join().includes('origin=COR&destination=BUE&requestType=DAY')).toBe(true);
  const [details] = screen.getAllByText('Ver detalle');
  await press(details as never);
  await waitFor(() => expect(routes()?.at(-1)).toBe('FlightStatusDetails'));
});

test('a journey of two flights tells how each stands; a leg without flights is left out', async () => {
  const end = (airportCode: string, hour: string, more = {}) => ({
    airportCode,
    scheduledDateTime: `2026-03-05T${hour}:00`,
    ...more,
  });
  const { store, navigation } = await open();
  await act(() => store.dispatch(fetchAirports()));
  act(() => {
    const leg = { airlineCode: 'IW', totalDuration: 75 };
    const real = { estimatedDateTime: '2026-03-05T10:10:00', actualDateTime: '2026-03-05T10:20:00' };
    const departureInfo = end('AEP', '10:00', real);
    const first = { status: 'gds.flight.status.delayed', departureInfo, arrivalInfo: end('COR', '11:15') };
    const second = {
      status: 'gds.flight.status.onTime',
      departureInfo: end('COR', '12:00', { gate: '7' }),
      arrivalInfo: end('XXX', '13:15'),
    };
    const data = [
      { ...leg, flightNumber: '1407', flights: [first] },
      { ...leg, flightNumber: '1500', flights: null },
      { ...leg, flightNumber: '1501', flights: [second] },
    ];
    store.dispatch(fetchFlightStatusSuccess({ data } as never));
    navigation.navigate('FlightStatusDetails', { fromBookingScreen: true });
  });
  expect(screen.getAllByTestId('flight-status')).toHaveLength(2);
  expect(screen.getAllByTestId('flight-status')[0]).toHaveTextContent(/QY1407Demorado$/);
  expect(screen.getByText('Duración: 2h 30m')).toBeTruthy();
  expect(screen.getAllByTestId('flight-stop')).toHaveLength(1);
  expect(screen.getByText('10:20')).toBeTruthy();
  expect(screen.queryByText('10:10')).toBeNull();
  expect(screen.queryByText('Buscar otro vuelo')).toBeNull();
});

test('several flights are asked for at once', () => {
  const flights = ['0123', '1500'].map((flightNumber, day) => ({
    flightNumber,
    flightDate: dayjs('2026-03-05T22:00:00').add(day, 'day'),
  }));
  expect(parseFlightStatus(flights)).toBe(
    '?flightNumber=0123&flightNumber=1500&departureDate=20260305&departureDate=20260306',
  );
});
