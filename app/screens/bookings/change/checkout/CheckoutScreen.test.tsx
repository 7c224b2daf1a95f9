import { act, screen, waitFor } from '@testing-library/react-native';
import { getTokenValue } from '@/api/token';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { flightTypes } from '@/config/flightTypes';
import { ServerErrorScreen } from '@/screens/bookings/seats/ServerErrorScreen';
import { fillCard, fillPayer } from '@/screens/payment/testPayment';
import { getOfferGroups } from '@/screens/search/results/offerSelectors';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { fetchCountries } from '@/store/shopping/catalogs/countries';
import { fetchFlightExchangeSummary } from '@/store/shopping/flightSummary/slice';
import {
  fetchExchangeFlightSearchResults,
  getSearchMetadataShoppingId,
} from '@/store/shopping/searchResults';
import { requests, startedStore } from '@/store/startInTest';
import { setFaults } from '../../../../../sandbox/faults';
import { findBooking, openBookingSession } from '../../../../../sandbox/world/bookings';
import { loadCheckout } from '../summary/loadCheckout';
import { CheckoutScreen } from './CheckoutScreen';

afterEach(() => setFaults([]));

const traveller = { pnr: 'VECINO', lastName: 'Aguirre' };

/** At the payment of another flight to Santiago. */
async function openCheckout() {
  const store = await startedStore();
  const { dispatch, getState } = store;
  const booking = findBooking(traveller.pnr, traveller.lastName);
  if (!booking) throw new Error('The neighbours have no booking');
  const departureDate = new Date(Date.now() + 30 * 86_400_000).toISOString().slice(0, 10).replaceAll('-', '');
  const search = { from: 'AEP', to: 'SCL', departureDate, flightType: flightTypes.ONE_WAY };
  const session = openBookingSession(booking, traveller.lastName);
  dispatch(addParams(traveller));
  await dispatch(fetchBooking(traveller.pnr, traveller.lastName));
  await dispatch(fetchCountries());
  await dispatch(fetchExchangeFlightSearchResults(search, getTokenValue(getState()), session));
  const [fare] = getOfferGroups(getState())?.outbound[0]?.offers ?? [];
  await dispatch(fetchFlightExchangeSummary(getSearchMetadataShoppingId(getState()) ?? '', [fare?.id ?? '']));
  expect(await dispatch(loadCheckout())).toBe(true);
  return openScreens(
    { Checkout: CheckoutScreen, ServerError: ServerErrorScreen },
    {
      beside: [
        'PaymentLoader',
        'Confirm',
        'HomeTab',
        'MyBookings',
        'BottomTabsNavigation',
        'ServerErrorScreen',
      ],
      store,
    },
  );
}

async function pay(number: string) {
  await press(screen.getAllByLabelText('Visa')[0] as never);
  await fillPayer();
  fillCard('credit-card', number);
  await press(screen.getByTestId('submit-button'));
}

const purchases = () => requests.filter((request) => request.endsWith('/reservations/exchanges')).length;

test('a change that is paid and lacks its tickets can’t be paid again: the way on leads to the booking', async () => {
  const { routes, store } = await openCheckout();
  await pay('4000000000000051');
  const wayOn = await screen.findByText('Aceptar');
  expect(screen.queryByText('Pagar con tarjeta de crédito')).toBeNull();
  await press(wayOn);
  expect(routes()).toEqual(['HomeTab', 'MyBookings']);
  expect(purchases()).toBe(1);
  expect(store.getState().payments.creditCardFormValues).toEqual([]);
});

test('a change without an answer leaves no card behind, and leads to the booking', async () => {
  const { routes, store } = await openCheckout();
  setFaults([{ path: '/v2/booking/reservations/exchanges', status: 0 }]);
  await pay('4111111111111111');
  await waitFor(() => expect(routes()).toEqual(['Checkout', 'ServerError']));
  expect(store.getState().payments.creditCardFormValues).toEqual([]);
  await act(async () => press(screen.getByText('Volver a mi reserva')));
  expect(routes()).toEqual(['HomeTab', 'MyBookings']);
});

test('whoever gives up after a refused card finds the booking as the airline has it now', async () => {
  const { routes, store } = await openCheckout();
  await pay('4000000000000002');
  await waitFor(() => expect(routes()).toEqual(['Checkout']));
  await press(screen.getByText('Cancelar'));
  await press(screen.getByText('Sí'));
  expect(routes()).toEqual(['HomeTab', 'MyBookings']);
  expect(store.getState().booking.data).toBeNull();
});
