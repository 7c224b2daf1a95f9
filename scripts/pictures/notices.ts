/*
 * Composes the larger illustrations for errors, check-in, loyalty, extras and notifications, each
 * stored under its name as a size and one string of markup. Nearly all shapes come from ./parts;
 * this module decides where they stand, how large they are and in which order they are painted.
 * That order is the only depth there is: grounds and clouds come first, the main object next, and
 * a badge goes on late so that nothing hides it. The drawings keep no state and are built once,
 * when the module loads.
 */
import { c } from './palette';
import {
  airliner,
  at,
  badge,
  bell,
  box,
  card,
  cloud,
  code,
  cone,
  disc,
  envelope,
  gear,
  key,
  label,
  line,
  oval,
  padlock,
  pass,
  path,
  person,
  phone,
  plane,
  route,
  seat,
  stage,
  star,
  suitcase,
  tower,
  wing,
} from './parts';
import { picture } from './picture';

/**
 * The second colour of things whose body is `c.gold`: the rim and clapper of the bell, and the
 * ribs of the small suitcase. Those parts take body and shade separately because the details lie
 * directly on the body, or touch it, and would vanish if both had the same colour.
 */
const gold = '#d39f2f';

/** The sky over a lost connection: a lone cloud and, below, room for the words. */
const network = () => {
  // A quarter circle over the top of 0,0. The factor 0.71 is about the cosine of 45 degrees, so
  // both ends lie on the circle of radius `r`; for 42 it runs from -29.82 -29.82 to 29.82 -29.82
  // and peaks near -42. Each string opens with its own M, so three of them can share one path
  // without a stroke joining them. Radii 20 apart, with a stroke of 11, leave gaps of 9.
  const arc = (r: number) => `M${-r * 0.71} ${-r * 0.71}A${r} ${r} 0 0 1 ${r * 0.71} ${-r * 0.71}`;
  // Painted from back to front: the two discs make a glow, the small clouds lie on it, and the
  // crossed-out signal lies on the big cloud. The dotted routes start at x -10 and end at x 400,
  // outside the width of 390, so they seem to run on past the edges. The airplane is drawn nose
  // up, so 76 degrees points it right and slightly upwards along the first route. The white wave
  // comes last and covers everything from about y 540 down to 844.
  return picture(
    390,
    844,
    box(c.mist, 0, 0, 390, 844),
    disc(c.white, 195, 300, 230, 'opacity=".7"'),
    disc(c.white, 195, 300, 160),
    at(40, 150, cloud(c.white), 0.8),
    at(356, 226, cloud(c.white), 0.7),
    at(195, 316, cloud(c.sky), 1.75),
    at(
      192,
      338,
      line(c.white, 11, `${arc(22)}${arc(42)}${arc(62)}`) +
        disc(c.white, 0, -2, 7) +
        line(c.navy, 8, 'M-40 -58L36 10'),
    ),
    route('M-10 480C60 430 110 462 128 430', c.havelock),
    route('M262 418C300 440 330 396 400 410', c.havelock),
    at(84, 452, plane(c.blue), 0.36, 76),
    path(c.white, 'M0 560Q100 520 200 548T390 536V844H0Z'),
  );
};

/**
 * Things that stand get the floor of their `stage` as `y`, such as 262 in 'errors/catched'; their
 * foot is at 0,0, so scaling does not lift them. Clip ids ('lens', 'family', 'pass', 'miles') must
 * differ within one picture. In 'errors/generic' the clothes end at -58 and the case, painted
 * after them, starts at -66 and hides their lower edges. The confetti in 'checkin/successful'
 * turns 35 degrees further per piece, from 0 to 175; its rows mix numbers and colours, hence
 * `Number` and `String`. The list inside 'extras/family' needs its own join, as a template would
 * put commas between the shapes.
 */
