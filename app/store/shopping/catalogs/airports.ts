import { createSelector } from '@reduxjs/toolkit';
import type { Airport, Catalog } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const airports = requestSlice<Catalog<Airport>>('FETCH_AIRPORTS');
export const {
  start: fetchAirportsStart,
  success: fetchAirportsSuccess,
  error: fetchAirportsError,
} = airports;

/** The check-in names its country instead of a query; the catalog is the same for every country. */
export const fetchAirports = (params?: QueryParams | string) =>
  airports.request((api) =>
    api.get(withQuery(endpoints.AIRPORTS, typeof params === 'string' ? undefined : params)),
  );

export const isFetchingAirports = (state: RootState) => state.airports.isFetching;
export const getAirports = (state: RootState) => resources(state.airports);

/** The city of each airport in the country; one with two airports comes twice. */
export const getArgentinaIataCodesFromAirports = createSelector(getAirports, (airports) =>
  airports.flatMap(({ city }) =>
    city?.country?.code === 'AR' ? [{ code: city.iataCode, name: city.name }] : [],
  ),
);
