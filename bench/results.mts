import { serveSite } from '../e2e/support/site.mts';
import { startSandbox } from '../sandbox/server';
import { manyFlights } from './manyFlights.mts';
import { median, report } from './report.mts';
import { countDrawn, openSlowPhone, timeToDrawn, watchAnswer } from './slowPhone.mts';

const runs = 5;

interface Measures {
  /** Milliseconds from the answer to the first flights drawn. */
  first: number;
  /** Of the frames that fit into the time of a scroll to the end, those that never came. */
  dropped: number;
  /** Flights drawn again for a press on one. */
  drawn: number;
}

/** Opens every page of the list and scrolls through it. Gives the frames that were left out on the way. */
async function scrollToEnd() {
  const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
  const rest = async () => {
    for (let frames = 0; frames < 30; frames += 1) await frame();
  };
  let list = document.querySelector('[data-testid="flight-offer-card"]')?.parentElement;
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  if (!list) throw new Error('The list does not scroll');

  // The button for the next page is drawn some frames after the end of the list is reached.
  const patience = 90;
  for (let waited = 0; waited < patience; waited += 1) {
    list.scrollTop = list.scrollHeight;
    await frame();
    const buttons = [...list.querySelectorAll<HTMLElement>('[role="button"]')];
    const more = buttons.find(({ textContent }) => textContent?.endsWith('más para vos'));
    if (!more) continue;
    more.click();
    waited = 0;
  }
  list.scrollTop = 0;
  await rest();

  const start = await frame();
  let last = start;
  let drawn = 0;
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop += 100;
    last = await frame();
    drawn += 1;
  }
  list.scrollTop = 0;
  await rest();
  return Math.round(((last - start) * 60) / 1000) - drawn;
}

async function measure(url: string, search: string): Promise<Measures> {
  const { page, slowDown, close } = await openSlowPhone('flight-offer-card');
  const answer = { json: manyFlights(), headers: { 'Access-Control-Allow-Origin': '*' } };
  await page.route('**/v1/flights/offers?**', (route) => route.fulfill(answer));
  await page.addInitScript(watchAnswer, '/v1/flights/offers?');
  await page.goto(url);
  await page.getByText(search, { exact: true }).first().waitFor();
  await slowDown();

  const drawing = page.evaluate(timeToDrawn, { testID: 'flight-offer-card', count: 1 });
  await page.getByText(search, { exact: true }).first().click();
  const first = await drawing;
  const dropped = await page.evaluate(scrollToEnd);

  // The second press has another flight to leave.
  const press = (index: number) => page.getByTestId('flight-offer-fares').nth(index).click();
  await press(0);
  await page.waitForTimeout(1000);
  const drawn = await countDrawn(page, () => press(1));
  await close();
  return { first, dropped, drawn };
}

/** The results of a search with 300 flights, against a plain list of as many rows. */
export async function benchResults() {
  const sandbox = await startSandbox(4010).catch(() => null);
  const [app, list] = [await serveSite('dist/web'), await serveSite('dist/list')];
  const own: Measures[] = [];
  const plain: Measures[] = [];
  for (let run = 0; run < runs; run += 1) {
    own.push(await measure(app.url, 'San Carlos de Bariloche'));
    plain.push(await measure(list.url, 'Buscar'));
  }
  app.close();
  list.close();
  sandbox?.close();

  for (const [name, what, unit] of [
    ['first', 'answer to first cards', 'ms'],
    ['dropped', 'frames dropped on the way to the end', 'frames'],
    ['drawn', 'cards drawn again for a press', 'cards'],
  ] as const) {
    const middle = (measures: Measures[]) => median(measures.map((measured) => measured[name]));
    report(`results: ${what}`, middle(own), middle(plain), unit);
  }
}
