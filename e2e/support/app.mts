import { after } from 'node:test';
import { type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import type { Booking } from '../../app/api/types/booking';
import type { Fault } from '../../sandbox/faults';
import { startSandbox } from '../../sandbox/server';
import { findBrowser } from './browser.mts';
import { serveSite } from './site.mts';

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: 'es-AR',
  timezoneId: 'America/Argentina/Buenos_Aires',
};

// A journey that fails doesn't get to close its app.
const opened: (() => Promise<void>)[] = [];
after(async () => {
  for (const close of opened) await close();
});

/** The airline's address as the build has it. */
const built = 'http://localhost:4010';

export interface OpenedApp {
  page: Page;
  /** What goes wrong from now on. */
  fail: (faults: Fault[]) => void;
  /** Every booking that the airline has. */
  bookings: () => Booking[];
  /** The names of the analytics events so far. */
  events: () => Promise<string[]>;
  close: () => Promise<void>;
}

/**
 * The built web app on a phone of its own, with an airline of its own.
 * APP_URL names a running development server to use instead of the build.
 */
export async function openApp({
  path = '/',
  faults = [] as Fault[],
  prepare,
  ...options
}: BrowserContextOptions & {
  path?: string;
  faults?: Fault[];
  prepare?: (page: Page) => Promise<void>;
} = {}): Promise<OpenedApp> {
  const sandbox = await startSandbox(0);
  sandbox.setFaults(faults);
  const site = process.env.APP_URL
    ? { url: process.env.APP_URL, close: () => {} }
    : await serveSite('dist/web');
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const context = await browser.newContext({ ...phone, ...options });
  // The address of the airline is written into the build: this journey has one on a port of its own.
  await context.route(`${built}/**`, (route) =>
    route.continue({ url: route.request().url().replace(built, sandbox.url) }),
  );
  const close = async () => {
    await browser.close();
    site.close();
    sandbox.close();
  };
  opened.push(close);

  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  await prepare?.(page);
  await page.goto(site.url + path);

  return {
    page,
    fail: sandbox.setFaults,
    bookings: sandbox.bookings,
    events: () =>
      page.evaluate(() =>
        (globalThis as unknown as { analyticsEvents: { name: string }[] }).analyticsEvents.map(
          ({ name }) => name,
        ),
      ),
    close,
  };
}
