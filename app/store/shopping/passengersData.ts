/*
 * Keeps the passenger forms of a trip in the store, together with the contact details, the
 * emergency contact and the marketing answer. Head counts are first turned into empty entries, an
 * action stores those, and later actions replace one entry's form or empty some of its
 * preferences. The entries must be there before a form is saved, because a save only replaces an
 * entry that it finds. A save finds its passenger by type and number within the type, while the
 * clearing actions and the airline's error names go by position in the whole list, so the order of
 * the list matters.
 */
import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { PassengerTypeCode } from '@/api/types/catalogs';
import type { PassengerCount } from '@/api/types/summary';
import { isEmpty } from '@/helpers/isEmpty';
import type { RootState } from '@/store/types';
import { getServerValidationErrors } from './serverValidationErrors';

interface AddressFormValues {
  country: string[];
  street: string;
  city: string;
  state: string;
  zipCode: string;
}

/** A picker keeps its choice as a list of one code; dates are written "DD/MM/YYYY". */
export interface PassengerFormValues {
  firstName: string;
  lastName: string;
  gender: string;
  birthDate: string;
  redressNumber?: string;
  document: {
    documentType: string[];
    documentNumber: string;
    issuingCountry: string[];
    nationality: string[];
    expirationDate: string;
  };
  frequentFlyerInformation?: { airline: string[]; number: string };
  specialPreferences?: { mealPreference: string[]; specialServiceRequests: string[] };
  residentialAddress?: AddressFormValues;
  destinationAddress?: AddressFormValues;
}

export interface ContactFormValues {
  /** "mobile" or "home". */
  type: string[];
  number: string;
  countryCode: string[];
  areaCode: string;
  email: string;
  confirmationEmail?: string;
}

export interface EmergencyContactFormValues {
  name: string;
  country: string[];
  areaCode: string;
  phone: string;
  relationship: string;
}

/** What a form holds before it is first saved. */
type Unsaved = Record<string, never>;

/**
 * The type and typeIndex together identify a passenger. With two adults and one child, the child
 * is CHD 1 but stands at position 2 of the list, counted from 0.
 */
export interface PassengerEntry {
  type: PassengerTypeCode;
  /** From 1, among the passengers of the same type. */
  typeIndex: number;
  passengerFormValues: PassengerFormValues | Unsaved;
}

export interface PassengersData {
  /** Adults, then children, then infants. */
  passengers: PassengerEntry[];
  contactInformationFormValues: ContactFormValues | Unsaved;
  emergencycontactFormValues: EmergencyContactFormValues | Unsaved;
  /** Whether the traveller wants to hear of offers. */
  marketingEngagement: unknown;
}

/** A form for each passenger of a trip, all of them empty. */
export function getPassengersInitialStructure(counts?: PassengerCount | null): { values?: PassengerEntry[] } {
  // Without counts there is no values key at all, and the reducer then stores an empty list.
  if (!counts) return {};
  // The position starts at 0 and typeIndex at 1, so an adtCount of 2 gives ADT 1 and ADT 2. A
  // count of 0 adds no entry.
  const entries = (type: PassengerTypeCode, count: number): PassengerEntry[] =>
    Array.from({ length: count }, (_, index) => ({ type, typeIndex: index + 1, passengerFormValues: {} }));
  return {
    values: [
      ...entries('ADT', counts.adtCount),
      ...entries('CHD', counts.chdCount),
      ...entries('INF', counts.infCount),
    ],
  };
}

/** What the airline's names for the fields of one passenger begin with. */
export const passengerKey = (index: number) => `passengersData[${index}]`;

/**
 * Narrows the union for the compiler: after this check the fields of a form can be read without
 * asking again whether it is still the empty object.
 */
export const isSaved = <Values extends object>(values: Values | Unsaved): values is Values =>
  !isEmpty(values);

export const createPassengersInitialStructure = createAction<{ values?: PassengerEntry[] }>(
  'CREATE_PASSENGERS_INITIAL_STRUCTURE',
);
/**
 * Where no entry has this type and typeIndex, no form changes. The values replace the earlier form
 * whole, so an optional part that is left out is gone afterwards.
 */
export const updatePassengerFormValues = createAction<{
  type: string;
  typeIndex: number;
  values: PassengerFormValues;
}>('UPDATE_PASSENGER_FORM_VALUES');
/**
 * The index is the position in the whole list, from 0, and not the typeIndex. This empties the
 * meal too, not just the special services.
 */
export const clearSpecialServicesFormValues = createAction<{ index: number }>(
  'CLEAR_SPECIAL_SERVICES_FORM_VALUES',
);
/**
 * Counts its index in the same way, but leaves the special service requests as they were.
 */
