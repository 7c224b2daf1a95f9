import styled from 'styled-components/native';
import { translate } from '@/i18n/translate';
import { gap, useCardSize } from './cardSize';

const Frame = styled.View.attrs({ accessible: true, accessibilityRole: 'progressbar' })`
  overflow: hidden;
  padding: 24px ${gap}px 0;
`;

const Bar = styled.View<{ $width: number; $height: number }>`
  width: ${({ $width }) => $width}%;
  height: ${({ $height }) => $height}px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;

const Row = styled.View`
  flex-direction: row;
  column-gap: ${gap}px;
  margin: 16px 0 32px;
`;

const CardFrame = styled.View`
  flex-shrink: 0;
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Picture = styled.View`
  aspect-ratio: 1.5;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;

const Price = styled.View`
  flex: 1;
  justify-content: center;
  padding: 0 12px;
`;

const Card = () => (
  <CardFrame style={useCardSize()}>
    <Picture />
    <Price>
      <Bar $width={40} $height={12} />
    </Price>
  </CardFrame>
);

const Cards = () => (
  <Row>
    <Card />
    <Card />
  </Row>
);

/** The place of the promotions while they are on their way. */
export const PromotionsLoader = () => (
  <Frame accessibilityLabel={translate('label.loading')} testID="promotions-loader">
    <Bar $width={80} $height={20} />
    <Cards />
    <Bar $width={40} $height={14} />
    <Cards />
  </Frame>
);
