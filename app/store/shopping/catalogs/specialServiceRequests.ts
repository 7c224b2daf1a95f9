import { createSelector } from '@reduxjs/toolkit';
import type { Catalog, SpecialServiceRequest } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { getArrayByField } from '@/helpers/lists';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const specialServiceRequests = requestSlice<Catalog<SpecialServiceRequest>>(
  'FETCH_SPECIAL_SERVICE_REQUESTS',
);
export const {
  start: fetchSpecialServiceRequestsStart,
  success: fetchSpecialServiceRequestsSuccess,
  error: fetchSpecialServiceRequestsError,
} = specialServiceRequests;

export const fetchSpecialServiceRequests = (params?: QueryParams) =>
  specialServiceRequests.request((api) => api.get(withQuery(endpoints.SPECIAL_SERVICE_REQUESTS, params)));

export const isFetchingSpecialServiceRequests = (state: RootState) => state.specialServiceRequests.isFetching;
export const getSpecialServiceRequests = (state: RootState) => resources(state.specialServiceRequests);
export const getSpecialServiceRequestsByCode = createSelector(getSpecialServiceRequests, (requests) =>
  getArrayByField(requests, 'code'),
);