export const clearMealPreferencesFormValues = createAction<{ index: number }>(
  'CLEAR_MEAL_PREFERENCES_FORM_VALUES',
);
export const updateContactInformationFormValues = createAction<ContactFormValues>(
  'UPDATE_CONTACT_INFORMATION_FORM_VALUES',
);
export const updateEmergencyContactFormValues = createAction<EmergencyContactFormValues>(
  'UPDATE_EMERGENCY_CONTACT_FORM_VALUES',
);
export const updateMarketingEngagementValue = createAction<unknown>('UPDATE_MARKETING_ENGAGEMENT_VALUE');
export const resetPassengersData = createAction('RESET_PASSENGERS_DATA');

/**
 * A reset comes back to this object, so the entries have to be created again before another form
 * can be saved.
 */
const initial: PassengersData = {
  passengers: [],
  contactInformationFormValues: {},
  emergencycontactFormValues: {},
  marketingEngagement: {},
};

type Preferences = NonNullable<PassengerFormValues['specialPreferences']>;

/** The same state with some of one passenger's preferences emptied. */
function withoutPreferences(
  state: PassengersData,
  index: number,
  emptied: Partial<Preferences>,
): PassengersData {
  const passengers = state.passengers.map((passenger, position) => {
    const { passengerFormValues: values } = passenger;
    // Other passengers and forms not yet saved pass through unchanged, and an index beyond the
    // list touches nobody. Without the second test an unsaved form would gain a specialPreferences
    // field and no longer be the empty object that marks it as unsaved.
    if (position !== index || !isSaved(values)) return passenger;
    // The emptied lists are spread last so that they win over the saved ones. Clearing just the
    // meal of a passenger with a meal and a wheelchair request therefore keeps the request.
    const specialPreferences = { ...values.specialPreferences, ...emptied } as Preferences;
    return { ...passenger, passengerFormValues: { ...values, specialPreferences } };
  });
  // The list is a new array even if no entry changed, so selectors that depend on it compute
  // again.
  return { ...state, passengers };
}

/** Everything that was typed about the passengers and how to reach them. */
export const passengersData = createReducer(initial, (builder) =>
  builder
    .addCase(createPassengersInitialStructure, (state, { payload }) => ({
      ...state,
      passengers: payload.values ?? [],
    }))
    .addCase(updatePassengerFormValues, (state, { payload: { type, typeIndex, values } }) => ({
      ...state,
      passengers: state.passengers.map((passenger) =>
        passenger.type === type && passenger.typeIndex === typeIndex
          ? { ...passenger, passengerFormValues: values }
          : passenger,
      ),
    }))
    .addCase(clearSpecialServicesFormValues, (state, { payload }) =>
      withoutPreferences(state, payload.index, { mealPreference: [], specialServiceRequests: [] }),
    )
    .addCase(clearMealPreferencesFormValues, (state, { payload }) =>
      withoutPreferences(state, payload.index, { mealPreference: [] }),
    )
    .addCase(updateContactInformationFormValues, (state, { payload }) => ({
      ...state,
      contactInformationFormValues: payload,
    }))
    .addCase(updateEmergencyContactFormValues, (state, { payload }) => ({
      ...state,
      emergencycontactFormValues: payload,
    }))
    .addCase(updateMarketingEngagementValue, (state, { payload }) => ({
      ...state,
      marketingEngagement: payload,
    }))
    .addCase(resetPassengersData, () => initial),
);

/**
 * Hands out the whole slice, contact forms included, and not just the list of passengers.
 */
export const getPassengers = (state: RootState) => state.passengersData;
export const getContactInformation = (state: RootState) => state.passengersData.contactInformationFormValues;
export const getEmergencyContact = (state: RootState) => state.passengersData.emergencycontactFormValues;
/** Nothing while nobody travels. */
export const getFirstPassengerValues = (state: RootState) =>
  state.passengersData.passengers[0]?.passengerFormValues ?? null;

/** A passenger has an error from the airline's refusal until they are saved again. */
export const getPassengersValues = createSelector(
  [(state: RootState) => state.passengersData.passengers, getServerValidationErrors],
  (passengers, errors): readonly (PassengerEntry & { hasError?: boolean })[] => {
    const refused = Object.keys(errors);
    // Without errors the stored array itself is returned, so its reference stays the same and the
    // entries carry no hasError.
    if (refused.length === 0) return passengers;
    // The position in the list makes the name to look for: the second passenger is matched by
    // passengersData[1]. The closing bracket belongs to that name, so passengersData[10] does not
    // count as an error of passenger 1.
    return passengers.map((passenger, index) => ({
      ...passenger,
      hasError: refused.some((field) => field.includes(passengerKey(index))),
    }));
  },
);
