import type { RootState } from '@/store/types';
import {
  clearMealPreferencesFormValues,
  clearSpecialServicesFormValues,
  createPassengersInitialStructure,
  getPassengersInitialStructure,
  getPassengersValues,
  type PassengerFormValues,
  passengersData,
  updatePassengerFormValues,
} from './passengersData';

const form = {
  firstName: 'Ana',
  specialPreferences: { mealPreference: ['VGML'], specialServiceRequests: ['WCHR'] },
} as PassengerFormValues;

const empty = passengersData(
  undefined,
  createPassengersInitialStructure({
    values: [
      { type: 'ADT', typeIndex: 1, passengerFormValues: {} },
      { type: 'ADT', typeIndex: 2, passengerFormValues: {} },
    ],
  }),
);
const saved = passengersData(empty, updatePassengerFormValues({ type: 'ADT', typeIndex: 2, values: form }));

test('a form is saved with its passenger, and with nobody when there is none', () => {
  expect(saved.passengers.map(({ passengerFormValues }) => passengerFormValues)).toEqual([{}, form]);
  const nobody = updatePassengerFormValues({ type: 'CHD', typeIndex: 1, values: form });
  expect(passengersData(empty, nobody)).toEqual(empty);
});

test('preferences are emptied by the passenger’s place', () => {
  const preferencesAfter = (action: Parameters<typeof passengersData>[1]) =>
    passengersData(saved, action).passengers[1]?.passengerFormValues.specialPreferences;
  expect(preferencesAfter(clearMealPreferencesFormValues({ index: 1 }))).toEqual({
    mealPreference: [],
    specialServiceRequests: ['WCHR'],
  });
  expect(preferencesAfter(clearSpecialServicesFormValues({ index: 1 }))).toEqual({
    mealPreference: [],
    specialServiceRequests: [],
  });
  expect(passengersData(saved, clearSpecialServicesFormValues({ index: 0 }))).toEqual(saved);
});

test('only the passenger in whom the airline found something wrong has an error', () => {
  const passengers = getPassengersInitialStructure({ adtCount: 8, chdCount: 2, infCount: 1 }).values ?? [];
  const stateWith = (errors: object) =>
    ({ passengersData: { passengers }, serverValidationErrors: { errors } }) as RootState;
  expect(getPassengersValues(stateWith({}))).toBe(passengers);
  const refused = { 'passengersData[10].firstName': ['a'], 'contactInformation.emails': ['a'] };
  const wrong = getPassengersValues(stateWith(refused)).filter(({ hasError }) => hasError);
  expect(wrong).toEqual([{ type: 'INF', typeIndex: 1, passengerFormValues: {}, hasError: true }]);
});
