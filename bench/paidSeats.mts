import type { Page } from 'playwright-core';
import { addBooking } from '../e2e/support/bookings.mts';
import { field } from '../e2e/support/checkout.mts';
import { serveSite } from '../e2e/support/site.mts';
import { startSandbox } from '../sandbox/server';
import { address, cabin } from './checkinSeats.mts';
import { median, report } from './report.mts';
import { countDrawn, openSlowPhone } from './slowPhone.mts';

const runs = 5;
const seat = 'seat-pressable';

interface Measures {
  /** Milliseconds from the press that opens the cabin to its first seats. */
  first: number;
  /** Seats drawn again for a press on one. */
  drawn: number;
}

/** Milliseconds from the next press to the frame that shows the first seats. */
async function timeToFirst() {
  const pressed = new Promise<number>((resolve) => {
    window.addEventListener('click', () => resolve(performance.now()), { capture: true, once: true });
  });
  const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
  const start = await pressed;
  while (!document.querySelector('[data-testid="seat-pressable"]')) await frame();
  await frame();
  return performance.now() - start;
}

async function measure(url: string, open: (page: Page) => Promise<() => Promise<void>>): Promise<Measures> {
  const { page, slowDown, close } = await openSlowPhone(seat);
  await page.goto(url);
  const openCabin = await open(page);
  await slowDown();
  const drawing = page.evaluate(timeToFirst);
  await openCabin();
  const first = await drawing;

  const notice = page.getByTestId('close-button-test');
  if (await notice.count()) await notice.click();
  // The second press has another seat to leave, and the same passenger's turn.
  const press = (index: number) => page.getByTestId(seat).nth(index).click();
  await press(0);
  await press(1);
  await page.waitForTimeout(1000);
  const drawn = await countDrawn(page, () => press(2));
  await close();
  return { first, drawn };
}

async function openBooking(page: Page) {
  await addBooking(page, 'EUROPA', 'Aguirre');
  await page.getByTestId('button-seleccionar asiento').click();
  await field(page, 'edit-button-test').waitFor();
  return () => page.getByTestId('edit-button-test').first().click();
}

async function openGrid(page: Page) {
  const answer = { json: cabin, headers: { 'Access-Control-Allow-Origin': '*' } };
  await page.route(`**${address}**`, (route) => route.fulfill(answer));
  return () => page.getByText('Mapa', { exact: true }).click();
}

/** The seats on sale in the largest cabin, 38 rows of 8, against a plain grid of as many cells. */
export async function benchPaidSeats() {
  const sandbox = await startSandbox(4010).catch(() => null);
  const [app, list] = [await serveSite('dist/web'), await serveSite('dist/list')];
  const own: Measures[] = [];
  const plain: Measures[] = [];
  for (let run = 0; run < runs; run += 1) {
    own.push(await measure(app.url, openBooking));
    plain.push(await measure(list.url, openGrid));
  }
  app.close();
  list.close();
  sandbox?.close();

  for (const [name, what, unit] of [
    ['first', 'press to first seats', 'ms'],
    ['drawn', 'seats drawn again for a press', 'seats'],
  ] as const) {
    const middle = (measures: Measures[]) => median(measures.map((measured) => measured[name]));
    report(`seats on sale: ${what}`, middle(own), middle(plain), unit);
  }
}
