import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Content = styled.ScrollView`
  flex: 1;
`;

export const Description = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  margin: 15px 15px 0;
`;

export const Flights = styled.View`
  row-gap: 24px;
  padding: 15px;
`;

export const Flight = styled.View``;

export const Direction = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 6px;
`;

export const Way = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

export const Route = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's18', 'blue')}
  margin: 2px 0 10px;
`;

/** Below what scrolls, and never under the loader. */
export const Actions = styled.View`
  row-gap: 10px;
  padding: 12px 15px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.mercury};
  background-color: ${({ theme }) => theme.colors.concrete};
`;
