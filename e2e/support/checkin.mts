import type { Page } from 'playwright-core';
import { pick, type } from './fields.mts';

export async function search(page: Page, pnr: string, lastName: string) {
  await page.getByTestId('check-in-tab').click();
  await page.getByTestId('pnr-input-test').fill(pnr);
  await page.getByTestId('last-name-input-test').fill(lastName);
  await page.getByTestId('accept-conditions-checkbox-test').click();
  await page.getByTestId('continue-button-test').click();
}

/** Up to the hub, with the first so many of those who can check in. */
export async function choose(page: Page, pnr: string, lastName: string, travellers = 1) {
  await search(page, pnr, lastName);
  await page.getByTestId('accept-prohibited-articles-button').click();
  for (let index = 0; index < travellers; index++) await page.getByTestId('icon-check').nth(index).click();
  await page.getByText('Continuar', { exact: true }).last().click();
  await page.getByTestId('continue-without-selection').waitFor();
}

export const skipSeats = (page: Page) => page.getByTestId('continue-without-selection').click();
export const confirm = (page: Page) => page.getByText('Confirmar y finalizar').click();
export const done = (page: Page) => page.getByTestId('go-to-my-bookings').waitFor();

export const papers = { 'País de emisión': 'Argentina', Nacionalidad: 'Argentina' };
export const save = (page: Page) => page.getByTestId('save-passenger-data').last().click();

/** What the reservation doesn't know of a traveller yet. */
export async function fillData(page: Page) {
  await page.getByTestId('button-test').click();
  await type(page, { birthDate: '20011988', expirationDate: `1508${new Date().getFullYear() + 6}` });
  await page.getByText('Femenino').click();
  await pick(page, papers);
  await page.getByTestId('provide-emergency-contact').click();
}
