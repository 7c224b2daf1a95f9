import { getIn, setIn } from 'formik';
import type { PassengerType } from '@/api/types/catalogs';
import { failuresOf } from '@/components/forms/failuresOf';
import { documentTypes } from '../../../../sandbox/world/catalogs';
import { emptyPassenger, type PassengerValues } from './passengerValues';
import { ValidationSchema } from './ValidationSchema';

// 21:30 in Buenos Aires: in Greenwich the next day has begun.
beforeEach(() => jest.useFakeTimers({ now: Date.parse('2024-03-05T21:30:00-03:00') }));
afterEach(() => jest.useRealTimers());

const adult: PassengerType = {
  code: 'ADT',
  active: true,
  frequentFlyerAllowed: true,
  ssrAllowed: true,
  earliestBirthdate: '1904-03-05T00:00:00',
  latestBirthdate: '2012-03-05T00:00:00',
};
const context = {
  passengerTypeObject: adult,
  documentTypesCatalog: documentTypes,
  doca: false,
  isFrequentFlyerChecked: false,
};

const ana: PassengerValues = {
  ...emptyPassenger([], []),
  firstName: 'Ana',
  lastName: 'Paz',
  birthDate: '05/03/1990',
  document: {
    documentType: ['DNI'],
    documentNumber: '30111222',
    issuingCountry: ['AR'],
    nationality: ['AR'],
    expirationDate: '',
  },
};

const messageFor = (field: string, value: unknown, changed: Partial<typeof context> = {}) =>
  getIn(failuresOf(ValidationSchema({ ...context, ...changed }), setIn(ana, field, value)), field);

test.each([
  ['firstName', 'José-María Ñandú', undefined],
  ['firstName', 'D’Ana', 'Verificá que el nombre contenga sólo letras.'],
  ['firstName', 'A'.repeat(31), 'El nombre debe tener hasta 30 caracteres.'],
  ['firstName', '', 'No olvides indicar el nombre del pasajero.'],
  ['lastName', '', 'El apellido debe tener entre 2 y 29 caracteres.'],
  ['birthDate', '', 'No olvides indicar la fecha de nacimiento.'],
  ['birthDate', '05/03', 'Debes indicar una fecha válida.'],
  ['birthDate', '31/04/2000', 'Debes indicar una fecha válida.'],
  ['birthDate', '07/03/2024', 'La fecha de nacimiento no debe ser fecha futura.'],
  ['birthDate', '04/03/2012', undefined],
  // The last day itself doesn't belong to the age.
  ['birthDate', '05/03/2012', 'La fecha de nacimiento no corresponde con el tipo de pasajero.'],
  ['document.documentType', [], 'Debes indicar el tipo de documento.'],
  ['document.documentNumber', '', 'No olvides indicar el número de documento.'],
  ['document.documentNumber', '301112', 'Debes ingresar un número de documento válido'],
  ['document.expirationDate', '', undefined],
  ['document.expirationDate', '31/02/2020', 'Debes indicar una fecha válida'],
  ['redressNumber', '1234567', 'Verificá que el número ingresado sea válido.'],
  ['redressNumber', '12345678', undefined],
  ['residentialAddress.city', '', undefined],
])('%s "%s": %s', (field, value, message) => {
  expect(messageFor(field, value)).toBe(message);
});

test('some rules wait for a box, a route, an age or a kind of document', () => {
  const passport = [{ ...documentTypes[0], expires: true }] as typeof documentTypes;
  const expires = { documentTypesCatalog: passport };
  expect(messageFor('document.expirationDate', '', expires)).toBe('Debes indicar una fecha válida');
  expect(messageFor('document.expirationDate', '05/03/2024', expires)).toBeTruthy();
  expect(messageFor('document.expirationDate', '31/12/2039', expires)).toBeUndefined();

  const member = { isFrequentFlyerChecked: true };
  expect(messageFor('frequentFlyerInformation.number', '', member)).toBeTruthy();

  expect(messageFor('residentialAddress.zipCode', ' 5500', { doca: true })).toBeTruthy();
  const infant = { doca: true, passengerTypeObject: { ...adult, code: 'INF' as const } };
  expect(messageFor('residentialAddress.zipCode', '', infant)).toBeUndefined();
});

test('a broken entry of the catalog loses only its own rule', () => {
  const [dni] = documentTypes;
  const broken = [{ ...dni, validationExpression: '([', minDigits: undefined }] as never;
  const change = { documentTypesCatalog: broken };
  expect(messageFor('document.documentNumber', '3', change)).toBeUndefined();
  expect(messageFor('document.documentNumber', '3'.repeat(9), change)).toBeTruthy();
});
