import type { ReactNode } from 'react';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { Caption, Field, IconArea, Texts, Value } from './Input.styles';

interface Props {
  value?: string | null;
  /** Drawn in place of the value. */
  valueComponent?: ReactNode;
  placeholder?: string;
  leftIcon?: string;
  rightIcon?: string;
  /** Percent of the row. */
  width?: number;
  onPress: () => void;
  enabled?: boolean;
  /** The field that the traveller fills in next. */
  next?: boolean;
  /** Points at its end that no text runs into: a button lies over them. */
  freeEnd?: number;
  testID?: string;
}

/** Looks like a field, and opens the screen where it is filled in. */
export function Input({
  value,
  valueComponent,
  placeholder,
  leftIcon,
  rightIcon,
  width = 100,
  onPress,
  enabled = true,
  next = false,
  freeEnd = 0,
  testID,
}: Props) {
  const filled = Boolean(valueComponent || value);
  return (
    <Field
      $width={width}
      $next={next}
      $enabled={enabled}
      accessibilityState={{ disabled: !enabled }}
      disabled={!enabled}
      onPress={onPress}
      testID={testID}
    >
      {leftIcon && <Icon name={leftIcon} size={22} color={theme.colors.blue} right={12} />}
      <Texts $freeEnd={freeEnd}>
        {filled && placeholder && <Caption>{placeholder}</Caption>}
        {valueComponent ?? <Value $filled={filled}>{value || placeholder}</Value>}
      </Texts>
      {rightIcon && <Icon name={rightIcon} size={22} color={theme.colors.blue} left={8} />}
    </Field>
  );
}

interface InputIconProps {
  name: string;
  size?: number;
  onPress: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

/** A button inside a field, as large as a finger. */
export const InputIcon = ({ name, size = 21, onPress, ...rest }: InputIconProps) => (
  <IconArea onPress={onPress} {...rest}>
    <Icon name={name} size={size} color={theme.colors.blue} />
  </IconArea>
);
