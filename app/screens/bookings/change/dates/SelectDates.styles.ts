import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Page = styled.ScrollView.attrs({ contentContainerStyle: { paddingBottom: 24 } })`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Content = styled.View`
  padding: 16px 15px 0;
`;

export const Information = styled.Text.attrs({ testID: 'text-info' })`
  ${text('regular', 's14', 'doveGray')}
`;

export const Strong = styled.Text.attrs({ testID: 'text-bold' })`
  ${({ theme }) => theme.fonts.semiBold()}
`;

export const Slanted = styled.Text.attrs({ testID: 'italic-text' })`
  ${({ theme }) => theme.fonts.italic()}
`;

export const Notice = styled.View`
  margin-top: 12px;
`;

export const Conditions = styled.Text`
  ${text('italic', 's12', 'doveGray')}
  margin-bottom: 12px;
`;

export const Buttons = styled.View`
  row-gap: 12px;
  margin-top: 12px;
`;
