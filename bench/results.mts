import { type BrowserContextOptions, chromium } from 'playwright-core';
import { findBrowser } from '../e2e/support/browser.mts';
import { serveSite } from '../e2e/support/site.mts';
import { startSandbox } from '../sandbox/server';
import { manyFlights } from './manyFlights.mts';
import { median, report } from './report.mts';

const runs = 5;
/** How much slower a cheap phone is. */
const slowdown = 4;

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
  locale: 'es-AR',
};

interface Measures {
  /** Milliseconds from the answer to the first flights drawn. */
  first: number;
  /** Of the frames that fit into the time of a scroll to the end, those that never came. */
  dropped: number;
  /** Flights drawn again for a press on one. */
  drawn: number;
}

interface WatchedPage {
  answeredAt: number;
  drawn: number;
  __REACT_DEVTOOLS_GLOBAL_HOOK__: object;
}

/** Runs in the page before its own code: notes when the answer comes, and counts what React draws. */
function watch() {
  interface Fiber {
    memoizedProps?: { testID?: string };
    flags: number;
    child: Fiber | null;
    sibling: Fiber | null;
    alternate: Fiber | null;
  }
  const page = window as unknown as WatchedPage;
  const performedWork = 1;

  function count({ memoizedProps, flags, child, alternate }: Fiber): number {
    if (memoizedProps?.testID === 'flight-offer-card') return flags & performedWork;
    // Nothing was drawn below what is still the same record.
    if (alternate?.child === child) return 0;
    let drawn = 0;
    for (let next = child; next; next = next.sibling) drawn += count(next);
    return drawn;
  }
  page.drawn = 0;
  page.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    onCommitFiberUnmount: () => {},
    onCommitFiberRoot: (_: number, root: { current: Fiber }) => {
      page.drawn += count(root.current);
    },
  };

  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    this.addEventListener('load', () => {
      if (this.responseURL.includes('/v1/flights/offers?')) page.answeredAt = performance.now();
    });
    send.call(this, body);
  };
}

/** Milliseconds from the answer to the frame that shows the first flights. */
async function timeToFirst() {
  const page = window as unknown as WatchedPage;
  const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
  while (!page.answeredAt || !document.querySelector('[data-testid="flight-offer-card"]')) await frame();
  await frame();
  return performance.now() - page.answeredAt;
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
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const page = await (await browser.newContext(phone)).newPage();
  const answer = { json: manyFlights(), headers: { 'Access-Control-Allow-Origin': '*' } };
  await page.route('**/v1/flights/offers?**', (route) => route.fulfill(answer));
  // The functions that go to the page come with calls of this one.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(watch);
  await page.goto(url);
  await page.getByText(search, { exact: true }).first().waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });

  const drawing = page.evaluate(timeToFirst);
  await page.getByText(search, { exact: true }).first().click();
  const first = await drawing;
  const dropped = await page.evaluate(scrollToEnd);

  // The second press has another flight to leave.
  const press = (index: number) => page.getByTestId('flight-offer-fares').nth(index).click();
  await press(0);
  await page.waitForTimeout(1000);
  await page.evaluate(() => {
    (window as unknown as WatchedPage).drawn = 0;
  });
  await press(1);
  await page.waitForTimeout(1000);
  const drawn = await page.evaluate(() => (window as unknown as WatchedPage).drawn);
  await browser.close();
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
