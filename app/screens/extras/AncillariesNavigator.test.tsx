import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { getApi } from '@/api/client';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import * as network from '@/platform/network';
import { getBookingPassengerAncillaries } from '@/store/postbooking/booking/selectors';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { getAdditionalAncillariesPassengers } from '@/store/shopping/ancillaries/offerSelectors';
import { requests, startedStore } from '@/store/startInTest';
import { type Fault, holdAnswers, setFaults } from '../../../sandbox/faults';
import { findBooking } from '../../../sandbox/world/bookings';
import { fillCard, fillPayer, loadPayment, type } from '../payment/testPayment';
import { AncillariesNavigator } from './AncillariesNavigator';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

afterEach(() => setFaults([]));

const path = '/v2/booking/ancillaries';

const Booking = () => <Text>The booking</Text>;

/** My trips with a booking, and its extras above it. */
async function openExtras(code: string, lastName: string, flags: Partial<Features> = {}) {
  const store = await startedStore();
  await loadPayment(store, 1);
  await store.dispatch(fetchBooking(code, lastName));
  const app = await openScreens(
    { Booking, Ancillaries: AncillariesNavigator },
    { beside: ['HomeTab', 'SearchFlights', 'ServerErrorScreen', 'NetworkErrorScreen'], store, flags },
  );
  const inFront = (name: string) => waitFor(() => expect(app.navigation.getCurrentRoute()?.name).toBe(name));
  await act(async () => app.navigation.navigate('Ancillaries'));
  await waitFor(() => {
    const { data, error } = store.getState().ancillaries;
    expect(data ?? error).toBeTruthy();
  });
  return { ...app, inFront };
}

const open = (section: string) => press(screen.getByTestId(`collapsible-header-${section}`));
const add = (leg: string) => press(screen.getAllByLabelText(`+ 1 ${leg}`)[0] as never);
const buy = () => press(screen.getByTestId('select-ancillaries-button'));

/** As a phone does it: the handler that was added last is asked first. */
const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  handlers.push(handler);
  return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
});
const phoneBack = () => act(async () => void handlers.findLast((handler) => handler({} as never)));

const chooseVisa = () => press(screen.getAllByTestId('payment-VI-VI').at(-2) as never);
async function fillIn(card = '4111111111111111') {
  fillCard('credit-card', card);
  await fillPayer();
}
const finish = () => press(screen.getByTestId('submit-button'));

test('a bag is paid by card, and the booking is read again with it', async () => {
  const { store, inFront } = await openExtras('VIAJES', 'Fernández');
  await buy();
  expect(screen.getByText(/Debe seleccionar al menos un servicio/)).toBeTruthy();
  await press(screen.getByText('Continuar'));

  await open('Equipaje adicional');
  await add('AEP - MDZ');
  await buy();
  await inFront('AncillariesCheckout');
  await chooseVisa();
  await fillIn();
  await finish();
  await inFront('AncillariesPurchaseConfirmation');
  expect(store.getState().payments.creditCardFormValues).toEqual([]);

  await phoneBack();
  await inFront('Booking');
  await waitFor(() =>
    expect(getBookingPassengerAncillaries(store.getState())?.[0]?.ancillaryGroups).toHaveLength(1),
  );
  expect(store.getState().ancillariesGeneration).toMatchObject({ data: null, reservationCode: null });
});

test.each<[string, string | undefined, Fault[], string | RegExp]>([
  ['a refused card', '4000000000000002', [], 'No pudimos procesar tu pedido.'],
  ['no answer', undefined, [{ path, status: 0, done: true }], /^No pudimos confirmar tu compra/],
  ['a server that is down', undefined, [{ path, status: 503 }], /^No pudimos confirmar/],
])('%s is no confirmation', async (_, card, faults, text) => {
  const { inFront } = await openExtras('VARIAS', 'Ibarra');
  await open('Equipaje adicional');
  await press(screen.getAllByLabelText(/^\+ 1 /)[0] as never);
  await buy();
  await inFront('AncillariesCheckout');
  await chooseVisa();
  await fillIn(card);
  setFaults(faults);
  await finish();
  await inFront('ServerError');
  expect(screen.getByText(text)).toBeTruthy();
});

