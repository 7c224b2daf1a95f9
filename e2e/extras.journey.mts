import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';
import { ana, enterContact, enterTraveller } from './support/checkout.mts';
import { chooseCities, chooseDays, chooseFare, readAmount, shown } from './support/search.mts';

test('a traveller takes one more bag along, and it stays in the price up to the payment', async () => {
  const { page, close } = await openApp();
  const front = (name: string) => page.getByTestId(name).filter({ visible: true }).last();
  const price = async () => readAmount(await front('details-collapsible-header').innerText());

  await page.getByText('Encontrá tu vuelo').click();
  await chooseCities(page, 'Córdoba', 'Mendoza');
  await chooseDays(page, [15, 22]);
  await page.getByText('Tengo fechas flexibles').click();
  await page.getByText('Buscar vuelos').click();
  await chooseFare(page, 'COR', 'MDZ', 'Plus');
  await chooseFare(page, 'MDZ', 'COR', 'Plus');
  await front('buy-button').click();

  await enterTraveller(page, 'Adulto 1', ana);
  await enterContact(page);
  const flights = await price();
  await front('ancillaries-banner-button').click();

  await front('collapsible-header-Equipaje adicional').click();
  await page.getByLabel('+ 1 COR - MDZ').filter({ visible: true }).first().click();
  const withBag = await price();
  assert.ok(withBag > flights);
  await front('select-ancillaries-button').click();

  await front('continue-button').waitFor();
  assert.equal(await price(), withBag);
  await front('continue-button').click();
  await shown(page, 'Paso 2 de 3').waitFor();
  assert.equal(await price(), withBag);
  await close();
});
