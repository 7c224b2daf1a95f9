import type { Page } from 'playwright-core';

export async function type(page: Page, texts: Record<string, string>) {
  for (const [field, text] of Object.entries(texts)) await page.getByTestId(field).last().fill(text);
}

/** Chooses from lists, by their labels: each opens on a screen of its own. */
export async function pick(page: Page, choices: Record<string, string>) {
  for (const [field, option] of Object.entries(choices)) {
    await page.getByRole('button', { name: field }).click();
    await page.getByText(option, { exact: true }).last().click();
    await page.getByText('Aceptar', { exact: true }).last().click();
  }
}
