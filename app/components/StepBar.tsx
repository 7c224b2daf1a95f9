import styled from 'styled-components/native';
import { translate } from '@/i18n/translate';
import { text } from './theme';

const Wrapper = styled.View`
  padding: 20px;
  background-color: ${({ theme }) => theme.colors.lochmara};
`;

const Text = styled.Text`
  ${text('semiBold', 's18', 'white')}
`;

/** How far a purchase is. */
export const StepBar = ({ stepNumber, steps }: { stepNumber: number; steps: number }) => (
  <Wrapper>
    <Text>{translate('label.step')(stepNumber, steps)}</Text>
  </Wrapper>
);
