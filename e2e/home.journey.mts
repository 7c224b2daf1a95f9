import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';

test('a traveller looks through the promotions and starts the search of one', async () => {
  const { page, close } = await openApp();
  await page.getByText('Te ofrecemos las mejores promociones').waitFor();
  await page.getByText('Buenos Aires', { exact: true }).first().click();
  await page.getByText('Córdoba').click();
  await page.getByText('Aceptar').click();
  await page.getByText('Destinos destacados').waitFor();

  const last = page.getByText('Miami');
  await last.scrollIntoViewIfNeeded();
  const picture = page.getByAltText('Edificios de colores frente al mar');
  assert.ok(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth > 0));

  const searched = page.waitForRequest((request) => request.url().includes('/v1/flights/offers?'));
  await last.click();
  const query = new URL((await searched).url()).searchParams;
  assert.match(query.getAll('leg').join(), /^BUE-MIA-\d{8},MIA-BUE-\d{8}$/);
  assert.equal(query.get('cabinClass'), 'Business');
  // The results have the whole screen.
  await page.getByTestId('home-tab').waitFor({ state: 'hidden' });
  await close();
});

test('the keyboard finds what shows, and nothing else', async () => {
  const { page, close } = await openApp();
  const focused = page.locator(':focus');
  await page.getByText('Encontrá tu vuelo').waitFor();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  assert.match(await focused.innerText(), /Encontrá tu vuelo/);

  await page.getByTestId('header-left').press('Enter');
  await page.keyboard.press('Tab');
  assert.match(await focused.innerText(), /Inicio/);
  await page.keyboard.press('Escape');

  await page.getByTestId('loyalty-tab').press('Enter');
  await page.getByText('Encontrá tu vuelo').waitFor({ state: 'hidden' });
  await close();
});
