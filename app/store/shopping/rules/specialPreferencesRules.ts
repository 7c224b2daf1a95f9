/*
 * Fetches what passengers may ask for on the routes of a query and splits the answer by type.
 * Special requests and meals both go through ofType, which picks the matching group from the
 * stored data.
 */
import type { SpecialPreference, SpecialPreferencesRules } from '@/api/types/rules';
import { endpoints } from '@/config/endpoints';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';

/** What a passenger may ask for on the routes: help, and meals. */
export const specialPreferencesRules = requestSlice<SpecialPreferencesRules>('FETCH_SPECIAL_PREFERENCES');
export const {
  start: fetchSpecialPreferencesStart,
  success: fetchSpecialPreferencesSuccess,
  error: fetchSpecialPreferencesError,
} = specialPreferencesRules;

/**
 * A query must bring its own "?", since it is appended unchanged.
 */
export const fetchSpecialPreferences = (query?: string | null) =>
  specialPreferencesRules.request((api) => api.get(`${endpoints.SPECIAL_PREFERENCES_RULES}${query ?? ''}`));

/**
 * These values are compared strictly with the type of each group in the answer, so they must match
 * its spelling.
 */
export const ssrRequestTypes = {
  SPECIAL_REQUEST_PREFERENCES: 'SPECIAL_REQUEST',
  MEAL_PREFERENCES: 'MEAL',
} as const;

const none: SpecialPreference[] = [];

/**
 * The first group of the wanted type counts. Missing data, a missing group or a group without a
 * list all end in the same shared empty list.
 */
const ofType = (state: RootState, wanted: string) =>
  state.specialPreferencesRules.data?.ssrTypes?.find(({ type }) => type === wanted)?.availableSSRs ?? none;

export const isFetchingSpecialPreferencesRules = (state: RootState) =>
  state.specialPreferencesRules.isFetching;
export const getSpecialPreferences = (state: RootState) => state.specialPreferencesRules.data ?? none;
export const getSpecialServiceRequests = (state: RootState) =>
  ofType(state, ssrRequestTypes.SPECIAL_REQUEST_PREFERENCES);
export const getMealPreferences = (state: RootState) => ofType(state, ssrRequestTypes.MEAL_PREFERENCES);
