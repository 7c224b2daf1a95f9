import type { Page } from 'playwright-core';
import { ana, buyFlights, chooseVisa, enterTraveller, field, goToPayment } from '../e2e/support/checkout.mts';
import { shown } from '../e2e/support/search.mts';
import { serveSite } from '../e2e/support/site.mts';
import { startSandbox } from '../sandbox/server';
import { median, report } from './report.mts';
import { countDrawn, openSlowPhone } from './slowPhone.mts';

const name = 'Ana Guadalupe de los Milagros';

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

/** The time of a letter, in the middle of those of a text. */
async function type(page: Page, name: string, text: string): Promise<number> {
  await page.evaluate(timeLetters);
  await field(page, name).pressSequentially(text, { delay: 150 });
  return median(await page.evaluate(() => (window as unknown as TimedPage).times));
}

/** Up to the card form of a trip, with the card's brand chosen. */
async function openCardForm(page: Page) {
  await buyFlights(page, 'Mendoza', 'MDZ');
  await enterTraveller(page, 'Adulto 1', ana);
  await goToPayment(page);
  await field(page, 'one-card-button').click();
  await chooseVisa(page);
  await field(page, 'credit-card-number').waitFor();
}

/** Typing into the longest form, that of a passenger to Miami, and into that of a card, against a plain field. */
export async function benchForm() {
  const sandbox = await startSandbox(4010).catch(() => null);
  const [app, list] = [await serveSite('dist/web'), await serveSite('dist/list')];

  const own = await openSlowPhone('passenger-section');
  await own.page.goto(app.url);
  await buyFlights(own.page, 'Miami', 'MIA');
  await shown(own.page, 'Adulto 1').click();
  await field(own.page, 'first-name').waitFor();
  await own.slowDown();
  const letter = await type(own.page, 'first-name', name);
  const drawn = await countDrawn(own.page, () => own.page.keyboard.press('a'));
  await own.close();

  const paying = await openSlowPhone('credit-card-number');
  await paying.page.goto(app.url);
  await openCardForm(paying.page);
  await paying.slowDown();
  const digit = await type(paying.page, 'credit-card-number', '4111111111111111');
  await paying.close();

  const plain = await openSlowPhone('plain-field');
  await plain.page.goto(list.url);
  await plain.slowDown();
  const plainLetter = await type(plain.page, 'plain-field', name);
  await plain.close();
  report('passenger form: a letter typed', letter, plainLetter, 'ms');
  report('passenger form: sections drawn again for it', drawn, 1, 'sections');
  report('card form: a digit of the number typed', digit, plainLetter, 'ms');

  app.close();
  list.close();
  sandbox?.close();
}
