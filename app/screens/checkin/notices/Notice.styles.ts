import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Content = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: 24 },
})`
  flex: 1;
`;

export const Picture = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 100%;
  height: ${({ theme }) => theme.size(230)};
  margin-bottom: 24px;
`;

export const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's24', 'blue')}
  text-align: center;
`;

export const Subtitle = styled.Text`
  ${text('semiBold', 's18', 'doveGray')}
  margin-top: 6px;
  text-align: center;
`;

export const Words = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  margin-top: 12px;
  text-align: center;
`;

export const ButtonArea = styled.View`
  padding: 12px 20px 20px;
`;