export const notices = {
  'errors/network': network(),
  'errors/server': picture(
    390,
    340,
    disc(c.mist, 195, 160, 146),
    oval(c.pale, 195, 300, 160, 10),
    at(78, 90, cloud(c.sky), 0.7),
    at(324, 126, cloud(c.sky), 0.55),
    at(168, 300, tower(), 1.5),
    line(
      c.sky,
      5,
      'M140 62A34 34 0 0 1 140 30M122 74A58 58 0 0 1 122 18M196 62A34 34 0 0 0 196 30M214 74A58 58 0 0 0 214 18',
    ),
    at(250, 300, cone()),
    at(300, 300, cone(), 0.8),
    at(232, 196, badge.warning(), 1.1),
  ),
  'errors/search-results': picture(
    240,
    240,
    disc(c.mist, 120, 120, 112),
    at(172, 172, box(c.navy, -7, 0, 20, 62, 10), 1, -45),
    disc(c.navy, 108, 108, 70),
    disc(c.ice, 108, 108, 56),
    `<clipPath id="lens">${disc('#000', 108, 108, 56)}</clipPath>`,
    `<g clip-path="url(#lens)">${at(112, 150, cloud(), 0.95)}</g>`,
    at(108, 90, plane(c.blue), 0.46, 60),
  ),
  'errors/generic': picture(
    320,
    300,
    stage(160, 140, 128, 262),
    at(66, 78, cloud(c.sky), 0.6),
    at(262, 100, cloud(c.sky), 0.5),
    // a suitcase that came open
    at(
      160,
      262,
      path(c.astral, 'M-82 -64L-98 -158Q-99 -168 -89 -168H89Q99 -168 98 -158L82 -64Z') +
        path(c.havelock, 'M-72 -70L-85 -148Q-86 -155 -79 -155H79Q86 -155 85 -148L72 -70Z') +
        line(c.astral, 4, 'M-78 -112H78') +
        path(c.red, 'M-64 -58Q-70 -96 -44 -92Q-20 -104 -8 -62Z') +
        path(c.cream, 'M-20 -58Q-12 -98 14 -90Q40 -96 44 -58Z') +
        path(c.green, 'M26 -58Q36 -86 54 -80Q72 -82 70 -58Z') +
        box(c.blue, -92, -66, 184, 60, 12) +
        box(c.astral, -92, -38, 184, 4) +
        box(c.gold, -52, -46, 16, 20, 4) +
        box(c.gold, 36, -46, 16, 20, 4) +
        line(c.slate, 6, 'M-16 -42V-34Q-16 -28 -10 -28H10Q16 -28 16 -34V-42') +
        disc(c.slate, -66, -3, 5) +
        disc(c.slate, 66, -3, 5),
    ),
    at(252, 82, badge.warning(), 1.05),
  ),
  'errors/seats-purchase': picture(
    320,
    300,
    stage(160, 140, 128, 262),
    at(70, 92, cloud(c.sky), 0.6),
    at(140, 262, seat(c.blue, c.astral, c.sky), 1.9),
    at(222, 138, card(c.gold, c.cream), 0.9, -10),
    at(268, 106, badge.missing(), 1),
  ),
  'errors/catched': picture(
    320,
    300,
    stage(160, 140, 128, 262),
    at(160, 116, cloud(c.sky), 1.4),
    at(160, 262, cone(), 1.7),
    at(86, 262, cone()),
    at(234, 262, cone()),
  ),
  'errors/boarding-pass': picture(
    280,
    200,
    stage(140, 98, 92, 184),
    at(
      140,
      98,
      phone(
        'pass',
        box(c.blue, -49, -94, 98, 44) +
          at(-36, -78, wing(c.white, c.aqua, c.gold), 0.24) +
          at(0, 10, code(c.silver), 1.3) +
          box(c.silver, -30, 58, 60, 7, 3.5),
      ),
      0.86,
    ),
    at(190, 136, badge.warning()),
  ),
  'errors/expired-reservation': picture(
    300,
    300,
    stage(150, 140, 124, 264),
    at(58, 82, cloud(c.sky), 0.55),
    at(150, 168, pass(c.havelock, c.sky), 1.1, -6),
    at(
      218,
      96,
      disc(c.white, 0, 0, 50) +
        disc(c.gold, 0, 0, 44) +
        disc(c.white, 0, 0, 34) +
        line(c.navy, 6, 'M0 -20V0L14 10') +
        disc(c.navy, 0, 0, 5),
    ),
  ),
  'errors/maintenance': picture(
    320,
    260,
    stage(160, 124, 112, 232),
    at(56, 70, cloud(c.sky), 0.55),
    box(c.navy, 72, 62, 176, 118, 12),
    box(c.white, 80, 70, 160, 102, 6),
    path(c.blue, 'M86 70H234a6 6 0 0 1 6 6V90H80V76a6 6 0 0 1 6 -6Z'),
    ...[92, 104, 116].map((x) => disc(c.white, x, 80, 3.5)),
    path(c.slate, 'M56 180H264L274 194Q276 200 268 200H52Q44 200 46 194Z'),
    at(144, 134, gear(c.havelock), 0.96),
    at(188, 116, gear(c.gold), 0.62, 20),
    at(268, 232, cone(), 0.95),
  ),
  'checkin/successful': picture(
    320,
    240,
    stage(160, 116, 108, 216),
    at(60, 64, cloud(c.sky), 0.55),
    at(272, 96, cloud(c.sky), 0.5),
    at(160, 134, pass(c.blue, c.sky), 1.12, -7),
    at(160, 62, badge.done(), 1.35),
    ...[
      [92, 44, c.gold],
      [228, 40, c.aqua],
      [250, 168, c.gold],
      [62, 176, c.green],
      [116, 22, c.green],
      [206, 20, c.gold],
    ].map(([x, y, fill], i) => at(Number(x), Number(y), box(String(fill), -4, -8, 8, 16, 3), 1, i * 35)),
  ),
  'notifications/empty': picture(
    285,
    250,
    stage(142, 120, 108, 226),
    at(54, 72, cloud(c.sky), 0.55),
    at(238, 118, cloud(c.sky), 0.5),
    at(142, 134, bell(c.gold, gold), 1.25, 8),
    line(c.havelock, 6, 'M196 52H212L196 72H212'),
    line(c.havelock, 5, 'M222 26H234L222 41H234'),
  ),
  'extras/family': picture(
    200,
    120,
    `<clipPath id="family">${box('#000', 14, 4, 172, 112, 14)}</clipPath>`,
    `<g clip-path="url(#family)">${[
      box(c.sky, 0, 0, 200, 120),
      at(40, 28, cloud(), 0.3),
      at(166, 52, cloud(), 0.26),
      at(110, 32, airliner(), 0.3, -10),
      ...[62, 138].map((x) => box(c.white, x - 2, 0, 4, 94)),
      box(c.pale, 0, 92, 200, 30),
      box(c.white, 0, 88, 200, 5),
    ].join('')}</g>`,
    at(70, 110, person({ shirt: c.blue }), 0.58),
    at(95, 110, person({ shirt: c.gold, trousers: c.astral }), 0.36),
    at(119, 110, person({ shirt: c.red, longHair: true }), 0.54),
    at(147, 111, suitcase(36, 46, c.green, '#55a98a', 16), 0.62),
  ),
  'extras/baggage': picture(
    130,
    80,
    oval(c.sky, 65, 74, 58, 5),
    at(38, 76, suitcase(40, 52, c.blue, c.astral, 14) + at(10, -46, label(), 0.7)),
    at(78, 76, suitcase(30, 38, c.gold, gold, 12)),
    at(
      107,
      75,
      line(c.slate, 3.5, 'M-8 -20a8 8 0 0 1 16 0') +
        box(c.green, -15, -22, 30, 22, 7) +
        box('#55a98a', -9, -12, 18, 9, 3),
    ),
  ),
  'loyalty/forgot-password': picture(
    320,
    220,
    stage(160, 106, 98, 196),
    at(54, 62, cloud(c.sky), 0.55),
    route('M20 160Q70 178 96 148', c.havelock),
    at(160, 118, envelope(c.sky, c.havelock), 1.3),
    at(206, 70, disc(c.white, 0, 0, 34) + disc(c.blue, 0, 0, 30) + at(-3, 0, key(c.white), 0.62, -35)),
  ),
  'loyalty/success-password': picture(
    320,
    220,
    stage(160, 106, 98, 196),
    at(54, 62, cloud(c.sky), 0.55),
    at(268, 90, cloud(c.sky), 0.45),
    at(160, 126, padlock(c.blue, c.white), 1.25),
    at(212, 164, badge.done(), 1.05),
  ),
  'loyalty/miles-message': picture(
    300,
    230,
    stage(150, 112, 104, 208),
    at(48, 74, cloud(c.sky), 0.55),
    at(
      150,
      112,
      phone(
        'miles',
        box(c.ice, -49, -94, 98, 188) +
          at(-22, 74, cloud(), 0.5) +
          at(34, 40, cloud(), 0.35) +
          line(c.white, 5, 'M0 66V10', 'stroke-dasharray="1 12"') +
          at(0, -24, plane(c.blue), 0.66),
      ),
      0.94,
    ),
    at(226, 70, disc(c.white, 0, 0, 30) + disc(c.gold, 0, 0, 26) + at(0, 0, star(c.white), 0.8)),
    at(80, 160, disc(c.white, 0, 0, 22) + disc(c.gold, 0, 0, 18) + at(0, 0, star(c.white), 0.55)),
  ),
};
