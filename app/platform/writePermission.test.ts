import { mayWriteFiles } from './writePermission.android';

const { Platform, PermissionsAndroid } = jest.requireActual('react-native');
jest.spyOn(PermissionsAndroid, 'request');

test.each([
  [24, 'granted', true, 1],
  [28, 'granted', true, 1],
  [28, 'never_ask_again', false, 1],
  [29, 'denied', false, 1],
  [30, 'denied', true, 0],
])('Android API %i with the answer %s', async (version, answer, allowed, asked) => {
  Object.defineProperty(Platform, 'Version', { value: version, configurable: true });
  PermissionsAndroid.request.mockReset().mockResolvedValue(answer);
  expect(await mayWriteFiles({ title: '', message: '', buttonPositive: '' })).toBe(allowed);
  expect(PermissionsAndroid.request).toHaveBeenCalledTimes(asked);
});
