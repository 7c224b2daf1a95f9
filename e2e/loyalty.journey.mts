import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';

test('a member signs in with a code, sees the card, signs out and comes back signed out', async () => {
  const { page, events, close } = await openApp();
  await page.getByTestId('loyalty-tab').click();
  await page.getByTestId('loyalty-user-number').fill('20000001');
  await page.getByTestId('loyalty-password').fill('volando1');
  assert.equal(await page.getByTestId('loyalty-password').getAttribute('type'), 'password');
  await page.getByTestId('remember-credentials').press('Space');
  await page.getByTestId('loyalty-login-submit').click();

  // The boxes take the digits as they are typed.
  await page.getByTestId('code-0').waitFor();
  await page.keyboard.type('246810');
  await page.getByText('Continuar').click();
  const card = page.getByTestId('loyalty-card-wrapper');
  await card.getByText('Tomás Rivas').waitFor();
  await card.getByText('31.000').waitFor();
  assert.ok((await events()).includes('logIn'));

  await page.getByText('Cerrar sesión').click();
  await page.getByText('Sí, cerrar').click();
  await card.waitFor({ state: 'detached' });
  await page.getByTestId('loyalty-tab').click();
  assert.equal(await page.getByTestId('loyalty-user-number').inputValue(), '20000001');
  // Time enough to see whether anything signs in by itself.
  await page.waitForTimeout(500);
  assert.equal(await card.count(), 0);
  assert.doesNotMatch(await page.evaluate(() => JSON.stringify(localStorage)), /volando1/);
  await close();
});

test('when the airline fails, what was typed is still there', async () => {
  const { page, close } = await openApp({ faults: [{ path: '/v3/gds-loyalty', status: 500 }] });
  await page.getByTestId('loyalty-tab').click();
  await page.getByTestId('loyalty-user-number').fill('10000001');
  await page.getByTestId('loyalty-password').fill('volando1');
  await page.getByTestId('loyalty-login-submit').click();
  await page.getByText('Reintentar').click();
  assert.equal(await page.getByTestId('loyalty-user-number').inputValue(), '10000001');
  await close();
});
