import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInTest, settle } from '@/components/renderInTest';
import { getVersion } from '@/config/buildConfig';
import { webLinks } from '@/config/webLinks';
import * as browser from '@/platform/browser';
import { decideVersion, ForceToUpdateScreen } from './ForceToUpdateScreen';

const hour = 3_600_000;
const promptDate = '@tovi/lastUpdateScreenDate';

test.each([
  ['2.9.20', { ltsRelease: '2.9.20', support: '2.0.0' }, 'run'],
  ['2.9.20', { ltsRelease: '3.0.0', support: '2.9.20' }, 'prompt'],
  ['2.9.20', { ltsRelease: '2.10', support: '2.10' }, 'block'],
  ['2.9.20', { ltsRelease: '3.0.0' }, 'prompt'],
  ['2.9.20', { support: '3.0.0' }, 'block'],
  ['2.9.20', {}, 'run'],
  ['2.9.20', undefined, 'run'],
])('%s within %o: %s', (version, limits, decision) => {
  expect(decideVersion(version, limits)).toBe(decision);
});

function open(limits: { ltsRelease: string; support: string }) {
  renderInTest(
    <ForceToUpdateScreen>
      <Text>la app</Text>
    </ForceToUpdateScreen>,
    undefined,
    { version_control_update: limits },
  );
}

const older = { ltsRelease: '99.0.0', support: getVersion() };

beforeEach(() => AsyncStorage.clear());

test('an older version is asked for an update, which can wait', async () => {
  open(older);
  const [, cancel] = await screen.findAllByTestId('force-to-update-button');
  expect(screen.queryByText('la app')).toBeNull();
  expect(Number(await AsyncStorage.getItem(promptDate))).toBeGreaterThan(Date.now() - hour);
  fireEvent.press(cancel as NonNullable<typeof cancel>);
  expect(screen.getByText('la app')).toBeTruthy();
});

test.each([
  [23 * hour, false],
  [24 * hour, true],
])('%d ms after the last question it is asked again: %s', async (age, asked) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000);
  await AsyncStorage.setItem(promptDate, String(Date.now() - age));
  open(older);
  await settle();
  expect(screen.queryAllByText('la app')).toHaveLength(asked ? 0 : 1);
  now.mockRestore();
});

test('a version that is too old only leads to its store', async () => {
  const openAddress = jest.spyOn(browser, 'openAddress').mockResolvedValue(true);
  open({ ltsRelease: '99.0.0', support: '98.0.0' });
  await settle();
  expect(screen.queryByText('la app')).toBeNull();
  fireEvent.press(screen.getByTestId('force-to-update-button'));
  expect(openAddress).toHaveBeenCalledWith(webLinks.APP_STORE_UPDATE_URL);
});
