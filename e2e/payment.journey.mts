import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/app.mts';
import { ana, buyFlights, enterTraveller, field, goToPayment, payWithCard } from './support/checkout.mts';
import { readAmount, shown } from './support/search.mts';

/** A trip to Mendoza for one, up to the ways to pay. */
async function goToPaymentOfTrip(page: Page) {
  await buyFlights(page, 'Mendoza', 'MDZ');
  await enterTraveller(page, 'Adulto 1', ana);
  await goToPayment(page);
  await field(page, 'one-card-button').waitFor();
}

test('a trip is paid with one card', async () => {
  const { page, close } = await openApp();
  await goToPaymentOfTrip(page);
  const price = readAmount(await field(page, 'details-collapsible-header').innerText());
  await field(page, 'one-card-button').click();
  await payWithCard(page, '4111111111111111');
  await shown(page, 'Tu código de reserva es').waitFor();
  assert.ok(price);
  await close();
});
