import type { Page } from 'playwright-core';

/** Of the screens that lie one over the other, the one in front. */
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first();

/** Both ends of a flight; in a trip with several cities, of the one at this place. */
export async function chooseCities(page: Page, from: string, to: string, leg = 0) {
  for (const [field, city] of [
    ['from', from],
    ['to', to],
  ] as const) {
    await page.getByTestId(`search-${field}`).nth(leg).click();
    // The field takes the keyboard by itself.
    await page.locator('[data-testid=search-field]:focus').fill(city);
    await shown(page, new RegExp(`^${city}, `)).click();
  }
}

/** Days of the next month. */
export async function chooseDays(page: Page, days: number[], leg = 0) {
  await page.getByTestId('search-departure').nth(leg).click();
  for (const day of days) {
    // The phone's own date: here it may be another month already.
    const name = await page.evaluate((chosen) => {
      const date = new Date();
      date.setMonth(date.getMonth() + 1, chosen);
      return date.toLocaleDateString('es-AR', { day: 'numeric', month: 'long', year: 'numeric' });
    }, day);
    await page.getByLabel(name, { exact: true }).click();
  }
  await page.getByTestId('apply-button').click();
}

/** Takes a fare family on the first flight between two airports that still has it; gives its price. */
export async function chooseFare(
  page: Page,
  from: string,
  to: string,
  family: string,
  place = 0,
): Promise<number> {
  const flight = page
    .getByTestId('flight-offer-card')
    .filter({ visible: true, hasText: new RegExp(`${from}.*${to}`, 's') })
    .nth(place);
  await flight.getByText('Desde').click();
  await flight.getByTestId('branded-offer').first().waitFor();
  const fare = flight.getByTestId(family);
  if ((await fare.count()) === 0) return chooseFare(page, from, to, family, place + 1);
  const price = readAmount(await fare.innerText());
  await fare.click();
  return price;
}

/** The number in a price such as "ARS 148.894". Others may follow it: "Quedan 4 lugares". */
export const readAmount = (text: string) => Number(/\d[\d.]*/.exec(text)?.[0].replaceAll('.', ''));
