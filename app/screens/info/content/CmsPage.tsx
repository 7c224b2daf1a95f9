import styled from 'styled-components/native';
import type { TermsConditions } from '@/api/types/content';
import type { ContentPage, ContentSection } from './contentPage';
import { RichText } from './RichText';

const Body = styled.View`
  margin-top: 50px;
`;

const CmsContent = ({ item }: { item: ContentSection }) => (
  <Body>{!!item.richText.text && <RichText text={item.richText.text} />}</Body>
);

const CmsSections = ({ sections }: { sections: ContentSection[] }) =>
  sections.map((section, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: A page does not change while it is shown.
    <CmsContent key={index} item={section} />
  ));

export type ContentParser = (answer: TermsConditions[]) => ContentPage;

interface Props {
  rawData: TermsConditions[];
  rawDataParser: ContentParser;
}

export const CmsPage = ({ rawData, rawDataParser }: Props) => (
  <CmsSections sections={rawDataParser(rawData).sections} />
);
