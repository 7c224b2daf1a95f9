import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import type { ContentDescriptor } from '@/config/cmsContents';
import { fetchContent, getContentData, getContentError } from '@/store/content';
import type { AppDispatch, RootState } from '@/store/types';
import { CmsPage, type CmsPageProps } from './CmsPage';

interface Props<Answer> extends Pick<CmsPageProps<Answer[]>, 'rawDataParser'> {
  content: ContentDescriptor;
  onFetchError?: () => void;
}

/** A page of the airline's editors. */
export function CmsContentScreen<Answer>({ content, rawDataParser, onFetchError }: Props<Answer>) {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const [page, setPage] = useState<Answer[] | null>();
  const onError = useRef(onFetchError);
  onError.current = onFetchError;

  useEffect(() => {
    let isOpen = true;
    dispatch(fetchContent(content)).then(() => {
      if (!isOpen) return;
      // Other tabs may ask for a page of theirs later: this one keeps what its own request brought.
      const state = store.getState();
      setPage(getContentData(state) as Answer[] | null);
      if (getContentError(state)) onError.current?.();
    });
    return () => {
      isOpen = false;
    };
  }, [content, dispatch, store]);

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={page === undefined}>
      <ScrollView>{page && <CmsPage rawData={page} rawDataParser={rawDataParser} />}</ScrollView>
    </ScreenWithLoader>
  );
}
