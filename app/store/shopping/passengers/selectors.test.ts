import type { RootState } from '@/store/types';
import {
  getPassengersByIndex,
  getPassengersDataList,
  getPassengersStatus,
  getPassengersValidationDetails,
} from './selectors';

const stateWith = (data: unknown, error: unknown = null) => ({ passengers: { data, error } }) as RootState;

const invalid = { 'passengersData[0].document.documentNumber': ['wrong'] };

test.each([
  ['before the request', stateWith(null), null, {}],
  ['after a failure without an answer', stateWith(null, null), null, {}],
  ['after an answer without a body', stateWith(null, { status: 400 }), null, {}],
  ['when they are taken', stateWith({ status: 200, data: {} }), { status: 200 }, {}],
  [
    'when they are refused',
    stateWith(null, {
      status: 422,
      data: { statusCode: 400, errorMessage: 'VALIDATION_ERROR', validationDetails: invalid },
    }),
    { status: 400, errorMessage: 'VALIDATION_ERROR' },
    invalid,
  ],
])('what became of the passengers: %s', (_, state, status, details) => {
  expect(getPassengersStatus(state)).toEqual(status);
  expect(getPassengersValidationDetails(state)).toEqual(details);
});

test('a passenger is found by the number that the airline gave', () => {
  const document = { documentType: 'NI', documentNumber: '1' };
  const ana = { passengerIndex: 2, passengerType: 'ADT', firstName: 'Ana', lastName: 'de Paz', document };
  const state = stateWith({ status: 200, data: { passengersData: [ana] } });
  const shown = { passengerIndex: 2, passengerType: 'ADT', name: 'Ana de Paz', document };
  expect(getPassengersDataList(state)).toEqual([shown]);
  expect(getPassengersByIndex(state, 2)).toEqual(shown);
  expect(getPassengersByIndex(state, 1)).toBeUndefined();
  expect(getPassengersByIndex(stateWith({ status: 200, data: { passengersData: [] } }), 2)).toBeNull();
  expect(getPassengersByIndex(stateWith(null), 2)).toBeNull();
});
