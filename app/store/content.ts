import type { TermsConditions } from '@/api/types/content';
import type { ContentDescriptor } from '@/config/cmsContents';
import { type Reason, reasonOf } from './answer';
import { requestSlice } from './requestSlice';
import type { AppThunk, RootState } from './types';

/** The last page of the airline's editors that was asked for, whichever it is. */
export const content = requestSlice<TermsConditions[], TermsConditions[], Reason>('FETCH_CONTENT', {
  error: reasonOf,
});
export const { start: fetchContentStart, success: fetchContentSuccess, error: fetchContentError } = content;

export const fetchContent =
  ({ url }: ContentDescriptor): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(content.request((api) => api.get(url)));
  };

export const isFetchingContent = (state: RootState) => state.content.isFetching;
export const getContentData = (state: RootState) => state.content.data;
export const getContentError = (state: RootState) => state.content.error;
