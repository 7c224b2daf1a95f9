import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { Input } from './Input';

interface Props extends ComponentProps<typeof Input> {
  onPress?: () => void;
  /** False: looks as always, but a press does nothing. */
  editable?: boolean;
}

const Area = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })``;

const Untouched = styled.View.attrs({ pointerEvents: 'none' })``;

/** Looks like a text field, and opens something instead. */
export const TouchableInput = ({ onPress, disabled = false, editable = true, ...input }: Props) => {
  const off = disabled || !editable;
  return (
    <Area
      accessibilityLabel={input.label}
      accessibilityState={{ disabled: off }}
      accessibilityValue={{ text: input.value }}
      disabled={off}
      onPress={() => onPress?.()}
    >
      <Untouched>
        <Input {...input} disabled={disabled} accessibilityLabel="" tabIndex={-1} />
      </Untouched>
    </Area>
  );
};
