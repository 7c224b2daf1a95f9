import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { getServerError } from '@/api/failures';
import type { Booking } from '@/api/types/booking';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { fetchBookingSuccess } from '@/store/postbooking/booking/slice';
import { sendAncillariesSuccess } from '@/store/shopping/ancillaries/generation';
import { fetchPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import { fetchFlightSummarySuccess } from '@/store/shopping/flightSummary/slice';
import { requests } from '@/store/startInTest';
import type { AppStore } from '@/store/types';
import { setFaults } from '../../../sandbox/faults';
import { ExtrasDetailsScreen, PurchaseDetailsScreen } from './PurchaseDetailsScreen';
import { PurchaseNavigator } from './PurchaseNavigator';
import { storeWithPurchase } from './purchaseInTest';

/** As a phone does it: the handler that was added last is asked first. */
const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  handlers.push(handler);
  return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
});
const pressBack = () => act(async () => void handlers.findLast((handler) => handler({} as never)));

async function openPurchase(
  code: string,
  said?: Parameters<typeof storeWithPurchase>[1],
  prepare: (store: AppStore) => void = () => {},
) {
  const { store, booking } = await storeWithPurchase(code, said);
  await store.dispatch(fetchPaymentMethods() as never);
  prepare(store);
  const opened = await openScreens({ Purchase: PurchaseNavigator }, { store });
  await settle();
  return { booking, ...opened };
}

beforeEach(() => AsyncStorage.clear());
afterEach(() => setFaults([]));

test.each([
  ['a trip with its tickets', [], /exitosamente\. Te enviamos los tickets/, false],
  ['a meal that can not be had', ['gds.booking.warn.errorAddingSpecialMealType'], /exitosamente/, true],
  [
    'a trip without tickets',
    [
      'gds.booking.warn.authorizationFailure',
      'gds.booking.warn.unticketedWarning',
      'gds.booking.warn.bookingUpdatedNotTicketedWarning',
    ],
    /emit/,
    false,
  ],
])('the confirmation tells of %s', async (_, warnMessages, text, hasMealWarning) => {
  const infoMessages = ['gds.booking.info.confirmationsuccess'];
  await openPurchase('VECINO', { bookingMetadata: { warnMessages, infoMessages } });
  expect(screen.getByText('VECINO')).toBeVisible();
  expect(screen.getByText(text)).toBeVisible();
  expect(Boolean(screen.queryByText(/comidas/))).toBe(hasMealWarning);
});

test('the end of a checkout takes back the reminder, and leaves nothing for the next one', async () => {
  await AsyncStorage.setItem('@tovi/deviceId', 'phone 1');
  const { store } = await openPurchase('VECINO');
  expect(requests.join()).toContain('delete v2/notification/pushNotifications/phone%201');
  screen.unmount();
  expect(store.getState().purchaseGeneration.data).toBeNull();
  expect(store.getState().booking.data).toBeNull();
});

/** The sandbox's prices change from day to day. */
const priceOf = ({ payments }: Booking) =>
  payments.reduce((sum, { price }) => sum + price, 0).toLocaleString('es-AR');

test('a leg without flights is left out of the details', async () => {
  const { booking } = await openPurchase('EUROPA', { legs: [{ brandId: 'EP' }] as never });
  await press(screen.getByLabelText('Detalle de tu compra'));
  expect(screen.getByText(priceOf(booking))).toBeVisible();
});

test('from the confirmation to the price, the flights and the passengers, and back with the phone', async () => {
  const { booking } = await openPurchase('EUROPA');
  await press(screen.getByLabelText('Detalle de tu compra'));
  // Both cards together.
  expect(screen.getByText(priceOf(booking))).toBeVisible();
  expect(screen.getByText('Dos tarjetas')).toBeVisible();
  await press(screen.getAllByText('Detalle de tu itinerario')[1] as never);
  expect(screen.getByText('Detalles de tu itinerario')).toBeVisible();
  await pressBack();
  await pressBack();
  await press(screen.getByText('Sofía Aguirre'));
  expect(screen.getByText('(28.654.321)')).toBeVisible();
});

const unpaid = { externalInformation: { redirectUrl: 'https://provider.example' } };

test('a trip that was paid at the provider is confirmed, also where its booking can not be read', async () => {
  setFaults([{ path: '/v2/booking/reservations', status: 503 }]);
  const { store } = await openPurchase('VECINO', { payments: [unpaid as never] });
  expect(requests.join()).toContain('/v2/booking/reservations');
  expect(getServerError(store.getState())).toBe(false);
});

test('after a payment at the provider, each passenger has the tickets that it brought, and the bags', async () => {
  const leg = { leg: { origin: 'AEP', destination: 'MDZ' }, ancillaries: [{ quantity: 2 }] };
  const bags = { groupCode: 'BG', ancillaryPassengers: [{ passengerIndex: 1, ancillaryLegs: [leg] }] };
  const data = { allSuccessful: true, ancillarySummary: { ancillaryGroups: [bags] } };
  const { booking } = await openPurchase(
    'VECINO',
    { payments: [unpaid as never], passengerSegments: [], ancillaryInformation: undefined },
    (store) => void store.dispatch(sendAncillariesSuccess({ data } as never)),
  );
  await press(screen.getByText(/Aguirre/));
  const ticket = booking.passengerSegments[0]?.passengerDetails?.[0]?.ticketNumber;
  expect(screen.getByText(ticket as string)).toBeVisible();
  expect(screen.getByText('x 2')).toBeVisible();
});

test.each([
  ['bought flights are those that were priced', PurchaseDetailsScreen, 'EP', 0],
  ['a leg that a change has left alone are those of the booking', PurchaseDetailsScreen, 'EE', 2],
  ['extras are those of the booking, whatever was priced since', ExtrasDetailsScreen, 'EP', 2],
])('the fare conditions of %s', async (_, Details, priced, rows) => {
  const { store, booking } = await storeWithPurchase('VIAJES');
  const fareRules = [{ brandConfigurations: { [priced]: {} } }];
  store.dispatch(fetchBookingSuccess({ data: booking } as never));
  store.dispatch(fetchFlightSummarySuccess({ data: { fareRules } } as never));
  await openScreens({ Details }, { store });
  expect(screen.queryAllByTestId('fare-conditions')).toHaveLength(rows);
});
