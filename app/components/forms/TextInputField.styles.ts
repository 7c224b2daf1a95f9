import styled from 'styled-components/native';

interface Look {
  $disabled: boolean;
  $invalid: boolean;
}

export const LabelText = styled.Text<Look>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.size(12)};
  text-align: left;
  color: ${({ theme: { colors }, $disabled, $invalid }) => {
    if ($disabled) return colors.gray;
    return $invalid ? colors.monza : colors.blue;
  }};
`;

export const ErrorText = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.size(10)};
  color: ${({ theme }) => theme.colors.monza};
  padding: 6px 0;
`;

export const Wrapper = styled.View`
  position: relative;
`;

export const StyledInput = styled.TextInput.attrs(({ theme }) => ({
  placeholderTextColor: theme.colors.gray,
}))<Look & { $focused: boolean; $endRoom: number }>`
  ${({ theme }) => theme.fonts.regular()}
  min-width: ${({ theme }) => theme.size(118)};
  min-height: ${({ theme }) => theme.size(30)};
  padding: 4px ${({ $endRoom }) => $endRoom}px 8px ${({ $disabled }) => ($disabled ? 6 : 0)}px;
  font-size: ${({ theme }) => theme.size(16)};
  color: ${({ theme }) => theme.colors.black};
  background-color: ${({ theme, $disabled }) => ($disabled ? theme.colors.mercury : theme.colors.white)};
  outline-style: solid;
  outline-width: 0;
  border-bottom-width: ${({ theme, $focused }) => theme.size($focused ? 2 : 0.5)};
  /* The thicker line takes the place of this room: nothing below moves. */
  margin-bottom: ${({ theme, $focused }) => theme.size($focused ? 0 : 1.5)};
  border-bottom-color: ${({ theme: { colors }, $focused, $invalid }) => {
    if ($invalid) return colors.monza;
    return $focused ? colors.blue : colors.silver;
  }};
`;
