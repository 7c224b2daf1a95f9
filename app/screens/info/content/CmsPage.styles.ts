import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Banner = styled.View`
  width: 100%;
  padding: 16px 16px 8px;
`;

export const MainTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('regular', 's20', 'blue')}
`;

export const Body = styled.View<{ $isApart: boolean }>`
  margin-top: ${({ $isApart }) => ($isApart ? 50 : 0)}px;
`;

export const PanelText = styled.View`
  flex: 1;
  padding-top: 14px;
`;

export const Space = styled.View<{ $isLast: boolean }>`
  padding: 16px 0 ${({ $isLast }) => ($isLast ? 45 : 16)}px;
`;

export const Grid = styled.View`
  width: 100%;
  align-items: center;
  padding: 16px;
  background-color: ${({ theme }) => theme.colors.lightGray};
`;

export const GridItem = styled.View`
  width: 100%;
  align-items: center;
  margin-top: 16px;
`;

export const Circle = styled.Image`
  width: 120px;
  height: 120px;
  margin-bottom: 8px;
  border-radius: 60px;
`;
