import styled from 'styled-components/native';

export const AirBreakdownWrapper = styled.View.attrs({ testID: 'air-breakdown-wrapper' })`
  row-gap: 6px;
`;

export const FareWrapper = styled.View`
  flex-direction: row;
  justify-content: space-between;
  column-gap: 12px;
`;

export const FareText = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme }) => theme.colors.gray};
`;

export const TotalFareText = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s18};
  color: ${({ theme }) => theme.colors.blue};
`;

export const Column = styled.View`
  align-items: flex-end;
`;

export const LinkWrapper = styled.View`
  align-items: center;
  padding-top: 10px;
`;
