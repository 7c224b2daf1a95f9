/*
 * Walks through a traveller's bookings in a browser: adding one, finding it after a restart,
 * getting past errors and buying a bag for it. Each test opens an app of its own, starts by adding
 * the same booking and closes the app at the end. What the screen can't prove is looked up in the
 * sandbox's bookings.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';
import { addBooking, enterBooking } from './support/bookings.mts';
import { field, payWithCard } from './support/checkout.mts';
import { shown } from './support/search.mts';

const issued = 'Tu ticket fue emitido';

test('a booking is there after a restart, and its notice stays closed', async () => {
  const { page, close } = await openApp();
  await addBooking(page, 'EUROPA', 'Aguirre');
  await shown(page, issued).waitFor();
  await field(page, 'update-button').click();
  // Waits until the notice is gone, so that the reload does not overtake its closing.
  await shown(page, issued).waitFor({ state: 'detached' });

  await page.reload();
  await page.getByTestId('my-bookings-tab').click();
  await shown(page, 'EUROPA').click();
  await shown(page, 'Ver reserva').click();
  await shown(page, 'Administrá tu reserva').waitFor();
  // The count does not wait. Without the heading above, a page that is still loading would pass
  // with 0.
  assert.equal(await page.getByText(issued).count(), 0);
  await close();
});

test('a code that nobody knows, and one that is in the list, are told in the form', async () => {
  const { page, close } = await openApp();
  await addBooking(page, 'EUROPA', 'Aguirre');
  await field(page, 'header-left').click();
  await field(page, 'header-right-icon').click();
  // The second code differs from the one in the list only in its case, and still counts as the
  // same booking.
  for (const [code, answer] of [
    ['ZZZZZZ', 'No encontramos esta reserva'],
    ['europa', 'ya está en tu lista'],
  ] as const) {
    await enterBooking(page, code, 'Aguirre');
    await shown(page, answer).waitFor();
    // Closes the answer before the form is used again for the next code.
    await field(page, 'confirmation-modal').getByRole('button').last().click();
    assert.equal(await field(page, 'pnr-input').inputValue(), code);
  }
  await close();
});

test('whoever loses the network on the way to a booking finds on from there', async () => {
  const { page, fail, close } = await openApp();
  await addBooking(page, 'EUROPA', 'Aguirre');
  await field(page, 'header-left').click();

  await page.context().setOffline(true);
  await shown(page, 'EUROPA').click();
  await shown(page, '¡Ups!').waitFor();
  await page.context().setOffline(false);
  // Trying again does not open the booking by itself, so it is pressed once more below.
  await shown(page, 'Reintentar').click();

  // There is a network, and nobody answers.
  const path = '/v2/booking/reservations';
  // No number of times is given, so the failure lasts until the empty list below lifts it.
  fail([{ path, status: 0 }]);
  await shown(page, 'EUROPA').click();
  await shown(page, 'No pudimos procesar tu pedido').waitFor();
  // The booking opens all the same, without a new answer, and shows an alert that offers another
  // try.
  await shown(page, 'Ver reserva').click();
  await page.getByTestId('booking-scroll-view').waitFor();
  await field(page, 'button-alert').waitFor();
  // Lifted before the press on the alert, so that this try gets its answer and the notice can
  // appear.
  fail([]);
  await field(page, 'button-alert').click();
  await shown(page, issued).waitFor();

  await shown(page, 'Tu vuelo').click();
  await page.context().setOffline(true);
  await shown(page, 'Consultá el estado').click();
  await shown(page, '¡Ups!').waitFor();
  await page.context().setOffline(false);
  await shown(page, 'Reintentar').click();
  await shown(page, 'Consultá el estado').click();
  // It leaves in weeks: nobody knows yet.
  await shown(page, 'No tenemos resultados').waitFor();
  await field(page, 'header-left').click();
  await shown(page, 'Consultá el estado').waitFor();
  await close();
});

test('a traveller takes a bag along for a flight that is booked already', async () => {
  const { page, bookings, close } = await openApp();
  await addBooking(page, 'EUROPA', 'Aguirre');
  await page.getByTestId('button-equipaje adicional').click();
  await field(page, 'collapsible-header-Equipaje adicional').click();
  // The page may also hold such buttons out of sight, so the first visible one is taken.
  await page
    .getByLabel(/^\+ 1 /)
    .filter({ visible: true })
    .first()
    .click();
  await field(page, 'select-ancillaries-button').click();
  await payWithCard(page, '4111111111111111');
  await shown(page, 'Confirmación de compra').waitFor();
  const booking = bookings().find(({ bookingMetadata }) => bookingMetadata.reservationCode === 'EUROPA');
  const extras = booking?.ancillaryInformation.ancillaryPassengers.flatMap((one) => one.ancillaryGroups);
  // One group over all the travellers. A booking that is not found gives undefined and fails here
  // too.
  assert.equal(extras?.length, 1);
  await close();
});
