import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { getTokenValue } from '@/api/token';
import { press, settle } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import { deleteSecret } from '@/platform/secureStorage';
import { selectFlightType } from '@/store/shopping/searchFilters';
import { requests } from '@/store/startInTest';
import { setFaults } from '../../../sandbox/faults';
import { LoyaltyNavigator } from './LoyaltyNavigator';
import { goTo, openCorner, signIns, typeCode, typeCredentials } from './testCorner';

const open = (flags: Partial<Features> = {}) => openCorner(() => <LoyaltyNavigator />, flags);
const comarch = { login_comarch: true };
const typedIn = async (field: string) => (await screen.findByTestId(field)).props.value;

afterEach(() => {
  setFaults([]);
  return deleteSecret('@tovi/loyalty-credentials');
});

test('a member proves who they are, sees the card, and signs out for good', async () => {
  const store = await open();
  await press(await screen.findByTestId('remember-credentials'));
  await typeCredentials('20000001');
  expect(await screen.findByText('tom***@example.com')).toBeTruthy();
  await typeCode('000000');
  expect(await screen.findByText('El código no es correcto. Ingresalo nuevamente.')).toBeTruthy();
  await typeCode('246810');

  expect(await screen.findByText('Tomás Rivas')).toBeTruthy();
  expect(screen.getByTestId('user-miles')).toHaveTextContent('31.000');
  expect(signIns()).toBe(2);
  expect(getTokenValue(store.getState())).toMatch(/^member-20000001/);

  await press(screen.getByText('Cerrar sesión'));
  await press(screen.getByText('No'));
  await press(screen.getByText('Cerrar sesión'));
  await press(screen.getByText('Sí, cerrar'));
  expect(screen.getByText('home')).toBeTruthy();
  await waitFor(() => expect(getTokenValue(store.getState())).toMatch(/^client-/));

  // The remembered member has only to press: nothing signs in by itself.
  await goTo('Loyalty');
  expect(await typedIn('loyalty-user-number')).toBe('20000001');
  await settle();
  expect(signIns()).toBe(2);
});

test('only six digits are sent as a code, and one that has expired is told once', async () => {
  await open();
  await typeCredentials('20000001');
  await typeCode('11111a');
  expect(screen.getByText('Continuar')).toBeDisabled();
  expect(requests.some((request) => request.includes('validateIdentityOtp'))).toBe(false);
  fireEvent.changeText(screen.getByTestId('code-5'), ' ');
  expect(screen.getByTestId('code-5').props.value).toBe('');
  await typeCode('111111');
  expect(screen.getByText('El código venció')).toBeTruthy();
  expect(screen.queryByTestId('code-0')).toBeNull();
  await press(screen.getByText('Entendido'));
  expect(screen.queryByText('El código venció')).toBeNull();
});

test.each([
  ['20000002', {}, /no tenés un e-mail registrado/],
  ['20000003', {}, /Tu usuario se encuentra bloqueado/],
  ['20000004', {}, 'Cambiar mi clave'],
  ['20000005', comarch, /tu cuenta no tiene un e-mail registrado/],
  ['20000006', {}, /en 1 horas y 30 minutos/],
  ['20000007', comarch, 'julXXXXXX@example.com'],
  ['20000008', {}, 'Necesitamos verificar tu cuenta Loyvex'],
  ['99999999', {}, 'Alguno de los datos ingresados es incorrecto. Intentá nuevamente.'],
])('the refusal of %s has a dialog of its own', async (number, flags, text) => {
  await open(flags);
  await typeCredentials(number);
  expect(await screen.findByText(text)).toBeTruthy();
  await press(screen.getByLabelText('Cerrar'));
  expect(screen.queryByText(text)).toBeNull();
  expect(await typedIn('loyalty-user-number')).toBe(number);
});

test('a sign-in that fails without a word says so, and keeps what was typed', async () => {
  await open();
  setFaults([{ path: '/v3/gds-loyalty/login', status: 504 }]);
  await typeCredentials('10000001');
  await press(await screen.findByText('Reintentar'));
  expect(await typedIn('loyalty-user-number')).toBe('10000001');
});

