import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/app.mts';
import { addBooking } from './support/bookings.mts';
import { choose, confirm, done, skipSeats } from './support/checkin.mts';
import { field } from './support/checkout.mts';
import { shown } from './support/search.mts';

/** From the page of a booking to the seats of its first traveller on the first flight. */
async function openSeats(page: Page) {
  await shown(page, 'Tu check-in').click();
  await shown(page, 'Cambiar asiento').click();
  await shown(page, 'Editar').first().click();
  await shown(page, 'Seleccionar asientos').waitFor();
}

const seatOf = (page: Page) => field(page, 'seat-selected').textContent();
const free = (page: Page) => page.getByTestId('seat-available').filter({ visible: true });

test('whoever is checked in sends the passes, changes seat and finds it on the pass', async () => {
  const { page, fail, close } = await openApp();
  await addBooking(page, 'HECHOS', 'Nunez');
  await openSeats(page);
  const before = await seatOf(page);
  await free(page).first().click();
  const seat = await seatOf(page);
  assert.notEqual(seat, before);
  await field(page, 'buy-button').click();
  await field(page, 'confirm-button').click();

  await shown(page, 'Finalizar cambio de asiento').click();
  await field(page, 'go-to-my-bookings').click();
  await shown(page, 'Enviar por e-mail').waitFor();
  assert.equal(await page.getByTestId('seat').first().textContent(), seat);
  // Two people, there and back.
  assert.equal(await page.getByTestId('qr-code').count(), 4);

  const send = async () => {
    await shown(page, 'Enviar por e-mail').click();
    await field(page, 'email-input').fill('clara@example.com');
    await page.getByText('Enviar', { exact: true }).click();
  };
  // A server that is down is told once: from there the way leads back to the passes.
  fail([{ path: '/v3/checkin/pnr/email', status: 500 }]);
  await send();
  await shown(page, 'Reintentar').click();
  fail([]);
  await send();
  await shown(page, 'Enviamos las tarjetas').waitFor();
  await shown(page, 'Aceptar').click();

  await shown(page, 'Resumen de tu reserva').click();
  await shown(page, 'Clara Nunez').click();
  await shown(page, seat ?? '').waitFor();
  await close();
});

test('a seat that somebody has just taken stays theirs, and another one can be had', async () => {
  const { page, close } = await openApp();
  await addBooking(page, 'HECHOS', 'Nunez');
  await openSeats(page);
  const answer = page.waitForResponse(/change-seats/);
  await page.getByLabel('30F, Disponible').click();
  await field(page, 'buy-button').click();
  assert.equal((await answer).ok(), false);
  await free(page).last().click();
  await field(page, 'buy-button').click();
  await shown(page, 'Cambiaste tu asiento').waitFor();
  await close();
});

const full = (page: Page) => page.getByText('Asientos no disponibles').filter({ visible: true });

test('whoever finds the flight full is back at the booking, and its passes are still there', async () => {
  const { page, fail, close } = await openApp();
  await addBooking(page, 'HECHOS', 'Nunez');
  const map = { seatMapDetail: { seatsAvailable: false, rows: [] } };
  fail([{ path: '/v3/checkin/pnr/seats/HECHOS', body: map }]);
  await openSeats(page);
  for (const place of ['the seats', 'the summary']) {
    await full(page).waitFor();
    assert.equal(await full(page).count(), 1, place);
    await page.getByTestId('close-button-test').filter({ visible: true }).click();
  }
  await page.getByTestId('qr-code').first().waitFor();
  await close();
});

test('whoever is checked in without a seat has a pass, and no seat to change', async () => {
  const { page, close } = await openApp();
  await addBooking(page, 'LLENOS', 'Molina');
  await page.getByTestId('button-hacer web check-in').click();
  assert.equal(await page.getByTestId('pnr-input-test').inputValue(), 'LLENOS');
  await choose(page, 'LLENOS', 'Molina');
  await skipSeats(page);
  await confirm(page);
  await done(page);
  await page.getByTestId('go-to-my-bookings').click();
  await shown(page, 'Tu check-in').click();
  await page.getByTestId('qr-code').first().waitFor();
  await shown(page, 'Cambiar asiento').click();
  assert.equal(await field(page, 'seat-test').textContent(), '-');
  assert.equal(await shown(page, 'Editar').count(), 0);
  await close();
});
