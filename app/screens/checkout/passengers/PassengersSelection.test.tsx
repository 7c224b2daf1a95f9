import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { theme } from '@/components/theme';
import { fetchCountriesError, fetchCountriesSuccess } from '@/store/shopping/catalogs/countries';
import { getContactInformation, updatePassengerFormValues } from '@/store/shopping/passengersData';
import { fetchSpecialPreferencesError } from '@/store/shopping/rules/specialPreferencesRules';
import { lastRequest, requests } from '@/store/startInTest';
import type { AppStore } from '@/store/types';
import { holdAnswers, setFaults } from '../../../../sandbox/faults';
import { PassengersNavigator } from '../PassengersNavigator';
import { emptyPassenger } from '../passengerForm/passengerValues';
import { storeInCheckout } from '../testCheckout';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

afterEach(() => setFaults([]));

const beside = ['FlightSummary', 'Payments', 'SessionExpiredError', 'ServerErrorScreen', 'HomeTab'];

function savePassenger(store: AppStore, typeIndex: number, documentNumber: string) {
  const blank = emptyPassenger([], []);
  const document = { ...blank.document, documentType: ['DNI'], documentNumber };
  const values = { ...blank, firstName: 'Ana', lastName: 'Paz', birthDate: '05/03/1990', document };
  store.dispatch(updatePassengerFormValues({ type: 'ADT', typeIndex, values }));
}

async function open(store: AppStore) {
  const stack = await openScreens(
    { Passengers: PassengersNavigator },
    { beside, first: 'FlightSummary', store },
  );
  await act(async () => stack.navigation.navigate('Passengers'));
  await settle();
  requests.length = 0;
  return { ...stack, inFront: () => stack.navigation.getCurrentRoute()?.name };
}

async function openFilled() {
  const store = await storeInCheckout('MDZ');
  savePassenger(store, 1, '30111222');
  savePassenger(store, 2, '30111333');
  const stack = await open(store);
  await fillContact();
  await press(screen.getByTestId('terms-and-conditions-checkbox'));
  return stack;
}

const type = (field: string, text: string) =>
  act(async () => {
    fireEvent.changeText(screen.getByTestId(field), text);
  });

async function fillContact(email = 'ana@correo.test', number = '5550100') {
  await type('reservation-email-input', email);
  await type('reservation-confirmation-email-input', email);
  await type('reservation-area-code-input', '261');
  await type('reservation-phone-number-input', number);
}

const anywhere = { includeHiddenElements: true };
const goOn = () => press(screen.getByTestId('continue-button'));
const sent = () => requests.filter((request) => request === 'post /v1/checkout/passengers').length;

test('the passengers go out once everything that stands in the way is settled', async () => {
  const store = await storeInCheckout('MDZ');
  const { inFront } = await open(store);
  await goOn();
  expect(screen.getAllByText('Verificá que sea un email válido.')).toHaveLength(2);
  await fillContact();
  await goOn();
  expect(screen.getByText(/^No olvides aceptar las condiciones/)).toBeTruthy();
  await press(screen.getByTestId('terms-and-conditions-checkbox'));
  await goOn();
  expect(screen.getByText('Hay pasajeros sin datos')).toBeTruthy();
  expect(screen.getAllByText('Información faltante')).toHaveLength(2);
  await press(screen.getByText('Entendido'));
  await act(async () => {
    savePassenger(store, 1, '30111222');
    savePassenger(store, 2, '30111222');
  });
  await goOn();
  expect(screen.getByText('Hay pasajeros con documento repetido')).toBeTruthy();
  await press(screen.getByText('Modificar'));
  expect(sent()).toBe(0);

  await act(async () => savePassenger(store, 2, '30111333'));
  await press(screen.getByLabelText(/^Acepto recibir comunicaciones/));
  await goOn();
  await waitFor(() => expect(inFront()).toBe('Payments'));
  expect(sent()).toBe(1);
  expect(JSON.parse(lastRequest.data)).toMatchObject({
    contactInformation: { phones: [{ type: 'MOBILE', countryCode: '54', areaCode: '261' }] },
    marketingEngagement: false,
    passengersData: [{ document: { documentType: 'NI' } }, {}],
  });
  // The form keeps its own names.
  expect(getContactInformation(store.getState()).countryCode).toEqual(['032']);
});

