import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { changeMyBookings, getMyBookings } from '@/helpers/myBookings';
import { translate } from '@/i18n/translate';
import { addAlert, getAlertsData } from '@/store/postbooking/alerts';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import { getCheckinItinenaryData } from '@/store/postbooking/checkin/checkinItinerary';
import { requests } from '@/store/startInTest';
import { setFaults } from '../../../../sandbox/faults';
import { BookingsListScreen } from './BookingsListScreen';

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
const trip = (pnr: string, lastName: string, days = -30) => ({
  pnr,
  lastName,
  departureDate: daysAgo(days + 1),
  expirationDate: daysAgo(days),
});
const europa = trip('EUROPA', 'Aguirre');
const longOver = trip('ANTIGU', 'Paz', 8);

async function openList(...bookings: object[]) {
  await AsyncStorage.setItem('@tovi/my-bookings', JSON.stringify(bookings));
  const opened = await openScreens(
    { BookingsList: BookingsListScreen },
    { beside: ['AddBooking', 'Booking', 'ServerErrorScreen'] },
  );
  await settle();
  return opened;
}

const open = async (pnr: string) => {
  await press(screen.getByText(pnr));
  await settle();
};
const codes = async () => (await getMyBookings()).map(({ pnr }) => pnr);
const notFound = translate('modal.confirmation.booking-not-found');
const expired = translate('expiration-modal.message');

afterEach(() => setFaults([]));

test('a trip opens in place, leads to its page and leaves the list with its notice', async () => {
  const { store, routes, navigation } = await openList(europa, trip('VIAJES', 'Fernández'));
  store.dispatch(addAlert('EUROPA'));
  await open('EUROPA');
  expect(screen.getAllByText('MAD')).toHaveLength(2);
  // Left by a check-in.
  await act(async () => {
    await store.dispatch(getBoardingPass({ pnr: 'HECHOS', lastName: 'Nunez', screen: 'test' }));
  });
  await press(screen.getByTestId('booking-details-button'));
  expect(routes()).toEqual(['BookingsList', 'Booking']);
  await settle();
  expect(requests).toContain('get /v3/checkin/pnr/reprint/EUROPA_Aguirre');
  expect(getCheckinItinenaryData(store.getState())).toBeNull();

  await changeMyBookings((bookings) => [...bookings, trip('VECINO', 'Aguirre')]);
  await act(async () => navigation.goBack());
  await settle();
  expect(screen.queryByTestId('booking-details-button')).toBeNull();
  await open('EUROPA');
  await press(screen.getByText(translate('my-bookings.bookings-list.remove-booking')));
  await press(screen.getByText(translate('modal.confirmation.accept')));
  await settle();
  // What was bought meanwhile is still there.
  expect(await codes()).toEqual(['VIAJES', 'VECINO']);
  expect(getAlertsData(store.getState())).toEqual([]);
});

test('only a trip that is long over is offered for removal, and only when it is the open one', async () => {
  await openList(trip('OTRACO', 'Paz'), longOver);
  await open('OTRACO');
  expect(screen.queryByText(expired)).toBeNull();
  screen.getByText(notFound);

  await open('ANTIGU');
  await press(screen.getByText(translate('expiration-modal.cancel-button')));
  expect(await codes()).toEqual(['OTRACO', 'ANTIGU']);
  await open('ANTIGU');
  screen.getByText(expired);
  await press(screen.getByText(translate('expiration-modal.delete-button')));
  await settle();
  expect(await codes()).toEqual(['OTRACO']);
});

test('a booking that has lost its flights is removed, one that is refused otherwise stays closed', async () => {
  await openList(europa, trip('VACIOS', 'Ibarra'));
  await open('VACIOS');
  await press(screen.getByText(translate('label.accept')));
  await settle();
  expect(await codes()).toEqual(['EUROPA']);

  const refusal = { statusCode: 400, errorMessage: 'gds.booking.error.other' };
  setFaults([{ path: '/v2/booking/reservations', status: 400, body: refusal }]);
  await open('EUROPA');
  await press(screen.getByText(translate('label.accept')));
  expect(await codes()).toEqual(['EUROPA']);
  expect(screen.getByTestId('booking-details-button')).toBeDisabled();
});

test.each([429, 503])('a busy airline that has not looked calls no trip missing: %i', async (status) => {
  await openList(europa);
  setFaults([{ path: '/v2/booking/reservations', status }]);
  await open('EUROPA');
  screen.getByText(translate('errors.server.description'));
  expect(screen.queryByText(notFound)).toBeNull();
  expect(screen.getByTestId('booking-details-button')).toBeEnabled();
});

test('a trip that can not be removed stays in sight', async () => {
  await openList(europa);
  await open('EUROPA');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await press(screen.getByText(translate('my-bookings.bookings-list.remove-booking')));
  await press(screen.getByText(translate('modal.confirmation.accept')));
  await settle();
  screen.getByText(translate('errors.server.description'));
  screen.getByText('EUROPA');
});

test('an empty list says how to fill it', async () => {
  const { routes } = await openList();
  screen.getByText(translate('my-bookings.bookings-list.empty.title'));
  await press(screen.getByTestId('header-right-icon'));
  expect(routes()).toEqual(['BookingsList', 'AddBooking']);
});
