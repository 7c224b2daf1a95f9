import styled from 'styled-components/native';
import { images } from '@/components/images';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Wrapper = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 16px;
  padding: 32px 16px;
`;

const Picture = styled.Image.attrs({ source: images.search_results_error, resizeMode: 'contain' })`
  width: 104px;
  height: 104px;
`;

const Texts = styled.View`
  flex: 1;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's20', 'blue')}
`;

const SubTitle = styled.Text`
  ${text('regular', 's16', 'gray')}
  margin-top: 8px;
`;

export const EmptyBookingsList = () => (
  <Wrapper>
    <Picture />
    <Texts>
      <Title>{translate('my-bookings.bookings-list.empty.title')}</Title>
      <SubTitle>{translate('my-bookings.bookings-list.empty.subtitle')}</SubTitle>
    </Texts>
  </Wrapper>
);
