import styled from 'styled-components/native';

interface Active {
  $active: boolean;
}

export const TabBar = styled.View<{ $centered: boolean }>`
  flex-direction: row;
  justify-content: ${({ $centered }) => ($centered ? 'center' : 'flex-start')};
  border-bottom-width: 1px;
  border-color: ${({ theme }) => `${theme.colors.black}30`};
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Tab = styled.Pressable<Active>`
  width: ${100 / 2.1}%;
  flex-shrink: 1;
  margin: 8px 5px 0;
  padding: 8px 12px;
  border-top-left-radius: 10px;
  border-top-right-radius: 10px;
  border-color: ${({ theme }) => theme.colors.astral};
  border-bottom-width: ${({ $active }) => ($active ? 3 : 0)}px;
  background-color: ${({ theme: { colors }, $active }) => ($active ? colors.zumthor : colors.alabaster)};
`;

const TabText = styled.Text<Active>`
  color: ${({ theme: { colors }, $active }) => ($active ? colors.astral : colors.doveGray)};
`;

export const Codes = styled(TabText)`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s18};
`;

export const City = styled(TabText)`
  ${({ theme }) => theme.fonts.italic()}
  font-size: ${({ theme }) => theme.sizes.s12};
`;

export const Direction = styled(TabText)`
  ${({ theme }) => theme.fonts.bold()}
  font-size: ${({ theme }) => theme.sizes.s12};
`;

export const TravelDay = styled(TabText)`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s11};
`;
