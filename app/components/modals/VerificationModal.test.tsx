import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInTest } from '../renderInTest';
import { VerificationModal } from './VerificationModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each second starts the next one, once the last is drawn.
function wait(seconds: number) {
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
}

test('the e-mail can be sent again after 30 seconds, each time', () => {
  const resend = jest.fn();
  const modal = (isVisible: boolean) => (
    <VerificationModal
      isVisible={isVisible}
      email="fernandez@correo.example"
      onClose={jest.fn()}
      onResend={resend}
    />
  );
  const { rerender } = renderInTest(modal(true));
  expect(screen.getByText('ferXXXXXX@correo.example')).toBeTruthy();

  fireEvent.press(screen.getByText('00:30 Reenviar email'));
  wait(21);
  fireEvent.press(screen.getByText('00:09 Reenviar email'));
  wait(9);
  expect(resend).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Reenviar email'));
  expect(resend).toHaveBeenCalledTimes(1);
  expect(screen.getByText('00:30 Reenviar email')).toBeTruthy();

  wait(5);
  rerender(modal(false));
  rerender(modal(true));
  expect(screen.getByText('00:30 Reenviar email')).toBeTruthy();
});
