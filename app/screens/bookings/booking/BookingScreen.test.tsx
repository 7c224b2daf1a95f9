import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { resetCheckinNavigator } from '@/components/navigation/resets';
import { openScreens } from '@/components/openScreens';
import { press, renderInTest, settle } from '@/components/renderInTest';
import { buildConfig } from '@/config/buildConfig';
import { endpoints } from '@/config/endpoints';
import type { Features } from '@/config/featureFlags';
import { webLinks } from '@/config/webLinks';
import { type TextKey, translate } from '@/i18n/translate';
import { openAddress } from '@/platform/browser';
import { addAlert } from '@/store/postbooking/alerts';
import {
  addBookingEmail,
  fetchBooking,
  fetchBookingSuccess,
  setIsUnticketedBooking,
} from '@/store/postbooking/booking/slice';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import { addParams, getParamsData, resetParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { getCheckinItinenaryData } from '@/store/postbooking/checkin/checkinItinerary';
import { startedStore } from '@/store/startInTest';
import { holdAnswers, setFaults } from '../../../../sandbox/faults';
import { BookingScreen } from './BookingScreen';
import { getBookingNotice } from './bookingNotice';

jest.mock('@/platform/browser', () => ({ openAddress: jest.fn(async () => {}) }));

const beside = [
  'BookingsList',
  'ErrorScreen',
  'ServerErrorScreen',
  'Ancillaries',
  'CheckInTab',
  'ExchangeNavigator',
  'SeatsPurchaseNavigator',
  'FlightStatusDetails',
  'BookingFlightStatusNoResults',
  'AssistCardOffersScreen',
];

interface Options {
  store?: Awaited<ReturnType<typeof startedStore>>;
  flags?: Partial<Features>;
  first?: string;
}

async function openBooking(pnr: string, lastName: string, options: Options = {}) {
  const opened = await openScreens(
    { Booking: BookingScreen },
    { beside, params: { pnr, lastName }, ...options },
  );
  await settle();
  return { ...opened, front: () => opened.routes()?.at(-1) };
}

/** Opens a section of the page. */
const open = (name: 'booking-summary-section' | 'your-flight-section') =>
  press(screen.getByText(translate(`my-bookings.booking.${name}`)));

const label = (key: TextKey) => screen.getByText(translate(key));
const option = (key: TextKey) => screen.getByTestId(`button-${translate(key).toLowerCase()}`);

beforeEach(() => {
  setFaults([]);
  jest.mocked(openAddress).mockClear();
});

test.each([
  ['PRECIO', 'not-valued', true],
  ['DEMORA', 'flight-not-confirmed', true],
  ['FALTAN', 'missing-info', false],
  ['PAGADA', 'ticket-emitted', true],
] as const)('how %s stands: %s', async (code, key, isClosable) => {
  const { dispatch, getState } = await startedStore();
  await dispatch(fetchBooking(code, 'Ibarra'));
  const label = translate(`my-bookings.booking.${key}`);
  expect(getBookingNotice(getState())).toMatchObject({ label, isClosable });
});

test('who pays in cash reads where and until when, and once it is paid that the ticket is to come', async () => {
  const { dispatch, getState } = await startedStore();
  await dispatch(fetchBooking('IMPAGA', 'Ibarra'));
  expect(getBookingNotice(getState())).toMatchObject({
    label: expect.stringMatching(/ser abonada por Pago Facil\. .* \d\d\/\d\d\/\d{4} a las 23:59 hs/),
    isClosable: false,
  });
  const [payment] = getState().booking.data?.payments ?? [];
  const payments = [{ ...payment, afopInformation: { ...payment?.afopInformation, status: 'PAID' } }];
  dispatch(fetchBookingSuccess({ data: { ...getState().booking.data, payments } } as never));
  const label = translate('my-bookings.booking.not-issued');
  expect(getBookingNotice(getState())).toMatchObject({ label, isClosable: false });
});

test('a booking without a ticket and one without its flights say so; one that was not read says nothing', async () => {
  const { dispatch, getState } = await startedStore();
  expect(getBookingNotice(getState())).toBeNull();
  await dispatch(fetchBooking('CAMBIO', 'Aguirre'));
  expect(getBookingNotice(getState())?.label).toMatch(/^Los vuelos QY\d+ AEP-CRD [\d/]{8}, QY\d+ CRD-AEP /);
  dispatch(setIsUnticketedBooking(['gds.booking.warn.unticketedWarning']));
  expect(getBookingNotice(getState())?.label).toBe(translate('my-bookings.booking.unticketed'));
});

test('the booking of another feature makes way for its own, and a lost answer can be asked for again', async () => {
  const store = await startedStore();
  await store.dispatch(fetchBooking('PAGADA', 'Ibarra'));
  store.dispatch(addAlert('EUROPA'));
  setFaults([{ path: '/v2/booking/reservations', status: 0, times: 1 }]);
  await openBooking('EUROPA', 'Aguirre', { store });
  expect(screen.queryByText('Elena Ibarra')).toBeNull();
  expect(screen.queryByText(translate('my-bookings.booking.not-valued'))).toBeNull();

  await press(label('errors.retry'));
  await settle();
  expect(screen.queryByText(translate('errors.retry'))).toBeNull();
  label('my-bookings.booking.ticket-emitted');
  await open('booking-summary-section');
  screen.getByText('Sofía Aguirre');
  for (const mask of ['XXXX-XXXX-XXXX-1111', 'XXXX-XXXX-XXXX-4444']) screen.getByText(mask);
});

test('a server that is down is told once, and the page can be read and left', async () => {
  setFaults([{ path: '/v2/booking/reservations', status: 500 }]);
  const { front, navigation } = await openBooking('EUROPA', 'Aguirre');
  expect(front()).toBe('ServerErrorScreen');
  await act(async () => navigation.dispatch(StackActions.popToTop()));
  await settle();
  expect(front()).toBe('Booking');
  expect(screen.getAllByText(translate('errors.retry'))).toHaveLength(1);
});

test('what is asked for beside the booking keeps nobody from it', async () => {
  setFaults([
    { path: endpoints.ANCILLARIES_RULES, status: 500 },
    { path: '/v3/checkin/pnr', status: 500 },
  ]);
  const { front } = await openBooking('EUROPA', 'Aguirre');
  expect(front()).toBe('Booking');
  expect(screen.queryByText(translate('errors.retry'))).toBeNull();
});

test.each([0, 429, 503])('who is checked in can ask again for boarding passes lost by %i', async (status) => {
  const store = await startedStore();
  setFaults([{ path: '/v3/checkin/pnr/reprint', status, times: 2 }]);
  await store.dispatch(getBoardingPass({ pnr: 'HECHOS', lastName: 'Nunez', screen: 'test' }));
  await openBooking('HECHOS', 'Nunez', { store });
  expect(screen.queryByText(translate('my-bookings.booking.your-checkin'))).toBeNull();
  await press(label('errors.retry'));
  await settle();
  label('my-bookings.booking.your-checkin');
  expect(screen.queryByText(translate('errors.retry'))).toBeNull();
});

test('a booking that lacks nearly everything is shown all the same, without a notice', async () => {
  setFaults([{ path: '/v2/booking/reservations', body: { legs: [{}, { segments: null }], payments: [{}] } }]);
  await openBooking('EUROPA', 'Aguirre');
  await open('your-flight-section');
  expect(screen.getAllByText(translate('my-bookings.booking.see-details'))).toHaveLength(2);
  expect(screen.queryByTestId('alert-wrapper')).toBeNull();
});

test('a payment in cash shows its code until it is paid', async () => {
  await openBooking('IMPAGA', 'Ibarra');
  await open('booking-summary-section');
  label('my-bookings.booking.payment-info.afops.transaction-id');
  expect(screen.queryByText(translate('my-bookings.booking.payment-info.tax-credit-certificate'))).toBeNull();
});

test('what was paid in miles reads as miles, beside the card that has paid the rest', async () => {
  await openBooking('MILLAS', 'Aguirre');
  await open('booking-summary-section');
  screen.getByText('Pago con Millas');
  screen.getByText(/^[\d.]+ millas$/);
  screen.getByText('Pago con Tarjeta de Crédito');
  expect(screen.queryByText(/FFCURRENCY|Débito/)).toBeNull();
});

test('the page of a booking that was sold elsewhere shows no payment', async () => {
  await openBooking('AFUERA', 'Ibarra');
  await open('booking-summary-section');
  screen.getByText('Elena Ibarra');
  expect(screen.queryByText(/^Pago con/)).toBeNull();
});

test.each<[string, TextKey, string, Partial<Features>]>([
  ['the extras', 'ANCILLARIES', 'Ancillaries', {}],
  ['a flight change', 'EXCHANGE', 'ExchangeNavigator', { flight_exchanges: true }],
  ['the seats', 'SEAT_SELECTION', 'SeatsPurchaseNavigator', { seats_purchase: true }],
])('%s open in the app', async (_, key, route, flags) => {
  const { front, navigation, store } = await openBooking('EUROPA', 'Aguirre', { flags });
  await open('your-flight-section');
  await press(option(key));
  expect(front()).toBe(route);
  expect(navigation.getCurrentRoute()?.params).toEqual({ pnr: 'EUROPA', lastName: 'Aguirre' });
  expect(getParamsData(store.getState())).toEqual([{ pnr: 'EUROPA', lastName: 'Aguirre' }]);
  expect(openAddress).not.toHaveBeenCalled();
});

test('the check-in is given the booking', async () => {
  const { front, store } = await openBooking('HECHOS', 'Nunez');
  await press(option('CHECK_IN'));
  expect(front()).toBe('CheckInTab');
  expect(getParamsData(store.getState())).toEqual([{ pnr: 'HECHOS', lastName: 'Nunez' }]);
});

test('the other options open pages of the airline, with a code where it asks for one', async () => {
  await openBooking('EUROPA', 'Aguirre');
  await open('your-flight-section');
  await press(option('REFUND'));
  expect(openAddress).toHaveBeenLastCalledWith(buildConfig.REFUND_URL);

  await press(option('EXCHANGE'));
  await settle();
  const [address = ''] = jest.mocked(openAddress).mock.lastCall ?? [];
  const [page, code = ''] = address.split('?');
  expect(`${page}?`).toBe(buildConfig.EXCHANGES_URL(''));
  const middle = Buffer.from(code, 'base64').toString();
  expect(code).toBe(Buffer.from(middle).toString('base64'));
  expect(JSON.parse(Buffer.from(middle, 'base64url').toString())).toMatchObject({
    reservationCode: 'EUROPA',
  });

  jest.mocked(openAddress).mockClear();
  setFaults([{ path: '/v2/booking/auth', body: { bookingToken: 'whole' } }]);
  await press(option('SEAT_SELECTION'));
  await settle();
  expect(openAddress).not.toHaveBeenCalled();
});

test.each([
  [400, 'ErrorScreen'],
  [500, 'ServerErrorScreen'],
])('a page that needs a code and gets none says so, once: %i', async (status, error) => {
  const { routes } = await openBooking('EUROPA', 'Aguirre');
  setFaults([{ path: '/v2/booking/auth', status }]);
  await press(option('SEAT_SELECTION'));
  await settle();
  expect(routes()).toEqual(['Booking', error]);
});

test('a page that needs a code shows that it is on its way', async () => {
  await openBooking('EUROPA', 'Aguirre');
  const answer = holdAnswers({ path: '/v2/booking/auth' });
  await press(option('SEAT_SELECTION'));
  expect(screen.getByLabelText(translate('label.loading'))).toBeVisible();
  answer();
  await settle();
  expect(screen.queryByLabelText(translate('label.loading'))).toBeNull();
  expect(openAddress).toHaveBeenCalledTimes(1);
});

test('what a name holds stays inside its value', async () => {
  await openBooking('PAGADA', 'Ibarra');
  await press(option('PASSENGER'));
  expect(openAddress).toHaveBeenLastCalledWith(
    expect.stringMatching(/\?reservationCode=PAGADA&lastName=Ibarra&mobile=true$/),
  );
});

test('an address is added once; what was refused for another booking is not told here', async () => {
  const store = await startedStore();
  setFaults([{ path: '/v1/reservation/pnr', status: 400, times: 2 }]);
  await store.dispatch(addBookingEmail('PAGADA', 'a@b.test'));
  await openBooking('EUROPA', 'Aguirre', { store });
  await open('booking-summary-section');
  const failure = translate('associated-mail-box.email-error');
  await press(label('associated-mail-box.add-email-button'));
  expect(screen.queryByText(failure)).toBeNull();

  const send = async () => {
    fireEvent.changeText(screen.getByTestId('email-input'), 'nuevo@example.com');
    await press(screen.getByTestId('submit-button'));
    await settle();
  };
  await send();
  screen.getByText(failure);
  expect(screen.queryByText('nuevo@example.com')).toBeNull();
  await send();
  label('associated-mail-box.email-added');
  screen.getByText('nuevo@example.com');
  expect(screen.queryByTestId('email-input')).toBeNull();
});

test('a flight says how it stands, or that nobody knows', async () => {
  const { front, navigation } = await openBooking('HECHOS', 'Nunez');
  await open('your-flight-section');
  const [first] = screen.getAllByText('Consultá el estado de tu vuelo');
  await press(first as never);
  await settle();
  expect(front()).toBe('FlightStatusDetails');
  await act(async () => navigation.goBack());

  setFaults([{ path: endpoints.FLIGHTS_STATUS, status: 404 }]);
  await press(first as never);
  await settle();
  expect(front()).toBe('BookingFlightStatusNoResults');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    subtitle: translate('errors.flight-status.description'),
  });
  // As that screen leads back: without saying to which booking.
  await act(async () => navigation.navigate('Booking', undefined));
  expect(screen.getAllByText('Consultá el estado de tu vuelo')).toHaveLength(2);
});

