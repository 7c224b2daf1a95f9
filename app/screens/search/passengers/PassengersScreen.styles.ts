import styled from 'styled-components/native';

export const Content = styled.ScrollView.attrs({ contentContainerStyle: { padding: 20 } })`
  flex: 1;
`;

export const SectionTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s18};
  color: ${({ theme }) => theme.colors.blue};
  margin-bottom: 8px;
`;

export const CabinSection = styled.View`
  margin-top: 28px;
`;

export const Cabins = styled.View`
  margin-top: 8px;
`;

export const Footer = styled.View`
  width: 92%;
  margin: 12px 4% 20px;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 68px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mercury};
`;

export const Texts = styled.View`
  flex: 1;
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  margin-right: 8px;
`;

export const Label = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ theme }) => theme.colors.madison};
  margin-right: 8px;
`;

export const Subline = styled.Text`
  ${({ theme }) => theme.fonts.italic()}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme }) => theme.colors.doveGray};
`;

export const Controls = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Control = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', hitSlop: 4 })<{
  $disabled: boolean;
}>`
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
  border: 1px solid ${({ theme, $disabled }) => ($disabled ? theme.colors.mercury : theme.colors.blue)};
  border-radius: 22px;
`;

export const Count = styled.Text<{ $some: boolean }>`
  ${({ theme, $some }) => ($some ? theme.fonts.semiBold() : theme.fonts.regular())}
  min-width: 44px;
  font-size: ${({ theme }) => theme.sizes.s20};
  text-align: center;
  color: ${({ theme, $some }) => ($some ? theme.colors.madison : theme.colors.gray)};
`;
