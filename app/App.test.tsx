import { fireEvent, render, screen } from '@testing-library/react-native';
import { App } from './App';
import { translate } from './i18n/translate';
import * as restart from './platform/restart';

jest.mock('./start/initApp', () => ({ initApp: () => new Promise(() => {}) }));
jest.mock('./platform/windowMetrics', () => ({
  windowMetrics: {
    frame: { x: 0, y: 0, width: 360, height: 780 },
    insets: { top: 24, bottom: 16, left: 0, right: 0 },
  },
}));
jest.mock('./navigation/StackNavigator', () => ({
  StackNavigator: () => {
    throw new Error('A screen that can’t be drawn');
  },
}));

test('a screen that can’t be drawn leaves a message, and a way to start over', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const restartApp = jest.spyOn(restart, 'restartApp').mockResolvedValue();
  render(<App />);
  fireEvent.press(await screen.findByText(translate('errors.server.primary-button')));
  expect(restartApp).toHaveBeenCalledTimes(1);
});
