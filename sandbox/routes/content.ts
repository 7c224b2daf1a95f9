/*
 * Answers requests for editorial content from the sandbox's world, and requests for pictures from
 * folders on disk. The picture handlers come from one factory, so a route picks just the folder,
 * and two routes can serve the same one.
 */
import { existsSync, readFileSync } from 'node:fs';
import type { HomePage } from '../../app/api/types/promotions';
import { ok, type Route, type Routes } from '../http';
import { landingsOf } from '../world/landings';
import { promotionsOf } from '../world/promotions';
import { termsOf } from '../world/terms';

const picture =
  (folder: string): Route =>
  ({ params: { file = '' } }) => {
    const path = `sandbox/pictures/${folder}/${file}`;
    // The name is tested before the disk is touched: a slash or an extra dot fails the pattern, so
    // "a-1.png" is looked up and "../a.png" gets the same 404 as a missing file.
    return /^[\w-]+\.png$/.test(file) && existsSync(path)
      ? { status: 200, raw: { type: 'image/png', content: readFileSync(path) } }
      : { status: 404, body: { statusCode: 404 } };
  };

/** What the airline's editors publish. */
export const content: Routes = {
  'GET /api/home_page_container': () => ok([{ destinationsReference: promotionsOf() }] satisfies HomePage[]),
  'GET /api/terms_conditions': ({ query }) => {
    const terms = termsOf(query.get('url') ?? '');
    return terms ? ok(terms) : { status: 404, body: { statusCode: 404 } };
  },
  'GET /api/landing_pages': ({ query }) => ok(landingsOf(query.get('url') ?? '')),
  'GET /pictures/articles/:file': picture('articles'),
  'GET /pictures/cards/:file': picture('cards'),
  'GET /pictures/destinations/:file': picture('destinations'),
  'GET /media/airlines/:file': picture('airlines'),
  'GET /media/paymentmethods/:file': picture('cards'),
  'POST /v1/catalog/mobileReviews': () => ({ status: 201 }),
};
