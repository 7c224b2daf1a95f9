import { screen } from '@testing-library/react-native';
import { openScreens } from '../openScreens';
import { press } from '../renderInTest';
import { ServerErrorScreen } from './ServerErrorScreen';

test('a purchase that may be paid leads home, never back to the payment', async () => {
  const { routes } = await openScreens(
    { ServerError: ServerErrorScreen },
    { beside: ['HomeTab', 'SearchFlights'], params: { isPurchaseUnknown: true } },
  );
  screen.getByText(/Revisá tu e-mail antes de intentar nuevamente/);
  expect(screen.UNSAFE_getByProps({ gestureEnabled: false })).toBeTruthy();
  await press(screen.getByText('Ir al inicio'));
  expect(routes()).toEqual(['HomeTab', 'SearchFlights']);
});
