import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';
import { ana, buyFlights, enterTraveller, field, goToPayment, payWithCard } from './support/checkout.mts';
import { readAmount, shown } from './support/search.mts';

test('who has paid sees the trip, its price, flights, fares and tickets, and finds it on the phone', async () => {
  const { page, close, events } = await openApp();
  await buyFlights(page, 'Mendoza', 'MDZ');
  await enterTraveller(page, 'Adulto 1', ana);
  await goToPayment(page);
  await field(page, 'one-card-button').click();
  const price = readAmount(await field(page, 'details-collapsible-header').innerText());
  await payWithCard(page, '4111111111111111');

  const headline = shown(page, /Tu código de reserva es [A-Z]{6}/);
  const code = (await headline.innerText()).slice(-6);
  const back = () => field(page, 'header-left').click();

  await shown(page, 'Ana Paz').click();
  // A ticket for each flight.
  await page
    .getByText(/^999\d{10}$/)
    .nth(1)
    .waitFor();
  await back();

  await page.getByLabel('Detalle de tu compra').last().click();
  await shown(page, price.toLocaleString('es-AR')).waitFor();
  await shown(page, 'Detalle de tu itinerario').click();
  await shown(page, 'Tarifa Plus').waitFor();
  await back();
  await page.getByTestId('fare-conditions').first().click();
  await shown(page, 'Una valija de hasta 23 kg en bodega.').waitFor();
  await back();
  await back();

  const stored = await page.evaluate(() => localStorage.getItem('@tovi/my-bookings'));
  assert.deepEqual(
    JSON.parse(stored ?? '[]').map(({ pnr, lastName }: Record<string, string>) => [pnr, lastName]),
    [[code, 'Paz']],
  );
  assert.ok((await events()).includes('checkoutConfirm'));
  await shown(page, 'Administrar tu reserva').click();
  await headline.waitFor({ state: 'detached' });
  await close();
});
