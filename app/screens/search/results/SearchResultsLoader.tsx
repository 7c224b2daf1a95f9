import styled from 'styled-components/native';
import { SpinnerLoader } from '@/components/SpinnerLoader';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Page = styled.View`
  flex: 1;
  align-items: center;
  padding: 72px 32px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Explanation = styled.Text`
  ${text('regular', 's20', 'doveGray')}
  margin-bottom: 24px;
  text-align: center;
`;

/** While the airline looks for flights. */
export const SearchResultsLoader = () => (
  <Page>
    <Explanation accessibilityRole="header">{translate('shopping.search-results.loading')}</Explanation>
    <SpinnerLoader height={260} />
  </Page>
);
