import styled from 'styled-components/native';
import { Alert } from '@/components/Alert';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { images } from '@/components/images';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  padding: 16px;
`;

const Explanation = styled.Text`
  ${text('italic', 's14', 'doveGray')}
  flex: 1;
  margin-left: 10px;
`;

const Sorry = styled(Row)`
  justify-content: center;
  padding-top: 30px;
`;

const Picture = styled.Image.attrs({ source: images.search_results_error, resizeMode: 'cover' })`
  width: ${({ theme }) => theme.size(104)};
  height: ${({ theme }) => theme.size(104)};
`;

const Words = styled.View`
  flex-shrink: 1;
  margin-left: 16px;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's25', 'blue')}
`;

const Subtitle = styled.Text`
  ${text('regular', 's16', 'blue')}
`;

const WayOn = styled.View`
  padding: 16px;
`;

/** Why there are other days than the searched one. */
export const AlternativeOffersDisclaimer = ({
  isSearchedDayAvailable,
}: {
  isSearchedDayAvailable: boolean;
}) =>
  isSearchedDayAvailable ? (
    <Row>
      <Icon name={IconNames.AirplaneUp} size={20} color={theme.colors.doveGray} />
      <Explanation>{translate('shopping.alternative-offers.disclaimer')}</Explanation>
    </Row>
  ) : (
    <Alert iconName={IconNames.Message} label={translate('shopping.alternative-offers.no-availability')} />
  );

export const EmptyAlternativeOffersResults = ({ onSearchAgain }: { onSearchAgain: () => void }) => (
  <>
    <Sorry>
      <Picture />
      <Words>
        <Title>{translate('errors.no-results.title')}</Title>
        <Subtitle>{translate('errors.no-results.subtitle')}</Subtitle>
      </Words>
    </Sorry>
    <WayOn>
      <Button primary text={translate('errors.no-results.button-text')} onPress={onSearchAgain} />
    </WayOn>
  </>
);
