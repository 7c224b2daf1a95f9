import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Card = styled(ShadowBox)`
  width: 100%;
  padding: 15px;
  row-gap: 8px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 10px;
`;

const Title = styled.Text`
  ${text('bold', 's16', 'blue')}
  flex-shrink: 1;
`;

const Logo = styled.Image.attrs({ source: images.assist_card_logo, resizeMode: 'contain' })`
  width: 90px;
  height: 28px;
`;

const Description = styled.Text`
  ${text('italic', 's14', 'doveGray')}
`;

const ButtonWrapper = styled.View`
  width: 130px;
  align-self: flex-end;
`;

interface Props {
  onPress: () => void;
  testID?: string;
}

/** The partner's travel assistance. */
export const AncillariesAssistCardBanner = ({ onPress, testID = 'assist-card-banner' }: Props) => (
  <Card>
    <Heading>
      <Title testID={`${testID}-title`}>{translate('ancillaries.banner-assist-card.title')}</Title>
      <Logo />
    </Heading>
    <Description testID={`${testID}-description`}>
      {translate('ancillaries.banner-assist-card.description')}
    </Description>
    <ButtonWrapper>
      <Button
        primary
        text={translate('ancillaries.banner-assist-card.button-text')}
        onPress={onPress}
        testID={`${testID}-button`}
      />
    </ButtonWrapper>
  </Card>
);
