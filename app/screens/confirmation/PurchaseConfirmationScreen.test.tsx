import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import type { ComponentProps } from 'react';
import { setNetworkError } from '@/api/failures';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import { webLinks } from '@/config/webLinks';
import { FlowEvent, NameEvent } from '@/helpers/analytics/events';
import { getMyBookings } from '@/helpers/myBookings';
import { openAddress } from '@/platform/browser';
import { setAwardAncillaries } from '@/store/shopping/ancillaries/generation';
import { getAwardAncillaries } from '@/store/shopping/ancillaries/generationSelectors';
import { fetchFlightSummarySuccess } from '@/store/shopping/flightSummary/slice';
import { updateMercadoPagoOption } from '@/store/shopping/payments/slice';
import { requests } from '@/store/startInTest';
import { setFaults } from '../../../sandbox/faults';
import { PurchaseConfirmationScreen } from './PurchaseConfirmationScreen';
import { storeWithPurchase } from './purchaseInTest';

jest.mock('@/platform/browser', () => ({ openAddress: jest.fn(async () => {}) }));

const kept = {
  reservationCode: 'VIAJES',
  lastName: 'Fernández',
  expirationDate: '2030-03-12T10:00:00',
  departureDate: '2030-03-05T08:00:00',
};
const buying = { nameEvent: NameEvent.CHECKOUT_CONFIRM, flow: FlowEvent.BUY };
const extras = { nameEvent: NameEvent.BOOKING_ANCILLARIES_CONFIRM, flow: FlowEvent.BOOKING };
const count = {
  additionalOrigin: 2,
  additionalDestination: 1,
  specialOrigin: 0,
  specialDestination: 1,
  travel: 'AEP-MDZ',
};

type Body = ComponentProps<typeof PurchaseConfirmationScreen>;
const Confirmation = ({ route }: { route: { params: Body } }) => (
  <PurchaseConfirmationScreen {...route.params} />
);

async function openConfirmation(
  { store }: Awaited<ReturnType<typeof storeWithPurchase>>,
  params: Body = { ...buying, ...kept },
  flags: Partial<Features> = {},
) {
  const beside = ['PassengerDetails', 'PurchaseDetails', 'AssistCardOffersScreen', 'AssistCardErrorScreen'];
  const opened = await openScreens({ Confirmation }, { beside, store, params, flags });
  await settle();
  return opened;
}

const { analyticsEvents: events } = globalThis as unknown as {
  analyticsEvents: { name: string; parameters?: object }[];
};

