import { createSelector } from '@reduxjs/toolkit';
import type { Airline, Catalog } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const airlines = requestSlice<Catalog<Airline>>('FETCH_AIRLINES');
export const {
  start: fetchAirlinesStart,
  success: fetchAirlinesSuccess,
  error: fetchAirlinesError,
} = airlines;

export const fetchAirlines = (params?: QueryParams) =>
  airlines.request((api) => api.get(withQuery(endpoints.AIRLINES, params)));

const toOption = ({ iataCode, name }: Airline) => ({ code: iataCode, name });

export const isFetchingAirlines = (state: RootState) => state.airlines.isFetching;
export const getAirlinesResources = (state: RootState) => resources(state.airlines);
export const getAirlines = createSelector(getAirlinesResources, (airlines) => airlines.map(toOption));
export const getTeamMemberAirlines = createSelector(getAirlinesResources, (airlines) =>
  airlines.filter(({ teamMember }) => teamMember).map(toOption),
);