test('a wrong tax number can be put right, and nobody leaves while the card is charged', async () => {
  const { inFront, navigation } = await openExtras('VIAJES', 'Fernández');
  await open('Equipaje de mano');
  await add('MDZ - AEP');
  await buy();
  await inFront('AncillariesCheckout');
  await chooseVisa();
  await fillIn();
  type('tax-payer-number', '20000000000');
  await finish();
  expect(await screen.findByText(/situación fiscal es inválido/)).toBeTruthy();
  const asked = navigation.getCurrentRoute()?.params;
  expect(asked).toMatchObject({ reservationCode: 'VIAJES', lastName: 'Fernández' });

  await fillIn();
  const answer = holdAnswers({ path });
  await finish();
  await phoneBack();
  await press(screen.getAllByTestId('header-left').at(-1) as never);
  await press(screen.getByText('Cancelar'));
  expect(navigation.getCurrentRoute()?.name).toBe('AncillariesCheckout');
  answer();
  await inFront('AncillariesPurchaseConfirmation');
});

const inMiles = { ancillaries_with_miles: { checkout: false, post_booking: true } };
const toggle = () => press(screen.getByTestId('search-flex-dates-switch'));

async function signIn(number: string) {
  await toggle();
  fireEvent.changeText(screen.getByTestId('loyalty-user-number'), number);
  fireEvent.changeText(screen.getByTestId('loyalty-password'), 'volando1');
  await press(screen.getByTestId('loyalty-login-submit'));
}

test('a member pays with miles, in the own name', async () => {
  const { store, inFront } = await openExtras('EUROPA', 'Aguirre', inMiles);
  await signIn('10000003');
  await waitFor(() => expect(store.getState().ancillariesWithMiles.data).toBeTruthy());
  await toggle();
  await open('Salón Vellun (Ezeiza)');
  await press(screen.getAllByRole('radio')[0] as never);
  expect(screen.getByText('millas 5.700')).toBeTruthy();
  await buy();
  await inFront('AncillariesSummary');
  expect(screen.getByTestId('total-fare-text-miles')).toHaveTextContent('5.700 millas');

  const { defaults } = await getApi();
  expect(defaults.headers.common).toMatchObject({ 'X-User': '10000003' });
  // Meanwhile a check-in has begun, for another booking.
  await act(async () => store.dispatch(fetchBooking('VIAJES', 'Fernández')));
  await press(screen.getByTestId('buy-button'));
  await inFront('AncillariesPurchaseConfirmation');
  expect(findBooking('EUROPA', 'Aguirre')?.payments.at(-1)).toMatchObject({ price: 5700 });
  await phoneBack();
  await waitFor(() => expect(store.getState().loyaltyLoginMiles.data).toBeNull());
});

test('a member asks again for the rules without which nothing is sold for miles', async () => {
  const { store, navigation } = await openExtras('EUROPA', 'Aguirre', inMiles);
  await signIn('10000003');
  await waitFor(() => expect(store.getState().ancillariesWithMiles.data).toBeTruthy());
  await act(async () => navigation.goBack());
  setFaults([{ path: '/v1/rules/checkout/ancillaries', status: 503, times: 1 }]);
  await act(async () => navigation.navigate('Ancillaries'));
  await press(await screen.findByText('Reintentar'));
  expect(await screen.findByTestId('search-flex-dates-switch')).toBeTruthy();
});

test('a price in miles that can not be had is asked for again where it is missing', async () => {
  const { store, inFront } = await openExtras('EUROPA', 'Aguirre', inMiles);
  setFaults([{ path: '/v1/checkout/ancillaries', status: 503, times: 2 }]);
  await signIn('10000003');
  await waitFor(() => expect(store.getState().ancillariesWithMiles.error).toBeTruthy());
  expect(screen.queryByText('Reintentar')).toBeNull();
  await toggle();
  await press(await screen.findByText('Reintentar'));
  await waitFor(() => expect(store.getState().ancillariesWithMiles.data).toBeTruthy());
  expect(screen.queryByText('Reintentar')).toBeNull();
  await inFront('AncillariesBooking');
});

test('miles that may have been spent are not spent again', async () => {
  const { store, inFront, routes } = await openExtras('MILLAS', 'Aguirre', inMiles);
  await signIn('10000002');
  await waitFor(() => expect(store.getState().ancillariesWithMiles.data).toBeTruthy());
  await toggle();
  await open('Equipaje adicional');
  await press(screen.getAllByLabelText(/^\+ 1 /)[0] as never);
  await buy();
  await inFront('AncillariesSummary');
  // The miles are gone, and the answer lacks the message that says so.
  setFaults([{ path, done: true, body: { reservationCode: 'MILLAS' } }]);
  await press(screen.getByTestId('buy-button'));
  await inFront('ServerError');
  await press(screen.getByText('Ir al inicio'));
  expect(routes()).toEqual(['HomeTab', 'SearchFlights']);
});

