import { webLinks } from '@/config/webLinks';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { openAddress } from '@/platform/browser';

/** Tells a page of the airline that it is shown to someone who came from the app. */
export function getRedirectURLMobile(url?: string | null): string {
  if (!url) return '';
  return `${url}${url.includes('?') ? '&' : '?'}mobile=true`;
}

/** Opens a page in the browser. Fails when the phone has no app for it. */
export function openUrl(url: string, params?: QueryParams): Promise<unknown> {
  const address = withQuery(url, params);
  return openAddress(url === webLinks.LOYVEX_LOGIN ? getRedirectURLMobile(address) : address);
}
