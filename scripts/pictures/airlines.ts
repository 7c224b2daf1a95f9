/*
 * Maps each airline's path-like key to a finished logo, built from shared shape helpers.
 */
import { c } from './palette';
import { at, box, disc, path, wing } from './parts';
import { picture } from './picture';

/**
 * All logos share a field of 30 by 30. Backgrounds come first in the list, because SVG paints
 * later shapes over earlier ones.
 */
const logo = (...body: string[]) => picture(30, 30, ...body);

/** The carriers whose flights are sold, by their code. The airline sends them. */
export const airlines = {
  'airlines/QY': logo(at(1, 1, wing(), 0.29)),
  'airlines/IW': logo(
    disc(c.red, 15, 15, 13),
    path(c.white, 'M6 17C9 13 12 13 15 17S21 21 24 17V21C21 25 18 25 15 21S9 17 6 21Z'),
  ),
  'airlines/NZ': logo(box(c.navy, 2, 2, 26, 26, 6), path(c.white, 'M8 22V8H11L19 17V8H22V22H19L11 13V22Z')),
  'airlines/ZJ': logo(
    path(c.green, 'M3 24C6 10 15 4 27 5C27 17 19 25 3 24Z'),
    path(c.white, 'M6 22C11 15 17 11 23 9L23 11C17 13 12 16 8 22Z'),
  ),
};
