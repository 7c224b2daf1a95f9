import AsyncStorage from '@react-native-async-storage/async-storage';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { resetCheckoutNavigator, resetToSearchFlights } from '@/components/navigation/resets';
import { press, renderInTest, settle } from '@/components/renderInTest';
import { fillCard, fillPayer, storeAtPayment } from '@/screens/payment/testPayment';
import { tripTo } from '@/screens/search/testStack';
import { fetchPromotions } from '@/store/home/promotions';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { sendNotificationDataSuccess } from '@/store/postbooking/deeplink';
import { getFlightSummaryTotal } from '@/store/shopping/flightSummary/selectors';
import { setByPromotion } from '@/store/shopping/searchFilters';
import { requests } from '@/store/startInTest';
import { holdAnswers, setFaults } from '../../sandbox/faults';
import { findBooking, findBookingByCode } from '../../sandbox/world/bookings';
import { issue } from '../../sandbox/world/purchases';
import { StackNavigator } from './StackNavigator';

const listeners: ((event: { url: string }) => void)[] = [];
jest.mock('@/platform/links', () => ({
  getLaunchUrl: async () => null,
  onIncomingUrl: (listener: (typeof listeners)[number]) => {
    listeners.push(listener);
    return () => {};
  },
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

afterEach(() => setFaults([]));

/** The whole app, at home: a trip is ready to be paid, and another one is in my trips. */
async function openApp() {
  listeners.length = 0;
  await AsyncStorage.setItem('@tovi/my-bookings', '[{"pnr":"VIAJES","lastName":"Fernández"}]');
  const store = await storeAtPayment();
  const navigation = createNavigationContainerRef<ReactNavigation.RootParamList>();
  renderInTest(
    <NavigationContainer ref={navigation} navigationInChildEnabled>
      <StackNavigator />
    </NavigationContainer>,
    store,
  );
  await settle();
  const inFront = (name: string) => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(name));
  return { store, navigation, inFront };
}

async function openPayment() {
  const opened = await openApp();
  const params = { screen: 'Payments', initial: false } as const;
  await act(async () =>
    opened.navigation.navigate('SearchFlights', { screen: 'Checkout', initial: false, params } as never),
  );
  await opened.inFront('PaymentData');
  return opened;
}

/** A link in an e-mail, to my trips. */
const followLink = async (page = 'autogestion-de-cambios') => {
  const url = `https://site.example/applink/${page}`;
  await act(async () => {
    for (const listener of listeners) listener({ url });
  });
  await settle();
};

const last = (testID: string) => screen.getAllByTestId(testID).at(-1) as never;

async function pay() {
  fillCard('credit-card', '4111111111111111');
  await fillPayer();
  await press(last('submit-button'));
}

test('a trip waits for its payment while extras are bought in my trips, and each is paid at its own price', async () => {
  const { store, navigation, inFront } = await openPayment();
  const price = getFlightSummaryTotal(store.getState());
  await press(screen.getByTestId('one-card-button'));
  await press(screen.getAllByLabelText('Visa')[0] as never);

  await followLink();
  await press(screen.getAllByText(/VIAJES/)[0] as never);
  await settle(300);
  await act(async () => navigation.navigate('Ancillaries'));
  await screen.findByTestId('collapsible-header-Equipaje adicional');
  await waitFor(() => expect(store.getState().myTrips.ancillaries.data).toBeTruthy());
  await press(screen.getByTestId('collapsible-header-Equipaje adicional'));
  await press(screen.getAllByLabelText('+ 1 AEP - MDZ')[0] as never);
  await press(screen.getByTestId('select-ancillaries-button'));
  await inFront('AncillariesCheckout');
  await press(screen.getAllByLabelText('Visa')[0] as never);
  await pay();
  await inFront('AncillariesPurchaseConfirmation');
  const extras = findBooking('VIAJES', 'Fernández')?.payments.at(-1)?.price;
  expect(extras).toBeLessThan(price ?? 0);

  await press(last('header-left'));
  await inFront('Home');
  await act(async () => navigation.navigate('SearchFlights'));
  await inFront('PaymentData');
  // The way to pay that was chosen is still there too.
  await pay();
  await inFront('PurchaseConfirmation');
  const { reservationCode = '', payments } = store.getState().purchaseGeneration.data?.data ?? {};
  expect(payments?.map((payment) => payment.price)).toEqual([price]);
  expect(reservationCode).not.toBe('VIAJES');
  expect(requests.filter((request) => /^put .*issue/.test(request))).toEqual([]);
});

test('a promotion that is searched for over a payment leaves no payment without a trip behind', async () => {
  const { store, navigation, inFront } = await openPayment();
  await act(async () => navigation.navigate('HomeTab'));
  await act(() => store.dispatch(fetchPromotions()));
  await press(screen.getByText('Mendoza'));
  await inFront('SearchResultsFlex');
  for (const below of ['SearchFlightsScreen', 'Home']) {
    await act(async () => navigation.goBack());
    await inFront(below);
  }
});

/** A card is sent, and the answer held back until the given function is called. */
async function payAndWait() {
  const opened = await openPayment();
  await press(screen.getByTestId('one-card-button'));
  await press(screen.getAllByLabelText('Visa')[0] as never);
  const answer = holdAnswers({ path: '/v2/booking/reservations' });
  await pay();
  await opened.inFront('PaymentLoader');
  return { ...opened, answer };
}

test('only the last link leads on, once the traveller has seen how the purchase ended', async () => {
  const { inFront, answer, navigation } = await payAndWait();
  await followLink('checkin');
  await followLink();
  await inFront('PaymentLoader');
  answer();
  await inFront('PurchaseConfirmation');
  await press(last('header-left'));
  await inFront('BookingsList');
  await act(async () => navigation.navigate('HomeTab'));
  await settle();
  await inFront('Home');
});

test('a purchase that ends while the phone is away is seen before a link leads on', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { inFront, answer } = await payAndWait();
  const change = (state: AppStateStatus) =>
    act(async () => {
      for (const [, listener] of listen.mock.calls) listener(state);
    });
  await change('background');
  answer();
  await inFront('PurchaseConfirmation');
  await followLink();
  await change('active');
  await inFront('PurchaseConfirmation');
  await press(last('header-left'));
  await inFront('BookingsList');
});

test('an offer that is only found once a purchase is being sent leaves it open', async () => {
  const { store, inFront, answer } = await payAndWait();
  await act(async () => {
    store.dispatch(setByPromotion(tripTo('BRC', { flexDates: true })));
    store.dispatch(sendNotificationDataSuccess('p1', 'SEARCH_FLIGHT'));
  });
  await inFront('PaymentLoader');
  answer();
  await inFront('PurchaseConfirmation');
});

async function openInstructions() {
  const opened = await openPayment();
  await press(screen.getByTestId('mercado-pago-button'));
  await press(screen.getByText('Siguiente'));
  await opened.inFront('FormPayment');
  await fillPayer();
  await press(last('submit-button'));
  await opened.inFront('InstructionsPayment');
  return opened;
}

test('whoever comes from home to search finds a trip that can still be paid at MercadoPago', async () => {
  const { store, navigation, inFront } = await openInstructions();
  await act(() => store.dispatch(fetchPromotions()));
  const searches: [() => void, string][] = [
    [() => navigation.navigate('SearchFlights', { screen: 'SearchFlightsScreen' }), 'SearchFlightsScreen'],
    [() => resetToSearchFlights(navigation as never, { dataFromNotification: {} }), 'SearchFlightsScreen'],
    [() => fireEvent.press(screen.getByText('Montevideo')), 'SearchResults'],
  ];
  const searchFromHome = async (search: () => void) => {
    await act(async () => navigation.navigate('HomeTab'));
    await inFront('Home');
    await act(async () => search());
  };
  const price = getFlightSummaryTotal(store.getState());
  for (const [search] of searches) {
    await searchFromHome(search);
    await inFront('InstructionsPayment');
  }
  expect(getFlightSummaryTotal(store.getState())).toBe(price);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60 * 60_000);
  for (const [search, found] of searches) {
    await searchFromHome(search);
    await inFront(found);
  }
  clock.mockRestore();
});

