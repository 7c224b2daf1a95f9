import { createSelector } from '@reduxjs/toolkit';
import type { Catalog, Country } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const countries = requestSlice<Catalog<Country>>('FETCH_COUNTRIES');
export const {
  start: fetchCountriesStart,
  success: fetchCountriesSuccess,
  error: fetchCountriesError,
} = countries;

export const fetchCountries = (params?: QueryParams) =>
  countries.request((api) => api.get(withQuery(endpoints.COUNTRIES, params)));

export const isFetchingCountries = (state: RootState) => state.countries.isFetching;
export const getCountries = (state: RootState) => resources(state.countries);

/** Argentina first, then the others by name. */
export const getCountriesFirstArg = createSelector(getCountries, (countries) => {
  const place = ({ code, name }: Country) => (code === 'AR' ? '' : name);
  return [...countries].sort((a, b) => Number(place(a) > place(b)) - Number(place(a) < place(b)));
});

const withAreaCodes = (codeOf: (country: Country) => string) => (countries: Country[]) =>
  countries.map((country) => ({
    code: codeOf(country),
    name: `${country.name} (${country.areaCode})`,
    areaCode: country.areaCode,
    countryCode: country.code,
  }));

export const getCountriesAreaCodes = createSelector(
  getCountries,
  withAreaCodes(({ code }) => code),
);
export const getCountriesAreaCodesWithIsoCode = createSelector(
  getCountries,
  withAreaCodes(({ isoCode }) => isoCode),
);
