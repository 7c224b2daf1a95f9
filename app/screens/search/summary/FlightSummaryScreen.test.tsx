import { act, screen, waitFor, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { settle } from '@/components/renderInTest';
import { defaultFeatureFlagValues } from '@/config/featureFlags';
import { fetchLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import { fetchFlightSummarySuccess } from '@/store/shopping/flightSummary/slice';
import { fetchPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import type { SearchFilters } from '@/store/shopping/searchFilters';
import type { AppDispatch } from '@/store/types';
import { setFaults } from '../../../../sandbox/faults';
import { memberPassword } from '../../../../sandbox/world/members';
import { FlightDetailsScreen } from '../flightDetails/FlightDetailsScreen';
import { FlightItineraryScreen } from '../itinerary/FlightItineraryScreen';
import { openBuyTab, press, requests, tripTo } from '../testStack';
import { chooseFlights } from '../testSummary';
import { isFetchingCheckoutData } from './checkoutLoads';
import { FlightSummaryScreen } from './FlightSummaryScreen';

const named = (name: string) => () => <Text>{name}</Text>;

const routes: Record<string, ComponentType<never>> = {
  FlightSummary: FlightSummaryScreen,
  FlightDetails: FlightDetailsScreen,
  FlightItinerary: FlightItineraryScreen,
  Checkout: named('Checkout'),
  ServerErrorScreen: named('error'),
};

async function open(brand: string, filters: Partial<SearchFilters>) {
  const tab = await openBuyTab(routes, { flexDates: false, ...filters });
  const shoppingId = await chooseFlights(tab.store, brand);
  await act(async () => tab.navigation.navigate('FlightSummary'));
  requests.length = 0;
  return { ...tab, shoppingId };
}

const buy = () => press(screen.getByTestId('buy-button'));
const checkoutOpens = () => waitFor(() => expect(screen.getByText('Checkout')).toBeTruthy());

test('who buys a fare without baggage is told first, and a rule that is missing holds nobody up', async () => {
  const { store } = await open('EE', tripTo('MDZ', { passengers: { ADT: 2, CHD: 1, INF: 0 } }));
  const [out, back] = screen.getAllByTestId('wrapper-leg-id');
  expect(within(out as never).getByText('IDA')).toBeTruthy();
  expect(within(out as never).getByText('Buenos Aires - Mendoza')).toBeTruthy();
  expect(within(back as never).getByText('VUELTA')).toBeTruthy();

  await buy();
  expect(screen.getByText(/sólo un bolso de mano de hasta 3 kilos/)).toBeTruthy();
  await press(screen.getByLabelText('Cerrar'));
  expect(requests).toEqual([]);

  setFaults([{ path: '/v1/rules/checkout/documents', status: 404, times: 1 }]);
  await buy();
  await press(screen.getByText('Aceptar'));
  await checkoutOpens();
  expect([...requests].sort()).toEqual([
    'get /v1/rules/checkout/documents?route=BUE-MDZ&route=MDZ-BUE',
    'get /v1/rules/checkout/passengerData?route=BUE-MDZ&route=MDZ-BUE',
    'get /v1/rules/checkout/specialServiceRequest?route=BUE-MDZ&route=MDZ-BUE',
    'post /v1/paymentMethods/rules/paymentOptions/evaluation',
    'post /v1/paymentMethods/rules/paymentOptions/evaluation',
  ]);
  const { passengers } = store.getState().passengersData;
  expect(passengers.map(({ type, typeIndex }) => `${type} ${typeIndex}`)).toEqual([
    'ADT 1',
    'ADT 2',
    'CHD 1',
  ]);
  expect(store.getState().analytics.data.flow.checkout?.searchFlight?.passengerType).toBe('2ADT-1CHD-0INF');
});

test('a fare in miles asks the loyalty programme what is left to pay, and can do without an answer', async () => {
  const { store, shoppingId } = await open('MP', tripTo('USH', { awardBooking: true }));
  expect(screen.getByTestId('total-fare-text-miles')).toHaveTextContent(/^[\d.]+ millas$/);
  const signIn = fetchLoyaltyLoginMiles('10000002', memberPassword, shoppingId, defaultFeatureFlagValues);
  await act(async () => {
    await (store.dispatch as AppDispatch)(signIn);
  });

  setFaults([{ path: '/v3/gds-loyalty/paymentOptions', status: 503, times: 1 }]);
  await buy();
  await checkoutOpens();
  expect(requests).toContain(`get /v3/gds-loyalty/paymentOptions?shoppingId=${shoppingId}`);
});

test('the checkout does not pull anybody out of another tab', async () => {
  const { navigation, store } = await open('EP', tripTo('MDZ'));
  setFaults([{ path: '/v1/rules/checkout/documents', delay: 400, times: 1 }]);
  await buy();
  await act(async () => navigation.navigate('HomeTab' as never));
  await waitFor(() => expect(isFetchingCheckoutData(store.getState())).toBe(false));
  await settle();
  await act(async () => navigation.navigate('SearchFlights' as never));
  expect(screen.queryByText('Checkout')).toBeNull();
  await buy();
  await checkoutOpens();
});

test('a server that is down opens no checkout behind its error', async () => {
  const { navigation } = await open('EP', tripTo('MDZ'));
  setFaults([{ path: '/v1/paymentMethods/rules', status: 503, times: 1 }]);
  await buy();
  expect(await screen.findByText('error')).toBeTruthy();
  await settle(200);
  await act(async () => navigation.goBack());
  expect(screen.getByTestId('buy-button')).toBeEnabled();
});

test('ways to pay that an abandoned checkout had asked for open no new one', async () => {
  const { store } = await open('EP', tripTo('MDZ'));
  await act(async () => (store.dispatch as AppDispatch)(fetchPaymentOptions({} as never)));
  await settle();
  expect(screen.queryByText('Checkout')).toBeNull();
});

test('nothing can be bought without its flights, or without a price', async () => {
  const empty = await openBuyTab(routes, tripTo('MDZ'));
  await act(async () => empty.navigation.navigate('FlightSummary'));
  expect(screen.getByText(/No pudimos mostrar tu selección/)).toBeTruthy();
  expect(screen.getByTestId('buy-button')).toBeDisabled();
  screen.unmount();

  const { store, navigation } = await open('EP', tripTo('MDZ'));
  expect(screen.getByTestId('buy-button')).toBeEnabled();
  const data = { ...store.getState().flightSummary.data, total: 1 };
  const unpriced = { ...data, productBreakdown: undefined };
  await act(async () => store.dispatch(fetchFlightSummarySuccess({ data: unpriced } as never)));
  expect(screen.getByText('error')).toBeTruthy();
  await act(async () => navigation.goBack());
  expect(screen.getByTestId('buy-button')).toBeDisabled();
});

test('a leg opens with its fare, and flight by flight', async () => {
  await open('EF', tripTo('LAX', { cabinClass: { label: 'Economy', value: 'Economy' } }));
  await press(screen.getAllByTestId('wrapper-leg-id')[1] as never);
  expect(await screen.findByText('LAX - BUE')).toBeTruthy();
  expect(screen.getByText('Tarifa Flex. Cabina Economy. Clase Y')).toBeTruthy();

  await press(screen.getByText('Detalle de tu itinerario'));
  expect(await screen.findByText('Detalles de tu itinerario')).toBeTruthy();
  expect(screen.getByText('VUELTA')).toBeTruthy();
  expect(screen.getByText('1 escala')).toBeTruthy();
  expect(screen.getAllByText(/^Sale /)).toHaveLength(2);
  expect(screen.getByText('Escala en Miami')).toBeTruthy();
  expect(screen.getAllByText('Tarifa Flex')).toHaveLength(2);
});
