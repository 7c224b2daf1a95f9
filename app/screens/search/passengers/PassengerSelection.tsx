import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { Control, Controls, Count, Label, Row, Subline, Texts } from './PassengersScreen.styles';

interface Props {
  label: string;
  subline: string;
  value: number;
  onValueChange: (value: number) => void;
  isAddButtonDisabled: boolean;
  isMinusButtonDisabled: boolean;
}

interface StepProps {
  icon: string;
  label: string;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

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

/** How many of one age travel. */
export const PassengerSelection = ({
  label,
  subline,
  value,
  onValueChange,
  isAddButtonDisabled,
  isMinusButtonDisabled,
}: Props) => (
  <Row>
    <Texts>
      <Label>{label}</Label>
      <Subline>{subline}</Subline>
    </Texts>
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
        testID="add-passenger-button"
      />
    </Controls>
  </Row>
);
