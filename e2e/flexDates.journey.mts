import test from 'node:test';
import { openApp } from './support/app.mts';

test('a traveller with flexible dates flies one way on the cheapest day of the month', async () => {
  const { page, close } = await openApp();
  await page.getByTestId('search-flights-tab').click();
  await page.getByText('Sólo ida').click();
  for (const [field, city] of [
    ['from', 'Córdoba'],
    ['to', 'Ushuaia'],
  ] as const) {
    await page.getByTestId(`search-${field}`).click();
    await page.getByRole('textbox').fill(city);
    await page.getByText(city).first().click();
  }
  await page.getByTestId('search-departure').click();
  const middle = new Date();
  middle.setMonth(middle.getMonth() + 1, 15);
  const month = middle.toLocaleDateString('es-AR', { month: 'long' });
  await page.getByLabel(`15 de ${month} de ${middle.getFullYear()}`).click();
  await page.getByText('Aplicar').click();
  await page.getByText('Buscar vuelos').click();

  await page.getByText('Seleccioná tu ida').waitFor();
  const best = page.getByTestId('calendar-tile').filter({ has: page.getByTestId('best-offer') });
  const [day = '', fare = ''] = (await best.innerText()).split(/\s+/);
  await best.click();
  await page.getByText(`ARS ${fare}`).waitFor();
  await page.getByText('Continuar').click();

  await page.getByText(new RegExp(`Sale ${day} de ${month}`)).waitFor();
  // The calendar promised this price, and there is a flight for it.
  await page.getByText(fare).filter({ visible: true }).first().waitFor();
  await close();
});
