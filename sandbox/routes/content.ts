import { existsSync, readFileSync } from 'node:fs';
import type { HomePage } from '../../app/api/types/promotions';
import { ok, type Routes } from '../http';
import { promotionsOf } from '../world/promotions';
import { termsOf } from '../world/terms';

const folder = 'sandbox/pictures/destinations';

/** What the airline's editors publish. */
export const content: Routes = {
  'GET /api/home_page_container': () => ok([{ destinationsReference: promotionsOf() }] satisfies HomePage[]),
  'GET /api/terms_conditions': ({ query }) => {
    const terms = termsOf(query.get('url') ?? '');
    return terms ? ok(terms) : { status: 404, body: { statusCode: 404 } };
  },
  'GET /pictures/destinations/:file': ({ params }) => {
    const file = `${folder}/${params.file}`;
    return /^[a-z-]+\.png$/.test(params.file ?? '') && existsSync(file)
      ? { status: 200, raw: { type: 'image/png', content: readFileSync(file) } }
      : { status: 404, body: { statusCode: 404 } };
  },
  'POST /v1/catalog/mobileReviews': () => ({ status: 201 }),
};
