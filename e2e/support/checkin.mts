import type { Page } from 'playwright-core';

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
