import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { fetchPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import { requests } from '@/store/startInTest';
import { PurchaseNavigator } from './PurchaseNavigator';
import { storeWithPurchase } from './purchaseInTest';

/** As a phone does it: the handler that was added last is asked first. */
const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  handlers.push(handler);
  return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
});
const pressBack = () => act(async () => void handlers.findLast((handler) => handler({} as never)));

async function openPurchase(...purchase: Parameters<typeof storeWithPurchase>) {
  const { store, booking } = await storeWithPurchase(...purchase);
  await store.dispatch(fetchPaymentMethods() as never);
  const opened = await openScreens({ Purchase: PurchaseNavigator }, { store });
  await settle();
  return { booking, ...opened };
}

beforeEach(() => AsyncStorage.clear());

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

test('from the confirmation to the price, the flights and the passengers, and back with the phone', async () => {
  await openPurchase('EUROPA');
  await press(screen.getByLabelText('Detalle de tu compra'));
  // Both cards together.
  expect(screen.getByText('4.555.518')).toBeVisible();
  await press(screen.getAllByText('Detalle de tu itinerario')[1] as never);
  expect(screen.getByText('Detalles de tu itinerario')).toBeVisible();
  await pressBack();
  await pressBack();
  await press(screen.getByText('Sofía Aguirre'));
  expect(screen.getByText('(28.654.321)')).toBeVisible();
});