test.each([
  ['EUROPA', 'Aguirre', 'AssistCardOffersScreen', 0],
  ['FALTAN', 'Ibarra', 'Booking', 1],
])('travel assistance for %s', async (pnr, lastName, route, pages) => {
  const { front } = await openBooking(pnr, lastName);
  await press(screen.getByTestId('assist-card-banner-button'));
  await settle();
  expect(front()).toBe(route);
  expect(openAddress).toHaveBeenCalledTimes(pages);
  if (pages) expect(openAddress).toHaveBeenCalledWith(webLinks.ASSIST_CARD_HOME);
});

test('back from a booking that another flow has left alone, the list takes its place', async () => {
  const store = await startedStore();
  store.dispatch(addParams({ pnr: 'HECHOS', lastName: 'Nunez' }));
  await store.dispatch(getBoardingPass({ pnr: 'HECHOS', lastName: 'Nunez', screen: 'test' }));
  const { routes, navigation } = await openBooking('', '', { store });
  screen.getByText('HECHOS');
  // The home screen forgets it, the page does not.
  await act(async () => store.dispatch(resetParams()));
  screen.getByText('HECHOS');
  await press(screen.getByTestId('header-left'));
  expect(routes()).toEqual(['BookingsList']);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    pnr: 'HECHOS',
    lastName: 'Nunez',
    expirationDate: expect.stringContaining('T'),
  });
});

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const MyBookings = () => (
  <Stack.Navigator>
    <Stack.Screen name="Booking" component={BookingScreen as never} />
  </Stack.Navigator>
);

