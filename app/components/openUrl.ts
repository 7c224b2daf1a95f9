import { buildConfig } from '@/config/buildConfig';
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

/**
 * Whether an address that came in an answer may be opened: only a page that is as safe as the airline's own, which
 * is `https:` everywhere but in the sandbox. An address may also call, write or open another app.
 */
export function isPage(url?: string | null): url is string {
  const [safe = 'https:'] = buildConfig.API_BASE_URL.match(/^https?:/) ?? [];
  return Boolean(url?.startsWith('https://') || url?.startsWith(`${safe}//`));
}

/** Opens a page whose address came in an answer. */
export async function openPage(url?: string | null): Promise<unknown> {
  if (!isPage(url)) throw new Error('Not a page');
  return openAddress(url);
}
