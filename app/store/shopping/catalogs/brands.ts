import { createSelector } from '@reduxjs/toolkit';
import { setServerError } from '@/api/failures';
import type { Brand, BrandType, Catalog } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import { resources } from './resources';

export const brands = requestSlice<Catalog<Brand>>('FETCH_BRANDS');
export const { start: fetchBrandsStart, success: fetchBrandsSuccess, error: fetchBrandsError } = brands;

export const fetchBrands = (params?: QueryParams) =>
  brands.request((api) => api.get(withQuery(endpoints.BRANDS, params)));

/** Fares are sold by their brands: a search that has none yet waits for them, and fails without. */
export const needBrands = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getBrands(getState()).length > 0) return;
  const { response, failure } = await dispatch(fetchBrands());
  if (response) return;
  // Here the traveller waits for them, and is told.
  if (failure.response) dispatch(setServerError(true));
  throw new Error('The brands of the fares can’t be had');
};

export const isFetchingBrands = (state: RootState) => state.brands.isFetching;
export const getBrands = (state: RootState) => resources(state.brands);

export const getBrandsColorsByCode = createSelector(
  getBrands,
  (brands): Record<string, string> => Object.fromEntries(brands.map(({ code, color }) => [code, color])),
);
export const getBrandsNamesByCode = createSelector(
  getBrands,
  (brands): Record<string, string> => Object.fromEntries(brands.map(({ code, name }) => [code, name])),
);
export const getBrandsTypesByCode = createSelector(
  getBrands,
  (brands): Record<string, BrandType> =>
    Object.fromEntries(brands.map(({ code, brandType }) => [code, brandType])),
);
