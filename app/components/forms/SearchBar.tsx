import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import styled from 'styled-components/native';
import { text, theme } from '../theme';

interface Props {
  ref?: Ref<TextInput>;
  value?: string;
  placeholder?: string;
  /** Without it the bar is a title that can't be typed into. */
  onValueChange?: (text: string) => void;
  placeholderTextColor?: string;
}

const Input = styled.TextInput`
  ${text('regular', 's25', 'madison')}
  padding: 20px 15px;
  outline-style: solid;
  outline-width: 0;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.alto};
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })<{ $color: string }>`
  ${({ theme }) => theme.fonts.regular()}
  padding: 20px 15px;
  font-size: ${({ theme }) => theme.sizes.s25};
  color: ${({ $color }) => $color};
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.alto};
`;

/** The large text at the top of a picker. */
export function SearchBar({
  ref,
  value,
  placeholder,
  onValueChange,
  placeholderTextColor = theme.colors.gray,
}: Props) {
  // Large letters need a second line, which a field doesn't have.
  if (!onValueChange) return <Title $color={placeholderTextColor}>{value || placeholder}</Title>;
  return (
    <Input
      ref={ref}
      accessibilityLabel={placeholder}
      autoCorrect={false}
      autoFocus
      onChangeText={onValueChange}
      placeholder={placeholder}
      placeholderTextColor={placeholderTextColor}
      // Whoever comes back to change a text types over it.
      selectTextOnFocus
      testID="search-field"
      underlineColorAndroid="transparent"
      value={value}
      {...{ name: 'searchField' }}
    />
  );
}