beforeEach(async () => {
  setFaults([]);
  events.length = 0;
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

test('a bought trip is kept on the phone, after those that are there', async () => {
  await AsyncStorage.setItem('@tovi/my-bookings', '[{"pnr":"VECINO","lastName":"Aguirre"}]');
  const { store } = await openConfirmation(await storeWithPurchase('VIAJES'));
  const { reservationCode: pnr, ...rest } = kept;
  expect(await getMyBookings()).toEqual([
    { pnr: 'VECINO', lastName: 'Aguirre' },
    { pnr, ...rest },
  ]);
  expect(store.getState().alerts.values).toEqual([{ code: 'VIAJES', isOpen: true }]);
});

test('extras of a stored booking add neither a trip nor an alert', async () => {
  const { store } = await openConfirmation(await storeWithPurchase('VIAJES'), extras);
  expect(await getMyBookings()).toEqual([]);
  expect(store.getState().alerts.values).toEqual([]);
  expect(store.getState().userReviewApp.hasCompletedPurchase).toBe(true);
});

test.each([
  [buying, ['checkoutConfirm', 'tiempoProcesoCompra']],
  [extras, ['bookingAncillariesConfirm', 'checkoutConfirm']],
])('%j is reported once', async (params, names) => {
  await AsyncStorage.setItem('@tovi/ancillary-number', JSON.stringify(count));
  const { store } = await openConfirmation(await storeWithPurchase('VIAJES'), params);
  expect(events.map(({ name }) => name).sort()).toEqual(names);
  expect(events.find(({ name }) => name === names[0])?.parameters).toMatchObject({
    aditional_luggage: 3,
    special_luggage: 1,
  });
  expect(store.getState().analytics.data.flow).toMatchObject({ checkout: null, booking: null });
});

test('two cards, their addresses and their amounts', async () => {
  await openConfirmation(await storeWithPurchase('EUROPA'), undefined, { multiple_payment: true });
  expect(screen.getByText('Pago con 2 tarjetas')).toBeVisible();
  expect(screen.getAllByTestId('payment-component-id')).toHaveLength(2);

  await press(screen.getByText('+ Agregar otro email'));
  const listed = screen.getAllByTestId('email-text-id').length;
  await press(screen.getByTestId('submit-button'));
  expect(screen.getByText('Debes ingresar un email para contactarte.')).toBeVisible();
  fireEvent.changeText(screen.getByTestId('email-input'), 'otra@correo.example');
  setFaults([{ path: '/v1/reservation/pnr', status: 400, times: 1 }]);
  await press(screen.getByTestId('submit-button'));
  await settle();
  expect(screen.getByText(/No hemos podido agregar/)).toBeVisible();
  await press(screen.getByTestId('submit-button'));
  await settle();
  expect(screen.getAllByTestId('email-text-id')).toHaveLength(listed + 1);
  expect(screen.queryByTestId('email-input')).toBeNull();
});

test('a payment that names no currency was made in pesos', async () => {
  const payments = [{ paymentType: 'CREDIT_CARD', paymentCode: 'VI', price: 987.5 } as never];
  await openConfirmation(await storeWithPurchase('VIAJES', { payments }), undefined, {
    multiple_payment: true,
  });
  expect(screen.getByText('ARS 987.5')).toBeVisible();
});

test('what was paid at the provider is told in its own card', async () => {
  const bought = await storeWithPurchase('PAGADA');
  bought.store.dispatch(updateMercadoPagoOption(true));
  await openConfirmation(bought, undefined, { multiple_payment: true });
  expect(screen.getByText('Pago con Mercado Pago')).toBeVisible();
});

test('extras in miles show no payment, although the confirmation ends the choice of miles', async () => {
  const bought = await storeWithPurchase('EUROPA');
  bought.store.dispatch(setAwardAncillaries(true));
  const { store } = await openConfirmation(bought, extras, { multiple_payment: true });
  expect(getAwardAncillaries(store.getState())).toBe(false);
  expect(screen.queryByText('Pago con 2 tarjetas')).toBeNull();
});

test('a member who paid in miles is signed out; what is reported is the card that paid the rest', async () => {
  await AsyncStorage.setItem('@tovi/ancillary-number', JSON.stringify(count));
  const bought = await storeWithPurchase('MILLAS');
  const summaryMetadata = { currency: 'FFCURRENCY' };
  bought.store.dispatch(fetchFlightSummarySuccess({ data: { summaryMetadata } } as AxiosResponse));
  await openConfirmation(bought);
  expect(requests.join()).toContain('/v1/auth/token');
  expect(screen.getByText('millas')).toBeVisible();
  expect(events).toContainEqual({
    name: 'checkoutConfirm',
    parameters: expect.objectContaining({ card: 'VI', credit_card_fees: 1 }),
  });
  expect(events.map(({ name }) => name)).toContain('checkoutPaymentWithMilesSuccess');
});

test('a connection that is lost covers no confirmation', async () => {
  const { store } = await openConfirmation(await storeWithPurchase('VIAJES'));
  await act(async () => store.dispatch(setNetworkError(true)));
  expect(screen.queryByText('Reintentar')).toBeNull();
  expect(screen.getByText('Administrar tu reserva')).toBeVisible();
});

test('an answer without flights has a confirmation too', async () => {
  await openConfirmation(await storeWithPurchase('VIAJES', { legs: undefined, bookingMetadata: {} }));
  expect(screen.getByText('Administrar tu reserva')).toBeVisible();
});

const missing = { statusCode: 400, description: ['travel-assistance.reservation-response.missing-data'] };

test.each([
  ['with its plans', [], 'AssistCardOffersScreen', 0],
  ['on its own page', [{ path: '/v1/travel-assistance', status: 400, body: missing }], 'Confirmation', 1],
  ['not at all', [{ path: '/v1/travel-assistance', status: 400 }], 'AssistCardErrorScreen', 0],
])('travel assistance opens %s', async (_, faults, route, pages) => {
  const { routes } = await openConfirmation(await storeWithPurchase('EUROPA'));
  setFaults(faults);
  await press(screen.getByTestId('assist-card-banner-button'));
  await settle();
  expect(routes()?.at(-1)).toBe(route);
  expect(jest.mocked(openAddress).mock.calls).toEqual(Array(pages).fill([webLinks.ASSIST_CARD_HOME]));
});

test('travel assistance is offered where the rules of the route have it', async () => {
  await openConfirmation(await storeWithPurchase('VIAJES'));
  expect(screen.queryByTestId('assist-card-banner-button')).toBeNull();
});
