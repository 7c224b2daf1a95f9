/*
 * Fetches the rules on further passenger data for the routes in a query and reads them from the
 * store, with an empty list standing in while there are none.
 */
import type { PassengerDataRules } from '@/api/types/rules';
import { endpoints } from '@/config/endpoints';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';

/** The further forms that the destination asks for. */
export const passengerDataRules = requestSlice<PassengerDataRules>('FETCH_PASSENGER_DATA');
export const {
  start: fetchPassengerDataStart,
  success: fetchPassengerDataSuccess,
  error: fetchPassengerDataError,
} = passengerDataRules;

/**
 * The query is appended as it comes, so it has to bring its own "?".
 */
export const fetchPassengerDataRules = (query?: string | null) =>
  passengerDataRules.request((api) => api.get(`${endpoints.PASSENGER_DATA_RULES}${query ?? ''}`));

/**
 * One shared list, so that the selector returns the same reference each time it has no data.
 */
const none: PassengerDataRules['advancedPassengerInformation'] = [];

export const isFetchingPassengerDataRules = (state: RootState) => state.passengerDataRules.isFetching;
export const getPassengerDataRulesData = (state: RootState) => state.passengerDataRules.data;
export const getAdvancedPassengerInformationRules = (state: RootState) =>
  getPassengerDataRulesData(state)?.advancedPassengerInformation || none;
