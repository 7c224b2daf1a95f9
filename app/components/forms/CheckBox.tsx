import type { ReactNode } from 'react';
import { IconNames } from '@/config/icons';
import { Icon } from '../Icon';
import { theme } from '../theme';
import { CheckBoxError, CheckBoxLabel, CheckBoxWrapper, Row, Wrapper } from './CheckBox.styles';
import { textOf } from './textOf';

interface Props {
  value?: boolean;
  label?: ReactNode;
  onChecked?: () => void;
  error?: string | null;
  testID?: string;
  disabled?: boolean;
}

/** The form ticks it: a press only tells. */
export const CheckBox = ({ value = false, label, onChecked, error, testID, disabled = false }: Props) => (
  <Wrapper testID={`${testID}-wrapper`}>
    <Row>
      <CheckBoxWrapper
        $checked={value}
        $invalid={Boolean(error)}
        accessibilityLabel={textOf(label)}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: value, disabled }}
        disabled={disabled}
        hitSlop={12}
        onPress={() => onChecked?.()}
        testID={testID}
      >
        {value && <Icon name={IconNames.Check} size={15} color={theme.colors.white} />}
      </CheckBoxWrapper>
      <CheckBoxLabel onPress={disabled ? undefined : onChecked}>{label}</CheckBoxLabel>
    </Row>
    <CheckBoxError accessibilityLiveRegion="polite">{error}</CheckBoxError>
  </Wrapper>
);
