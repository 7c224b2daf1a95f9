import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { text } from '@/components/theme';
import type { DetailSection } from './passengerSections';

const Wrapper = styled.View`
  padding: 8px 0;
  row-gap: 8px;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

const ItineraryWrapper = styled.View`
  flex: 3;
`;

const Itinerary = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
`;

const IconWrapper = styled.View`
  flex: 1;
  align-items: center;
`;

const DetailWrapper = styled.View`
  flex: 6;
`;

const Detail = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const ItalicText = styled.Text`
  ${text('italic', 's14', 'doveGray')}
`;

/** One heading of a passenger's page, flight by flight. */
export const DetailList = ({ title, icon, items }: DetailSection) => (
  <Wrapper>
    <Title>{title}</Title>
    {items.map(({ detail, origin, destination, isMissing }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay as they are, and two may say the same
      <Row key={index}>
        <ItineraryWrapper>
          {origin && destination && <Itinerary>{`${origin} - ${destination}`}</Itinerary>}
        </ItineraryWrapper>
        <IconWrapper>
          <Icon name={icon} size={15} />
        </IconWrapper>
        <DetailWrapper>
          {isMissing ? <ItalicText>{detail}</ItalicText> : <Detail>{detail}</Detail>}
        </DetailWrapper>
      </Row>
    ))}
  </Wrapper>
);
