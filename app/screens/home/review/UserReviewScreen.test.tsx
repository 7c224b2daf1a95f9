import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { press, renderInTest } from '@/components/renderInTest';
import { lastRequest, requests, startedStore } from '@/store/startInTest';
import { setFaults } from '../../../../sandbox/faults';
import { UserReviewNavigator } from './UserReviewNavigator';

async function openForm() {
  const store = await startedStore();
  renderInTest(
    <NavigationContainer>
      <UserReviewNavigator />
    </NavigationContainer>,
    store,
  );
  return store;
}

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`user-review-${field}`), text);

async function fillIn() {
  type('firstName', 'José-María Ñandú');
  type('lastName', 'Paz');
  type('email', 'jose@casa.example');
  type('comment', 'Me gustaría ver mis viajes primero.');
  await press(screen.getByTestId('user-review-acceptConditions'));
  expect(screen.getByText('Enviar')).toBeDisabled();
  await press(screen.getByTestId('user-review-privacyPolicy'));
}

const lastNameLength = 'El apellido debe tener entre 2 y 29 caracteres.';

test.each([
  ['firstName', 'Ana 2', 'Verificá que el nombre y apellido contengan sólo letras.'],
  ['lastName', 'P', lastNameLength],
  ['lastName', 'P'.repeat(30), lastNameLength],
  ['email', 'jose@casa', 'Verificá que sea un email válido.'],
])('a %s such as "%s" is not sent', async (field, text, message) => {
  await openForm();
  await fillIn();
  type(field, text);
  await press(screen.getByText('Enviar'));
  expect(screen.getByText(message)).toBeTruthy();
  expect(requests).toEqual([]);
});

test('a last name that was erased is too short, one never typed is missing', async () => {
  await openForm();
  fireEvent(screen.getByTestId('user-review-lastName'), 'blur', { target: {} });
  expect(await screen.findByText('No olvides indicar el apellido.')).toBeTruthy();
  type('lastName', 'P');
  type('lastName', '');
  expect(await screen.findByText(lastNameLength)).toBeTruthy();
});

test('a comment that could not be sent stays in the form, and is sent again', async () => {
  const store = await openForm();
  await fillIn();
  setFaults([{ path: '/v1/catalog/mobileReviews', status: 400, times: 1 }]);
  await press(screen.getByText('Enviar'));
  expect(store.getState().userReviewApp.hasRatedApp).toBe(false);
  await press(await screen.findByText('Volver a intentar'));
  await press(screen.getByText('Enviar'));
  expect(await screen.findByText('¡Muchas gracias!')).toBeTruthy();
  expect(store.getState().userReviewApp.hasRatedApp).toBe(true);
  expect(JSON.parse(lastRequest.data)).toMatchObject({
    firstName: 'José-María Ñandú',
    membershipCode: null,
    devicePlatform: 'ios',
  });
});
