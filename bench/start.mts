/*
 * Compares the app with an empty one in two ways: how long a fresh browser takes to show the first
 * tab, and how many kilobytes of code each build holds. A script that runs before the page's own
 * code leaves the moment in window.firstTab, where it is read from outside. The builds in dist
 * have to be there already.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { findBrowser } from '../e2e/support/browser.mts';
import { serveSite } from '../e2e/support/site.mts';
import { startSandbox } from '../sandbox/server';
import { median, report } from './report.mts';

const runs = 9;

function bundleSize(folder: string): number {
  const files = readdirSync(folder, { recursive: true }).map((name) => join(folder, String(name)));
  // Source maps stay out of the sum: entry.js.map does not end in .js.
  return files.reduce((sum, file) => sum + (/\.(js|hbc)$/.test(file) ? statSync(file).size : 0), 0);
}

// Notes the time of the frame in which the first tab is there.
const watch = `(function look() {
  if (document.querySelector('[data-testid=home-tab]')) window.firstTab = performance.now();
  else requestAnimationFrame(look);
})()`;

/** Milliseconds from opening the page to the first tab drawn, in a browser that has never seen it. */
async function timeToFirstTab(url: string): Promise<number> {
  // A new browser for each run starts with an empty cache, so everything is loaded anew.
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript({ content: watch });
  // The clock in the page starts with the navigation, so how long this call waits does not change
  // the time.
  await page.goto(url, { waitUntil: 'commit' });
  // The empty app has to draw a home-tab too, or this ends in a timeout.
  await page.waitForFunction('window.firstTab');
  const time = await page.evaluate<number>('window.firstTab');
  await browser.close();
  return time;
}

/** The app against an empty app of the same libraries. */
export async function benchStart() {
  // If the sandbox does not start, for instance because the port is taken, the bench goes on
  // without one of its own.
  const sandbox = await startSandbox(4010).catch(() => null);
  const [app, empty] = [await serveSite('dist/web'), await serveSite('dist/empty')];
  const times: [number, number][] = [];
  for (let run = 0; run < runs; run += 1) {
    // The two take turns, so that a machine that slows down meanwhile weighs on both.
    times.push([await timeToFirstTab(app.url), await timeToFirstTab(empty.url)]);
  }
  app.close();
  empty.close();
  sandbox?.close();

  report(
    'start: page opened to first tab',
    median(times.map(([own]) => own)),
    median(times.map(([, bare]) => bare)),
    'ms',
  );
  for (const [name, folder] of [
    ['web', 'js/web'],
    ['android', 'js/android'],
  ] as const) {
    const size = (build: string) => bundleSize(join('dist', build, '_expo/static', folder)) / 1024;
    report(
      `size of the ${name} bundle`,
      size(name === 'web' ? 'web' : 'android'),
      size(name === 'web' ? 'empty' : 'empty-android'),
      'kB',
    );
  }
}
