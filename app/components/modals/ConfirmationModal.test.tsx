import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInTest } from '../renderInTest';
import type { ModalRouteParams } from './ConfirmationModal';
import { MutableConfirmationModal } from './MutableConfirmationModal';

let params: ModalRouteParams;
const leave = jest.fn();

/** A screen: its route parameters are what its dialogs put there. */
function Host() {
  const [kept, setKept] = useState<ModalRouteParams>({});
  params = kept;
  return (
    <MutableConfirmationModal
      modals={{
        leave: { onAccept: leave, message: '¿Querés salir?' },
        notice: { onAccept: leave, message: 'Listo', acceptText: 'Entendido', noCancelButton: true },
      }}
      navigation={{ setParams: (more) => setKept((before) => ({ ...before, ...more })) }}
      route={{ params: kept }}
    />
  );
}

const open = (name: string) => act(() => params.showModalType?.(name));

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
