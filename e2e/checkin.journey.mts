/*
 * Follows the check-in from the search to its end, with the seats left as they are, and the ways
 * in which it stops short: a booking handed to the web, a closed flight and a refusal at the last
 * step. Each test picks a booking code that the sandbox answers in its own way.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';
import { choose, confirm, done, search, skipSeats } from './support/checkin.mts';

test('two people check in for the way out and back with the seats that they have', async () => {
  const { page, events, close } = await openApp();
  await choose(page, 'CABOTA', 'Gomez', 2);
  await skipSeats(page);
  await page.getByText('Tu viaje a Mendoza').waitFor();
  // Two passengers on two flights make four seats to change.
  assert.equal(await page.getByText('Editar').count(), 4);
  await confirm(page);
  await done(page);
  assert.ok((await events()).includes('checkinSuccess'));
  assert.match(await page.evaluate(() => JSON.stringify(localStorage)), /CABOTA/);
  await close();
});

test('what the app may not check in goes on in the web check-in', async () => {
  const { page, close } = await openApp();
  // Listened for before the search, since the new page may open before a later wait begins.
  const opened = page.context().waitForEvent('page');
  await search(page, 'GRUPOS', 'Perez');
  // The name typed as Perez goes into the address in capitals.
  assert.match((await opened).url(), /check-in.*recordLocator=GRUPOS&lastName=PEREZ/);
  await close();
});

test('a closed flight says so, and the form stays filled', async () => {
  const { page, close } = await openApp();
  await search(page, 'CERRAD', 'Perez');
  await page.getByText('ya no se encuentra disponible').waitFor();
  await page.getByText('Aceptar').click();
  assert.equal(await page.getByTestId('pnr-input-test').inputValue(), 'CERRAD');
  await close();
});

test('a refusal at the last step says why, and leads home', async () => {
  const { page, close } = await openApp();
  await choose(page, 'LISTAS', 'Sosa');
  await skipSeats(page);
  // The search and the steps before this one go through; the refusal comes with the confirmation.
  await confirm(page);
  await page.getByText('verificar su documentación personal').waitFor();
  await page.getByText('Volver al inicio').click();
  await page.getByText('Encontrá tu vuelo').waitFor();
  // The next check-in starts at the search, with an empty form.
  await page.getByTestId('check-in-tab').click();
  assert.equal(await page.getByTestId('pnr-input-test').inputValue(), '');
  await close();
});
