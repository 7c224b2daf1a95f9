/*
 * Builds two maps from a picture name to a finished drawing, that is a size in points and a string
 * of SVG markup. The helpers here and in ./parts return markup, `at` moves, turns and scales it,
 * and `picture` joins the pieces in the order given, so a later piece covers an earlier one. All
 * of it is put together once, when the module loads.
 */
import { c } from './palette';
import { at, box, disc, gem, line, path, plane, star, wing } from './parts';
import { picture } from './picture';

/**
 * `x` is where the first letter starts and `y` is the baseline. The text goes in as it is, which
 * lets the navbar colour its second word with a nested tspan, so it must already be valid markup.
 */
const words = (text: string, x: number, y: number, size: number, fill: string, more = '') =>
  `<text x="${x}" y="${y}" font-family="Source Sans Pro" font-weight="600" font-size="${size}" fill="${fill}" ${more}>${text}</text>`;

/** First on board: an airplane that leaves two chevrons behind it. */
const priority = (fill: string) =>
  line(fill, 3, 'M-18 -6L-12 0L-18 6M-10 -6L-4 0L-10 6') + at(11, 0, plane(fill), 0.22, 90);

/** Travel assistance: a shield over the journey. */
const shield = () =>
  path(
    c.blue,
    'M0 -22C8 -16 15 -14 21 -14V2C21 14 12 21 0 26C-12 21 -21 14 -21 2V-14C-15 -14 -8 -16 0 -22Z',
  ) + line(c.white, 6.5, 'M0 -8V12M-10 2H10');

/**
 * The shine runs into the square corners on the right, so ground and shine are clipped together to
 * the rounded outline. All four cards use the same clip id, which also stands for the same shape
 * in each.
 */
const memberCard = (fill: string, shine: string) =>
  picture(
    62,
    40,
    `<clipPath id="card">${box('#000', 0, 0, 62, 40, 5)}</clipPath>`,
    `<g clip-path="url(#card)">${box(fill, 0, 0, 62, 40)}${path(shine, 'M62 0V40H22C30 20 44 6 62 0Z')}</g>`,
    at(7, 6, gem(c.white), 0.17),
    box(c.white, 7, 30, 18, 3, 1.5),
    box(c.white, 28, 30, 9, 3, 1.5),
  );

/**
 * 'loyalty/arrows-miles' draws one arrow twice around 20,20, the second time turned by 180
 * degrees. The banner is white without a ground of its own, so it needs a coloured surface behind
 * it.
 */
export const marks = {
  'logos/wing': picture(40, 40, at(1, 0, wing(), 0.39)),
  'logos/navbar': picture(
    225,
    30,
    at(16, 0, wing(), 0.3),
    words(`Corvana <tspan fill="${c.blue}">Solvane</tspan>`, 53, 22, 22, c.navy),
  ),
  'logos/loyvex': picture(160, 48, at(4, 3, gem(c.blue, c.aqua), 0.42), words('Loyvex', 54, 35, 32, c.navy)),
  'logos/sky-priority': picture(48, 32, box(c.red, 0, 0, 48, 32, 6), at(23.5, 16, priority(c.white))),
  'logos/sky-priority-banner': picture(
    220,
    36,
    at(30, 18, priority(c.white), 1.15),
    words('SKY PRIORITY', 64, 25, 20, c.white, 'letter-spacing="1.5"'),
  ),
  'logos/assistance': picture(50, 50, disc(c.ice, 25, 25, 25), at(25, 24, shield(), 0.74)),
  'logos/assistance-wide': picture(
    56,
    36,
    at(18, 17, shield(), 0.68),
    at(43, 18, plane(c.havelock), 0.22, 45),
  ),
  'loyalty/classic': memberCard('#007bc7', '#3f9ad4'),
  'loyalty/gold': memberCard('#a98813', '#c9a83a'),
  'loyalty/platinum': memberCard('#71716f', '#979797'),
  'loyalty/diamond': memberCard('#131517', '#34495e'),
  'loyalty/redeem-miles': picture(
    28,
    18,
    disc(c.gold, 9, 9, 9),
    at(9, 9, star(c.white), 0.27),
    line(c.blue, 2, 'M20 9H27M24 6L27 9L24 12'),
  ),
  'loyalty/arrows-miles': picture(
    40,
    40,
    ...[0, 180].map((turn) =>
      at(
        20,
        20,
        line(c.blue, 3, 'M-15.500 0A15.500 15.500 0 0 1 8 -13.200') +
          path(c.blue, 'M7.500 -16.500L15.500 -7.500L4.500 -7Z'),
        1,
        turn,
      ),
    ),
    at(20, 20, star(), 0.42),
  ),
};

/**
 * The wing is 100 a side and placed by its top left corner, so offset and scale must change
 * together: the favicon has 7 + 34 + 7 = 48.
 */
const square = (size: number, ...body: string[]) => picture(size, size, ...body);

/** What the phone shows of the app before it is open. */
export const appIcons = {
  'app/icon': square(
    1024,
    box(c.blue, 0, 0, 1024, 1024),
    disc(c.havelock, 512, 512, 430, 'opacity=".35"'),
    at(202, 196, wing(c.white), 6.2),
  ),
  'app/adaptive-icon': square(1024, at(272, 268, wing(c.white), 4.8)),
  'app/monochrome-icon': square(1024, at(272, 268, wing(c.white, c.white, c.white), 4.8)),
  'app/notification-icon': square(96, at(8, 7, wing(c.white, c.white, c.white), 0.8)),
  'app/splash': square(480, at(0, -6, wing(c.white), 4.8)),
  'app/favicon': square(48, box(c.blue, 0, 0, 48, 48, 11), at(7, 7, wing(c.white), 0.34)),
};
