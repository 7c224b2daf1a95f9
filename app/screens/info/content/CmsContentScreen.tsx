import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import type { ContentDescriptor } from '@/config/cmsContents';
import { fetchContent } from '@/store/content';
import type { AppDispatch } from '@/store/types';
import { CmsPage, type CmsPageProps } from './CmsPage';

interface Props<Answer> extends Pick<CmsPageProps<Answer[]>, 'rawDataParser'> {
  content: ContentDescriptor;
  onFetchError?: () => void;
}

/** A page of the airline's editors. */
export function CmsContentScreen<Answer>({ content, rawDataParser, onFetchError }: Props<Answer>) {
  const dispatch = useDispatch<AppDispatch>();
  const [page, setPage] = useState<Answer[] | null>();
  const onError = useRef(onFetchError);
  onError.current = onFetchError;

  useEffect(() => {
    let isOpen = true;
    // The store has the page that was asked for last, maybe by another tab.
    dispatch(fetchContent(content)).then(({ response, failure }) => {
      if (!isOpen) return;
      setPage((response?.data as Answer[] | undefined) ?? null);
      if (failure) onError.current?.();
    });
    return () => {
      isOpen = false;
    };
  }, [content, dispatch]);

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={page === undefined}>
      <ScrollView>{page && <CmsPage rawData={page} rawDataParser={rawDataParser} />}</ScrollView>
    </ScreenWithLoader>
  );
}
