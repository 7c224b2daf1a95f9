import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import styled from 'styled-components/native';
import { text, theme } from '@/components/theme';
import { translate } from '@/i18n/translate';

interface Props {
  length?: number;
  values: readonly string[];
  onChange: (values: string[]) => void;
  isError: boolean;
}

const { colors } = theme;

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const Digit = styled.TextInput<{ $color: string }>`
  ${text('semiBold', 's22', 'tundora')}
  flex: 1;
  max-width: 44px;
  height: 48px;
  margin: 0 3px;
  padding: 0;
  text-align: center;
  border: 1px solid ${({ $color }) => $color};
  border-radius: 3px;
  outline-style: solid;
  outline-width: 0;
`;

/** A code, one box for each of its digits. */
export function CustomCodeInputField({ length = 6, values, onChange, isError }: Props) {
  const boxes = useRef<(TextInput | null)[]>([]);
  const [focused, setFocused] = useState<number>();

  const colorOf = (place: number) => {
    if (isError) return colors.monza;
    return place === focused ? colors.blue : colors.alto;
  };

  const type = (text: string, place: number) => {
    const digit = text.trim();
    onChange(Array.from({ length }, (_, index) => (index === place ? digit : (values[index] ?? ''))));
    if (digit) boxes.current[place + 1]?.focus();
  };

  return (
    <Row>
      {Array.from({ length }, (_, place) => (
        <Digit
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
          key={place}
          ref={(box) => {
            boxes.current[place] = box;
          }}
          accessibilityLabel={translate('authentication-modal.digit')(place + 1, length)}
          autoComplete="off"
          autoFocus={place === 0}
          keyboardType="number-pad"
          maxLength={1}
          onBlur={() => setFocused((current) => (current === place ? undefined : current))}
          onChangeText={(text) => type(text, place)}
          onFocus={() => setFocused(place)}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Backspace' && !values[place]) boxes.current[place - 1]?.focus();
          }}
          selectTextOnFocus
          testID={`code-${place}`}
          value={values[place] ?? ''}
          $color={colorOf(place)}
        />
      ))}
    </Row>
  );
}
