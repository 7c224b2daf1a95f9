import { createSelector } from '@reduxjs/toolkit';
import type { Catalog, City } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const cities = requestSlice<Catalog<City>>('FETCH_CITIES');
export const { start: fetchCitiesStart, success: fetchCitiesSuccess, error: fetchCitiesError } = cities;

/** The cities of a country, the one city of a destination's code, or all of them. */
export const fetchCities = (countryCode?: string) =>
  cities.request((api) => api.get(withQuery(endpoints.CITIES, { countryCode })));

export const getCities = (state: RootState) => resources(state.cities);

export const getCitiesWithAreaCodes = createSelector(getCities, (cities) =>
  cities.map(({ iataCode, name, country }) => ({ code: iataCode, name, areaCode: country?.areaCode })),
);

const getCity = createSelector(
  [getCities, (_: RootState, iataCode?: string | null) => iataCode],
  (cities, iataCode) => cities.find((city) => city.iataCode === iataCode),
);

export const getCityByIataCode = (state: RootState, iataCode?: string | null) =>
  getCity(state, iataCode)?.name ?? null;
export const getCountryByIataCode = (state: RootState, iataCode?: string | null) =>
  getCity(state, iataCode)?.country?.code ?? null;
export const getCountryCodeByIataCode = getCountryByIataCode;
export const getCountryNameByIataCode = (state: RootState, iataCode?: string | null) =>
  getCity(state, iataCode)?.country?.name ?? null;
