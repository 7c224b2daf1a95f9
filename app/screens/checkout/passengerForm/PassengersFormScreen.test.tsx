import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { translate } from '@/i18n/translate';
import { fetchLoyaltyMemberSuccess } from '@/store/postbooking/loyalty/member';
import { sendPassengersDataError } from '@/store/shopping/passengers/slice';
import { getPassengersValues, type PassengerFormValues } from '@/store/shopping/passengersData';
import {
  getServerValidationErrors,
  updateServerValidationErrors,
} from '@/store/shopping/serverValidationErrors';
import type { AppStore } from '@/store/types';
import { storeInCheckout } from '../testCheckout';
import { PassengersFormScreen } from './PassengersFormScreen';

async function open(store: AppStore, index = 0) {
  const entry = getPassengersValues(store.getState())[index];
  const stack = await openScreens(
    { PassengersForm: PassengersFormScreen, SelectableList: SelectableListScreen },
    { beside: ['PassengersSelection'], first: 'PassengersSelection', store },
  );
  await act(async () => stack.navigation.navigate('PassengersForm', { ...entry, index }));
  return stack;
}

const type = (field: string, text: string) =>
  act(async () => {
    fireEvent.changeText(screen.getByTestId(field), text);
  });
const save = () => press(screen.getByText('Guardar'));
const choose = async (field: string, name: string) => {
  await press(screen.getByTestId(field));
  await press(screen.getByText(name));
};
const stored = (store: AppStore, index = 0) =>
  getPassengersValues(store.getState())[index]?.passengerFormValues as PassengerFormValues;

async function fillIn(firstName = 'Ana') {
  await type('first-name', firstName);
  await type('last-name', 'Paz');
  await type('birth-date', '05031990');
}

const address = ['state', 'city', 'street', 'zipCode'] as const;

async function fillInAddress(name: string, place: string) {
  await press(screen.getByTestId(`${name}-country`));
  await press(screen.getByText('Argentina'));
  await press(screen.getByText('Aceptar'));
  for (const field of address) await type(`${name}-${field}`, place);
}

test('to Miami: a passport, two addresses, and the second passenger copies one of them', async () => {
  const store = await storeInCheckout('MIA');
  const first = await open(store);
  await fillIn();
  await type('document-number', 'AAB123456');
  await type('document-expiration-date', '01012030');
  await fillInAddress('residentialAddress', 'Mendoza');
  await save();
  expect(screen.getAllByText('No olvides indicar la provincia.')).toHaveLength(1);
  expect(stored(store)).toEqual({});
  await fillInAddress('destinationAddress', 'Miami');
  await save();
  expect(first.routes()).toEqual(['PassengersSelection']);
  expect(stored(store)).toMatchObject({
    birthDate: '05/03/1990',
    gender: 'FEMALE',
    document: { documentType: ['P'], expirationDate: '01/01/2030', nationality: ['AR'] },
    residentialAddress: { country: ['AR'], street: 'Mendoza' },
  });
  screen.unmount();

  await open(store, 1);
  expect(screen.getByText('Adulto 2')).toBeTruthy();
  const city = () => screen.getByTestId('destinationAddress-city').props.value;
  await press(screen.getByTestId('destinationAddress-same'));
  expect(city()).toBe('Miami');
  expect(screen.getByTestId('residentialAddress-city').props.value).toBe('');
  await press(screen.getByTestId('destinationAddress-same'));
  expect(city()).toBe('');
});

test('what is left in a hidden field shows again when it stands in the way', async () => {
  const store = await storeInCheckout('MIA');
  await open(store);
  await press(screen.getByTestId('redress-checkbox'));
  await type('redress-number', '1234');
  await press(screen.getByTestId('redress-checkbox'));
  expect(screen.queryByTestId('redress-number')).toBeNull();
  await save();
  expect(screen.getByTestId('redress-number').props.value).toBe('1234');
  expect(screen.getByText('Verificá que el número ingresado sea válido.')).toBeTruthy();
  screen.unmount();

  await open(await storeInCheckout('MDZ'));
  await choose('document-type', 'Pasaporte');
  await type('document-expiration-date', '0101');
  await choose('document-type', 'DNI');
  expect(screen.queryByTestId('document-expiration-date')).toBeNull();
  await save();
  expect(screen.getByText('Debes indicar una fecha válida')).toBeTruthy();
  await type('document-expiration-date', '');
  expect(screen.queryByTestId('document-expiration-date')).toBeNull();
});

