/*
 * Draws the wide pictures that head the app's screens, keyed by a path under headers/. Most go
 * through header(), which fixes a field of 390 by 250; the home and seat selection ones call
 * picture() themselves for a lower field of 195. Each scene starts with a full backdrop, adds
 * scenery such as clouds and ground, and puts its subject on top, because SVG paints in the order
 * given. The helpers return plain strings of markup and keep no state, so they can be nested:
 * trip() fills the phone of the booking header, and that phone is in turn moved and scaled by
 * at().
 */
import { c } from './palette';
import {
  airliner,
  at,
  badge,
  box,
  bubble,
  cabinWindow,
  card,
  cloud,
  code,
  disc,
  gem,
  label,
  line,
  mountain,
  oval,
  pass,
  path,
  phone,
  pin,
  plane,
  route,
  seat,
  star,
  suitcase,
  sun,
  tower,
  wing,
} from './parts';
import { picture } from './picture';

// The screens crop a header to their own shape: what matters stays in the middle four fifths.
const header = (...body: string[]) => picture(390, 250, ...body);

/**
 * Covers the full 390 by 250 field, so it has to be the first shape in a header: anything listed
 * before it would disappear under it. Another colour can stand in for the usual sky, as the
 * loyalty header does with blue. The two headers of height 195 draw a backdrop box of their own to
 * fit.
 */
const sky = (fill: string = c.sky) => box(fill, 0, 0, 390, 250);

/**
 * Three broad mountains in the back colour come first and two lower ones in a second colour after
 * them, so the latter stand in front. All five are placed at y 196, where the flight status header
 * also starts its ground; move one and the other has to follow. The home header is lower and
 * shifts the whole range up by 34, to y 162.
 */
const range = () =>
  [
    at(40, 196, mountain(190, 66, c.havelock)),
    at(330, 196, mountain(230, 84, c.havelock)),
    at(170, 196, mountain(250, 96, c.havelock)),
    at(250, 196, mountain(170, 54, c.astral)),
    at(95, 196, mountain(170, 48, c.astral)),
  ].join('');

/**
 * Fills everything from the floor line downwards. The height is measured to 260, 10 beyond the
 * lower edge of a 250 header, so a floor of 196 gives a box 64 high and no sky shows beneath it.
 * The floor has to stay above 260 in value terms, that is, be a smaller number, since SVG has no
 * boxes of negative height.
 */
const ground = (floor: number, fill: string = c.navy) => box(fill, 0, floor, 390, 260 - floor);

/** What an itinerary looks like on the traveller's phone. */
const trip = () =>
  [
    box(c.blue, -49, -94, 98, 62),
    at(-38, -70, wing(c.white, c.aqua, c.gold), 0.26),
    box(c.white, -4, -62, 40, 6, 3),
    box(c.sky, -4, -50, 26, 5, 2.5),
    ...[-16, 28].map((y, i) =>
      at(
        0,
        y,
        box(c.mist, -41, -8, 82, 36, 7) +
          box(c.navy, -34, 0, 18, 6, 3) +
          box(c.navy, 16, 0, 18, 6, 3) +
          line(c.sky, 2, 'M-11 3H11') +
          at(0, 3, plane(c.blue), 0.13, i ? -90 : 90) +
          box(c.silver, -34, 14, 34, 5, 2.5),
      ),
    ),
    box(c.gold, -41, 66, 82, 17, 8.5),
  ].join('');

/**
 * Positions in a scene lean on each other. The suitcases of the checkin header stand at y 196, the
 * top edge of the belt's box. In purchase-seats the seats are 92 apart, at 40, 132 and 316, and
 * the gold one fills the gap at 224. The loyalty gem has the same turn of -7 as the white card, so
 * it appears to lie on it. In new-checkin the airliner precedes the white window posts, which puts
 * it outside the glass. Move such shapes together and keep their order.
 */
