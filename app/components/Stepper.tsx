import styled from 'styled-components/native';
import { IconNames } from '@/config/icons';
import { Icon } from './Icon';
import { theme } from './theme';

interface Props {
  /** What is counted, for a screen reader. */
  label: string;
  value: number;
  onValueChange: (value: number) => void;
  isAddButtonDisabled: boolean;
  isMinusButtonDisabled: boolean;
  addButtonTestID?: string;
}

interface StepProps {
  icon: string;
  label: string;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

const Controls = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Control = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', hitSlop: 4 })<{
  $disabled: boolean;
}>`
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
  border: 1px solid ${({ theme, $disabled }) => ($disabled ? theme.colors.mercury : theme.colors.blue)};
  border-radius: 22px;
`;

const Count = styled.Text<{ $some: boolean }>`
  ${({ theme, $some }) => ($some ? theme.fonts.semiBold() : theme.fonts.regular())}
  min-width: 44px;
  font-size: ${({ theme }) => theme.sizes.s20};
  text-align: center;
  color: ${({ theme, $some }) => ($some ? theme.colors.madison : theme.colors.gray)};
`;

const Step = ({ icon, label, disabled, onPress, testID }: StepProps) => (
  <Control
    $disabled={disabled}
    accessibilityLabel={label}
    accessibilityState={{ disabled }}
    disabled={disabled}
    onPress={onPress}
    testID={testID}
  >
    <Icon name={icon} size={24} color={disabled ? theme.colors.silver : theme.colors.blue} />
  </Control>
);

/** How many of something: one less, one more. */
export const Stepper = ({
  label,
  value,
  onValueChange,
  isAddButtonDisabled,
  isMinusButtonDisabled,
  addButtonTestID = 'add-button',
}: Props) => (
  <Controls>
    <Step
      icon={IconNames.Minus}
      label={`- 1 ${label}`}
      disabled={isMinusButtonDisabled}
      onPress={() => onValueChange(Math.max(0, value - 1))}
      testID="minusButton"
    />
    <Count $some={value > 0} accessibilityLiveRegion="polite" testID="valueText">
      {value}
    </Count>
    <Step
      icon={IconNames.Plus}
      label={`+ 1 ${label}`}
      disabled={isAddButtonDisabled}
      onPress={() => onValueChange(value + 1)}
      testID={addButtonTestID}
    />
  </Controls>
);
