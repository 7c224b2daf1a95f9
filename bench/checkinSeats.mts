import type { Page } from 'playwright-core';
import type { SeatsMap } from '../app/api/types/checkin';
import { choose } from '../e2e/support/checkin.mts';
import { serveSite } from '../e2e/support/site.mts';
import { startSandbox } from '../sandbox/server';
import { cabinOf } from '../sandbox/world/seats';
import { median, report } from './report.mts';
import { countDrawn, openSlowPhone, timeToDrawn, watchAnswer } from './slowPhone.mts';

const runs = 3;
const testID = 'seat-pressable';
export const address = '/v3/checkin/pnr/seats/';

/** Every seat of the largest aircraft, all free. */
function largestCabin(): SeatsMap {
  const aircraft = 'Airbus A350-900';
  const { letters, rows } = cabinOf({ aircraft });
  const seats = [...letters].flatMap((code, place) => {
    if (code === '-') return [];
    const isAtAisle = letters[place - 1] === '-' || letters[place + 1] === '-';
    return { code, available: true, seatCharacteristics: [isAtAisle ? 'AISLE' : 'CENTER'] as const };
  });
  return {
    flightInfo: { aircraftType: aircraft },
    seatMapDetail: {
      seatsAvailable: true,
      rows: Array.from({ length: rows }, (_, row) => ({ rowNumber: row + 1, seats })) as never,
    },
  };
}

export const cabin = largestCabin();
const count = cabin.seatMapDetail.rows.flatMap(({ seats = [] }) => seats).length;

interface Measures {
  /** Milliseconds from the answer to the whole map. */
  time: number;
  /** Cells drawn again for a press on one. */
  drawn: number;
}

async function measure(url: string, open: (page: Page) => Promise<void>, button: string): Promise<Measures> {
  const { page, slowDown, close } = await openSlowPhone(testID);
  const answer = { json: cabin, headers: { 'Access-Control-Allow-Origin': '*' } };
  await page.route(`**${address}**`, (route) =>
    route.request().method() === 'GET' ? route.fulfill(answer) : route.continue(),
  );
  await page.addInitScript(watchAnswer, address);
  await page.goto(url);
  await open(page);
  await slowDown();
  const drawing = page.evaluate(timeToDrawn, { testID, count });
  await page.getByText(button, { exact: true }).last().click();
  const time = await drawing;
  // The second press has another seat to leave.
  const press = (index: number) => page.getByTestId(testID).nth(index).click();
  await press(0);
  await page.waitForTimeout(1000);
  const drawn = await countDrawn(page, () => press(20));
  await close();
  return { time, drawn };
}

/** The seat map of the largest aircraft in the check-in, against a plain grid of as many cells. */
export async function benchCheckinSeats() {
  const sandbox = await startSandbox(4010).catch(() => null);
  const [app, list] = [await serveSite('dist/web'), await serveSite('dist/list')];
  // Past the partner's flight that comes first.
  const openSeats = async (page: Page) => {
    await choose(page, 'VUELVE', 'Rios');
    await page.getByTestId('select-seats').click();
    await page.getByTestId('continue-button').waitFor();
  };
  const own: Measures[] = [];
  const plain: Measures[] = [];
  for (let run = 0; run < runs; run += 1) {
    own.push(await measure(app.url, openSeats, 'Continuar'));
    plain.push(await measure(list.url, async () => {}, 'Mapa'));
  }
  app.close();
  list.close();
  sandbox?.close();

  const middle = (name: keyof Measures, measures: Measures[]) =>
    median(measures.map((measured) => measured[name]));
  report(`seats: answer to a map of ${count}`, middle('time', own), middle('time', plain), 'ms');
  report('seats: cells drawn again for a press', middle('drawn', own), middle('drawn', plain), 'cells');
}