export const headers = {
  'headers/flight-status': header(
    sky(),
    at(76, 58, sun(22)),
    at(124, 84, cloud(), 0.5),
    at(352, 66, cloud(c.mist), 0.6),
    range(),
    ground(196, c.slate),
    box(c.pale, 0, 196, 390, 6),
    ...[20, 90, 160, 230, 300, 370].map((x) => box(c.white, x, 224, 34, 4, 2)),
    at(330, 198, tower(), 0.8),
    path(c.white, 'M214 198V172Q266 150 318 172V198Z'),
    path(c.aqua, 'M221 190V176Q266 158 311 176V190Z'),
    ...[243, 266, 289].map((x) => box(c.white, x - 1.5, 160, 3, 32)),
    route('M-10 190Q70 186 112 140', c.white),
    at(186, 104, airliner(), 0.44, -16),
  ),
  'headers/booking': header(
    sky(c.mist),
    disc(c.white, 195, 130, 128),
    at(62, 70, cloud(c.white), 0.62),
    at(338, 100, cloud(c.white), 0.5),
    route('M22 150Q110 26 292 44', c.sky),
    at(306, 46, plane(c.blue), 0.32, 82),
    box(c.sky, 0, 218, 390, 40),
    oval(c.havelock, 195, 220, 130, 6),
    at(196, 134, phone('booking', trip()), 0.84),
    at(110, 222, suitcase(62, 84, c.gold, '#d39f2f') + at(16, -78, label(c.blue)), 1),
    at(274, 222, suitcase(46, 60, c.green, '#55a98a', 20), 1),
  ),
  'headers/contact': header(
    sky(),
    at(60, 60, cloud(c.mist), 0.7),
    at(345, 190, cloud(c.mist), 0.8),
    at(46, 214, cloud(c.mist), 0.6),
    at(150, 98, bubble(c.white, 176, 92)),
    at(108, 98, plane(c.blue), 0.46, 60),
    box(c.navy, 142, 80, 78, 8, 4),
    box(c.silver, 142, 96, 62, 7, 3.5),
    box(c.silver, 142, 111, 40, 7, 3.5),
    at(262, 170, bubble(c.blue, 130, 66, false)),
    ...[-24, 0, 24].map((x) => disc(c.white, 262 + x, 170, 7)),
    at(
      302,
      78,
      line(c.navy, 9, 'M-34 8V0a34 34 0 0 1 68 0V8') +
        box(c.gold, -43, 2, 17, 32, 8) +
        box(c.gold, 26, 2, 17, 32, 8) +
        line(c.navy, 5, 'M35 32Q35 46 12 46') +
        box(c.navy, -2, 41, 18, 10, 5),
    ),
  ),
  'headers/new-checkin': header(
    sky(c.mist),
    // the terminal's glass front, and who waits behind it
    box(c.sky, 0, 0, 390, 190),
    at(290, 56, cloud(), 0.6),
    at(86, 44, cloud(), 0.5),
    box(c.havelock, 0, 166, 390, 26),
    at(330, 148, airliner(), 0.62),
    ...[-6, 126, 258, 390].map((x) => box(c.white, x, 0, 7, 192)),
    box(c.white, 0, 186, 390, 8),
    box(c.pale, 0, 194, 390, 60),
    oval(c.silver, 190, 226, 118, 7),
    at(
      178,
      130,
      phone(
        'checkin',
        box(c.blue, -49, -94, 98, 48) +
          at(-36, -78, wing(c.white, c.aqua, c.gold), 0.24) +
          box(c.white, -2, -70, 38, 6, 3) +
          at(0, 2, code(), 1.3) +
          box(c.navy, -32, 48, 64, 7, 3.5) +
          box(c.silver, -22, 62, 44, 6, 3),
      ),
      0.86,
    ),
    at(222, 64, badge.done(), 0.85),
    at(92, 228, suitcase(58, 78, c.gold, '#d39f2f') + at(14, -72, label(c.red))),
  ),
  'headers/checkin': header(
    sky(c.mist),
    disc(c.white, 195, 124, 118),
    box(c.sky, 0, 206, 390, 50),
    box(c.navy, 62, 196, 266, 16, 8),
    ...[92, 144, 196, 248, 300].map((x) => disc(c.slate, x, 204, 4)),
    at(130, 196, suitcase(72, 92, c.blue, c.astral, 16) + at(16, -86, label())),
    at(210, 196, suitcase(56, 66, c.gold, '#d39f2f', 12)),
    at(274, 196, suitcase(46, 54, c.green, '#55a98a', 10)),
  ),
  'headers/search': header(
    sky(c.mist),
    path(c.white, 'M0 60C70 20 120 70 190 50S320 0 390 40V190C310 220 270 170 190 196S60 210 0 180Z'),
    path(
      c.ice,
      'M44 96C66 78 96 92 118 88S156 116 136 138S72 160 50 140S28 110 44 96Z M244 70C280 50 340 60 350 90S320 150 280 146S220 100 244 70Z',
    ),
    route('M92 136Q190 20 300 112', c.havelock),
    at(92, 140, pin(c.blue)),
    at(300, 116, pin()),
    at(196, 78, plane(c.blue), 0.42, 90),
  ),
  'headers/summary-checkin': header(
    sky(),
    at(322, 52, sun(22)),
    at(56, 72, cloud(), 0.7),
    at(352, 196, cloud(c.mist), 0.9),
    at(40, 214, cloud(c.mist), 0.8),
    at(206, 118, box(c.navy, -100, -48, 200, 96, 10), 1.22, 6),
    at(194, 130, pass(), 1.22, -5),
    at(296, 182, badge.done(), 0.95),
  ),
  'headers/purchase-seats': header(
    sky(c.pale),
    ...[52, 147, 242, 337].map((x, i) =>
      at(x, 84, cabinWindow(`seats${i}`, at(i % 2 ? 12 : -14, 24, cloud(), 0.45)), 1.05),
    ),
    box(c.silver, 0, 216, 390, 40),
    ...[40, 132, 316].map((x) => at(x, 222, seat(), 1.12)),
    at(224, 222, seat(c.gold, '#d39f2f'), 1.12),
    at(272, 122, badge.done(), 0.8),
  ),
  'headers/loyalty': header(
    sky(c.blue),
    disc(c.havelock, 195, 130, 150, 'opacity=".45"'),
    disc(c.havelock, 195, 130, 106, 'opacity=".6"'),
    at(52, 196, cloud(c.havelock), 0.8),
    at(344, 66, cloud(c.havelock), 0.7),
    at(218, 126, at(0, 0, card(c.gold, c.cream)), 1.5, 9),
    at(184, 126, card(c.white, c.mist), 1.5, -7),
    at(208, 78, gem(c.blue, c.aqua), 0.46, -7),
    at(84, 72, star(), 1),
    at(322, 186, star(), 0.8),
    at(300, 44, star(c.cream), 0.5),
    at(108, 214, star(c.cream), 0.5),
  ),
  'headers/home': picture(
    390,
    195,
    box(c.sky, 0, 0, 390, 195),
    at(318, 52, sun(24)),
    at(356, 74, cloud(), 0.5),
    at(40, 92, cloud(c.mist), 0.6),
    at(0, -34, range()),
    path(c.green, 'M0 160Q90 138 200 158T390 150V200H0Z'),
    path('#55a98a', 'M0 178Q110 160 220 176T390 170V200H0Z'),
    at(160, 52, airliner(), 0.5, -8),
  ),
  'headers/select-seat': picture(
    390,
    195,
    box(c.astral, 0, 0, 390, 195),
    box(c.blue, 0, 0, 390, 24),
    at(306, 66, cabinWindow('banner1', at(10, 26, cloud(), 0.45)), 1.15),
    at(222, 66, cabinWindow('banner0', at(-10, 30, cloud(), 0.4)), 1.15),
    at(390, 66, cabinWindow('banner2', at(-14, 20, cloud(), 0.4)), 1.15),
    box(c.navy, 0, 176, 390, 20),
    at(262, 180, seat(c.gold, '#d39f2f'), 1.08),
    at(354, 180, seat(c.havelock, c.sky), 1.08),
  ),
};