async function openTabs(params?: object) {
  const store = await startedStore();
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  renderInTest(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator>
        <Tab.Screen name="HomeTab">{() => null}</Tab.Screen>
        <Tab.Screen name="MyBookings" component={MyBookings} />
      </Tab.Navigator>
    </NavigationContainer>,
    store,
  );
  await act(async () => navigation.navigate('MyBookings', { screen: 'Booking', params }));
  return { store, navigation };
}

test('the phone’s back button does nothing here, and is left alone behind another tab', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { navigation } = await openTabs();
  // The phone asks whoever came last, until somebody takes the press.
  const isTaken = () => listen.mock.calls.toReversed().some(([, handler]) => handler({} as never));
  expect(isTaken()).toBe(true);
  expect(navigation.getCurrentRoute()?.name).toBe('Booking');
  await act(async () => navigation.navigate('HomeTab'));
  expect(isTaken()).toBe(false);
});

test('the boarding passes of a check-in in another tab are not taken for its own', async () => {
  const { store, navigation } = await openTabs({ pnr: 'EUROPA', lastName: 'Aguirre' });
  await settle();
  await act(async () => navigation.navigate('HomeTab'));
  await act(async () => {
    await store.dispatch(getBoardingPass({ pnr: 'HECHOS', lastName: 'Nunez', screen: 'test' }));
  });
  expect(getCheckinItinenaryData(store.getState())).not.toBeNull();
  await act(async () => navigation.navigate('MyBookings'));
  await settle();
  label('my-bookings.booking.booking-summary-section');
  expect(screen.queryByText(translate('my-bookings.booking.your-checkin'))).toBeNull();
});

test('after a check-in, the booking that was open below it has its new passes', async () => {
  const { store, navigation } = await openTabs({ pnr: 'HECHOS', lastName: 'Nunez' });
  await settle();
  await act(async () => navigation.navigate('HomeTab'));
  await act(async () => {
    store.dispatch(addParams({ pnr: 'HECHOS', lastName: 'Nunez' }));
    await store.dispatch(getBoardingPass({ pnr: 'HECHOS', lastName: 'Nunez', screen: 'test' }));
  });
  await act(async () => resetCheckinNavigator(navigation, 'Booking'));
  await settle();
  await press(label('my-bookings.booking.your-checkin'));
  expect(screen.getAllByTestId('qr-code')).toHaveLength(4);
});
