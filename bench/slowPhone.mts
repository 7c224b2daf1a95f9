import { chromium, type Page } from 'playwright-core';
import { findBrowser } from '../e2e/support/browser.mts';

/** How much slower a cheap phone is. */
const slowdown = 4;

interface WatchedPage {
  drawn: number;
  __REACT_DEVTOOLS_GLOBAL_HOOK__: object;
}

/** Runs in the page before its own code: counts how often React draws the pieces with this test identifier. */
function watch(testID: string) {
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
    if (memoizedProps?.testID === testID) return flags & performedWork;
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
}

interface AnsweredPage {
  answeredAt: number;
}

/** Runs in the page before its own code: notes when the answer from this address comes. */
export function watchAnswer(address: string) {
  const page = window as unknown as AnsweredPage;
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    this.addEventListener('load', () => {
      if (this.responseURL.includes(address)) page.answeredAt = performance.now();
    });
    send.call(this, body);
  };
}

/** Runs in the page: milliseconds from that answer to the frame that shows so many pieces. */
export async function timeToDrawn({ testID, count }: { testID: string; count: number }) {
  const page = window as unknown as AnsweredPage;
  const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
  const drawn = () => document.querySelectorAll(`[data-testid="${testID}"]`).length;
  while (!page.answeredAt || drawn() < count) await frame();
  await frame();
  return performance.now() - page.answeredAt;
}

/** A page that counts the pieces drawn. It is as fast as the machine until it is slowed down. */
export async function openSlowPhone(counted: string) {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'es-AR',
  });
  const page = await context.newPage();
  // The functions that go to the page come with calls of this one.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(watch, counted);
  const slowDown = async () => {
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  };
  return { page, slowDown, close: () => browser.close() };
}

/** How many pieces are drawn again for what is done here. */
export async function countDrawn(page: Page, act: () => Promise<void>): Promise<number> {
  await page.evaluate(() => {
    (window as unknown as WatchedPage).drawn = 0;
  });
  await act();
  await page.waitForTimeout(1000);
  return page.evaluate(() => (window as unknown as WatchedPage).drawn);
}
