import styled from 'styled-components/native';
import { useFeatures } from '../../components/FeatureFlags';
import { images } from '../../components/images';
import { translate } from '../../i18n/translate';

const Wrapper = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
})`
  background-color: ${({ theme }) => theme.colors.white};
`;

const Picture = styled.Image.attrs({ source: images.maintenance, resizeMode: 'contain' })`
  max-width: 100%;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s22};
  text-align: center;
  color: ${({ theme }) => theme.colors.blue};
  margin: 30px 0 15px;
`;

const Description = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
  text-align: center;
  color: ${({ theme }) => theme.colors.doveGray};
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