test('who was offline has bought nothing, and finds the form again', async () => {
  const { inFront } = await openExtras('VIAJES', 'Fernández');
  await open('Equipaje adicional');
  await add('MDZ - AEP');
  await buy();
  await inFront('AncillariesCheckout');
  await chooseVisa();
  await fillIn();
  const connection = jest.spyOn(network, 'isConnected').mockResolvedValue(false);
  setFaults([{ path, status: 0 }]);
  await finish();
  connection.mockRestore();
  await inFront('AncillariesCheckout');
  expect(screen.getByText(/^No pudimos conectarnos/)).toBeTruthy();
  expect(screen.getByTestId('city')).toHaveProp('value', 'Andalgalá');
  expect(screen.getByTestId('credit-card-number')).toHaveProp('value', '');
});

test('without enough miles nothing is sent, and a blocked member is told why', async () => {
  const { store } = await openExtras('EUROPA', 'Aguirre', inMiles);
  await signIn('20000003');
  expect(await screen.findByText(/se encuentra bloqueado/)).toBeTruthy();
  await press(screen.getByTestId('confirm-button'));

  await signIn('10000005');
  await waitFor(() => expect(store.getState().ancillariesWithMiles.data).toBeTruthy());
  await toggle();
  await open('Equipaje adicional');
  await add('MAD - EZE');
  requests.length = 0;
  await buy();
  expect(screen.getByText(/Millas insuficientes/)).toBeTruthy();
  expect(requests).toEqual([]);

  // In money the same member needs none.
  await toggle();
  await add('MAD - EZE');
  await buy();
  expect(requests).not.toEqual([]);
});

test.each([
  ['nothing else was chosen', false, /no estaban disponibles. Vuelva/, 'AncillariesBooking'],
  ['the rest can be had', true, /¿Deseás continuar\?/, 'AncillariesCheckout'],
])('two bicycles don’t fit: where %s', async (_, withBag, question, route) => {
  const { inFront } = await openExtras('VIAJES', 'Fernández');
  await open('Equipaje especial');
  await add('AEP - MDZ');
  await add('AEP - MDZ');
  await open('Equipaje especial');
  if (withBag) {
    await open('Equipaje adicional');
    await add('MDZ - AEP');
  }
  await buy();
  expect(await screen.findByText(question)).toBeTruthy();
  await press(screen.getByText('Sí'));
  await inFront(route);
});

test.each([
  ['the same booking', 'VIAJES', 'Fernández', 1],
  ['another one', 'EUROPA', 'Aguirre', undefined],
])('what was sent and not paid is known to the next offer of %s', async (_, code, lastName, sent) => {
  const { store, navigation, inFront } = await openExtras('VIAJES', 'Fernández');
  await open('Equipaje adicional');
  await add('MDZ - AEP');
  await buy();
  await inFront('AncillariesCheckout');
  await act(async () => navigation.navigate('Booking'));
  await act(async () => {
    await store.dispatch(fetchBooking(code, lastName));
    navigation.navigate('Ancillaries');
  });
  await waitFor(() => expect(store.getState().ancillaries.isFetching).toBe(false));
  const [passenger] = getAdditionalAncillariesPassengers(store.getState());
  expect(passenger?.ancillaryLegs[1]?.ancillaries.map(({ originalQuantity }) => originalQuantity)).toContain(
    sent,
  );
});

test('an offer with holes in it can be read', async () => {
  const leg = { origin: 'AEP', destination: 'MDZ' };
  const group = (groupCode: string, ancillaryLegs: unknown) => ({
    groupCode,
    ancillaryPassengers: [{ passengerIndex: 1, ancillaryLegs }],
  });
  const ancillaryGroups = [
    group('BG', [{ leg, ancillaries: null }]),
    group('SP', null),
    group('LG', null),
    { groupCode: 'EM', ancillaryPassengers: null },
  ];
  setFaults([{ path: '/v1/checkout/ancillaries', body: { ancillaryGroups } }]);
  await openExtras('VIAJES', 'Fernández');
  for (const section of ['Equipaje adicional', 'Equipaje especial', 'Salón Vellun (Ezeiza)'])
    await open(section);
  expect(screen.getByLabelText('+ 1 AEP - MDZ')).toBeDisabled();
  expect(screen.queryByRole('radio')).toBeNull();
  await buy();
  expect(screen.getByText(/Debe seleccionar al menos un servicio/)).toBeTruthy();
});

test('an offer that did not come can be asked for again', async () => {
  setFaults([{ path: '/v1/checkout/ancillaries', status: 400, times: 1 }]);
  const { store } = await openExtras('VIAJES', 'Fernández');
  await press(screen.getByText('Reintentar'));
  await waitFor(() => expect(store.getState().ancillaries.data).toBeTruthy());
  await open('Equipaje adicional');
  expect(screen.getAllByLabelText('+ 1 AEP - MDZ').length).toBeGreaterThan(1);
});
