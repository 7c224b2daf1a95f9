import styled from 'styled-components/native';

export const Bar = styled.Pressable`
  flex-direction: row;
  align-items: center;
  min-height: 52px;
  padding: 6px 14px;
`;

export const Amounts = styled.View`
  flex: 1;
`;

export const AmountLine = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 5px;
`;

export const Quiet = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme }) => theme.colors.doveGray};
`;

export const Amount = styled.Text`
  ${({ theme }) => theme.fonts.bold()}
  font-size: ${({ theme }) => theme.sizes.s22};
  color: ${({ theme }) => theme.colors.blue};
`;

export const Lowest = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s12};
  color: ${({ theme }) => theme.colors.greenLeaf};
`;

export const CommonBar = styled.View`
  padding: 10px 14px;
`;

export const CommonRow = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
`;

export const SelectSpace = styled.View`
  width: 40%;
`;
