import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderInTest } from '../renderInTest';
import { MutableConfirmationModal, type MutableConfirmationModalHandle } from './MutableConfirmationModal';

const dialog = createRef<MutableConfirmationModalHandle>();
const leave = jest.fn();

const Host = () => (
  <MutableConfirmationModal
    ref={dialog}
    modals={{
      leave: { onAccept: leave, message: '¿Querés salir?' },
      notice: { onAccept: leave, message: 'Listo', acceptText: 'Entendido', noCancelButton: true },
    }}
  />
);

const open = (name: string) => act(() => dialog.current?.showModalType(name));

test('a screen opens each of its questions by name; only "Sí" does something', () => {
  renderInTest(<Host />);
  open('unknown');
  open('constructor');
  expect(screen.queryByText('Importante')).toBeNull();

  open('leave');
  expect(screen.getByText('¿Querés salir?')).toBeTruthy();
  fireEvent.press(screen.getByText('No'));
  open('leave');
  fireEvent.press(screen.getByLabelText('Cerrar'));
  expect(screen.queryByText('¿Querés salir?')).toBeNull();
  expect(leave).not.toHaveBeenCalled();

  open('leave');
  fireEvent.press(screen.getByText('Sí'));
  expect(leave).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('¿Querés salir?')).toBeNull();

  open('notice');
  expect(screen.queryByText('No')).toBeNull();
  expect(screen.getByText('Entendido')).toBeTruthy();
});
