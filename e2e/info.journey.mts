import { strict as assert } from 'node:assert';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/app.mts';
import { shown } from './support/search.mts';

async function openFromMenu(page: Page, entry: string) {
  await page.getByLabel('Menú').filter({ visible: true }).click();
  await page.getByText(entry, { exact: true }).filter({ visible: true }).click();
}

const press = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().click();
const back = (page: Page) => page.getByTestId('header-left').filter({ visible: true }).last().click();

test('a flight by its number, one that nobody flies, and one whose state can not be had', async () => {
  const { page, close } = await openApp();
  await openFromMenu(page, 'Estado de vuelos');
  const find = async (number: string) => {
    await page.getByTestId('flight-number').fill(number);
    await press(page, 'Buscar');
  };
  await find('0001');
  await shown(page, 'No encontramos vuelos').waitFor();
  await press(page, 'Realizar otra búsqueda');
  await find('9999');
  await shown(page, 'no está disponible').waitFor();
  await press(page, 'Realizar otra búsqueda');
  // A daily flight to Córdoba.
  await find('1100');
  await shown(page, 'COR').waitFor();
  assert.match(await page.getByTestId('flight-status').innerText(), /QY1100/);
  await close();
});

test('the flights of a route, and how one of them stands', async () => {
  const { page, close } = await openApp();
  await openFromMenu(page, 'Estado de vuelos');
  await press(page, 'Ruta');
  for (const [field, city] of [
    ['Origen', 'Buenos Aires'],
    ['Destino', 'Mendoza'],
  ] as const) {
    await page.getByLabel(field, { exact: true }).filter({ visible: true }).first().click();
    await page.locator('[data-testid=search-field]:focus').fill(city);
    await page.getByText(`${city}, Argentina`).filter({ visible: true }).click();
  }
  await press(page, 'Buscar');
  await shown(page, 'Ver detalle').click();
  await page.getByTestId('flight-status').waitFor();
  await close();
});

test('the page about pets is shown in the app; when it can not be had, the way back leads to the list', async () => {
  const { page, fail, close } = await openApp();
  await openFromMenu(page, 'Información útil');
  fail([{ path: '/api/landing_pages', status: 404, times: 1 }]);
  await press(page, 'Mascotas');
  await shown(page, 'no pudimos encontrar').waitFor();
  await press(page, 'Ir al inicio');
  await press(page, 'Mascotas');
  await page.frameLocator('iframe').first().getByText('Tu mascota viaja con vos').waitFor();
  await back(page);
  await shown(page, 'Equipaje').waitFor();
  await close();
});

/** A phone that gets messages. */
const withMessages = async (page: Page) => {
  await page.addInitScript(`
    globalThis.pushService = { getPushToken: async () => 'journey' };
    globalThis.notificationService = { requestPermission: async () => true };
  `);
};

test('messages lead to their search, are deleted, and can be turned off', async () => {
  const { page, fail, close } = await openApp({ prepare: withMessages });
  // The phone registers some seconds after the start.
  await page.waitForResponse((response) => response.url().endsWith('/v2/device/mobile'));
  await openFromMenu(page, 'Notificaciones');

  const general = page.getByTestId('box-content').filter({ hasText: 'Bienvenido a bordo' });
  const card = await general.boundingBox();
  assert(card);
  await page.mouse.move(card.x + card.width - 40, card.y + 20);
  await page.mouse.down();
  await page.mouse.move(card.x + 40, card.y + 20, { steps: 10 });
  await page.mouse.up();
  const message = page.locator('[data-testid^=notification-card]').filter({ has: general });
  await message.getByTestId('delete-box').last().click();
  await general.waitFor({ state: 'detached' });

  await page.getByTestId('header-right-icon').filter({ visible: true }).click();
  const toggle = page.getByTestId('switch-toggle');
  const isOn = (on: boolean) => page.locator(`[data-testid=switch-toggle][aria-checked=${on}]`).waitFor();
  await isOn(true);
  fail([{ path: '/v2/device/mobile', status: 400, times: 1 }]);
  await toggle.click();
  await shown(page, 'No pudimos procesar tu pedido.').waitFor();
  await isOn(true);
  await toggle.click();
  await isOn(false);
  await toggle.click();
  await isOn(true);
  await back(page);

  await press(page, 'Bariloche te espera');
  await page.getByTestId('flight-offer-card').filter({ visible: true, hasText: 'BRC' }).first().waitFor();
  await close();
});
