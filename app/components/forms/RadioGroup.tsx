import styled from 'styled-components/native';
import { RadioButton } from './RadioButton';

interface RadioOption<Value = string> {
  label: string;
  value: Value;
}

interface Props<Option> {
  options: readonly Option[];
  selected?: { value: unknown } | null;
  onOptionSelected: (option: Option) => void;
  disabled?: boolean;
  error?: string | null;
}

const RadioGroupWrapper = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

const ErrorText = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  width: 100%;
  font-size: ${({ theme }) => theme.size(10)};
  color: ${({ theme }) => theme.colors.monza};
  margin-bottom: 10px;
`;

export const RadioGroup = <Option extends RadioOption<unknown>>({
  options,
  selected,
  onOptionSelected,
  disabled = false,
  error,
}: Props<Option>) => (
  <RadioGroupWrapper accessibilityRole="radiogroup">
    {options.map((option) => (
      <RadioButton
        key={option.label}
        label={option.label}
        selected={selected?.value === option.value}
        onOptionSelected={() => onOptionSelected(option)}
        disabled={disabled}
      />
    ))}
    {error ? <ErrorText accessibilityLiveRegion="polite">{error}</ErrorText> : null}
  </RadioGroupWrapper>
);
