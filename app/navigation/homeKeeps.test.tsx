import AsyncStorage from '@react-native-async-storage/async-storage';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { renderInTest, settle } from '@/components/renderInTest';
import { storeAtPayment } from '@/screens/payment/testPayment';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { setByPromotion } from '@/store/shopping/searchFilters';
import { StackNavigator } from './StackNavigator';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

async function open() {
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
  return { store, navigation };
}

test('a checkout keeps its search when home is opened from my trips', async () => {
  const { store, navigation } = await open();
  const params = { screen: 'Payments', initial: false } as const;
  await act(async () =>
    navigation.navigate('SearchFlights', { screen: 'Checkout', initial: false, params } as never),
  );
  await settle();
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
  const { store, navigation } = await open();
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
