import styled from 'styled-components/native';
import { text } from '../theme';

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
  ${text('regular', 's17', 'gray')}
`;
