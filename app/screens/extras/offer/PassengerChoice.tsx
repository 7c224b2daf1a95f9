import styled from 'styled-components/native';
import { RadioButton } from '@/components/forms/RadioButton';
import { Stepper } from '@/components/Stepper';
import { text } from '@/components/theme';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 10px;
  min-height: 44px;
  margin-bottom: 26px;
`;

const Title = styled.Text`
  ${text('semiBold', 's24', 'astral')}
  flex-shrink: 1;
  letter-spacing: 0.3px;
`;

interface Shown {
  /** The price of what is chosen. */
  label: string;
  /** What is chosen, for a screen reader. */
  name: string;
}

interface Count extends Shown {
  boolean?: false;
  value: number;
  onValueChange: (value: number) => void;
  isAddButtonDisabled: boolean;
  isMinusButtonDisabled: boolean;
}

interface YesOrNo extends Shown {
  boolean: true;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

/** An extra that a passenger takes: so many of it or, with `boolean`, one or none. */
export function PassengerChoice({ label, name, ...choice }: Count | YesOrNo) {
  return (
    <Row>
      <Title>{label}</Title>
      {choice.boolean ? (
        <RadioButton
          selected={choice.value}
          accessibilityLabel={name}
          onOptionSelected={() => choice.onValueChange(!choice.value)}
        />
      ) : (
        <Stepper label={name} {...choice} />
      )}
    </Row>
  );
}
