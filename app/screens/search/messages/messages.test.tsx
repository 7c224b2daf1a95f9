import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { renderInTest } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import { webLinks } from '@/config/webLinks';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { openAddress } from '@/platform/browser';
import { fetchLoyaltyLoginMilesSuccess } from '@/store/postbooking/loyalty/login';
import { getFilters } from '@/store/shopping/searchFilters';
import { openBuyTab, press, tripTo } from '../testStack';
import { LackOfMilesMessage } from './LackOfMilesMessage';
import { SessionExpiredErrorScreen } from './SessionExpiredErrorScreen';

jest.mock('@/helpers/analytics/tracker', () => ({ trackEventAnalytics: jest.fn() }));
jest.mock('@/platform/browser', () => ({ openAddress: jest.fn().mockResolvedValue(true) }));

beforeEach(() => jest.clearAllMocks());

const signedIn = {
  accessToken: 'a',
  milesToCredit: 12000,
  passengersData: [
    { firstName: 'Ana', lastName: 'Paz', frequentFlyerInformation: { number: '1', accountBalance: 9500 } },
  ],
};

async function open(flags: Partial<Features>, member: object = signedIn) {
  const { store, navigation } = await openBuyTab(
    { LackOfMilesMessage },
    tripTo('MDZ', { awardBooking: true, flexDates: false }),
    flags,
  );
  await act(async () => {
    store.dispatch(fetchLoyaltyLoginMilesSuccess({ data: member } as never));
    navigation.navigate('SearchResults');
    // The tab bar takes a moment to settle.
    await new Promise((done) => setTimeout(done, 40));
  });
  await act(async () => navigation.navigate('LackOfMilesMessage', { requiredMinMiles: 15000 }));
  return store;
}

const message = () =>
  screen
    .getAllByTestId(/^text(-miles-bold)?-id-/)
    .map(({ props }) => props.children)
    .join('')
    .replace(/\s+/g, ' ');

test.each([
  ['the miles of the sign-in', {}, signedIn, '12.000', '3.000'],
  ['the balance on the other platform', { login_comarch: true }, signedIn, '9.500', '5.500'],
  ['no miles at all', {}, { accessToken: 'a' }, '0', '15.000'],
])('says how many are missing, from %s', async (_, flags, member, balance, missing) => {
  await open({ miles_and_currency: false, ...flags }, member);
  expect(message()).toContain(`es de ${balance},`);
  expect(message()).toContain(` ${missing} millas más.`);
  expect(screen.queryByText('Volver')).toBeNull();
});

test('where money can be added, the member sees the balance and can go back to the results', async () => {
  await open({ miles_and_currency: true });
  expect(message()).toContain('12.000 millas disponibles.');
  expect(message()).not.toContain('3.000');
  await press(screen.getByText('Volver'));
  expect(screen.getByText('SearchResults')).toBeTruthy();
});

test('buys miles in the browser, or searches for the flight in money', async () => {
  const store = await open({ miles_and_currency: false });
  const reported = jest.mocked(trackEventAnalytics).mock.calls.map(([name]) => name);
  expect(reported.filter((name) => name === NameEvent.CHECKOUT_MILES_REJECT)).toHaveLength(1);

  await press(screen.getByText('Comprar Millas'));
  expect(openAddress).toHaveBeenCalledWith(webLinks.BUY_MILES_URL);

  await press(screen.getByText('Comprar vuelo en ARS'));
  expect(screen.getByText('SearchFlightsScreen')).toBeTruthy();
  expect(getFilters(store.getState())).toMatchObject({ awardBooking: false, flexDates: true });
});

const Stack = createNativeStackNavigator();

test.each([
  ['SearchFlights', undefined, 'SearchFlightsScreen', 'button'],
  ['SearchFlights', { exchangesFlow: false }, 'SearchFlightsScreen', 'button'],
  ['MyBookings', { exchangesFlow: true }, 'SelectDates', 'button'],
  ['MyBookings', { exchangesFlow: true }, 'SelectDates', 'back'],
])('an expired session in %s with %j starts again at %s, by %s', async (tab, params, first, way) => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  const flow = (name: string) => () => (
    <Stack.Navigator>
      <Stack.Screen name={name}>{() => <Text>first of {name}</Text>}</Stack.Screen>
      <Stack.Screen name="SessionExpiredError" component={SessionExpiredErrorScreen} />
    </Stack.Navigator>
  );
  renderInTest(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator initialRouteName={tab}>
        <Stack.Screen name="SearchFlights">{flow('SearchFlightsScreen')}</Stack.Screen>
        <Stack.Screen name="MyBookings">{flow('SelectDates')}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('SessionExpiredError', params));
  expect(screen.getByText('Tu sesión ha expirado.')).toBeTruthy();
  if (way === 'back') await act(async () => void listen.mock.lastCall?.[1]({} as never));
  else await press(screen.getByText('Reintentar'));
  expect(screen.getByText(`first of ${first}`)).toBeTruthy();
  expect(screen.queryByText('Tu sesión ha expirado.')).toBeNull();
});
