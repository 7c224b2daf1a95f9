/*
 * Gathers the routes of all areas in one table, compiles their keys into patterns and hands a
 * request to the first that fits. The sorting happens once, when the module loads, and `answer`
 * keeps to that order, so it decides which route wins. If two areas have the same key, the one
 * spread later replaces the other.
 */
import type { Route, Routes, SandboxAnswer, SandboxRequest } from './http';
import { access } from './routes/access';
import { ancillaries } from './routes/ancillaries';
import { bookings } from './routes/bookings';
import { catalogs } from './routes/catalogs';
import { checkin } from './routes/checkin';
import { checkout } from './routes/checkout';
import { content } from './routes/content';
import { device } from './routes/device';
import { flights } from './routes/flights';
import { laterPurchase } from './routes/laterPurchase';
import { loyalty } from './routes/loyalty';
import { outside } from './routes/outside';
import { payment } from './routes/payment';
import { provider } from './routes/provider';
import { purchase } from './routes/purchase';
import { rules } from './routes/rules';
import { seats } from './routes/seats';
import { status } from './routes/status';
import { summary } from './routes/summary';
import { travelAssistance } from './routes/travelAssistance';

/** Every request that the airline answers. An area's routes stand in a file of their own. */
const routes: Routes = {
  ...access,
  ...ancillaries,
  ...bookings,
  ...catalogs,
  ...checkin,
  ...checkout,
  ...content,
  ...device,
  ...flights,
  ...laterPurchase,
  ...loyalty,
  ...outside,
  ...payment,
  ...provider,
  ...purchase,
  ...rules,
  ...seats,
  ...status,
  ...summary,
  ...travelAssistance,
};

interface Place {
  method: string;
  pattern: RegExp;
  route: Route;
}

// A fixed path goes before one with named pieces, whatever the order of the files.
const places: Place[] = Object.entries(routes)
  .sort(([a], [b]) => Number(a.includes(':')) - Number(b.includes(':')) || b.length - a.length)
  .map(([key, route]) => {
    const [method = '', path = ''] = key.split(' ');
    // Dots become literal and ":code" a named group: "/countries/:code/provinces" gives
    // "/countries/(?<code>[^/]+?)/provinces". A star is escaped first and then turned into ".*",
    // which also crosses slashes; only the first star of a path is turned.
    const pattern = path.replace(/[.*]/g, '\\$&').replace(/:([a-zA-Z]+)/g, '(?<$1>[^/]+?)');
    return { method, pattern: new RegExp(`^${pattern.replace('\\*', '.*')}$`), route };
  });

export function answer(request: Omit<SandboxRequest, 'params'>): SandboxAnswer {
  for (const { method, pattern, route } of places) {
    const match = method === request.method && pattern.exec(request.path);
    if (match) {
      // Decoded only after the match, so that an encoded slash stays inside its piece instead of
      // splitting the path.
      const params = Object.fromEntries(
        Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]),
      );
      return route({ ...request, params });
    }
  }
  return { status: 404, body: { statusCode: 404, errorMessage: 'NOT_FOUND' } };
}
