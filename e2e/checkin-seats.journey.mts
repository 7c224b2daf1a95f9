/*
 * Chooses seats during check-in: for one passenger, for two on two flights, beside a partner's
 * flight, on a full plane and for a seat that is gone. The helpers press the buttons, and the seat
 * code read from the map is compared with what the sandbox's bookings hold afterwards. Seats go
 * passenger by passenger, and a flight is confirmed once each has had a turn. The seats from
 * before are read first wherever a test has to show that they stayed.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import type { Booking } from '../app/api/types/booking';
import { openApp } from './support/app.mts';
import { choose, confirm, done, fillData, save, skipSeats } from './support/checkin.mts';

const chooseSeats = (page: Page) => page.getByTestId('select-seats').click();
/** The seats sent for the passenger whose turn it is. */
const take = (page: Page) => page.getByTestId('buy-button').click();
const nextFlight = (page: Page) => page.getByText('Confirmar y seguir con el próximo tramo').click();
/**
 * Exact, because the button for the next flight begins with the same words.
 */
const finishFlights = (page: Page) => page.getByText('Confirmar y seguir', { exact: true }).click();

/** Presses the first seat that can be had, and gives its code. */
async function pressFreeSeat(page: Page) {
  const seat = page.getByRole('button', { name: /^\d+\w, Disponible/ }).filter({
    has: page.getByTestId('seat-available'),
  });
  // Read before the press: the locator is looked up anew each time, and the first free seat
  // afterwards may be another one.
  const label = await seat.first().getAttribute('aria-label');
  await seat.first().click();
  await page.getByTestId('seat-selected').waitFor();
  // From a label such as "30F, Disponible" this gives 30F.
  return label?.split(',')[0] ?? '';
}

/** By flight, everybody's seat as the airline has it. */
const seatsOf = (bookings: Booking[], code: string) =>
  bookings
    .find(({ bookingMetadata }) => bookingMetadata.reservationCode === code)
    ?.passengerSegments.map(({ passengerDetails }) => passengerDetails.map(({ seatCode }) => seatCode));

test('missing data, a seat, checked in', async () => {
  const { page, bookings, events, close } = await openApp();
  await choose(page, 'REGION', 'Silva');
  await fillData(page);
  await save(page);
  await page.getByText('Datos completos').waitFor();
  await chooseSeats(page);
  // Shows that the passenger starts without a seat, so the one found at the end comes from this
  // test.
  await page.getByText('0 de 1 asientos').waitFor();
  const seat = await pressFreeSeat(page);
  await take(page);
  await finishFlights(page);
  await page.getByText('Tu viaje a Santiago').waitFor();
  await confirm(page);
  await done(page);
  // One flight with one passenger, hence a list within a list.
  assert.deepEqual(seatsOf(bookings(), 'REGION'), [[seat]]);
  assert.ok((await events()).includes('checkinSeatMap'));
  await close();
});

test('out and back for two, and one seat changed from the summary', async () => {
  const { page, bookings, close } = await openApp();
  // Taken before anything is pressed, as the seats that both flights should open with.
  const [out = [], back = []] = seatsOf(bookings(), 'CABOTA') ?? [];
  await choose(page, 'CABOTA', 'Gomez', 2);
  await chooseSeats(page);
  // The way out ends with the button for the next flight, the way back with the one that finishes.
  for (const [leave, seats] of [
    [nextFlight, out],
    [finishFlights, back],
  ] as const) {
    for (const seat of seats) {
      // Each turn opens with the passenger's own seat selected. Waiting for it keeps the next
      // press from counting for the passenger before.
      await page
        .getByTestId('seat-selected')
        .getByText(seat ?? '', { exact: true })
        .waitFor();
      await take(page);
    }
    await leave(page);
  }
  await page.getByText('Tu viaje a Mendoza').waitFor();
  // The last of four, two passengers on two flights: the second passenger on the way back. That is
  // why just this seat differs in the comparison below.
  await page.getByText('Editar').nth(3).click();
  const seat = await pressFreeSeat(page);
  await take(page);
  // A change from the summary leads straight back to it, without confirming the flight again.
  await page.getByText('Tu viaje a Mendoza').waitFor();
  await confirm(page);
  await done(page);
  assert.deepEqual(seatsOf(bookings(), 'CABOTA'), [out, [back[0], seat]]);
  await close();
});

test("a partner's flight comes first, and is told of once", async () => {
  const { page, bookings, close } = await openApp();
  const [partners] = seatsOf(bookings(), 'VUELVE') ?? [];
  await choose(page, 'VUELVE', 'Rios');
  await chooseSeats(page);
  // Passes the partner's flight, for which no seat is chosen here. The turn after it belongs to
  // the other flight, which is also the last.
  await page.getByTestId('continue-button').click();
  const seat = await pressFreeSeat(page);
  await take(page);
  await finishFlights(page);
  await confirm(page);
  await done(page);
  // The partner's seats are as they were, and only the second flight has a new one.
  assert.deepEqual(seatsOf(bookings(), 'VUELVE'), [partners, [seat]]);
  await close();
});

test('who finds no seat left is checked in all the same', async () => {
  const { page, close } = await openApp();
  await choose(page, 'LLENOS', 'Molina');
  await chooseSeats(page);
  await page.getByText('Asientos no disponibles').waitFor();
  await page.getByTestId('close-button-test').click();
  await skipSeats(page);
  // The notice comes up a second time when the seats are skipped, and has to be closed before
  // confirming.
  await page.getByTestId('close-button-test').click();
  await confirm(page);
  await done(page);
  await close();
});

test('a seat that somebody took meanwhile is not theirs, and another one is', async () => {
  const { page, bookings, close } = await openApp();
  const before = seatsOf(bookings(), 'LISTAS');
  await choose(page, 'LISTAS', 'Sosa');
  await chooseSeats(page);
  // The map still offers this seat. The refusal comes when it is taken, not when it is pressed.
  await page.getByRole('button', { name: '30F, Disponible' }).click();
  await take(page);
  await page.getByText('Asientos no disponibles').waitFor();
  await page.getByTestId('close-button-test').click();
  // The reservation's own seat is still shown, and held.
  await page.getByTestId('seat-test').getByText(`${before?.[0]?.[0]}`, { exact: true }).last().waitFor();
  // The refusal must not cost the passenger the seat from before.
  assert.deepEqual(seatsOf(bookings(), 'LISTAS'), before);
  await chooseSeats(page);
  const seat = await pressFreeSeat(page);
  await take(page);
  await page.getByText('Confirmar y seguir', { exact: true }).waitFor();
  // The seat is in the booking as soon as it is taken: the check-in itself is not confirmed in
  // this test.
  assert.deepEqual(seatsOf(bookings(), 'LISTAS'), [[seat]]);
  await close();
});
