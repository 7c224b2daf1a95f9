/*
 * Draws the pictures shown while a purchase proceeds, along with some for the home screen and the
 * loading animation. The purchase steps share one field and backdrop through scene(), so they can
 * follow one another without the frame changing. The others call picture() with a size of their
 * own, from the 8 by 64 shade to the 390 by 220 horizon. Within each list the later shapes cover
 * the earlier, which is why the badges come last.
 */
import { c } from './palette';
import {
  airliner,
  at,
  badge,
  box,
  card,
  cloud,
  disc,
  label,
  line,
  mountain,
  pass,
  path,
  phone,
  plane,
  route,
  seat,
  stage,
  suitcase,
  sun,
  wing,
} from './parts';
import { picture } from './picture';

/**
 * Second tone for golden seats and suitcases, passed right after c.gold. The two are separate
 * values and not interchangeable: this one is local, and a change to the palette leaves it as it
 * is.
 */
const gold = '#d39f2f';
/**
 * Puts the stage beneath everything else on a field of 300 by 230. Its first number, 150, is the
 * middle of the width, and its last, 208, is also the y at which the seats and suitcases below are
 * placed. Change that number and they have to move too, or they no longer line up with the stage.
 */
const scene = (...body: string[]) => picture(300, 230, stage(150, 112, 104, 208), ...body);

/** The steps of a purchase, as the traveller waits for it. */
export const loaders = {
  'payment-loaders/payment-loader-1': scene(
    at(48, 70, cloud(c.sky), 0.55),
    at(
      122,
      112,
      phone(
        'order',
        box(c.blue, -49, -94, 98, 52) +
          at(-38, -76, wing(c.white, c.aqua, c.gold), 0.26) +
          [-26, -2, 22]
            .map((y) => box(c.mist, -40, y, 80, 17, 5) + box(c.sky, -33, y + 6, 44, 5, 2.5))
            .join('') +
          box(c.gold, -40, 58, 80, 19, 9.5),
      ),
      0.94,
    ),
    at(214, 138, card(c.gold, c.cream), 0.86, -8),
  ),
  'payment-loaders/payment-loader-2': scene(
    at(246, 64, cloud(c.sky), 0.5),
    at(166, 102, card(c.gold, c.cream), 1.25, 8),
    at(138, 120, card(c.blue, c.havelock), 1.25, -6),
    at(214, 160, badge.done(), 1.15),
  ),
  'payment-loaders/payment-loader-3': scene(
    at(52, 66, cloud(c.sky), 0.5),
    at(78, 208, seat(c.havelock, c.astral, c.sky), 1.08),
    at(152, 208, seat(c.gold, gold, c.cream), 1.08),
    at(226, 208, seat(c.havelock, c.astral, c.sky), 1.08),
    at(152, 66, badge.done(), 1),
  ),
  'payment-loaders/payment-loader-4': scene(
    at(248, 62, cloud(c.sky), 0.5),
    at(156, 92, pass(c.gold, c.sky), 0.94, 9),
    at(146, 130, pass(c.blue, c.sky), 0.94, -6),
  ),
  'payment-loaders/payment-loader-5': scene(
    at(214, 44, sun(18)),
    at(44, 74, cloud(c.sky), 0.5),
    at(256, 128, cloud(c.sky), 0.45),
    at(152, 96, airliner(), 0.51, -8),
    at(134, 208, suitcase(40, 46, c.gold, gold, 16) + at(10, -40, label(c.blue), 0.6)),
    at(174, 208, suitcase(34, 38, c.green, '#55a98a', 12)),
  ),
  'home/cuotas': picture(
    160,
    120,
    disc(c.mist, 80, 60, 54),
    box(c.blue, 27, 22, 86, 60, 10),
    path(
      c.white,
      'M28 44H112V90a10 10 0 0 1 -10 10H38a10 10 0 0 1 -10 -10Z',
      `stroke="${c.blue}" stroke-width="2"`,
    ),
    ...[48, 92].map((x) => line(c.slate, 5, `M${x} 16V28`)),
    ...[56, 70, 84].flatMap((y) => [42, 60, 78, 96].map((x) => disc(x === 60 ? c.gold : c.sky, x, y, 4.5))),
    at(116, 84, card(c.gold, c.cream), 0.55, -8),
  ),
  'home/financiacion': picture(
    160,
    120,
    disc(c.mist, 80, 60, 54),
    at(72, 66, card(c.blue, c.havelock), 0.98, -7),
    at(
      122,
      42,
      disc(c.white, 0, 0, 25) +
        disc(c.gold, 0, 0, 21) +
        line(c.white, 4.5, 'M-7 9L7 -9') +
        disc(c.white, -7, -6, 4) +
        disc(c.white, 7, 6, 4),
    ),
  ),
  // The foot of the home screen on a day without promotions.
  'home/horizon': picture(
    390,
    220,
    at(318, 86, cloud(c.mist), 0.62),
    at(40, 110, cloud(c.mist), 0.5),
    route('M-10 150Q60 138 112 104T226 50', c.sky),
    at(244, 42, plane(c.havelock), 0.36, 64),
    at(70, 200, mountain(210, 62, c.mist)),
    at(318, 200, mountain(230, 74, c.mist)),
    at(196, 200, mountain(230, 92, c.ice)),
    path(c.mist, 'M0 182Q90 164 200 182T390 174V220H0Z'),
    path(c.ice, 'M0 202Q110 186 220 202T390 196V220H0Z'),
  ),
  // Laid over a picture that has words at its foot.
  'home/shade': picture(
    8,
    64,
    '<linearGradient id="shade" x2="0" y2="1"><stop stop-opacity=".1"/><stop offset=".4" stop-opacity=".2"/><stop offset="1" stop-opacity=".62"/></linearGradient>',
    box('url(#shade)', 0, 0, 8, 64),
  ),
  // What flies past while the traveller waits.
  'loading/airplane': picture(120, 48, at(60.5, 25.5, airliner(), 0.305)),
  'loading/cloud': picture(44, 24, at(22, 17, cloud(), 0.33)),
};
