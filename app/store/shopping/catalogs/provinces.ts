import { createSelector } from '@reduxjs/toolkit';
import type { Catalog, Province } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const provinces = requestSlice<Catalog<Province>>('FETCH_PROVINCES');
export const {
  start: fetchProvincesStart,
  success: fetchProvincesSuccess,
  error: fetchProvincesError,
} = provinces;

export const fetchProvincesByCountry = (countryCode: string) =>
  provinces.request((api) => api.get(`${endpoints.COUNTRIES}/${encodePathPart(countryCode)}/provinces`));

export const isFetchingProvinces = (state: RootState) => state.provinces.isFetching;
export const getProvinces = (state: RootState) => resources(state.provinces);

/** A province is chosen and sent by its name. */
export const mapProvinces = createSelector(getProvinces, (provinces) =>
  provinces.map(({ name }) => ({ code: name, name })),
);
