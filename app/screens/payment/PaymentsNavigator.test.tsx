import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import { BackHandler } from 'react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import * as network from '@/platform/network';
import { fetchLoyaltyLoginMilesSuccess } from '@/store/postbooking/loyalty/login';
import { getFlightSummaryTotal } from '@/store/shopping/flightSummary/selectors';
import { fetchFlightSummarySuccess } from '@/store/shopping/flightSummary/slice';
import { getAmount } from '@/store/shopping/paymentOptions/selectors';
import { fetchPaymentOptionsError } from '@/store/shopping/paymentOptions/slice';
import { resetPayments } from '@/store/shopping/payments/slice';
import { requests } from '@/store/startInTest';
import type { AppStore } from '@/store/types';
import { setFaults } from '../../../sandbox/faults';
import { PaymentsNavigator } from './PaymentsNavigator';
import { choose, fillCard, fillPayer, storeAtPayment } from './testPayment';

/** As a phone does it: the handler that was added last is asked first. */
const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  handlers.push(handler);
  return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
});
const pressBack = () => act(async () => void handlers.at(-1)?.({} as never));

async function open(flags?: Partial<Features>, store?: AppStore) {
  const opened = await openScreens(
    { Passengers: () => null, Payments: PaymentsNavigator },
    {
      beside: ['Purchase', 'HomeTab', 'SearchFlights', 'SessionExpiredError'],
      first: 'Payments',
      store: store ?? (await storeAtPayment()),
      flags,
    },
  );
  await settle();
  // Beside miles it is one card in any case.
  const oneCard = screen.queryByTestId('one-card-button');
  if (oneCard) await press(oneCard);
  await press(screen.getAllByLabelText('Visa')[0] as never);
  return opened;
}

async function enterCard(number: string) {
  fillCard('credit-card', number);
  await fillPayer();
  await act(async () => {});
}

const purchases = () => requests.filter((request) => /^(post|put) .*booking\/reservations/.test(request));

test('two quick presses pay once, nobody leaves meanwhile, and the card is forgotten', async () => {
  const { store, routes } = await open();
  await enterCard('4111111111111111');
  const button = screen.getByTestId('submit-button');
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await pressBack();
  await waitFor(() => expect(routes()).toEqual(['Purchase']));
  expect(purchases()).toHaveLength(1);
  expect(store.getState().purchaseGeneration.data?.data.reservationCode).toBeTruthy();
  expect(store.getState().payments.creditCardFormValues).toEqual([]);
});

test.each([
  ['is still signed in', 'ana', 1],
  ['has signed out', undefined, 0],
  ['has made room for another one', 'eva', 0],
])('a trip for miles, whose member %s', async (_, accessToken, sent) => {
  const store = await storeAtPayment();
  const { data } = store.getState().flightSummary;
  const summaryMetadata = { ...data?.summaryMetadata, currency: 'FFCURRENCY' };
  const signIn = (token?: string) =>
    store.dispatch(fetchLoyaltyLoginMilesSuccess({ data: { accessToken: token } } as AxiosResponse));
  store.dispatch(fetchFlightSummarySuccess({ data: { ...data, summaryMetadata } } as AxiosResponse));
  signIn('ana');
  const { routes } = await open(undefined, store);
  await enterCard('4111111111111111');
  act(() => void signIn(accessToken));
  requests.length = 0;
  await press(screen.getByTestId('submit-button'));
  await waitFor(() => expect(routes()?.at(-1)).toBe(sent ? 'Purchase' : 'SessionExpiredError'));
  expect(purchases()).toHaveLength(sent);
});

test('a later card pays the reservation that the first one has left unpaid', async () => {
  const { store, routes } = await open({ multiple_payment: true });
  await enterCard('4000000000000036');
  await press(screen.getByTestId('submit-button'));
  await screen.findByText('Error en la tarjeta XXXX-XXXX-XXXX-0036');
  const { reservationCode } = store.getState().purchaseGeneration.error?.data ?? {};
  // It is paid as it was made: no way leads back to passengers and extras, nor to a second reservation.
  await pressBack();
  expect(routes()).toEqual(['Payments']);
  expect(screen.queryByTestId('mercado-pago-button')).toBeNull();

  // These refusals name no reservation; the second one says nothing that the form could answer.
  for (const [errorMessage, text] of [
    ['VALIDATION_ERROR', /^Hay datos de pago/],
    ['gds.booking.error.invalidCard', /^No pudimos procesar el pago/],
  ] as const) {
    setFaults([{ path: '/v2/booking', status: 400, times: 1, body: { statusCode: 400, errorMessage } }]);
    await enterCard('4111111111111111');
    await press(screen.getByTestId('submit-button'));
    await screen.findByText(text);
  }

  await enterCard('4111111111111111');
  await press(screen.getByTestId('submit-button'));
  await waitFor(() => expect(routes()).toEqual(['Purchase']));
  expect(purchases()[0]).toContain(`${reservationCode}/issue`);
});

test.each([
  ['offline all the while, nothing was bought', false, 'Payments'],
  ['offline at the press alone, the trip may be bought', true, 'Passengers'],
])('%s', async (_, isBack, leadsTo) => {
  const { routes } = await open();
  await enterCard('4111111111111111');
  const connection = jest
    .spyOn(network, 'isConnected')
    .mockResolvedValue(isBack)
    .mockResolvedValueOnce(false);
  setFaults([{ path: '/v2/booking/reservations', status: 0, done: isBack }]);
  await press(screen.getByTestId('submit-button'));
  await waitFor(() => expect(screen.queryByTestId('payment-loader')).toBeNull());
  expect(routes()?.at(-1)).toBe(leadsTo);
  connection.mockRestore();
  setFaults([]);
});

test('with a reservation made there is nothing left to pay, and every way leads home', async () => {
  const { routes } = await open();
  await enterCard('4000000000000051');
  await press(screen.getByTestId('submit-button'));
  await screen.findByText('Aceptar');
  expect(screen.queryByTestId('one-card-button')).toBeNull();
  await pressBack();
  expect(routes()).toEqual(['HomeTab', 'SearchFlights']);
});

test('ways to pay that could not be loaded are asked for again, for the same price', async () => {
  const { store } = await open();
  const price = getFlightSummaryTotal(store.getState());
  await act(async () => {
    store.dispatch(resetPayments());
    store.dispatch(fetchPaymentOptionsError({ error: null }));
  });
  await press(screen.getByText('Reintentar'));
  await waitFor(() => expect(getAmount(store.getState())).toBe(price));
  expect(screen.getAllByLabelText('Visa')[0]).toBeTruthy();
});

test('provinces that were lost are asked for again, for the chosen country', async () => {
  await open();
  setFaults([{ path: '/v1/catalog/countries/AR/provinces', status: 503, times: 1 }]);
  await choose('country', 'Argentina');
  expect(screen.queryByTestId('province')).toBeNull();
  await press(screen.getByText('Reintentar'));
  await choose('province', 'Catamarca');
  expect(screen.queryByText('Reintentar')).toBeNull();
});

test('who cancels is asked first, and leaves nothing behind', async () => {
  const { store, routes } = await open();
  await press(screen.getByText('Cancelar'));
  expect(routes()).toEqual(['Payments']);
  await press(screen.getByText('Sí'));
  expect(routes()).toEqual(['HomeTab', 'SearchFlights']);
  expect(store.getState().passengersData.passengers).toEqual([]);
  expect(store.getState().paymentOptions.data).toBeNull();
});
