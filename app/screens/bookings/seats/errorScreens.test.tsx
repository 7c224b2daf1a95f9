import { screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { generateSeatsSelection, selectSeatsSuccess } from '@/store/postbooking/seatsPurchase/selection';
import { startedStore } from '@/store/startInTest';
import { BookingScreen } from '../booking/BookingScreen';
import { CheckoutScreen } from './CheckoutScreen';
import { ErrorPayment } from './ErrorPayment';
import { ServerErrorScreen } from './ServerErrorScreen';

const booking = { pnr: 'VIAJES', lastName: 'Fernández' };

test.each<[string, ComponentType, object | undefined, string, RegExp]>([
  ['a failure', ServerErrorScreen, undefined, 'Reintentar', /No pudimos procesar tu pedido/],
  [
    'an unknown end',
    ServerErrorScreen,
    { isPurchaseUnknown: true },
    'Volver a mi reserva',
    /Revisá tu e-mail/,
  ],
  ['seats that were not issued', ErrorPayment, undefined, 'Volver a mi reserva', /Revisá tu reserva/],
])('%s leads to the booking, which is read again', async (_, Tested, params, button, message) => {
  const store = await startedStore();
  store.dispatch(addParams(booking));
  await store.dispatch(fetchBooking(booking.pnr, booking.lastName));
  const before = store.getState().booking.data;
  const { routes } = await openScreens(
    { ServerError: Tested as ComponentType<never>, MyBookings: BookingScreen },
    { beside: ['HomeTab'], params, store },
  );
  screen.getByText(message);
  await press(screen.getByText(button));
  expect(routes()).toEqual(['HomeTab', 'MyBookings']);
  await waitFor(() => expect(store.getState().booking.data).toEqual(before));
  expect(store.getState().booking.data).not.toBe(before);
});

async function openCheckout() {
  const store = await startedStore();
  store.dispatch(addParams(booking));
  await store.dispatch(fetchBooking(booking.pnr, booking.lastName));
  store.dispatch(generateSeatsSelection([]));
  store.dispatch(selectSeatsSuccess({ totalAmount: 4900 }));
  const opened = await openScreens(
    { Checkout: CheckoutScreen as never, MyBookings: BookingScreen },
    { beside: ['HomeTab', 'Trip'], store },
  );
  await waitFor(() => expect(store.getState().paymentOptions.data).not.toBeNull());
  return opened;
}

test('whoever gives up the payment finds the booking, read again: an attempt may have changed it', async () => {
  const { store, routes } = await openCheckout();
  const before = store.getState().booking.data;
  await press(screen.getByText('Cancelar'));
  await press(screen.getByText('Sí'));
  expect(routes()).toEqual(['HomeTab', 'MyBookings']);
  await waitFor(() => expect(store.getState().booking.data).toEqual(before));
  expect(store.getState().booking.data).not.toBe(before);
});
