import { Linking } from 'react-native';
import { webLinks } from '@/config/webLinks';
import { getRedirectURLMobile, openUrl } from './openUrl';

test('the mobile flag comes last, and only on the sign-in page', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const campaign = { utm_source: 'App', utm_medium: 'App boton' };
  openUrl(webLinks.LOYVEX_LOGIN, campaign);
  openUrl(webLinks.LOYVEX_LOGIN);
  openUrl(webLinks.LOYVEX_DASHBOARD, campaign);
  expect(open.mock.calls.flat()).toEqual([
    `${webLinks.LOYVEX_LOGIN}?utm_source=App&utm_medium=App%20boton&mobile=true`,
    `${webLinks.LOYVEX_LOGIN}?mobile=true`,
    `${webLinks.LOYVEX_DASHBOARD}?utm_source=App&utm_medium=App%20boton`,
  ]);
  expect(getRedirectURLMobile('')).toBe('');
});
