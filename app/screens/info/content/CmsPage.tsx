import { HeaderImage } from '@/components/HeaderImage';
import { isEmpty } from '@/helpers/isEmpty';
import { Banner, Body, Circle, Grid, GridItem, MainTitle, PanelText, Space } from './CmsPage.styles';
import { CollapsibleHeader } from './CollapsibleHeader';
import type { ContentPage, ContentSection } from './contentPage';
import { RichText } from './RichText';

interface Props {
  item: ContentSection;
  isLast: boolean;
  /** Keeps its distance from the header: no section of the page begins with a picture. */
  isApart: boolean;
}

function CmsContent({ item: { banner, richText, collapsible, imageGrid }, isLast, isApart }: Props) {
  const panel = collapsible?.components[0]?.richText.text;
  return (
    <>
      {banner && !isEmpty(banner) && (
        <>
          <HeaderImage asset={banner.image ?? ''} />
          <Banner>
            <MainTitle>{banner.title}</MainTitle>
          </Banner>
        </>
      )}
      <Body $isApart={isApart}>
        {!!richText.text && <RichText text={richText.text} />}
        {collapsible && (
          <>
            <CollapsibleHeader title={collapsible.title}>
              {!!panel && (
                <PanelText>
                  <RichText text={panel} />
                </PanelText>
              )}
            </CollapsibleHeader>
            <Space $isLast={isLast} />
          </>
        )}
      </Body>
      {imageGrid && !isEmpty(imageGrid) && (
        <Grid>
          <MainTitle>{imageGrid.title}</MainTitle>
          {imageGrid.images.map(({ image, alt, description }) => (
            <GridItem key={`${image} ${description}`}>
              <Circle source={{ uri: image }} accessibilityLabel={alt} />
              {!!description && <RichText text={description} />}
            </GridItem>
          ))}
        </Grid>
      )}
    </>
  );
}

/** What the airline's editors put on a page, section by section. */
export function CmsPage<Answer>({ rawData, rawDataParser }: CmsPageProps<Answer>) {
  const { sections = [] } = rawDataParser(rawData);
  const isApart = !sections.some(({ banner, slider }) => banner || slider);
  return sections.map((section, index) => (
    <CmsContent
      // biome-ignore lint/suspicious/noArrayIndexKey: A page does not change while it is shown.
      key={index}
      item={section}
      isLast={index + 1 === sections.length}
      isApart={isApart}
    />
  ));
}

export interface CmsPageProps<Answer> {
  rawData: Answer;
  rawDataParser: (answer: Answer) => ContentPage;
}
