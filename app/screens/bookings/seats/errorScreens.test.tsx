import { act, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { generateSeatsSelection, selectSeatsSuccess } from '@/store/postbooking/seatsPurchase/selection';
import { sendBookingExchangesNoCharge } from '@/store/shopping/purchaseGeneration/slice';
import { startedStore } from '@/store/startInTest';
import { holdAnswers } from '../../../../sandbox/faults';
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

async function openCheckout(totalAmount: number, started?: Awaited<ReturnType<typeof startedStore>>) {
  const store = started ?? (await startedStore());
  store.dispatch(addParams(booking));
  await store.dispatch(fetchBooking(booking.pnr, booking.lastName));
  store.dispatch(generateSeatsSelection([]));
  store.dispatch(selectSeatsSuccess({ totalAmount }));
  const opened = await openScreens(
    { Checkout: CheckoutScreen as never, ServerError: ServerErrorScreen, MyBookings: BookingScreen },
    { beside: ['HomeTab', 'Trip'], store },
  );
  await waitFor(() => expect(store.getState().paymentOptions.data).not.toBeNull());
  return opened;
}

test('whoever gives up the payment finds the booking, read again: an attempt may have changed it', async () => {
  const { store, routes } = await openCheckout(4900);
  const before = store.getState().booking.data;
  await press(screen.getByText('Cancelar'));
  await press(screen.getByText('Sí'));
  expect(routes()).toEqual(['HomeTab', 'MyBookings']);
  await waitFor(() => expect(store.getState().booking.data).toEqual(before));
  expect(store.getState().booking.data).not.toBe(before);
});

test('seats that cost nothing leave nobody behind who has to wait for another purchase', async () => {
  const store = await startedStore();
  const answer = holdAnswers({ path: '/v2/booking/reservations/exchanges' });
  const other = store.dispatch(sendBookingExchangesNoCharge({ amount: 0, currency: 'ARS', shoppingId: '' }));
  const { routes } = await openCheckout(0, store);
  expect(routes()).toEqual(['ServerError']);
  await press(screen.getByText('Reintentar'));
  expect(routes()).toEqual(['HomeTab', 'MyBookings']);
  await act(async () => {
    answer();
    await other;
  });
});
