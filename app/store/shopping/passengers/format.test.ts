import type { PassengerFormValues, PassengersData } from '../passengersData';
import { contactInformationFormatter, emergencyContactFormatter, passengersDataFormatter } from './format';

const address = { country: ['US'], street: 'Ocean Dr', city: 'Miami', state: 'FL', zipCode: '33139' };

const values: PassengerFormValues = {
  firstName: 'Ana',
  lastName: 'Paz',
  gender: 'F',
  birthDate: '05/03/1990',
  document: {
    documentType: ['NI'],
    documentNumber: '30111222',
    issuingCountry: ['AR'],
    nationality: ['AR'],
    expirationDate: '',
  },
  frequentFlyerInformation: { airline: ['QY'], number: '' },
  specialPreferences: { mealPreference: [], specialServiceRequests: ['WCHR'] },
  residentialAddress: address,
  destinationAddress: address,
};

const format = (passengers: PassengersData['passengers'], withAddresses?: boolean) =>
  passengersDataFormatter(passengers, '2024-03-12T10:00:00', withAddresses).passengersData;

test('a passenger is sent with plain codes and dates', () => {
  const [passenger] = format([{ type: 'ADT', typeIndex: 1, passengerFormValues: values }], true);
  expect(passenger).toEqual({
    passengerIndex: 1,
    passengerType: 'ADT',
    firstName: 'Ana',
    lastName: 'Paz',
    gender: 'F',
    birthDate: '1990-03-05',
    document: {
      documentType: 'NI',
      documentNumber: '30111222',
      issuingCountry: 'AR',
      nationality: 'AR',
      expirationDate: '',
    },
    frequentFlyerInformation: null,
    specialPreferences: { specialServiceRequests: [{ code: 'WCHR', createdByUser: false }] },
    residentialAddress: { ...address, country: 'US' },
    destinationAddress: { ...address, country: 'US' },
    arrivalDate: '2024-03-12T10:00:00',
  });
});

test('infants, and trips that ask for none, have no addresses; a form left out has nothing', () => {
  const infant = { type: 'INF', typeIndex: 1, passengerFormValues: values } as const;
  const nowhere = { residentialAddress: null, destinationAddress: null };
  expect(format([infant], true)).toEqual([expect.objectContaining(nowhere)]);
  expect(format([{ ...infant, type: 'ADT' }])).toEqual([expect.objectContaining(nowhere)]);
  expect(format([infant, { type: 'ADT', typeIndex: 1, passengerFormValues: {} }])[1]).toEqual({
    passengerIndex: 2,
    passengerType: 'ADT',
    arrivalDate: '2024-03-12T10:00:00',
  });
});

test('contact forms that were never saved are sent empty', () => {
  expect(contactInformationFormatter({})).toEqual({ contactInformation: {} });
  expect(emergencyContactFormatter({})).toEqual({ emergencyContact: {} });
});
