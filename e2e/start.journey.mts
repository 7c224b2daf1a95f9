import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';

const tabs = ['home-tab', 'my-bookings-tab', 'search-flights-tab', 'check-in-tab', 'loyalty-tab'];

test('the app opens on its five tabs', async () => {
  const { page, close } = await openApp();
  for (const tab of tabs) await page.getByTestId(tab).waitFor();
  await close();
});

test('without a token the app says so, and starts over on request', async () => {
  const { page, fail, close } = await openApp({ faults: [{ path: '/v1/auth/token', status: 500 }] });
  await page.getByText('Parece que no tenés conexión').waitFor();
  assert.equal(await page.getByTestId('home-tab').count(), 0);
  fail([]);
  await page.getByText('Reintentar').click();
  await page.getByTestId('home-tab').waitFor();
  await close();
});