test('help and a meal are asked for, and taken back', async () => {
  const store = await storeInCheckout('SCL');
  await open(store);
  await fillIn();
  await choose('document-type', 'DNI');
  await type('document-number', '30111222');
  await press(screen.getByTestId('special-assistance-checkbox'));
  await press(screen.getByTestId('meal-preference'));
  await press(screen.getByText('Vegetariana'));
  await press(screen.getByText('Aceptar'));
  await save();
  expect(stored(store).specialPreferences?.mealPreference).toEqual(['VGML']);
  screen.unmount();

  await open(store);
  expect(screen.getByTestId('special-assistance-checkbox')).toBeChecked();
  await press(screen.getByTestId('meal-preference'));
  await press(screen.getByText('No Selecciona'));
  await press(screen.getByText('Aceptar'));
  // Already before the form is saved.
  expect(stored(store).specialPreferences?.mealPreference).toEqual([]);
  await save();
  expect(stored(store).specialPreferences?.mealPreference).toEqual([]);
});

test('a member who travels needs not type their name', async () => {
  const store = await storeInCheckout('MDZ', undefined, { awardBooking: true });
  const member = { firstName: 'Bruno', lastName: 'Sosa', membershipCode: 10000002 };
  store.dispatch(fetchLoyaltyMemberSuccess({ data: member } as never));
  await open(store);
  await type('first-name', 'Otra');
  await press(screen.getByTestId('special-assistance-checkbox'));
  await press(screen.getByTestId('is-passenger-switch'));
  expect(screen.getByTestId('special-assistance-checkbox')).not.toBeChecked();
  expect(screen.getByTestId('first-name').props.value).toBe('Bruno');
  expect(screen.getByTestId('frequent-flyer-number').props.value).toBe('10000002');
  await press(screen.getByTestId('is-passenger-switch'));
  expect(screen.getByTestId('first-name').props.value).toBe('');
  expect(screen.queryByTestId('frequent-flyer-number')).toBeNull();
  screen.unmount();

  await open(store, 1);
  expect(screen.queryByTestId('is-passenger-switch')).toBeNull();
});

/** The airline has been sent the passengers, and takes this field of the first one for wrong. */
function refuse(store: AppStore, field: string, message: string) {
  const validationDetails = { [`passengersData[0].${field}`]: [message] };
  const response = { status: 400, data: { statusCode: 400, validationDetails } };
  store.dispatch(sendPassengersDataError({ response } as never));
  store.dispatch(updateServerValidationErrors(validationDetails));
}

test.each([
  [
    'frequentFlyerInformation.number',
    'frequent-flyer-number',
    'form.frequent-flyer-information-number-required',
  ],
  ['document.documentNumber', 'document-number', 'form.document-number-pattern'],
  ['redressNumber', 'redress-number', 'form.redress-number-pattern'],
] as const)('a %s that the airline refuses is in sight, with the reason', async (field, input, message) => {
  const store = await storeInCheckout('MIA');
  refuse(store, field, message);
  await open(store);
  expect(screen.getByText(translate(message))).toBeTruthy();
  await type(input, '301112223');
  expect(screen.queryByText(translate(message))).toBeNull();
});

test('so is a refused choice from a list, until another one is made', async () => {
  const store = await storeInCheckout('SCL');
  refuse(store, 'specialPreferences.mealPreference', 'errors.error-passenger-meals.description');
  await open(store);
  expect(screen.getByText(/^No es posible seleccionar servicios especiales/)).toBeTruthy();
  await press(screen.getByTestId('meal-preference'));
  await press(screen.getByText('Vegetariana'));
  await press(screen.getByText('Aceptar'));
  expect(screen.queryByText(/^No es posible seleccionar servicios especiales/)).toBeNull();
});

test('saving a passenger settles what the airline found wrong in them, and in nobody else', async () => {
  const store = await storeInCheckout('MDZ');
  const wrong = { 'passengersData[1].firstName': ['a'], 'passengersData[10].firstName': ['a'] };
  store.dispatch(updateServerValidationErrors(wrong));
  await open(store, 1);
  expect(within(screen.getByTestId('alert-wrapper')).getByText(/campos inválidos/)).toBeTruthy();
  await fillIn();
  await choose('document-type', 'DNI');
  await type('document-number', '30111222');
  await save();
  expect(Object.keys(getServerValidationErrors(store.getState()))).toEqual(['passengersData[10].firstName']);
});
