import { mayWriteFiles } from './writePermission.android';

jest.mock('react-native', () => ({
  Platform: {},
  PermissionsAndroid: { PERMISSIONS: {}, RESULTS: { GRANTED: 'granted' }, request: jest.fn() },
}));
const { Platform, PermissionsAndroid } = jest.requireMock('react-native');

test.each([
  [24, 'granted', true, 1],
  [28, 'granted', true, 1],
  [28, 'never_ask_again', false, 1],
  [29, 'denied', false, 1],
  [30, 'denied', true, 0],
])('Android API %i with the answer %s', async (version, answer, allowed, asked) => {
  Platform.Version = version;
  PermissionsAndroid.request.mockReset().mockResolvedValue(answer);
  expect(await mayWriteFiles({ title: '', message: '', buttonPositive: '' })).toBe(allowed);
  expect(PermissionsAndroid.request).toHaveBeenCalledTimes(asked);
});
