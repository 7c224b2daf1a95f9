import type { Page } from 'playwright-core';
import { buyFlights, field } from '../e2e/support/checkout.mts';
import { shown } from '../e2e/support/search.mts';
import { serveSite } from '../e2e/support/site.mts';
import { startSandbox } from '../sandbox/server';
import { median, report } from './report.mts';
import { countDrawn, openSlowPhone } from './slowPhone.mts';

const typed = 'Ana Guadalupe de los Milagros';

interface TimedPage {
  times: number[];
}

/** Milliseconds from a letter that arrives to the end of the frame that shows it. */
function timeLetters() {
  const page = window as unknown as TimedPage;
  page.times = [];
  const noteFrame = () => {
    const start = performance.now();
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => page.times.push(performance.now() - start);
      port2.postMessage(null);
    });
  };
  window.addEventListener('input', noteFrame, true);
}

async function type(page: Page, name: string): Promise<number> {
  await page.evaluate(timeLetters);
  await field(page, name).pressSequentially(typed, { delay: 150 });
  return median(await page.evaluate(() => (window as unknown as TimedPage).times));
}

/** Typing into the longest form, that of a passenger to Miami, against a plain field. */
export async function benchForm() {
  const sandbox = await startSandbox(4010).catch(() => null);
  const [app, list] = [await serveSite('dist/web'), await serveSite('dist/list')];

  const own = await openSlowPhone('passenger-section');
  await own.page.goto(app.url);
  await buyFlights(own.page, 'Miami', 'MIA');
  await shown(own.page, 'Adulto 1').click();
  await field(own.page, 'first-name').waitFor();
  await own.slowDown();
  const letter = await type(own.page, 'first-name');
  const drawn = await countDrawn(own.page, () => own.page.keyboard.press('a'));
  await own.close();

  const plain = await openSlowPhone('plain-field');
  await plain.page.goto(list.url);
  await plain.slowDown();
  report('passenger form: a letter typed', letter, await type(plain.page, 'plain-field'), 'ms');
  report('passenger form: sections drawn again for it', drawn, 1, 'sections');
  await plain.close();

  app.close();
  list.close();
  sandbox?.close();
}
