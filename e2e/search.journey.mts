import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/app.mts';
import { chooseCities, chooseDays, chooseFare, readAmount, shown } from './support/search.mts';

/** What the flight summary says that the trip costs. */
async function readTotal(page: Page, name = 'total-fare-text-ars-container') {
  await shown(page, 'Precio total final').waitFor();
  return readAmount(await page.getByTestId(name).innerText());
}

test('a traveller flies there and back, and pays what the chosen fares said', async () => {
  const { page, close } = await openApp();
  await page.getByText('Encontrá tu vuelo').click();
  await chooseCities(page, 'Córdoba', 'Mendoza');
  await chooseDays(page, [15, 22]);
  await page.getByText('Tengo fechas flexibles').click();
  await page.getByText('Buscar vuelos').click();

  const outbound = await chooseFare(page, 'COR', 'MDZ', 'Plus');
  const inbound = await chooseFare(page, 'MDZ', 'COR', 'Base');
  assert.equal(await readTotal(page), outbound + inbound);
  await close();
});

test('with flexible dates, one way on the cheapest day of the month', async () => {
  const { page, close } = await openApp();
  await page.getByTestId('search-flights-tab').click();
  await page.getByText('Sólo ida').click();
  await chooseCities(page, 'Córdoba', 'Ushuaia');
  await chooseDays(page, [15]);
  await page.getByText('Buscar vuelos').click();

  const best = page.getByTestId('calendar-tile').filter({ has: page.getByTestId('best-offer') });
  const [day, promised = ''] = (await best.innerText()).split(/\s+/);
  await best.click();
  await page.getByText(`ARS ${promised}`).waitFor();
  await page.getByText('Continuar').click();

  await shown(page, new RegExp(`Sale ${day} de`)).waitFor();
  // There is a flight for the price of the calendar.
  const flight = page
    .getByTestId('flight-offer-card')
    .filter({ hasText: `Desde${promised}` })
    .first();
  await flight.getByText('Desde').click();
  await flight.getByText(promised).first().click();
  assert.equal(await readTotal(page), readAmount(promised));
  await close();
});

test('a member who searches in miles signs in on the way', async () => {
  const { page, close } = await openApp();
  await page.getByTestId('search-flights-tab').click();
  await chooseCities(page, 'Córdoba', 'Mendoza');
  await chooseDays(page, [15, 22]);
  await page.getByText('Tengo fechas flexibles').click();
  await page.getByText('Búsqueda en millas').click();
  await page.getByText('Buscar vuelos').click();

  await chooseFare(page, 'COR', 'MDZ', 'Base');
  await page.getByTestId('loyalty-user-number').fill('10000004');
  await page.getByTestId('loyalty-password').fill('volando1');
  // The airline searches again, now for this member.
  const found = page.waitForResponse(/flights\/offers\?/);
  await page.getByTestId('loyalty-login-submit').click();
  await found;
  await shown(page, /millas disponibles/).waitFor();

  const outbound = await chooseFare(page, 'COR', 'MDZ', 'Base');
  const inbound = await chooseFare(page, 'MDZ', 'COR', 'Base');
  assert.equal(await readTotal(page, 'total-fare-text-miles'), outbound + inbound);
  await close();
});

test('a trip through three cities', async () => {
  const { page, close } = await openApp();
  await page.getByTestId('search-flights-tab').click();
  await page.getByText('Multidestino').click();
  await page.getByText('+ Agregar tramo').click();
  for (const [leg, [from, to, day]] of (
    [
      ['Córdoba', 'Mendoza', 12],
      ['Mendoza', 'Salta', 15],
      ['Salta', 'Córdoba', 18],
    ] as const
  ).entries()) {
    await chooseCities(page, from, to, leg);
    await chooseDays(page, [day], leg);
  }
  await page.getByText('Buscar vuelos').click();

  const trip = page.getByTestId('flight-offer-card').first();
  const price = await trip.getByText(/^\d+\.\d{3}/).innerText();
  await trip.getByText('Seleccionar').click();
  assert.equal(await readTotal(page), readAmount(price));
  for (const leg of [1, 2, 3]) await shown(page, `TRAMO ${leg}`).waitFor();
  await close();
});

test('an expired session, and a search without flights, lead back to the filled search box', async () => {
  const { page, close } = await openApp();
  await page.getByTestId('search-flights-tab').click();
  await chooseCities(page, 'Córdoba', 'Villa Gesell');
  await chooseDays(page, [15, 22]);
  await page.getByText('Tengo fechas flexibles').click();
  await page.getByText('Buscar vuelos').click();
  await page.getByText('Tu sesión ha expirado.').waitFor();
  await page.getByText('Reintentar').click();

  await chooseCities(page, 'Córdoba', 'Río Cuarto');
  await page.getByText('Buscar vuelos').click();
  await page.getByText('No tenemos resultados para vos.').waitFor();
  await page.getByText('Realizar otra búsqueda').click();

  await chooseCities(page, 'Córdoba', 'Mendoza');
  await page.getByText('Buscar vuelos').click();
  await chooseFare(page, 'COR', 'MDZ', 'Base');
  await close();
});