test('what the airline refuses is said where it was typed, and can be put right', async () => {
  const { store, inFront } = await openFilled();
  await act(async () => savePassenger(store, 2, '99999999'));
  await fillContact('ana@rebota.test', '99999999');
  await goOn();
  expect(await screen.findByText('Verificá que sea un email válido.')).toBeTruthy();
  expect(screen.getByText('Verificá que el teléfono contenga sólo números.')).toBeTruthy();
  const [first, second] = screen.getAllByText('Ana Paz');
  expect(first).toHaveStyle({ color: theme.colors.blue });
  expect(second).toHaveStyle({ color: theme.colors.monza });
  expect(screen.getByText(/campos inválidos/)).toBeTruthy();

  await act(async () => savePassenger(store, 2, '30111333'));
  await fillContact();
  expect(screen.queryByText('Verificá que sea un email válido.')).toBeNull();
  await goOn();
  await waitFor(() => expect(inFront()).toBe('Payments'));
});

test.each([
  [{ 'contactInformation.emails': ['gds.not-valid'] }, /no fue aceptado/],
  [{ 'contactInformation.phones[0].number': ['gds.not-valid'] }, /no fue aceptado/],
  [{ 'contactInformation.phones[0].countryCode': ['gds.not-valid'] }, /campos inválidos/],
  [{ GENERAL_REQUEST: ['gds.not-valid', 'gds.incomplete'] }, /campos inválidos/],
  [undefined, /campos inválidos/],
])('what the airline refuses in words that nobody knows is said all the same: %j', async (details, text) => {
  await openFilled();
  await fillContact();
  const body = { statusCode: 400, errorMessage: 'VALIDATION_ERROR', validationDetails: details };
  setFaults([{ path: '/v1/checkout/passengers', status: 400, body }]);
  await goOn();
  expect(await screen.findByText(text)).toBeTruthy();
});

test('a folded panel opens for what is missing in it, and for what the airline refuses', async () => {
  await openFilled();
  const fold = () => press(screen.getByTestId('collapsible-header-Datos de reserva'));
  const isFolded = () => screen.getByTestId(/^scroll-view.*Datos de reserva$/, anywhere).props['aria-hidden'];
  for (const email of ['ana@', 'ana@rebota.test']) {
    await fillContact(email);
    await fold();
    expect(isFolded()).toBe(true);
    await goOn();
    await settle();
    expect(isFolded()).toBe(false);
  }
});

test('a service that is down keeps nobody out, and what the forms need can be asked for again', async () => {
  const store = await storeInCheckout('MDZ');
  await act(async () => {
    store.dispatch(fetchCountriesError({} as never));
    store.dispatch(fetchSpecialPreferencesError({} as never));
  });
  setFaults([
    { path: '/v1/catalog/countries', status: 503, times: 2 },
    { path: '/v1/rules/checkout/specialServiceRequest', status: 503 },
  ]);
  const { inFront } = await open(store);
  for (const _ of [1, 2]) {
    expect(inFront()).toBe('PassengersSelection');
    await press(screen.getByText('Reintentar'));
    await settle();
  }
  expect(screen.queryByText('Reintentar')).toBeNull();
});

test('what was refused in a checkout that was left is not said in the next one', async () => {
  const { navigation } = await openFilled();
  await fillContact('ana@rebota.test');
  await goOn();
  expect(await screen.findByText('Verificá que sea un email válido.')).toBeTruthy();
  await act(async () => navigation.navigate('FlightSummary'));
  await act(async () => navigation.navigate('Passengers'));
  expect(screen.getByTestId('reservation-email-input').props.value).toBe('ana@rebota.test');
  expect(screen.queryByText('Verificá que sea un email válido.')).toBeNull();
});

