import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/app.mts';

async function search(page: Page, pnr: string, lastName: string) {
  await page.getByTestId('check-in-tab').click();
  await page.getByTestId('pnr-input-test').fill(pnr);
  await page.getByTestId('last-name-input-test').fill(lastName);
  await page.getByTestId('accept-conditions-checkbox-test').click();
  await page.getByTestId('continue-button-test').click();
}

/** Up to the hub, with the first so many of those who can check in. */
async function choose(page: Page, pnr: string, lastName: string, travellers = 1) {
  await search(page, pnr, lastName);
  await page.getByTestId('accept-prohibited-articles-button').click();
  for (let index = 0; index < travellers; index++) await page.getByTestId('icon-check').nth(index).click();
  await page.getByText('Continuar', { exact: true }).last().click();
  await page.getByTestId('continue-without-selection').waitFor();
}

const skipSeats = (page: Page) => page.getByTestId('continue-without-selection').click();
const confirm = (page: Page) => page.getByText('Confirmar y finalizar').click();
const done = (page: Page) => page.getByTestId('go-to-my-bookings').waitFor();

test('two people check in for the way out and back with the seats that they have', async () => {
  const { page, events, close } = await openApp();
  await choose(page, 'CABOTA', 'Gomez', 2);
  await skipSeats(page);
  await page.getByText('Tu viaje a Mendoza').waitFor();
  assert.equal(await page.getByText('Editar').count(), 4);
  await confirm(page);
  await done(page);
  assert.ok((await events()).includes('checkinSuccess'));
  assert.match(await page.evaluate(() => JSON.stringify(localStorage)), /CABOTA/);
  await close();
});

test('what the app may not check in goes on in the web check-in', async () => {
  const { page, close } = await openApp();
  const opened = page.context().waitForEvent('page');
  await search(page, 'GRUPOS', 'Perez');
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
  await confirm(page);
  await page.getByText('verificar su documentación personal').waitFor();
  await page.getByText('Volver al inicio').click();
  await page.getByText('Encontrá tu vuelo').waitFor();
  // The next check-in starts at the search, with an empty form.
  await page.getByTestId('check-in-tab').click();
  assert.equal(await page.getByTestId('pnr-input-test').inputValue(), '');
  await close();
});

async function type(page: Page, texts: Record<string, string>) {
  for (const [field, text] of Object.entries(texts)) await page.getByTestId(field).last().fill(text);
}

/** Chooses from lists, by their labels: each opens on a screen of its own. */
async function pick(page: Page, choices: Record<string, string>) {
  for (const [field, option] of Object.entries(choices)) {
    await page.getByRole('button', { name: field }).click();
    await page.getByText(option, { exact: true }).last().click();
    await page.getByText('Aceptar', { exact: true }).last().click();
  }
}

const year = new Date().getFullYear();

const papers = { 'País de emisión': 'Argentina', Nacionalidad: 'Argentina' };
const save = (page: Page) => page.getByTestId('save-passenger-data').last().click();

/** What the reservation doesn't know of a traveller yet. */
async function fillData(page: Page) {
  await page.getByTestId('button-test').click();
  await type(page, { birthDate: '20011988', expirationDate: `1508${year + 6}` });
  await page.getByText('Femenino').click();
  await pick(page, papers);
  await page.getByTestId('provide-emergency-contact').click();
}

test('missing data is filled in, and a lost connection loses nothing of it', async () => {
  const { page, close } = await openApp();
  await choose(page, 'REGION', 'Silva');
  await fillData(page);
  await page.context().setOffline(true);
  await save(page);
  await page
    .getByText(/intentar|Reintentar/)
    .last()
    .click();
  await page.context().setOffline(false);
  assert.equal(await page.getByTestId('birthDate').inputValue(), '20/01/1988');
  assert.equal(await page.getByTestId('nationality').inputValue(), 'Argentina');
  await save(page);
  await page.getByText('Datos completos').waitFor();
  await skipSeats(page);
  await confirm(page);
  await done(page);
  await close();
});

test('four documents, one after another', async () => {
  const { page, close } = await openApp();
  const expirationDate = `0106${year + 4}`;
  await choose(page, 'MUNDOS', 'Torres');
  await fillData(page);
  await save(page);

  await page.getByText('Datos del pasaporte').waitFor();
  await type(page, { documentNumber: 'AAA123456', expirationDate });
  await pick(page, papers);
  await save(page);

  await page.getByText('Domicilio de residencia').waitFor();
  await pick(page, { País: 'Argentina' });
  await type(page, {
    state: 'Buenos Aires',
    city: 'La Plata',
    zipCode: '1900',
    streetAddress: 'Calle 7 742',
  });
  await save(page);

  await page.getByText('Domicilio en el destino').waitFor();
  await type(page, { state: 'Florida', city: 'Miami', zipCode: '33101', streetAddress: '1 Ocean Drive' });
  await save(page);

  await page.getByText('Datos de la visa para Estados Unidos').waitFor();
  await type(page, { documentNumber: 'V1234567', issueDate: `0101${year - 1}`, expirationDate });
  await pick(page, { 'País donde se emitió': 'Argentina' });
  await save(page);

  await page.getByText('Datos completos').waitFor();
  assert.doesNotMatch(await page.evaluate(() => JSON.stringify(localStorage)), /AAA123456|V1234567/);
  await close();
});
