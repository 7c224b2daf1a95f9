import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Wrapper = styled.View`
  background-color: ${({ theme }) => theme.colors.concrete};
`;

const Content = styled.View`
  align-items: center;
  justify-content: center;
  min-height: 230px;
  padding: 8px 0;
`;

const FamilyImage = styled.Image.attrs({ source: images.family, resizeMode: 'cover' })`
  width: 50%;
  height: 115px;
`;

const Title = styled.Text`
  ${text('bold', 's16', 'astral')}
  margin: 12px 0 4px;
  text-align: center;
`;

const Description = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  width: 80%;
  text-align: center;
`;

const ButtonWrapper = styled.View`
  padding: 0 20px 20px;
`;

interface Props {
  description?: string;
  onPress?: () => void;
}

/** What extras are good for, with a button where there is somewhere to go. */
export const AncillariesBanner = ({ description, onPress }: Props) => (
  <Wrapper>
    <Content>
      <FamilyImage />
      <Title>{translate('ancillaries.banner.title')}</Title>
      <Description>{description}</Description>
    </Content>
    {onPress && (
      <ButtonWrapper>
        <Button primary text={translate('label.select')} onPress={onPress} testID="select-button" />
      </ButtonWrapper>
    )}
  </Wrapper>
);

/** Above the extras themselves. */
export const InfoAncillariesBanner = () => (
  <AncillariesBanner description={translate('ancillaries.banner.info-description')} />
);