test('what a member asked to remember is there at the next visit, until they take it back', async () => {
  await open();
  await press(await screen.findByTestId('remember-credentials'));
  await typeCredentials('99999999', 'equivocada');
  await goTo('HomeTab');
  await goTo('Loyalty');
  expect(await typedIn('loyalty-password')).toBe('equivocada');
  expect(screen.getByTestId('remember-credentials')).toBeChecked();
  expect(JSON.stringify(await AsyncStorage.getAllKeys())).not.toContain('credentials');

  await press(screen.getByTestId('remember-credentials'));
  await press(screen.getByTestId('loyalty-login-submit'));
  await goTo('HomeTab');
  await goTo('Loyalty');
  expect(await typedIn('loyalty-password')).toBe('');
});

test.each([
  ['', '', {}, ['No olvides indicar tu número de socio.', 'No olvides indicar tu clave.']],
  [
    '12a',
    'siete77',
    {},
    ['El número de socio debe contener sólo números.', 'La clave debe tener al menos 8 caracteres.'],
  ],
  ['ana@example', 'volando1', comarch, ['Ingresá tu número de socio o un email válido.']],
])('"%s" and "%s" are not sent', async (number, password, flags, errors) => {
  await open(flags);
  await typeCredentials(number, password);
  for (const error of errors) expect(await screen.findByText(error)).toBeTruthy();
  expect(signIns()).toBe(0);
});

test('a search in miles can always be switched off again', async () => {
  const store = await open();
  store.dispatch(selectFlightType('MULTIDESTINY'));
  await typeCredentials('10000002');
  await screen.findByText('GOLD');
  const filters = () => store.getState().searchFilters;
  expect(filters()).toMatchObject({ flexDates: null, awardBooking: null });

  await press(screen.getByText('Canjear millas'));
  expect(screen.getByText('SearchFlightsScreen')).toBeTruthy();
  expect(filters()).toMatchObject({ flightType: 'ROUND_TRIP', flexDates: false, awardBooking: true });
  expect(filters().legs).toHaveLength(1);

  await goTo('Loyalty');
  await screen.findByText('GOLD');
  expect(filters()).toMatchObject({ flexDates: true, awardBooking: false });
});

test('the airline learns once in a sign-in whose phone this is, also after a first failure', async () => {
  await AsyncStorage.setItem('@tovi/deviceId', 'phone-1');
  const profiles = () => requests.filter((request) => request.endsWith('/mobile/phone-1')).length;
  await open();
  setFaults([{ path: '/v3/loyalty/members', status: 404, times: 1 }]);
  await typeCredentials('10000004');
  expect(await screen.findByText('CLASSIC')).toBeTruthy();
  expect(screen.getByTestId('expiration')).toHaveTextContent('');
  expect(profiles()).toBe(0);
  for (const _ of [1, 2]) {
    await goTo('HomeTab');
    await goTo('Loyalty');
    expect(await screen.findByText('DIAMOND')).toBeTruthy();
    expect(profiles()).toBe(1);
  }
});

test('on the other platform the card shows what the sign-in told', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open(comarch);
  await typeCredentials('martin.quiroga@example.com');
  expect(await screen.findByText('Martín Quiroga')).toBeTruthy();
  expect(screen.getByText('Nº de socio 10000002')).toBeTruthy();
  expect(screen.getByTestId('category')).toHaveTextContent('');
  await press(screen.getByText('Mi cuenta Loyvex'));
  expect(openURL).toHaveBeenLastCalledWith(expect.stringMatching(/loyvex\/cuenta$/));
});

test('while the programme is being worked on there is nothing else', async () => {
  await open({ maintenance_loyvex_login: { enabled: true, description: 'Volvemos el lunes.' } });
  expect(screen.getByText('Volvemos el lunes.')).toBeTruthy();
  expect(screen.queryByTestId('loyalty-user-number')).toBeNull();
});

test('a forgotten password is recovered in the app where that is switched on', async () => {
  await open({ password_recovery: true });
  await press(await screen.findByText('Olvidé mi clave'));
  const field = await screen.findByTestId('loyalty-user-number');
  await press(screen.getByTestId('submit'));
  expect(await screen.findByText('No olvides indicar tu número de socio.')).toBeTruthy();
  fireEvent.changeText(field, '12a');
  expect(await screen.findByText('El número de socio debe contener sólo números.')).toBeTruthy();
  await press(screen.getByTestId('header-left'));
  expect(await screen.findByTestId('loyalty-password')).toBeTruthy();
});
