import styled from 'styled-components/native';
import { useFeatures } from '@/components/FeatureFlags';
import { images } from '@/components/images';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Wrapper = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
})`
  background-color: ${({ theme }) => theme.colors.white};
`;

const Picture = styled.Image.attrs({ source: images.maintenance, resizeMode: 'contain' })`
  max-width: 100%;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's22', 'blue')}
  text-align: center;
  margin: 30px 0 15px;
`;

const Description = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  text-align: center;
`;

/** All there is of the members' corner while the programme is being worked on. */
export function MaintenanceScreen() {
  const { description } = useFeatures().maintenance_loyvex_login;
  return (
    <Wrapper>
      <Picture />
      <Title>{translate('loyalty.maintenance.title')}</Title>
      <Description>{description}</Description>
    </Wrapper>
  );
}
