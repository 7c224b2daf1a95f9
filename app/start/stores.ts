import { getPlatform } from '@/config/buildConfig';
import { webLinks } from '@/config/webLinks';
import { openAddress } from '@/platform/browser';

/** Where this phone gets the next version of the app. */
export const storeUpdateUrl = () =>
  getPlatform() === 'ios' ? webLinks.APP_STORE_UPDATE_URL : webLinks.PLAY_STORE_UPDATE_URL;

export const openStore = (os?: string) =>
  openAddress(os === 'ios' ? webLinks.APP_STORE_URL : webLinks.PLAY_STORE_URL).catch(() => {});
