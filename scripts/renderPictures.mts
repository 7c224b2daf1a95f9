// Draws the app's pictures: `npm run pictures`, or `npm run pictures headers/` for those alone.
// The drawings are in `pictures/`; each is kept as SVG too, for whoever needs it in another size.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { chromium } from 'playwright-core';
import { findBrowser } from '../e2e/support/browser.mts';
import { airlines } from './pictures/airlines';
import { articles } from './pictures/articles';
import { cards } from './pictures/cards';
import { destinations } from './pictures/destinations';
import { headers } from './pictures/headers';
import { loaders } from './pictures/loaders';
import { appIcons, marks } from './pictures/marks';
import { notices } from './pictures/notices';
import type { Picture } from './pictures/picture';
import { encodePng } from './pictures/png';

/**
 * With no argument this is empty, and since every name starts with an empty string, everything is
 * drawn.
 */
const only = process.argv[2] ?? '';

const save = async (file: string, content: string | Buffer) => {
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, content);
};

/**
 * The root has a viewBox but no width or height, so the page's style can stretch the same SVG to
 * any viewport. Line breaks go between touching tags to keep the saved file readable.
 */
const toSvg = ({ width, height, body }: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">\n${body.replaceAll('><', '>\n<')}\n</svg>\n`;

const font = await readFile(
  createRequire(import.meta.url).resolve('@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf'),
);
/**
 * The font is embedded, so the page needs no file or network for it. This style goes only into the
 * page, not into the saved SVG.
 */
const style = `
  @font-face { font-family: 'Source Sans Pro'; src: url(data:font/ttf;base64,${font.toString('base64')}) }
  body { margin: 0 } svg { display: block; width: 100vw }`;

/**
 * Chromium will not start with its sandbox as root, hence the flag. Windows has no `getuid`, so
 * the call is optional.
 */
const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: process.getuid?.() === 0 ? ['--no-sandbox'] : [],
});
const page = await browser.newPage();

/**
 * All drawings share one page, so calls must be awaited one after another. The viewport sets the
 * size in pixels: a 100 by 50 picture at scale 3 is laid out at 300 by 150.
 */
async function toPng(svg: string, width: number, height: number) {
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>${style}</style>${svg}`);
  // Without this wait, text could be captured before the embedded font is ready.
  await page.evaluate(() => document.fonts.ready);
  const shot = (await page.screenshot({ omitBackground: true })).toString('base64');
  // The browser decodes its own screenshot to raw RGBA, four bytes a pixel, for `encodePng`. Bytes
  // cross between Node and the page as base64 strings in both directions.
  const pixels = await page.evaluate(async (png) => {
    const blob = await (await fetch(`data:image/png;base64,${png}`)).blob();
    const picture = await createImageBitmap(blob);
    const canvas = new OffscreenCanvas(picture.width, picture.height);
    const context = canvas.getContext('2d');
    context?.drawImage(picture, 0, 0);
    const data = context?.getImageData(0, 0, picture.width, picture.height).data ?? new Uint8ClampedArray();
    return new Promise<string>((resolve) => {
      const reader = new FileReader();
      reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
      reader.readAsDataURL(new Blob([data]));
    });
  }, shot);
  return encodePng(Buffer.from(pixels, 'base64'), width, height);
}

/** The airline sends these, every phone the same picture. */
const sent = { ...destinations, ...airlines, ...articles, ...cards };

/** Phones have two or three pixels to a point. They scale their app icons themselves. */
function scalesOf(name: string) {
  if (name in appIcons) return [1];
  return name in sent ? [2] : [1, 2, 3];
}

let total = 0;
/**
 * If two groups share a name, the later spread wins.
 */
const drawings: Record<string, Picture> = {
  ...headers,
  ...notices,
  ...loaders,
  ...marks,
  ...appIcons,
  ...sent,
};
for (const [name, picture] of Object.entries(drawings)) {
  if (!name.startsWith(only)) continue;
  const folder = name in sent ? 'sandbox/pictures' : 'app/assets/images';
  const svg = toSvg(picture);
  await save(`${folder}/src/${name}.svg`, svg);
  const scales = scalesOf(name);
  for (const scale of scales) {
    const png = await toPng(svg, picture.width * scale, picture.height * scale);
    await save(`${folder}/${name}${scale === scales[0] ? '' : `@${scale}x`}.png`, png);
    total += png.length;
  }
}
await browser.close();
console.log(`${Math.round(total / 1024)} kB of pictures`);
