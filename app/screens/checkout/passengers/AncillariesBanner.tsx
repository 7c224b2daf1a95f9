import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Card = styled(ShadowBox)`
  padding: 15px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.lightBlueTerciaryBackground};
`;

const Title = styled.Text`
  ${text('bold', 's14', 'blue')}
`;

const Description = styled.Text`
  ${text('italic', 's14', 'doveGray')}
  margin: 6px 0 12px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

const ButtonArea = styled.View`
  width: 45%;
`;

const Baggage = styled.Image.attrs({ source: images.ancillaries_baggage, resizeMode: 'contain' })`
  width: 110px;
  height: 70px;
`;

interface Props {
  onPress: () => void;
  testID: string;
}

/** Leads to bags and the lounge. */
export const AncillariesBanner = ({ onPress, testID }: Props) => (
  <Card testID={testID}>
    <Title testID={`${testID}-title`}>{translate('ancillaries.banner-new.title')}</Title>
    <Description testID={`${testID}-description`}>
      {translate('ancillaries.banner-new.description')}
    </Description>
    <Row>
      <ButtonArea>
        <Button
          text={translate('ancillaries.banner-new.button-text')}
          onPress={onPress}
          testID={`${testID}-button`}
        />
      </ButtonArea>
      <Baggage />
    </Row>
  </Card>
);
