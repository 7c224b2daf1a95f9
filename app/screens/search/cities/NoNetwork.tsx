import styled from 'styled-components/native';
import { images } from '@/components/images';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  margin: 22px 20px;
`;

const Picture = styled.Image.attrs({ source: images.search_results_error, resizeMode: 'cover' })`
  width: 104px;
  height: 104px;
`;

const Texts = styled.View`
  flex-shrink: 1;
  margin-left: 16px;
`;

const Title = styled.Text`
  ${text('semiBold', 's20', 'blue')}
`;

const Subtitle = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

/** In place of what can't be loaded without a connection. */
export const NoNetwork = () => (
  <Row accessibilityLiveRegion="polite">
    <Picture />
    <Texts>
      <Title>{translate('errors.ups')}</Title>
      <Subtitle>{translate('errors.subtitle')}</Subtitle>
    </Texts>
  </Row>
);
