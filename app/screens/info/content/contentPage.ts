import type { TermsConditions } from '@/api/types/content';

export interface ContentSection {
  title?: string;
  nodeId?: string;
  richText: { text?: string };
}

export interface ContentPage {
  url?: string;
  sections: ContentSection[];
}

/** A page in the content service's own words. */
interface RawPage {
  url?: string;
  sections: { id?: string; title?: string; rich_text?: string }[];
}

const parseGeneralizedData = ({ url, sections }: RawPage): ContentPage => ({
  url: url?.replaceAll('&amp;', '&'),
  sections: sections.map(({ id, title, rich_text }) => ({
    nodeId: id,
    title,
    richText: { text: rich_text },
  })),
});

/** Terms are a page of one section. */
export function getTerms(answer: TermsConditions[] | null): ContentPage {
  const { termsConditionsText, termsConditionsUrl, ...others }: Partial<TermsConditions> = answer?.[0] ?? {};
  return parseGeneralizedData({
    url: termsConditionsUrl,
    sections: [{ rich_text: termsConditionsText, ...others }],
  });
}
