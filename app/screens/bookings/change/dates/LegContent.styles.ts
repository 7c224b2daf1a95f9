import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Container = styled.View.attrs({ testID: 'container' })`
  row-gap: 12px;
  padding: 16px 0;
`;

export const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 8px;
`;

export const TitleText = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('regular', 's14', 'doveGray')}
  flex: 1;
`;

export const Strong = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  color: ${({ theme }) => theme.colors.blue};
`;

export const RouteBox = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 12px;
`;

export const End = styled.View`
  flex: 1;
`;

export const Code = styled.Text`
  ${text('semiBold', 's24', 'madison')}
`;

export const City = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

export const Rule = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.mercury};
`;

export const Question = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;