test('an answer to a checkout that was left says nothing about the passengers of the next one', async () => {
  const { store, navigation } = await openFilled();
  await act(async () => savePassenger(store, 2, '99999999'));
  const answer = holdAnswers({ path: '/v1/checkout/passengers', times: 1 });
  await goOn();
  await act(async () => navigation.navigate('FlightSummary'));
  await act(async () => navigation.navigate('Passengers'));
  answer();
  await settle();
  for (const name of screen.getAllByText('Ana Paz')) expect(name).toHaveStyle({ color: theme.colors.blue });
});

test.each([
  [
    { status: 400, body: { statusCode: 400, errorMessage: 'gds.checkout.session.expired' } },
    'SessionExpiredError',
  ],
  [{ status: 400, body: { statusCode: 400, errorMessage: 'gds.other' } }, 'ServerError'],
  [{ status: 404 }, 'PassengersSelection'],
  [{ status: 0 }, 'ServerError'],
  [{ status: 504 }, 'ServerError'],
  [{ status: 403 }, 'ServerError'],
])('after %j the traveller sees %s', async (fault, route) => {
  const { inFront } = await openFilled();
  setFaults([{ path: '/v1/checkout/passengers', times: 1, ...fault }]);
  await goOn();
  await settle();
  expect(inFront()).toBe(route);
});

test('who comes back before the extras are priced waits for it: the payment needs the price', async () => {
  const { inFront, navigation } = await openFilled();
  await press(screen.getByTestId('ancillaries-banner-button'));
  await waitFor(() => expect(inFront()).toBe('Ancillaries'));
  await press(await screen.findByTestId('collapsible-header-Equipaje adicional'));
  await press(screen.getAllByTestId('add-button')[0] as never);
  const answer = holdAnswers({ path: '/v1/checkout/ancillaries' });
  await press(screen.getByTestId('select-ancillaries-button'));
  await act(async () => navigation.goBack());
  expect(inFront()).toBe('PassengersSelection');
  expect(screen.getByRole('progressbar')).toBeTruthy();
  answer();
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
});

test('an answer that comes late pulls nobody out of another screen', async () => {
  const { navigation, inFront } = await openFilled();
  const answer = holdAnswers({ path: '/v1/checkout/passengers', times: 1 });
  await goOn();
  await act(async () => navigation.navigate('HomeTab'));
  answer();
  await settle();
  expect(inFront()).toBe('HomeTab');
});

test('without dialling codes nothing is sent, and the step asks for them again', async () => {
  const store = await storeInCheckout('MDZ');
  savePassenger(store, 1, '30111222');
  savePassenger(store, 2, '30111333');
  setFaults([{ path: '/v1/catalog/countries', status: 404, times: 1 }]);
  store.dispatch(fetchCountriesSuccess({ data: null } as never));
  const { navigation, inFront } = await open(store);
  await fillContact();
  await press(screen.getByTestId('terms-and-conditions-checkbox'));
  await goOn();
  expect(sent()).toBe(0);
  expect(screen.getByTestId('reservation-country-code-label')).toHaveStyle({ color: theme.colors.monza });

  await act(async () => navigation.navigate('HomeTab'));
  await act(async () => navigation.navigate('Passengers'));
  await settle();
  await goOn();
  await waitFor(() => expect(inFront()).toBe('Payments'));
});

test("the phone's back button asks before a form closes, and simply closes a list", async () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) };
  });
  const pressBack = () =>
    act(async () => void [...listeners].reverse().find((listener) => listener({} as never)));
  const { inFront, navigation } = await open(await storeInCheckout('MDZ'));
  await press(screen.getAllByTestId('passenger-button')[0] as never);
  await press(screen.getByTestId('frequent-flyer-checkbox'));
  await press(screen.getByTestId('frequent-flyer-airline'));
  expect(inFront()).toBe('SelectableList');
  await pressBack();
  expect(inFront()).toBe('PassengersForm');
  await pressBack();
  expect(inFront()).toBe('PassengersForm');
  // The question belongs to the screen below the form.
  const covered = { includeHiddenElements: true };
  await press(within(screen.getByTestId('confirmation-modal', covered)).getByText('Continuar', covered));
  expect(inFront()).toBe('PassengersSelection');
  await act(async () => navigation.navigate('HomeTab'));
  await pressBack();
  expect(inFront()).toBe('PassengersSelection');
});
