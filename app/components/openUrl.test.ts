import { Linking } from 'react-native';
import { buildConfig } from '@/config/buildConfig';
import { webLinks } from '@/config/webLinks';
import { getRedirectURLMobile, openPage, openUrl } from './openUrl';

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

test.each([
  ['https://pagos.example/1', true],
  ['http://pagos.example/1', false],
  ['tel:911', false],
  ['quellino://success', false],
  [undefined, false],
])('of the addresses in an answer, %s opens: %s', async (url, opens) => {
  jest.replaceProperty(buildConfig, 'API_BASE_URL', 'https://api.example');
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  open.mockClear();
  await openPage(url).catch(() => {});
  expect(open.mock.calls).toEqual(opens ? [[url]] : []);
});
