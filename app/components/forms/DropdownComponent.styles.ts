import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import styled from 'styled-components/native';
import { text } from '../theme';

export const TextFieldWrapper = styled.View`
  flex: 1 1 0%;
  padding: 10px 0;
`;

export const ClosedField = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  flex-direction: row;
  align-items: center;
  min-height: 40px;
  border-bottom-width: 0.5px;
  border-bottom-color: ${({ theme }) => theme.colors.silver};
`;

export const ChosenText = styled.Text.attrs({ numberOfLines: 1 })<{ $placeholder: boolean }>`
  ${({ theme }) => theme.fonts.regular()}
  flex: 1;
  font-size: 16px;
  color: ${({ theme, $placeholder }) => ($placeholder ? theme.colors.gray : theme.colors.black)};
  margin-left: 4px;
`;

export const Sheet = styled(KeyboardAvoidingView).attrs({ behavior: 'padding' })`
  flex: 1;
  justify-content: flex-end;
  background-color: ${({ theme }) => theme.shadows.mineShaft28};
`;

/** What is above the list: a press there closes it. */
export const Outside = styled.Pressable`
  flex: 1;
`;

export const Panel = styled.View<{ $bottom: number }>`
  flex-shrink: 1;
  padding: 16px 0 ${({ $bottom }) => $bottom + 8}px;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const PanelTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'doveGray')}
  padding: 0 20px 8px;
`;

export const SearchBox = styled.TextInput.attrs(({ theme }) => ({ placeholderTextColor: theme.colors.gray }))`
  ${({ theme }) => theme.fonts.regular()}
  min-height: 40px;
  margin: 0 20px;
  font-size: 16px;
  color: ${({ theme }) => theme.colors.black};
  outline-style: solid;
  outline-width: 0;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.blue};
`;

export const Row = styled.TouchableOpacity`
  flex-direction: row;
  align-items: center;
  min-height: 44px;
  margin: 0 8px;
  padding: 8px 12px;
  border-bottom-width: 0.5px;
  border-bottom-color: ${({ theme }) => theme.colors.silver};
`;

export const RowText = styled.Text<{ $chosen: boolean }>`
  ${({ theme, $chosen }) => ($chosen ? theme.fonts.semiBold() : theme.fonts.regular())}
  flex: 1;
  font-size: 16px;
  color: ${({ theme, $chosen }) => ($chosen ? theme.colors.blue : theme.colors.black)};
`;
