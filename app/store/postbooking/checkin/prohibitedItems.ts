import { cmsApi, cmsEndpoints } from '@/api/cmsClient';
import type { ProhibitedArticles } from '@/api/types/checkin';
import { requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';

const page = requestSlice<ProhibitedArticles[]>('FETCH_PROHIBITED_ITEMS');
export const {
  start: fetchProhibitedItemsStart,
  success: fetchProhibitedItemsSuccess,
  error: fetchProhibitedItemsError,
} = page;

// It is asked for with the start of the app: the slice counts as fetching from then on.
const initial: ReturnType<typeof page.reducer> = { data: null, error: null, isFetching: true };

/** What may not be carried, as the airline's editors write it. */
export const prohibitedItems: typeof page.reducer = (state = initial, action) => page.reducer(state, action);

export const fetchProhibitedItems = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(
    page.request(async () => {
      // The content service does not always say that it answers JSON.
      const response = await cmsApi.get<string>(cmsEndpoints.PROHIBITED_ITEMS, { responseType: 'text' });
      return { ...response, data: JSON.parse(response.data) };
    }),
  );
};

export const isFetchingProhibitedItems = (state: RootState) => state.prohibitedItems.isFetching;
export const getProhibitedArticles = (state: RootState) => state.prohibitedItems.data;
