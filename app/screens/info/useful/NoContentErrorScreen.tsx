import { useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { Screen } from '@/components/Screen';
import { SubTitle, Title } from '@/components/Title';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Content = styled.View`
  flex: 1;
  padding: 24px;
`;

const Picture = styled.Image.attrs({ source: images.search_results_error, resizeMode: 'contain' })`
  flex: 1;
  width: 100%;
`;

export function NoContentErrorScreen() {
  const navigation = useNavigation();
  return (
    <Screen top bottom color={theme.colors.white}>
      <Content>
        <Picture />
        <Title text={translate('errors.no-content.title')} />
        <SubTitle text={translate('errors.no-content.subtitle')} color={theme.colors.doveGray} />
        <SubTitle text={translate('errors.no-content.description')} color={theme.colors.doveGray} />
        <Button
          primary
          text={translate('errors.no-content.primary-button')}
          onPress={() => navigation.goBack()}
        />
      </Content>
    </Screen>
  );
}
