import { HOST, ROUTE } from '@/config/appLinks';
import type { TabRoutes } from './routes';

/** The tab that an app link opens, if it opens one. The first word is the site's host. */
export function tabOfLink(path: string): keyof TabRoutes | undefined {
  const [, first, second] = path.split('/');
  const word = first === HOST.APPLINK ? second : first;
  if (word === ROUTE.EXCHANGES) return 'MyBookings';
  return first === HOST.APPLINK && word === ROUTE.CHECK_IN ? 'CheckInTab' : undefined;
}
