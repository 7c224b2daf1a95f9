import { createSelector } from '@reduxjs/toolkit';
import type { Catalog, PassengerType } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const passengerTypes = requestSlice<Catalog<PassengerType>>('FETCH_PASSENGER_TYPES');
export const {
  start: fetchPassengerTypesStart,
  success: fetchPassengerTypesSuccess,
  error: fetchPassengerTypesError,
} = passengerTypes;

export const fetchPassengerTypes = () => passengerTypes.request((api) => api.get(endpoints.PASSENGER_TYPES));

export const isFetchingPassengerTypes = (state: RootState) => state.passengerTypes.isFetching;
export const getPassengerTypes = (state: RootState) => resources(state.passengerTypes);
export const getActivePassengerTypes = createSelector(getPassengerTypes, (types) =>
  types.filter(({ active }) => active),
);