test('a payment that is confirmed while my trips are open is heard of before the next search', async () => {
  const { store, navigation, inFront } = await openInstructions();
  await followLink();
  await inFront('BookingsList');
  const { reservationCode = '' } = store.getState().purchaseGeneration.data?.data ?? {};
  const booking = findBookingByCode(reservationCode);
  if (booking) issue(booking, []);
  await act(async () => {
    await store.dispatch(fetchBooking(reservationCode, 'Paz'));
  });
  await act(async () => navigation.navigate('HomeTab'));
  await inFront('Home');
  const search = () =>
    act(async () => navigation.navigate('SearchFlights', { screen: 'SearchFlightsScreen' }));
  await search();
  await inFront('PurchaseConfirmation');
  await followLink();
  await inFront('BookingsList');
  await search();
  await inFront('SearchFlightsScreen');
});

test('a checkout keeps its search when home is opened from my trips', async () => {
  const { store, navigation } = await openPayment();
  act(
    () => void store.dispatch(setByPromotion({ awardBooking: true, passengers: { ADT: 2, CHD: 1, INF: 0 } })),
  );
  await act(async () => navigation.navigate('MyBookings'));
  await settle();
  await act(async () => resetCheckoutNavigator(navigation as never, 'Home'));
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('Home');
  await act(async () => navigation.navigate('SearchFlights'));
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('PaymentData');
  expect(store.getState().searchFilters).toMatchObject({
    awardBooking: true,
    passengers: { ADT: 2, CHD: 1 },
  });
});

test('what is open in my trips keeps its booking when home is opened from the buy tab', async () => {
  const { store, navigation } = await openApp();
  const params = { pnr: 'VIAJES', lastName: 'Fernández' };
  await act(async () =>
    navigation.navigate('MyBookings', { screen: 'Booking', initial: false, params } as never),
  );
  await settle();
  act(() => void store.dispatch(addParams(params)));
  const before = store.getState().bookingsToCheckinParams;
  await act(async () => navigation.navigate('SearchFlights'));
  await settle();
  await act(async () => resetCheckoutNavigator(navigation as never, 'Home'));
  await settle();
  expect(store.getState().bookingsToCheckinParams).toEqual(before);
});
