import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const AirBreakdownWrapper = styled.View.attrs({ testID: 'air-breakdown-wrapper' })`
  row-gap: 6px;
`;

export const FareWrapper = styled.View`
  flex-direction: row;
  justify-content: space-between;
  column-gap: 12px;
`;

export const FareText = styled.Text`
  ${text('regular', 's14', 'gray')}
`;

export const TotalFareText = styled.Text`
  ${text('semiBold', 's18', 'blue')}
`;

export const Column = styled.View`
  align-items: flex-end;
`;

export const LinkWrapper = styled.View`
  align-items: center;
  padding-top: 10px;
`;
