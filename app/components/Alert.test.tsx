import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { addAlert } from '@/store/postbooking/alerts';
import { Alert } from './Alert';
import { renderInTest } from './renderInTest';

test('a link in a notice opens its address, and survives a phone without an app for it', () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'));
  renderInTest(<Alert richText={'<p>Mirá <a href="https://corvana.example/?a=1&amp;b=2">acá</a></p>'} />);
  fireEvent.press(screen.getByText('acá'));
  expect(open).toHaveBeenCalledWith('https://corvana.example/?a=1&b=2');
});

test('a booking alert that was closed stays closed', () => {
  const { store, rerender } = renderInTest(<Alert isModal pnr="ABCDEF" label="Cambió tu vuelo" />);
  store.dispatch(addAlert('ABCDEF'));
  fireEvent.press(screen.getByTestId('update-button'));
  expect(screen.queryByTestId('alert-wrapper')).toBeNull();
  expect(store.getState().alerts.values).toEqual([{ code: 'ABCDEF', isOpen: false }]);

  rerender(<Alert isModal visible pnr="ABCDEF" label="Cambió tu vuelo" />);
  expect(screen.queryByTestId('alert-wrapper')).toBeNull();
});

test('rich text takes the place of label and link, not of the button', () => {
  renderInTest(<Alert label="a" link="b" richText="c" button="d" />);
  expect(screen.queryByText('b')).toBeNull();
  expect(screen.getByText('c')).toBeTruthy();
  expect(screen.getByText('d')).toBeTruthy();
});
