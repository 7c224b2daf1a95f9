import styled from 'styled-components/native';
import { text, theme } from '../theme';

interface Props {
  selected?: boolean;
  label?: string;
  /** What it chooses, where no label says it. */
  accessibilityLabel?: string;
  size?: number;
  color?: string;
  onOptionSelected?: () => void;
  disabled?: boolean;
}

const RadioButtonWrapper = styled.TouchableOpacity<{ $labelled: boolean }>`
  flex-direction: row;
  align-items: center;
  max-width: 100%;
  ${({ $labelled }) => $labelled && 'margin: 0 35px 10px 0;'}
`;

const RadioButtonControl = styled.View<{ $size: number; $color: string }>`
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  border: 2px solid ${({ $color }) => $color};
  border-radius: ${({ $size }) => $size / 2}px;
`;

const RadioButtonFill = styled.View<{ $size: number; $color: string }>`
  position: absolute;
  top: 2px;
  left: 2px;
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  border-radius: ${({ $size }) => $size / 2}px;
  background-color: ${({ $color }) => $color};
`;

const RadioButtonLabel = styled.Text`
  ${text('regular', 's16', 'madison')}
  flex-shrink: 1;
  margin-left: 10px;
`;

/** As far as the next row of buttons, and no further. */
const reach = { top: 9, bottom: 12, left: 12, right: 12 };

export function RadioButton({
  selected = false,
  label,
  accessibilityLabel,
  size = 20,
  color = theme.colors.blue,
  onOptionSelected,
  disabled = false,
}: Props) {
  const shown = disabled ? theme.colors.gray : color;
  return (
    <RadioButtonWrapper
      $labelled={Boolean(label)}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="radio"
      aria-checked={selected}
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={reach}
      onPress={() => onOptionSelected?.()}
      testID={label}
    >
      <RadioButtonControl $size={size} $color={shown}>
        {selected && <RadioButtonFill $size={size - 8} $color={shown} />}
      </RadioButtonControl>
      {label && <RadioButtonLabel>{label}</RadioButtonLabel>}
    </RadioButtonWrapper>
  );
}
