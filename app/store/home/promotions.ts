import { createAction, createReducer } from '@reduxjs/toolkit';
import type { HomePage } from '../../api/types/promotions';
import { cmsApi, cmsEndpoints } from '../../api/cmsClient';
import { type QueryParams, withQuery } from '../../helpers/withQuery';
import type { AppThunk } from '../types';

interface PromotionsState {
  data: HomePage[] | null;
  error: true | null;
  isFetching: boolean;
}

export const fetchPromotionsSuccess = createAction('FETCH_PROMOTIONS_SUCCESS', (data: HomePage[]) => ({
  payload: { data },
}));
export const fetchPromotionsError = createAction('FETCH_PROMOTIONS_ERROR', (failure: unknown) => ({
  payload: failure,
  error: true,
}));

// The one request goes out with the start of the app: the slice counts as fetching from then on.
const initial: PromotionsState = { data: null, error: null, isFetching: true };

export const promotions = createReducer(initial, (builder) =>
  builder
    .addCase(fetchPromotionsSuccess, (_, { payload }) => ({
      data: payload.data,
      error: null,
      isFetching: false,
    }))
    .addCase(fetchPromotionsError, () => ({ data: null, error: true, isFetching: false })),
);

export const fetchPromotions =
  (params?: QueryParams): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const { data } = await cmsApi.get(withQuery(cmsEndpoints.PROMOTIONS, params));
      dispatch(fetchPromotionsSuccess(data));
    } catch (failure) {
      dispatch(fetchPromotionsError(failure));
    }
  };
