import styled from 'styled-components/native';

export const Month = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${({ theme }) => theme.fonts.semiBold()}
  margin: 16px 0 12px;
  font-size: ${({ theme }) => theme.sizes.s20};
  text-align: center;
  color: ${({ theme }) => theme.colors.astral};
`;

export const Week = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

export const WeekDay = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  width: ${100 / 7}%;
  margin-bottom: 6px;
  font-size: ${({ theme }) => theme.sizes.s14};
  text-align: center;
  text-transform: uppercase;
  color: ${({ theme }) => theme.colors.doveGray};
`;
