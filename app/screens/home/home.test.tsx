import AsyncStorage from '@react-native-async-storage/async-storage';
import NetInfo from '@react-native-community/netinfo';
import { act, screen } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { press } from '@/components/renderInTest';
import { setItem } from '@/platform/storage';
import { confirmedPurchase, trackUserActivity } from '@/store/home/userReviewApp';
import { sendGeolocation } from '@/store/postbooking/device';
import { pushNotificationSuccess } from '@/store/postbooking/inbox';
import { toggleField } from '@/store/shopping/searchFilters';
import { selectOffer } from '@/store/shopping/searchResults';
import { requests } from '@/store/startInTest';
import { setFaults } from '../../../sandbox/faults';
import { loadedStore, openHome, search } from './testHome';

const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

afterEach(() => {
  jest.useRealTimers();
  setFaults([]);
  return AsyncStorage.clear();
});

test('a promotion searches for its trip, in money, whatever was searched for before', async () => {
  const store = await openHome(await loadedStore());
  store.dispatch(toggleField('awardBooking'));
  const fare = { id: 'old', combinableOffers: [], total: 1, lowAvailability: false, seats: 9 };
  store.dispatch(selectOffer(fare, 'outbound'));

  await press(screen.getByText('Montevideo'));
  const params = { showHeader: false, promotion: { iataDestination: 'MVD', cabinClassValue: 'Economy' } };
  expect(search?.state?.routes).toMatchObject([
    { name: 'SearchFlightsScreen' },
    { name: 'SearchResults', params },
  ]);
  expect(requests[0]).toMatch(
    /^get \/v1\/flights\/offers\?adt=1&flexDates=false&cabinClass=Economy&leg=BUE-MVD-\d{8}&leg=MVD-BUE-\d{8}$/,
  );
  const { searchFilters, searchResults, analytics } = store.getState();
  expect(searchFilters).toMatchObject({ awardBooking: false, flightType: 'ROUND_TRIP', flexDates: false });
  expect(searchFilters.legs[0]?.to?.cityName).toBe('Montevideo');
  expect(searchResults.outbound).toBeNull();
  expect(analytics.data.flow.checkout?.origin).toBe('offer');
});

test('the traveller chooses where the promotions leave from, until the phone knows better', async () => {
  const store = await openHome(await loadedStore());
  expect(screen.queryByText('Destinos destacados')).toBeNull();
  await press(screen.getByTestId('icon-test'));
  await press(screen.getByText('Mendoza', { includeHiddenElements: false }));
  await press(screen.getByText('Aceptar'));
  expect(screen.getByText('Destinos destacados')).toBeTruthy();

  await act(async () => {
    await store.dispatch(sendGeolocation(-31.4, -64.2));
  });
  const [first] = screen.getAllByText('San Carlos de Bariloche');
  if (first) await press(first);
  const params = { promotion: { iataOrigin: 'COR' } };
  expect(search?.state?.routes[1]).toMatchObject({ name: 'SearchResultsFlex', params });
  expect(store.getState().analytics.data.flow.checkout?.origin).toBe('geolocated_offer');
});

test('without offers by place there is no origin to choose, and every promotion is in its market', async () => {
  await openHome(await loadedStore(), { geolocated_offers: false });
  expect(screen.queryByText('Las mejores tarifas desde')).toBeNull();
  expect(screen.getByText('Vuelos nacionales')).toBeTruthy();
});

test('without promotions the rest of the screen is there', async () => {
  setFaults([{ path: '/api/home_page_container', status: 500 }]);
  await openHome(await loadedStore());
  expect(screen.queryByText('Te ofrecemos las mejores promociones')).toBeNull();
  expect(screen.queryByTestId('promotions-loader')).toBeNull();
  await press(screen.getByText('Encontrá tu vuelo'));
  expect(search).toEqual({ screen: 'SearchFlightsScreen' });
});

test('who has stored a trip is asked to manage it', async () => {
  await setItem('@tovi/my-bookings', '[]');
  await openHome(await loadedStore());
  await press(screen.getByText('Administrá tu viaje y mejorá tu vuelo'));
  expect(screen.getByText('trips')).toBeTruthy();
});

