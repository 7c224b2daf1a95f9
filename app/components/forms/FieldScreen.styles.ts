import styled from 'styled-components/native';

export const FieldScreenWrapper = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const FieldScreenHeader = styled.View<{ $top: number }>`
  padding-top: ${({ $top }) => $top}px;
`;

export const HeaderRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 15px;
`;

export const IconWrapper = styled.View``;

export const ActionButtonWrapper = styled.TouchableOpacity.attrs({
  accessibilityRole: 'button',
  hitSlop: 12,
})``;

export const ActionButtonText = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s17};
  color: ${({ theme }) => theme.colors.gray};
`;
