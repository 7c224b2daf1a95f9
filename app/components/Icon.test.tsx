import { fireEvent, render } from '@testing-library/react-native';
import glyphs from '@/assets/fonts/icomoon.json';
import { IconNames } from '@/config/icons';
import { Icon, IconSVG } from './Icon';

test('every glyph name has its glyph in the icon font', () => {
  const missing = Object.values(IconNames).filter((name) => !(name in glyphs));
  expect(missing).toEqual([]);
});

test('an icon is a control only when it has something to do', () => {
  const onPress = jest.fn();
  const { getByTestId, getByRole, queryByRole, rerender } = render(<Icon name="alert" />);
  // A screen reader would spell out the glyph.
  const glyph = () => getByTestId('alert-icon', { includeHiddenElements: true });
  expect(getByTestId('alert')).toContainElement(glyph());
  expect(queryByRole('button')).toBeNull();

  rerender(<Icon name="alert" onPress={onPress} testID="warn" />);
  fireEvent.press(getByTestId('warn'));
  expect(getByRole('button')).toContainElement(glyph());
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a name that came as data and has no picture draws none', () => {
  render(<Icon name="toString" />);
  expect(render(<IconSVG name="toString" />).toJSON()).toBeNull();
  expect(render(<IconSVG name="MercadoPago" />).getByTestId('MercadoPago-svg-icon')).toBeTruthy();
});