test('the menu leads to every entry, and says when there is something to read', async () => {
  const store = await openHome(await loadedStore());
  expect(screen.queryByTestId('notification-badge')).toBeNull();
  act(() => {
    store.dispatch(pushNotificationSuccess({ data: { resources: [{ isRead: false }] } } as never));
  });
  expect(screen.getByTestId('notification-badge', { includeHiddenElements: true })).toBeTruthy();

  for (const entry of ['Estado de vuelos', 'Información útil', 'Notificaciones']) {
    await press(screen.getByLabelText('Menú'));
    await press(screen.getByText(entry, { includeHiddenElements: true }));
    expect(screen.getByRole('header', { name: entry })).toBeTruthy();
    await press(screen.getByLabelText('Volver'));
    expect(screen.getByText('Encontrá tu vuelo')).toBeTruthy();
  }
  await press(screen.getByLabelText('Menú'));
  await press(screen.getByText('Contacto', { includeHiddenElements: true }));
  expect(screen.getByText('Comunicate con nosotros')).toBeTruthy();
});

test('who comes back to the app finds what has arrived in the meantime', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const store = await openHome(await loadedStore());
  await setItem('@tovi/deviceId', 'phone-1');
  const comeBack = () =>
    act(async () => {
      for (const [, change] of listen.mock.calls) {
        change('background');
        change('active');
      }
    });
  // Offline, the boarding pass that is open stays in sight.
  const network = jest.mocked(NetInfo.fetch);
  network.mockResolvedValue({ isConnected: false } as never);
  await comeBack();
  network.mockResolvedValue({ isConnected: true } as never);
  expect(requests.join()).not.toMatch('inbox');
  expect(store.getState().networkError.networkError).not.toBe(true);
  await comeBack();
  expect(requests).toContain('get /v2/device/inbox?deviceCode=phone-1');
});

describe('the question for a rating', () => {
  const title = 'Tu opinión nos importa';
  const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

  const openAfterStarts = async (starts: number, flags = {}) => {
    const store = await loadedStore();
    for (let start = 0; start < starts; start += 1) store.dispatch(trackUserActivity());
    jest.useFakeTimers();
    return openHome(store, flags);
  };

  test.each([
    [1, {}, false],
    [2, {}, true],
    [3, {}, false],
    [2, { user_review_app: false }, false],
  ])('at start %s with %j: %s', async (starts, flags, asked) => {
    await openAfterStarts(starts, flags);
    await wait(2_900);
    expect(screen.queryByText(title)).toBeNull();
    await wait(200);
    expect(Boolean(screen.queryByText(title))).toBe(asked);
  });

  test('comes back after a purchase, but not once it was answered', async () => {
    const store = await openAfterStarts(2);
    act(() => void store.dispatch(confirmedPurchase()));
    await wait(3_100);
    await press(screen.getByText('No, gracias'));
    await wait(10_000);
    expect(screen.queryByText(title)).toBeNull();

    act(() => void store.dispatch(confirmedPurchase()));
    await wait(4_100);
    await press(screen.getByText('Calificar la app'));
    expect(store.getState().userReviewApp.hasRatedApp).toBe(false);
    await press(screen.getByLabelText('5 estrellas'));
    await press(screen.getByText('Calificar la app'));
    expect(openUrl).toHaveBeenCalledWith('http://localhost:4010/web/tienda/ios');
    act(() => void store.dispatch(confirmedPurchase()));
    await wait(10_000);
    expect(screen.queryByText(title)).toBeNull();
  });

  test.each([
    ['whoever has bought', 1, confirmedPurchase],
    ['whoever went on at once', 2, null],
  ])('waits until %s is back at home', async (_, starts, happened) => {
    const store = await openAfterStarts(starts);
    await press(screen.getByText('Encontrá tu vuelo'));
    if (happened) act(() => void store.dispatch(happened()));
    await wait(10_000);
    expect(screen.queryByText(title)).toBeNull();
    await press(screen.getByText('HomeTab'));
    await wait(4_100);
    expect(screen.getByText(title)).toBeVisible();
  });

  test('asks for a comment after a poor rating, and starts afresh the next time', async () => {
    const store = await openAfterStarts(2);
    await wait(3_100);
    await press(screen.getByLabelText('5 estrellas'));
    await press(screen.getByLabelText('3 estrellas'));
    await press(screen.getByText('Calificar la app'));
    await press(screen.getByText('No'));
    expect(store.getState().userReviewApp).toMatchObject({ score: 3, hasRatedApp: false });

    act(() => void store.dispatch(confirmedPurchase()));
    await wait(4_100);
    expect(screen.getByLabelText('3 estrellas')).not.toBeChecked();
    await press(screen.getByLabelText('1 estrella'));
    await press(screen.getByText('Calificar la app'));
    await press(screen.getByText('Sí'));
    expect(screen.getByText('Dejanos tu comentario')).toBeTruthy();
  });
});
