/*
 * Supplies the shapes that the pictures are composed of, as functions that return strings of SVG
 * markup. A few of them write single elements, and the rest join those into objects, where what
 * comes later covers what came before. `at` wraps a finished string in a group that is first
 * scaled, then turned clockwise around its own 0,0, then moved, so the choice of that point
 * decides what stays put. `wing` and `gem` have it at their top left corner instead of their
 * middle. Nothing is shared between calls, but parts that clip take an id, which must be unique
 * within a picture.
 */
import { c } from './palette';

// Every part is drawn around its own middle (or its foot, where it stands on something), in points.

export const at = (x: number, y: number, body: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${body}</g>`;

/**
 * `more` is pasted in as further attributes, such as the stroke of the same colour with which
 * `plane` and `star` round off their corners.
 */
export const path = (fill: string, d: string, more = '') => `<path fill="${fill}" d="${d}" ${more}/>`;

/**
 * Without `fill="none"` SVG would fill the area of an open path with black. The round caps add
 * half the width at both ends, so a line reaches a little further than its path says.
 */
export const line = (color: string, width: number, d: string, more = '') =>
  `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${d}" ${more}/>`;

/**
 * `x` and `y` are the top left corner, so a box around 0,0 starts at minus half its size. With
 * only `rx` given, SVG uses the same radius vertically.
 */
export const box = (fill: string, x: number, y: number, width: number, height: number, rx = 0) =>
  `<rect fill="${fill}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${rx}" />`;

export const disc = (fill: string, x: number, y: number, r: number, more = '') =>
  `<circle fill="${fill}" cx="${x}" cy="${y}" r="${r}" ${more}/>`;

export const oval = (fill: string, x: number, y: number, rx: number, ry: number) =>
  `<ellipse fill="${fill}" cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"/>`;

/** The airline's mark, 100 by 100: the three vanes of a wing. */
export const wing = (first: string = c.blue, second: string = c.aqua, third: string = c.gold) =>
  [
    path(first, 'M4 60C40 60 70 42 96 6C92 34 70 62 40 70C24 74 10 70 4 60Z'),
    path(second, 'M28 78C58 74 80 56 95 30C92 58 72 82 46 86C38 87 32 84 28 78Z'),
    path(third, 'M54 92C72 86 84 74 92 58C91 78 80 92 66 96C60 97 56 95 54 92Z'),
  ].join('');

/** The loyalty programme's mark, 100 by 100: two chevrons that close to a gem. */
export const gem = (upper: string, lower: string = upper) =>
  line(upper, 13, 'M14 44L50 12L86 44') + line(lower, 13, 'M14 62L50 92L86 62') + disc(lower, 50, 52, 9);

/** An airliner from its side, nose to the right, some 380 wide and 130 high. */
export const airliner = () => {
  // The windows start at -112 and step by 13.5, so the last begins at -112 + 16 * 13.5 = 104 and
  // ends at 110, clear of the cockpit glass that begins at 140.
  const windows = Array.from({ length: 17 }, (_, i) => box(c.astral, -112 + i * 13.5, -9, 6, 9, 3));
  return [
    path(c.havelock, 'M-4 -20L-48 -44Q-52 -47 -46 -47L-32 -47L44 -18Z'),
    path(c.blue, 'M-168 -14L-190 -70Q-191 -75 -186 -75L-163 -75Q-158 -75 -155 -71L-112 -21L-112 -10Z'),
    at(-178, -69, wing(c.white, c.aqua, c.gold), 0.36),
    path(
      c.white,
      'M-186 -13Q-192 -16 -184 -17C-160 -21 -140 -22 -112 -22L116 -22C150 -22 174 -10 186 2C192 9 184 15 170 18C156 21 140 22 120 22L-66 22C-110 22 -150 4 -186 -13Z',
    ),
    path(
      c.pale,
      'M-150 3C-120 14 -92 22 -66 22L120 22C140 22 156 21 170 18C180 16 188 11 188 6C150 12 60 11 -30 10C-80 9 -120 7 -150 3Z',
    ),
    windows.join(''),
    path(c.navy, 'M140 -13L157 -13C163 -10 168 -6 171 -3L150 -3Q144 -3 142 -7Z'),
    path(c.astral, 'M-138 -6L-186 8Q-191 10 -185 11L-170 12L-112 0Z'),
    box(c.astral, 2, 27, 48, 20, 9),
    box(c.navy, 38, 27, 12, 20, 6),
    path(c.blue, 'M66 8L-62 52Q-70 56 -61 56L-40 56Q-34 56 -28 53L40 26Q60 18 78 10Q74 6 66 8Z'),
  ].join('');
};

/** An airplane from above, nose up, 100 by 100. */
export const plane = (fill: string) =>
  path(
    fill,
    'M0 -46C5 -46 8 -36 8 -27L8 -12L46 13L46 20L8 10L6 31L18 40L18 45L0 41L-18 45L-18 40L-6 31L-8 10L-46 20L-46 13L-8 -12L-8 -27C-8 -36 -5 -46 0 -46Z',
    `stroke="${fill}" stroke-width="3" stroke-linejoin="round"`,
  );

/**
 * Relative arcs lead over the top, and Z closes the flat base, which runs from -62 to 62 at y 20.
 * A cloud therefore sits around its origin, not on it.
 */
export const cloud = (fill: string = c.white) =>
  path(fill, 'M-62 20a20 20 0 0 1 3 -39.5a30 30 0 0 1 55 -13a24 24 0 0 1 36 13a20 20 0 0 1 30 39.5Z');

/**
 * The pale halo reaches half as far again as `r`: 45 for the default of 30. Leave room for that
 * when placing it.
 */
export const sun = (r = 30) => disc(c.cream, 0, 0, r * 1.5, 'opacity=".55"') + disc(c.gold, 0, 0, r);

/** A mountain with its snow, its foot at 0,0. */
export const mountain = (width: number, height: number, fill: string) => {
  const w = width / 2;
  // `tip` is half the width of the blunted peak, and `cap` is the share of the slope, from the top
  // down, that lies under snow.
  const [tip, cap] = [w * 0.06, 0.32];
  // Rock and snow share this piece, so their peaks match exactly. It starts with L and needs an M
  // before it. The curve only bends towards `-height`: a mountain of 100 really ends at 97.5.
  const top = `L${-tip} ${-height * 0.95}Q0 ${-height} ${tip} ${-height * 0.95}`;
  // Finds the point on the slope where the snow stops, going `cap` of the way from the tip to the
  // foot. With a width of 200, `w` is 100 and `tip` 6, so the edge is at 6 + 94 * 0.32 = 36.08.
  // The snow path uses the same share for its height; otherwise its corners would leave the slope.
  const edge = tip + (w - tip) * cap;
  return (
    path(fill, `M${-w} 0${top}L${w} 0Z`) +
    path(
      c.white,
      `M${-edge} ${-height * 0.95 * (1 - cap)}${top}L${edge} ${-height * 0.95 * (1 - cap)}L${edge * 0.45} ${-height * 0.72}L${edge * 0.1} ${-height * 0.6}L${-edge * 0.35} ${-height * 0.74}Z`,
    )
  );
};

/** A suitcase on its wheels, its foot at 0,0. */
export const suitcase = (width: number, height: number, fill: string, shade: string, handle = 26) => {
  const w = width / 2;
  // Ribs run from 10 below the top of the case to 16 above the floor, at a quarter, half and three
  // quarters of the width: -10, 0 and 10 for a case of 40. A height of 26 or less leaves them no
  // length.
  const ribs = [-0.5, 0, 0.5].map((x) => line(shade, 3, `M${w * x} ${-height + 10}V-16`));
  // Handle and wheels come first so that the body covers their inner ends. The body is 6 shorter
  // than `height`, which leaves the wheels showing beneath it. The handle stands on top of
  // `height`, so a case of 46 with a handle of 16 is 62 high in all.
  return [
    line(c.slate, 4, `M${-w * 0.42} ${-height}v${-handle}h${w * 0.84}v${handle}`),
    disc(c.slate, -w * 0.62, -4, 4.5),
    disc(c.slate, w * 0.62, -4, 4.5),
    box(fill, -w, -height, width, height - 6, 9),
    ribs.join(''),
  ].join('');
};

/** A luggage label on its string, hanging from 0,0. */
export const label = (fill: string = c.gold) =>
  line(c.slate, 2, 'M0 0L7 12') +
  at(12, 24, box(fill, -8, -13, 16, 27, 4) + disc(c.white, 0, -7, 2.5), 1, -18);

/** A phone of 110 by 200 around 0,0; what it shows is clipped to its screen. */
export const phone = (id: string, body: string, screen: string = c.white) =>
  [
    box(c.navy, -55, -100, 110, 200, 18),
    `<clipPath id="${id}">${box('#000', -49, -94, 98, 188, 13)}</clipPath>`,
    `<g clip-path="url(#${id})">${box(screen, -49, -94, 98, 188)}${body}</g>`,
    box(c.navy, -16, -94, 32, 7, 3.5),
  ].join('');

/**
 * Seven rows of seven cells, where '1' is a filled one. `code` draws them 7 apart, which gives the
 * 49, but 7.1 wide, so that neighbours overlap and no hairline shows between them. It only looks
 * like a code and carries no data.
 */
const qrRows = ['1110111', '1010101', '1110011', '0001100', '1101011', '0010110', '1110101'];
/** The square code of a boarding pass, 49 by 49. */
export const code = (fill: string = c.navy) =>
  qrRows
    .flatMap((row, y) =>
      [...row].map((on, x) => (on === '1' ? box(fill, -24.5 + x * 7, -24.5 + y * 7, 7.1, 7.1) : '')),
    )
    .join('');

/** A boarding pass lying flat, 200 by 96, its stub at the right; on a white page it needs an edge. */
export const pass = (band: string = c.blue, edge: string = c.white) =>
  [
    path(
      c.white,
      'M-90 -48H44a8 8 0 0 0 16 0H90a10 10 0 0 1 10 10V38a10 10 0 0 1 -10 10H60a8 8 0 0 0 -16 0H-90a10 10 0 0 1 -10 -10V-38a10 10 0 0 1 10 -10Z',
      `stroke="${edge}" stroke-width="2"`,
    ),
    path(band, 'M-90 -48H44a8 8 0 0 0 2.500 5.800V-24H-100V-38a10 10 0 0 1 10 -10Z'),
    at(-90, -45, wing(c.white, c.white, c.gold), 0.18),
    line(c.silver, 2, 'M52 -34V34', 'stroke-dasharray="1 7"'),
    box(c.navy, -86, -10, 34, 9, 4.5),
    box(c.navy, 2, -10, 34, 9, 4.5),
    line(c.sky, 2.5, 'M-44 -5.500H-6'),
    at(-25, -5.5, disc(c.white, 0, 0, 60) + plane(band), 0.19, 90),
    box(c.silver, -86, 10, 26, 6, 3),
    box(c.silver, -50, 10, 26, 6, 3),
    box(c.silver, -86, 24, 52, 6, 3),
    at(78, 0, code(), 0.5),
  ].join('');

/** A payment card, 120 by 76. */
export const card = (fill: string, shade: string) =>
  [
    box(fill, -60, -38, 120, 76, 9),
    path(shade, 'M60 -8C30 -4 4 14 -6 38H51a9 9 0 0 0 9 -9Z'),
    box(c.cream, -48, -14, 20, 15, 3.5),
    box(c.white, -48, 14, 16, 5, 2.5),
    box(c.white, -26, 14, 16, 5, 2.5),
    box(c.white, -4, 14, 16, 5, 2.5),
  ].join('');

/** An airplane seat from its side, facing right, its foot at 0,0; some 80 wide and 110 high. */
export const seat = (fill: string = c.blue, shade: string = c.astral, cover: string = c.white) =>
  [
    box(c.slate, -22, -16, 7, 16, 2),
    box(c.slate, 18, -16, 7, 16, 2),
    at(-24, -30, box(fill, -11, -72, 22, 82, 11), 1, -10),
    at(-24, -30, box(cover, -13, -76, 26, 22, 9), 1, -10),
    box(fill, -34, -36, 74, 22, 10),
    line(shade, 7, 'M-20 -58H16Q22 -58 22 -52V-40'),
  ].join('');

/** A cabin window, 46 by 62, with the sky behind it. */
export const cabinWindow = (id: string, view = '') =>
  [
    box(c.silver, -27, -35, 54, 70, 25),
    `<clipPath id="${id}">${box('#000', -22, -30, 44, 60, 20)}</clipPath>`,
    `<g clip-path="url(#${id})">${box(c.sky, -22, -30, 44, 60)}${view}</g>`,
  ].join('');

/**
 * Only the shirt has to be given; `person` falls back to navy trousers and short hair.
 */
interface Looks {
  shirt: string;
  trousers?: string;
  longHair?: boolean;
}
const [hair, skin] = ['#4a3226', '#e8b594'];

/** Somebody seen from behind, 126 high, the feet at 0,0. */
export const person = ({ shirt, trousers = c.navy, longHair = false }: Looks) =>
  [
    box(trousers, -14, -56, 13, 54, 5),
    box(trousers, 1, -56, 13, 54, 5),
    box(c.slate, -15, -5, 14, 6, 3),
    box(c.slate, 1, -5, 14, 6, 3),
    box(skin, -5, -106, 10, 14, 4),
    path(shirt, 'M-9 -98H9Q21 -98 21 -86L18 -48Q17 -44 13 -44H-13Q-17 -44 -18 -48L-21 -86Q-21 -98 -9 -98Z'),
    disc(skin, 0, -113, 11.5),
    longHair
      ? path(hair, 'M-13 -114a13 13 0 0 1 26 0V-94Q0 -86 -13 -94Z')
      : path(hair, 'M-12.500 -112a12.500 13 0 0 1 25 0Q10 -102 0 -102Q-10 -102 -12.500 -112Z'),
  ].join('');

/**
 * The white disc is 4 wider all round than the coloured one and sets the badge off from whatever
 * lies behind it. The sign is drawn around 0,0 and has to stay within the radius of 22.
 */
const round = (fill: string, sign: string) => disc(c.white, 0, 0, 26) + disc(fill, 0, 0, 22) + sign;
/** The round badges that say how something went, 52 across. */
export const badge = {
  done: () => round(c.green, line(c.white, 6, 'M-9 1L-2 8L10 -7')),
  warning: () => round(c.gold, line(c.white, 6, 'M0 -11V2') + disc(c.white, 0, 11, 3.5)),
  missing: () => round(c.havelock, line(c.white, 6, 'M-7 -7L7 7M7 -7L-7 7')),
  late: () => round(c.gold, line(c.white, 5, 'M0 -11V1L8 6')),
};

/**
 * The points reach 18 from the middle and the stroke adds 2, so it is 40 across at scale 1.
 */
export const star = (fill: string = c.gold) =>
  path(
    fill,
    'M0 -18L5.300 -6.500L18 -5L8.600 3.600L11.100 16L0 9.700L-11.100 16L-8.600 3.600L-18 -5L-5.300 -6.500Z',
    `stroke="${fill}" stroke-width="4" stroke-linejoin="round"`,
  );

export const envelope = (fill: string, flap: string) =>
  box(fill, -55, -36, 110, 72, 9) +
  path(flap, 'M-50 -35H50Q55 -31 50 -27L7 6Q0 11 -7 6L-50 -27Q-55 -31 -50 -35Z');

/**
 * The ring is written out because `disc` would fill its hole. The shaft starts at -7, in the
 * middle of the ring's stroke (-20 + 13), so the two join without a gap.
 */
export const key = (fill: string = c.gold) =>
  `<circle cx="-20" cy="0" r="13" fill="none" stroke="${fill}" stroke-width="8"/>` +
  line(fill, 8, 'M-7 0H30M18 0V11M30 0V13');

/**
 * The shackle goes first: its ends reach below the top of the body at -16, which then covers them.
 */
export const padlock = (fill: string, shade: string) =>
  line(c.slate, 9, 'M-22 -14V-30a22 22 0 0 1 44 0V-14') +
  box(fill, -38, -16, 76, 62, 12) +
  disc(shade, 0, 10, 8) +
  line(shade, 7, 'M0 12V26');

/**
 * The clapper is painted first, so the bell hides its upper half and only the part below the rim
 * at 42 shows.
 */
export const bell = (fill: string, shade: string) =>
  disc(shade, 0, 44, 12) +
  line(fill, 9, 'M0 -58V-50') +
  path(
    fill,
    'M0 -54C26 -54 38 -34 38 -10C38 14 44 24 54 34Q57 42 48 42H-48Q-57 42 -54 34C-44 24 -38 14 -38 -10C-38 -34 -26 -54 0 -54Z',
  ) +
  path(shade, 'M-54 34Q-57 42 -48 42H48Q57 42 54 34Z');

/** A work-site cone, its foot at 0,0. */
export const cone = () =>
  path(c.gold, 'M-6 -54Q0 -59 6 -54L22 -6H-22Z') +
  path(c.white, 'M-11.300 -38H11.300L15.300 -26H-15.300Z') +
  box(c.gold, -30, -8, 60, 8, 4);

/**
 * One tooth, turned in steps of 45 degrees. The teeth begin 17 from the middle, inside the disc of
 * 24, so they grow out of it without a seam. The hole is a white disc and not an opening: it stays
 * white on any ground.
 */
export const gear = (fill: string) =>
  Array.from({ length: 8 }, (_, i) => at(0, 0, box(fill, -6, -33, 12, 16, 3), 1, i * 45)).join('') +
  disc(fill, 0, 0, 24) +
  disc(c.white, 0, 0, 10);

/**
 * `width` and `height` measure the box alone; the tail and its stroke hang about 18 below it, at
 * the lower left or, without `toLeft`, the lower right.
 */
export const bubble = (fill: string, width: number, height: number, toLeft = true) => {
  const [w, h] = [width / 2, height / 2];
  // Both upper ends lie inside the box, so no seam shows. For 100 by 60 the left tail runs from
  // -34 24 to its tip at -40 46 and back to -10 26.
  const tail = toLeft
    ? `M${-w + 16} ${h - 6}L${-w + 10} ${h + 16}L${-w + 40} ${h - 4}Z`
    : `M${w - 16} ${h - 6}L${w - 10} ${h + 16}L${w - 40} ${h - 4}Z`;
  return (
    box(fill, -w, -h, width, height, 16) +
    path(fill, tail, `stroke="${fill}" stroke-width="4" stroke-linejoin="round"`)
  );
};

/**
 * The origin is the tip, so `at` takes the very place that is marked, and scaling keeps the tip
 * there. The head rises to 50 above it.
 */
export const pin = (fill: string = c.gold) =>
  path(fill, 'M0 0C-6 -12 -17 -20 -17 -33a17 17 0 0 1 34 0C17 -20 6 -12 0 0Z') + disc(c.white, 0, -33, 6.5);

/**
 * Dashes of 1 with round caps on a width of 3 become dots some 4 long, with about 6 between them.
 */
export const route = (d: string, color: string = c.havelock) => line(color, 3, d, 'stroke-dasharray="1 9"');

/** A control tower, its foot at 0,0, 150 high. */
export const tower = () =>
  [
    line(c.slate, 3, 'M0 -150V-132'),
    path(c.pale, 'M-11 0L-9 -92H9L11 0Z'),
    path(c.silver, 'M2 0V-92H9L11 0Z'),
    path(c.astral, 'M-24 -92H24L20 -84H-20Z'),
    path(c.navy, 'M-30 -120H30L24 -92H-24Z'),
    path(c.aqua, 'M-25 -116H-9L-8 -98H-21Z M-5 -116H5V-98H-5Z M9 -116H25L21 -98H8Z'),
    box(c.blue, -32, -130, 64, 10, 5),
  ].join('');

/** The soft ground that a small picture stands on. */
export const stage = (cx: number, cy: number, r: number, floor: number) =>
  disc(c.mist, cx, cy, r) + oval(c.pale, cx, floor, r * 0.95, 9);
