import type { Catalog, Charge } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const charges = requestSlice<Catalog<Charge>>('FETCH_CHARGES');
export const { start: fetchChargesStart, success: fetchChargesSuccess, error: fetchChargesError } = charges;

export const fetchCharges = (params?: QueryParams) =>
  charges.request((api) => api.get(withQuery(endpoints.CHARGES, params)));

export const isFetchingCharges = (state: RootState) => state.charges.isFetching;
export const getCharges = (state: RootState) => resources(state.charges);
