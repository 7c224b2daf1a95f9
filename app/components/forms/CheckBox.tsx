import type { ReactNode } from 'react';
import { IconNames } from '@/config/icons';
import { Icon } from '../Icon';
import { theme } from '../theme';
import { CheckBoxError, CheckBoxLabel, CheckBoxWrapper, Row, Wrapper } from './CheckBox.styles';
import { textOf } from './textOf';

interface Props {
  value?: boolean;
  label?: ReactNode;
  /** What a screen reader says of a box without a label, which stands in a row of its own kind. */
  accessibilityLabel?: string;
  onChecked?: () => void;
  error?: string | null;
  testID?: string;
  disabled?: boolean;
}

/** The form ticks it: a press only tells. */
export const CheckBox = ({
  value = false,
  label,
  accessibilityLabel = textOf(label),
  onChecked,
  error,
  testID,
  disabled = false,
}: Props) => (
  <Wrapper testID={`${testID}-wrapper`}>
    <Row>
      <CheckBoxWrapper
        $checked={value}
        $beside={Boolean(label)}
        $invalid={Boolean(error)}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="checkbox"
        aria-checked={value}
        accessibilityState={{ disabled }}
        disabled={disabled}
        hitSlop={12}
        onPress={() => onChecked?.()}
        testID={testID}
      >
        {value && <Icon name={IconNames.Check} size={15} color={theme.colors.white} />}
      </CheckBoxWrapper>
      {label && <CheckBoxLabel onPress={disabled ? undefined : onChecked}>{label}</CheckBoxLabel>}
    </Row>
    {label && <CheckBoxError accessibilityLiveRegion="polite">{error}</CheckBoxError>}
  </Wrapper>
);
