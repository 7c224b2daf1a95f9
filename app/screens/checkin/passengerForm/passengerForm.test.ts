import type { ValidationError } from 'yup';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import type { ReservationItinerary } from '@/helpers/checkin/reservation';
import { translate } from '@/i18n/translate';
import { getInitialValues, type PassengerFormValues } from './initialValues';
import { getUpdateInfoRequest } from './updateInfoRequest';
import { ValidationSchema } from './ValidationSchema';

const unknown = {
  name: '',
  lastName: '',
  document: {
    documentNumberType: '',
    documentNumber: '',
    countryOfIssue: '',
    expirationDate: '',
    nationality: '',
  },
  dateOfBirth: '',
  emergencyContact: [],
  gender: '',
  nameAssociationId: 2,
  passengerId: '102',
  passengerType: 'ADT',
  frequentFlyer: { airline: '', number: '' },
} as unknown as CheckinPassenger;

const contact = { contactName: 'Elena Paz', comment: 'amigo', countryCode: 'AR', phoneNumber: '1155550123' };
const nextYear = new Date().getFullYear() + 1;

const filled: PassengerFormValues = {
  ...getInitialValues(unknown),
  name: 'Ana María',
  lastName: 'Paz',
  birthDate: '20/01/1988',
  gender: { label: 'Femenino', value: 'F' },
  documentType: 'DNI',
  documentNumber: '30123456',
  expirationDate: `15/08/${nextYear}`,
  countryOfIssue: 'AR',
  nationality: 'UY',
  emergencyContact: contact,
};

function messages(values: object, passenger = unknown) {
  const schema = ValidationSchema(getInitialValues(passenger), passenger.passengerType === 'INF');
  try {
    schema.validateSync(values, { abortEarly: false });
    return {};
  } catch (failure) {
    const { inner } = failure as ValidationError;
    return Object.fromEntries(inner.map(({ path, message }) => [path, message]).reverse());
  }
}

test.each([
  [{}, undefined],
  [{ birthDate: undefined }, 'form.birth-date-pattern'],
  [{ birthDate: '31/02/1988' }, 'form.birth-date-pattern'],
  [{ birthDate: `01/01/${nextYear + 1}` }, 'form.birth-date-not-future'],
  [{ expirationDate: undefined }, 'form.document-expiration-date-pattern'],
  [{ lastName: '' }, 'form.booking-last-name-required'],
  [{ lastName: 'P' }, 'form.booking-last-name-length'],
  [{ documentNumber: '30-123' }, 'form.document-number-pattern'],
  [{ gender: undefined }, 'form.gender-required'],
  [{ gender: '' }, 'form.gender-required'],
  [
    { emergencyContact: { ...contact, contactName: 'é'.repeat(51) } },
    'form.emergency-contact-name-lastname.max-length',
  ],
  [{ emergencyContact: { ...contact, contactName: 'José' } }, 'form.emergency-contact-name-without-accents'],
  [{ emergencyContact: { ...contact, phoneNumber: '11 5555' } }, 'form.number-pattern'],
  [{ emergencyContact: {}, provideContactEmergency: false }, undefined],
  [{ frequentFlyer: { airline: [], number: '1' }, showFrequentFlyer: true }, 'form.airline-required'],
  [
    { frequentFlyer: { airline: ['QY'], number: '1a' }, showFrequentFlyer: true },
    'form.frequent-flyer-number.pattern',
  ],
] as const)('with %j the form says %s', (changed, key) => {
  expect(Object.values(messages({ ...filled, ...changed }))).toEqual(key ? [translate(key)] : []);
});

test('what the reservation holds stops nobody, however it is written', () => {
  const known = {
    ...unknown,
    lastName: 'O’Higgins',
    document: { ...unknown.document, documentNumber: '30.123.456' },
    emergencyContact: [
      { ...contact, contactName: 'José Paz', comment: 'HK/Vecino', phoneNumber: '+54 11 5555' },
    ],
  };
  const initial = getInitialValues(known);
  expect(initial.emergencyContact.comment).toBe('Vecino');
  const { lastName, documentNumber, isContactKnown, emergencyContact } = initial;
  expect(messages({ ...filled, lastName, documentNumber, isContactKnown, emergencyContact }, known)).toEqual(
    {},
  );
});

const reservation = {
  market: 'CABOTAGE',
  object: [
    {
      passengerDataItineraries: [
        // A partner's, with nobody on it.
        { enabledSegment: { flightNumber: '9', airline: 'XX', codeShare: true }, passengersDetails: [] },
        {
          enabledSegment: {
            flightNumber: '1',
            airline: 'QY',
            departure: '2024-03-05',
            origin: 'AEP',
            bookingClass: 'Y',
          },
          passengersDetails: [unknown],
        },
      ],
    },
  ],
} as unknown as ReservationItinerary;

const sent = (values: Partial<PassengerFormValues>, passenger = unknown) =>
  getUpdateInfoRequest({ ...filled, ...values }, passenger, reservation);

test('the data goes out as the airline writes it, with the flight that the id is of', () => {
  expect(sent({ frequentFlyer: { airline: ['QY'], number: '10000001' } })).toEqual({
    market: 'CABOTAGE',
    segment: {
      flightNumber: '1',
      airline: 'QY',
      departureDate: '2024-03-05',
      origin: 'AEP',
      bookingClass: 'Y',
    },
    passengerInfo: {
      nameAssociationId: 2,
      passengerType: 'ADT',
      name: 'Ana María',
      lastName: 'Paz',
      passengerId: '102',
      dateOfBirth: '1988-01-20',
      gender: 'F',
      document: {
        documentNumberType: 'DNI',
        documentNumber: '30123456',
        nationality: 'UY',
        countryOfIssue: 'AR',
        expirationDate: `${nextYear}-08-15`,
      },
      provideContactEmergency: true,
      frequentFlyer: { airline: 'QY', frequentFlyerNumber: '10000001' },
    },
    emergencyContact: {
      contactName: 'Elena Paz',
      countryCode: 'AR',
      phoneNumber: '1155550123',
      relatedData: 'amigo',
    },
  });
});

test.each([
  ['whoever prefers to name nobody', { provideContactEmergency: false }, unknown],
  ['an infant', {}, { ...unknown, passengerType: 'INF' }],
  [
    'whoever named nobody before',
    {},
    {
      ...unknown,
      emergencyContact: [{ contactName: null, comment: 'HK//', countryCode: null, phoneNumber: null }],
    },
  ],
])('%s sends no contact', (_, values, passenger) => {
  const request = sent(values, passenger);
  expect(request.passengerInfo.provideContactEmergency).toBe(false);
  expect(request).not.toHaveProperty('emergencyContact');
});
