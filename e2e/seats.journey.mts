import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import { type OpenedApp, openApp } from './support/app.mts';
import { addBooking } from './support/bookings.mts';
import { chooseVisa, enterCard, field, payWithCard } from './support/checkout.mts';
import { shown } from './support/search.mts';

/** From the list of bookings to the seats on sale. Each journey has a booking of its own: they share an airline. */
async function openSeats(page: Page, code: string, lastName: string) {
  await addBooking(page, code, lastName);
  await page.getByTestId('button-seleccionar asiento').click();
}

/** Opens the map of the first flight, for its first passenger. */
async function openMap(page: Page) {
  await page.getByTestId('edit-button-test').filter({ visible: true }).first().click();
  await field(page, 'close-button-test').click();
}

/** Takes the first seats of a price, one for each passenger, and buys them. */
async function choose(page: Page, price: string, passengers = 1) {
  await openMap(page);
  const seats = page.getByRole('button', { name: new RegExp(`^\\d+[A-H], ${price}`) });
  const codes: string[] = [];
  for (let index = 0; index < passengers; index++) {
    const label = await seats.nth(index).getAttribute('aria-label');
    codes.push(label?.split(',')[0] ?? '');
    await seats.nth(index).click();
  }
  await field(page, 'buy-button').click();
  await shown(page, 'Comprar asientos').click();
  return codes;
}

const seatsOf = ({ bookings }: OpenedApp, code: string) =>
  bookings()
    .find(({ bookingMetadata }) => bookingMetadata.reservationCode === code)
    ?.passengerSegments[0]?.passengerDetails.map(({ seatCode }) => seatCode);

const done = 'Tu selección fue procesada exitosamente';

test('a refused card is told in the form, another one pays, and the booking has the seats', async () => {
  const app = await openApp();
  const { page } = app;
  await openSeats(page, 'VIAJES', 'Fernández');
  const [seat = ''] = await choose(page, 'ARS');
  await payWithCard(page, '4000000000000002');
  await shown(page, 'Tu banco no autorizó la tarjeta').waitFor();
  assert.notEqual(seatsOf(app, 'VIAJES')?.[0], seat);
  await enterCard(page, '4111111111111111');
  await field(page, 'submit-button').click();
  await shown(page, done).waitFor();
  assert.equal(seatsOf(app, 'VIAJES')?.[0], seat);

  await shown(page, 'Administrar tu reserva').click();
  await page.getByTestId('button-seleccionar asiento').click();
  await shown(page, seat).waitFor();
  await app.close();
});

test('seats that cost nothing are theirs at once', async () => {
  const app = await openApp();
  await openSeats(app.page, 'VECINO', 'Aguirre');
  const seats = await choose(app.page, 'Sin cargo', 2);
  await shown(app.page, done).waitFor();
  assert.deepEqual(seatsOf(app, 'VECINO'), seats);
  await app.close();
});

test('a seat that was taken meanwhile leads back to the booking', async () => {
  const app = await openApp();
  const { page } = app;
  await openSeats(page, 'EUROPA', 'Aguirre');
  await openMap(page);
  await page.getByLabel(/^30F, /).click();
  await field(page, 'buy-button').click();
  await shown(page, 'Comprar asientos').click();
  await shown(page, 'No pudimos asignar tus asientos').waitFor();
  await field(page, 'close-button-test').click();
  await shown(page, 'Administrá tu reserva').waitFor();
  assert.deepEqual(seatsOf(app, 'EUROPA'), [null, null]);
  await app.close();
});

for (const [name, status, code] of [
  ['never comes', 0, 'PAGADA'],
  ['is an error', 500, 'DEMORA'],
] as const) {
  test(`a purchase whose answer ${name} is not paid twice: the booking tells how it ended`, async () => {
    const app = await openApp();
    const { page, fail } = app;
    await openSeats(page, code, 'Ibarra');
    const [seat = ''] = await choose(page, 'ARS');
    await chooseVisa(page);
    await enterCard(page, '4111111111111111');
    fail([{ path: '/v2/booking/seats/purchase', status, done: true }]);
    await field(page, 'submit-button').click();
    await shown(page, 'No pudimos confirmar tu compra').waitFor();
    await shown(page, 'Volver a mi reserva').click();
    await page.getByTestId('button-seleccionar asiento').click();
    await shown(page, seat).waitFor();
    assert.deepEqual(seatsOf(app, code), [seat]);
    await app.close();
  });
}

test('whoever loses the network before the seat map finds on from there', async () => {
  const { page, fail, close } = await openApp();
  await addBooking(page, 'EUROPA', 'Aguirre');
  await page.context().setOffline(true);
  await page.getByTestId('button-seleccionar asiento').click();
  await shown(page, '¡Ups!').waitFor();
  await page.context().setOffline(false);
  await shown(page, 'Reintentar').click();

  // There is a network, and nobody answers.
  fail([{ path: '/v1/checkout/seats', status: 0 }]);
  await field(page, 'button-alert').click();
  await shown(page, 'No pudimos procesar tu pedido').waitFor();
  fail([]);
  await field(page, 'button-alert').click();
  await openMap(page);
  await shown(page, 'Avión: Airbus A350-900').waitFor();
  await close();
});
