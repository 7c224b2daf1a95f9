import type { Cabin, Catalog } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const cabins = requestSlice<Catalog<Cabin>>('FETCH_CABINS');
export const { start: fetchCabinsStart, success: fetchCabinsSuccess, error: fetchCabinsError } = cabins;

export const fetchCabins = () => cabins.request((api) => api.get(endpoints.CABINS));

export const isFetchingCabins = (state: RootState) => state.cabins.isFetching;
export const getCabins = (state: RootState) => resources(state.cabins);
