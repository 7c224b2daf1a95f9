import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { AwardMoneyTick } from '@/api/types/offers';
import { getAwardMoneyTicks, removeDuplicatedAwards } from '@/store/shopping/milesAndCurrency';
import { setFaults } from '../../../../sandbox/faults';
import { openBuyTab, press, requests, tripTo } from '../testStack';
import { chooseFlights } from '../testSummary';
import { MilesAndCurrencySliderScreen } from './MilesAndCurrencySliderScreen';
import { tickAt } from './ticks';

const tick = (miles: number, pesos: number): AwardMoneyTick => ({
  awardAmount: { amount: miles },
  moneyAmount: { amount: pesos },
});

test('each number of miles stands once, with the most money, where it came first', () => {
  const ticks = [tick(300, 1), tick(100, 5), tick(300, 9), tick(200, 3), tick(100, 5)];
  expect(removeDuplicatedAwards(ticks)).toEqual([tick(300, 9), tick(100, 5), tick(200, 3)]);
});

test.each([
  [1, 0.7, 0],
  [2, 0.49, 0],
  [2, 0.5, 1],
  [3, 0.25, 1],
  [3, 0.76, 2],
  [0, 0.5, undefined],
])('of %s ticks, position %s takes number %s', (count, position, expected) => {
  const ticks = Array.from({ length: count }, (_, index) => tick(index, 0));
  expect(tickAt(ticks, position)?.awardAmount.amount).toBe(expected);
});

const FlightSummary = () => <Text>FlightSummary</Text>;
const routes = { MilesAndCurrencySliderScreen, FlightSummary };

async function open() {
  const tab = await openBuyTab(routes, tripTo('USH', { awardBooking: true, flexDates: false }));
  const shoppingId = await chooseFlights(tab.store, 'DB');
  requests.length = 0;
  return {
    ...tab,
    enter: () => act(async () => tab.navigation.navigate('MilesAndCurrencySliderScreen', { shoppingId })),
  };
}

const next = () => press(screen.getByText('Siguiente'));

test('the member moves the slider, and sees the price of what was chosen', async () => {
  const { store, navigation, enter } = await open();
  await enter();
  await waitFor(() => expect(screen.getByTestId('miles-slider')).toBeTruthy());
  const ticks = getAwardMoneyTicks(store.getState());
  const shown = screen.getByTestId('value-miles-test');
  expect(shown).toHaveTextContent(screen.getByTestId('min-value-miles-test').props.children);

  fireEvent(screen.getByTestId('miles-slider'), 'onValueChange', 1);
  expect(shown).toHaveTextContent(screen.getByTestId('max-value-miles-test').props.children);

  setFaults([{ path: '/v3/gds-loyalty/paymentOptions', status: 404, times: 1 }]);
  await next();
  expect(await screen.findByText(/No pudimos aplicar tu elección/)).toBeTruthy();
  await next();
  expect(await screen.findByText('FlightSummary')).toBeTruthy();
  expect(store.getState().flightSummary.data?.totalMiles).toBe(ticks.at(-1)?.awardAmount.amount);

  // The price can be seen again without a request, until another one is asked for and doesn't come.
  await act(async () => navigation.goBack());
  expect(screen.getByLabelText('Resumen de tu vuelo')).toBeTruthy();
  setFaults([{ path: '/v1/flights/summary', status: 404, times: 1 }]);
  await next();
  await waitFor(() => expect(screen.queryByLabelText('Resumen de tu vuelo')).toBeNull());
});

test('without anything to choose from nothing is sent, and it can be asked for again', async () => {
  const { enter } = await open();
  setFaults([{ path: '/v3/gds-loyalty/paymentOptions', status: 404, times: 1 }]);
  await enter();
  await waitFor(() => expect(screen.getByText(/No pudimos mostrar cuántas millas/)).toBeTruthy());
  await next();
  expect(requests).toHaveLength(1);
  await press(screen.getByText('Reintentar'));
  expect(await screen.findByTestId('value-miles-test')).toBeTruthy();
});
