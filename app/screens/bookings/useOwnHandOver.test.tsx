import { act, screen, waitFor } from '@testing-library/react-native';
import { getTokenValue } from '@/api/token';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { flightTypes } from '@/config/flightTypes';
import { fillCard, fillPayer } from '@/screens/payment/testPayment';
import { getOfferGroups } from '@/screens/search/results/offerSelectors';
import { getBookingReservationCode } from '@/store/postbooking/booking/selectors';
import { fetchBooking, resetBookings } from '@/store/postbooking/booking/slice';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { fetchCountries } from '@/store/shopping/catalogs/countries';
import { fetchFlightExchangeSummary } from '@/store/shopping/flightSummary/slice';
import {
  fetchExchangeFlightSearchResults,
  getSearchMetadataShoppingId,
} from '@/store/shopping/searchResults';
import { requests, startedStore } from '@/store/startInTest';
import { findBooking, openBookingSession } from '../../../sandbox/world/bookings';
import { ExchangeNavigator } from './change/ExchangeNavigator';
import { SeatsPurchaseNavigator } from './seats/SeatsPurchaseNavigator';

const own = { pnr: 'VECINO', lastName: 'Aguirre' };
const ownBooking = () => findBooking(own.pnr, own.lastName);

/** A flow for one booking, and the check-in of another one that its traveller goes to meanwhile. */
async function open(Flow: typeof SeatsPurchaseNavigator) {
  const store = await startedStore();
  store.dispatch(addParams(own));
  await store.dispatch(fetchBooking(own.pnr, own.lastName));
  const app = await openScreens({ Flow }, { beside: ['CheckInTab', 'HomeTab', 'MyBookings'], store });
  const checkInAnother = async () => {
    await act(async () => app.navigation.navigate('CheckInTab'));
    await act(async () => {
      store.dispatch(addParams({ pnr: 'VIAJES', lastName: 'Fernández' }));
      await store.dispatch(fetchBooking('VIAJES', 'Fernández'));
    });
    await act(async () => app.navigation.goBack());
  };
  return { ...app, checkInAnother };
}

test('seats are shown and bought for the booking that they were opened for', async () => {
  const { checkInAnother } = await open(SeatsPurchaseNavigator);
  await press((await screen.findAllByTestId('edit-button-test'))[0] as never);
  await press(screen.getByTestId('close-button-test'));
  const [seat] = screen.getAllByLabelText(/Sin cargo$/);
  const code = String(seat?.props.accessibilityLabel).split(',')[0];
  await press(seat as never);
  await checkInAnother();
  expect((await screen.findAllByText(/Joaquín/)).length).toBeGreaterThan(0);
  expect(screen.queryByText(/Fernández/)).toBeNull();

  await press(screen.getByTestId('buy-button'));
  await press(screen.getByText('Comprar asientos'));
  await screen.findByText(/Tu selección fue procesada/);
  expect(ownBooking()?.passengerSegments[0]?.passengerDetails[0]?.seatCode).toBe(code);
});

test('who comes back to the map of the seats has only their own booking read', async () => {
  const { store, navigation } = await open(SeatsPurchaseNavigator);
  await press((await screen.findAllByTestId('edit-button-test'))[0] as never);
  await act(async () => navigation.navigate('CheckInTab'));
  await act(async () => {
    store.dispatch(addParams({ pnr: 'VIAJES', lastName: 'Fernández' }));
    store.dispatch(resetBookings());
  });
  requests.length = 0;
  await act(async () => navigation.goBack());
  await waitFor(() => expect(getBookingReservationCode(store.getState())).toBe(own.pnr));
  expect(requests.filter((request) => request.includes('reservationCode='))).toEqual([
    expect.stringContaining(own.pnr),
  ]);
});

test('a flight change is paid for the booking that it was opened for', async () => {
  const { store, navigation, checkInAnother } = await open(ExchangeNavigator);
  const { dispatch, getState } = store;
  const session = openBookingSession(ownBooking() as never, own.lastName);
  const departureDate = new Date(Date.now() + 30 * 86_400_000).toISOString().slice(0, 10).replaceAll('-', '');
  const search = { from: 'AEP', to: 'SCL', departureDate, flightType: flightTypes.ONE_WAY };
  await act(async () => {
    await dispatch(fetchCountries());
    await dispatch(fetchExchangeFlightSearchResults(search, getTokenValue(getState()), session));
    const [fare] = getOfferGroups(getState())?.outbound[0]?.offers ?? [];
    const shoppingId = getSearchMetadataShoppingId(getState()) ?? '';
    await dispatch(fetchFlightExchangeSummary(shoppingId, [fare?.id ?? '']));
    navigation.navigate('Flow', { screen: 'FlightSummaryExchangeScreen' });
  });
  await checkInAnother();
  await waitFor(() => expect(getBookingReservationCode(getState())).toBe(own.pnr));

  await press(screen.getByTestId('terms-and-conditions-checkbox'));
  await press(screen.getByTestId('buy-button'));
  await press((await screen.findAllByLabelText('Visa'))[0] as never);
  await fillPayer();
  fillCard('credit-card', '4111111111111111');
  await press(screen.getByTestId('submit-button'));
  await screen.findByText(/Tu cambio fue procesado/);
  expect(ownBooking()?.legs[0]?.segments[0]?.departure.slice(0, 10).replaceAll('-', '')).toBe(departureDate);
});
