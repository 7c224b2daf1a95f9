import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { ProhibitedArticles } from '@/api/types/checkin';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { buildConfig } from '@/config/buildConfig';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { getAnalyticsCheckinFlow } from '@/store/analytics';
import { getProhibitedArticles } from '@/store/postbooking/checkin/prohibitedItems';
import { viewed } from '../analytics';
import { useCheckInMachineContext } from '../machine/service';
import {
  Article,
  ArticleName,
  ArticlePicture,
  Content,
  Description,
  EmptyMessage,
  EmptyPicture,
  Grid,
  Heading,
  NothingToShow,
} from './ProhibitedArticles.styles';
import { TableComponent } from './TableComponent';

const ProhibitedElements = ({ elements }: { elements: ProhibitedArticles['prohibitedItemReference'] }) =>
  elements ? (
    <Grid>
      {elements.map(({ prohibited_item_image: path, prohibited_item_alt_text: name }) => (
        <Article key={`${path}-${name}`}>
          <ArticlePicture
            source={{ uri: `${buildConfig.CMS_API_BASE_URL}${path}` }}
            testID="prohibited-image"
          />
          <ArticleName testID="prohibited-title">{name}</ArticleName>
        </Article>
      ))}
    </Grid>
  ) : null;

const Page = ({ page }: { page: ProhibitedArticles }) => (
  <>
    <Heading>{page.prohibitedHeaderTitle}</Heading>
    <Description>{page.prohibitedHeaderDesc}</Description>
    <ProhibitedElements elements={page.prohibitedItemReference} />
    <Heading>{page.prohibitedBodyTitle}</Heading>
    <Description>{page.prohibitedBodyDesc}</Description>
    <TableComponent table={page.prohibitedTableArticles} />
  </>
);

/** What may not be carried: read once with the start of the app, accepted at every check-in. */
export function ProhibitedArticlesScreen() {
  const { goNext, goBack } = useCheckInMachineContext();
  const pages = useSelector(getProhibitedArticles);
  const trip = useSelector(getAnalyticsCheckinFlow);
  const page = Array.isArray(pages) ? pages[0] : undefined;

  useHeader(translate('label.prohibitedArticles'), { blue: true, onBack: goBack });
  useEffect(() => {
    trackEventAnalytics(NameEvent.CHECK_IN_FORBIDDEN_ITEMS, viewed, trip);
  }, [trip]);

  return (
    <Screen bottom color={theme.colors.white}>
      <Content testID="prohibited-articles-scroll">
        {page ? (
          <Page page={page} />
        ) : (
          <NothingToShow>
            <EmptyMessage>{translate('checkin.prohibited-articles.empty-data-message')}</EmptyMessage>
            <EmptyPicture source={images.user_review_form_error} />
          </NothingToShow>
        )}
        <Button
          primary
          text={translate('checkin.prohibited-articles.button')}
          onPress={() => goNext()}
          testID="accept-prohibited-articles-button"
        />
      </Content>
    </Screen>
  );
}
