import { checkConnection } from '@/api/client';
import { cmsApi } from '@/api/cmsClient';
import type { ContentDescriptor } from '@/config/cmsContents';
import { type Reason, reasonOf } from './answer';
import { type Outcome, requestSlice } from './requestSlice';
import type { AppThunk, RootState } from './types';

/** The last page of the airline's editors that was asked for, whichever it is. Every answer is a list. */
export const content = requestSlice<unknown[], unknown[], Reason>('FETCH_CONTENT', { error: reasonOf });
export const { start: fetchContentStart, success: fetchContentSuccess, error: fetchContentError } = content;

export const fetchContent =
  ({ url }: ContentDescriptor): AppThunk<Promise<Outcome<unknown[]>>> =>
  (dispatch) =>
    dispatch(
      content.request(async () => {
        await checkConnection({ dispatch });
        const response = await cmsApi.get(url);
        if (!Array.isArray(response.data)) throw new Error('Not a page');
        return response;
      }),
    );

export const isFetchingContent = (state: RootState) => state.content.isFetching;
export const getContentData = (state: RootState) => state.content.data;
export const getContentError = (state: RootState) => state.content.error;
