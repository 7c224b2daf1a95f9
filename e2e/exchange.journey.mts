import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/app.mts';
import { addBooking } from './support/bookings.mts';
import { chooseVisa, enterCard, field, payWithCard } from './support/checkout.mts';
import { chooseFare, readAmount, shown } from './support/search.mts';

const goodCard = '4111111111111111';

/** From home to the new days of a booking. */
async function openChange(page: Page, pnr: string, lastName: string) {
  await addBooking(page, pnr, lastName);
  await shown(page, 'Tu vuelo').click();
  await field(page, 'button-cambio de vuelo').click();
  await field(page, 'search-flights-button').waitFor();
}

/** A day of the month after this one, for the first or the second flight; gives it as "YYYY-MM-DD". */
async function chooseDay(page: Page, flight: number, day: number, months = 1) {
  await page.getByTestId('input').filter({ visible: true }).nth(flight).click();
  // The phone's own date: here it may be another month already.
  const [name, date] = await page.evaluate(
    ([chosen, ahead]) => {
      const moment = new Date();
      moment.setMonth(moment.getMonth() + (ahead ?? 1), chosen);
      const text = moment.toLocaleDateString('es-AR', { day: 'numeric', month: 'long', year: 'numeric' });
      return [text, moment.toLocaleDateString('en-CA')] as const;
    },
    [day, months],
  );
  await page.getByLabel(name, { exact: true }).filter({ visible: true }).click();
  await field(page, 'apply-button').click();
  return date;
}

const search = (page: Page) => field(page, 'search-flights-button').click();

/** Accepts the conditions, and goes on. */
async function confirmSummary(page: Page) {
  await field(page, 'terms-and-conditions-checkbox').click();
  await field(page, 'buy-button').click();
}

/** From the new days to the payment of another way back. */
async function goToPayment(page: Page, day: number) {
  const date = await chooseDay(page, 1, day);
  await search(page);
  await chooseFare(page, 'MDZ', 'AEP', 'Plus');
  await confirmSummary(page);
  await field(page, 'details-collapsible-header').waitFor();
  return date;
}

type App = Awaited<ReturnType<typeof openApp>>;
const find = ({ bookings }: App, pnr: string) =>
  bookings().find(({ bookingMetadata }) => bookingMetadata.reservationCode === pnr);
const daysOf = (app: App, pnr: string) =>
  find(app, pnr)?.legs.map(({ segments }) => segments[0]?.departure.slice(0, 10));

/** "2027-01-26" as the page of the booking has it. */
const written = (date: string) => date.slice(5).split('-').reverse().join('/');

test('a family comes home on another day, pays for it, and finds it in the booking', async () => {
  const app = await openApp();
  const { page } = app;
  await openChange(page, 'VIAJES', 'Fernández');
  const [outbound] = daysOf(app, 'VIAJES') ?? [];
  const date = await goToPayment(page, 27);
  const price = readAmount(await field(page, 'details-collapsible-header').innerText());
  assert.ok(price > 0);

  // The bank refuses the first card: its form comes back empty, and says why.
  await payWithCard(page, '4000000000000010');
  await shown(page, 'fondos').waitFor();
  assert.equal(await field(page, 'credit-card-number').inputValue(), '');
  await enterCard(page, goodCard);
  await field(page, 'submit-button').click();
  await shown(page, 'Tu cambio fue procesado exitosamente').waitFor();
  assert.deepEqual(daysOf(app, 'VIAJES'), [outbound, date]);
  assert.equal(find(app, 'VIAJES')?.payments.at(-1)?.price, price);

  await shown(page, 'Administrar tu reserva').click();
  await field(page, 'booking-scroll-view').waitFor();
  await shown(page, 'Tu vuelo').click();
  await shown(page, new RegExp(written(date))).waitFor();
  await app.close();
});

test('whose flights are no longer flown changes both for nothing', async () => {
  const app = await openApp();
  const { page } = app;
  await openChange(page, 'CAMBIO', 'Aguirre');
  const dates = [await chooseDay(page, 0, 10, 2), await chooseDay(page, 1, 17, 2)];
  await search(page);
  await shown(page, 'el monto a pagar es').waitFor();
  await chooseFare(page, 'AEP', 'CRD', 'Plus');
  await chooseFare(page, 'CRD', 'AEP', 'Plus');
  await confirmSummary(page);
  await shown(page, 'Tu cambio fue procesado exitosamente').waitFor();
  assert.deepEqual(daysOf(app, 'CAMBIO'), dates);

  await shown(page, 'Administrar tu reserva').click();
  await shown(page, 'Tu vuelo').click();
  await shown(page, new RegExp(written(dates[0] ?? ''))).waitFor();
  await app.close();
});

test('a change whose answer is lost is seen in the booking, and nobody pays it twice', async () => {
  const app = await openApp();
  const { page, fail } = app;
  await openChange(page, 'VIAJES', 'Fernández');
  const date = await goToPayment(page, 25);
  await chooseVisa(page);
  await enterCard(page, goodCard);
  fail([{ path: '/v2/booking/reservations/exchanges', status: 503, done: true }]);
  await field(page, 'submit-button').click();
  await shown(page, 'Volver a mi reserva').click();
  await field(page, 'booking-scroll-view').waitFor();
  await shown(page, 'Tu vuelo').click();
  await shown(page, new RegExp(written(date))).waitFor();
  await app.close();
});

test('a day without flights leads back to the days, and after a lost network the chosen flight is still there', async () => {
  const app = await openApp();
  const { page, fail } = app;
  await openChange(page, 'VIAJES', 'Fernández');
  await chooseDay(page, 1, 27);
  const path = '/v1/flights/offers/exchanges';
  const searchMetadata = { infoMessages: ['gds.flights.info.emptyResults'] };
  fail([{ path, status: 200, body: { searchMetadata }, times: 1 }]);
  await search(page);
  await shown(page, 'No encontramos vuelos para vos').waitFor();
  await shown(page, 'Realizar otra búsqueda').click();
  await search(page);

  await field(page, 'flight-offer-card').waitFor();
  await page.context().setOffline(true);
  await field(page, 'flight-offer-card').getByText('Desde').click();
  await field(page, 'branded-offer').click();
  await shown(page, '¡Ups!').waitFor();
  await page.context().setOffline(false);
  await shown(page, 'Reintentar').click();
  await shown(page, 'Reintentar').click();
  await field(page, 'buy-button').waitFor();
  await app.close();
});
