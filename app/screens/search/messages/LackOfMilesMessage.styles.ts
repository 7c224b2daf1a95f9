import styled from 'styled-components/native';
import { images } from '@/components/images';
import { text } from '@/components/theme';

export const Content = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  padding: 24px 20px;
`;

export const Picture = styled.Image.attrs({ source: images.miles_message, resizeMode: 'contain' })`
  width: 70%;
  height: 170px;
`;

export const Headline = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('bold', 's22', 'madison')}
  text-align: center;
  max-width: ${({ theme }) => theme.size(270)};
  margin: 24px 0 12px;
`;

export const Explanation = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  text-align: center;
`;

export const Buttons = styled.View`
  row-gap: 12px;
  padding: 12px 20px 20px;
`;

export const BackArea = styled.View`
  min-height: 44px;
  align-items: center;
  justify-content: center;
`;
