import styled from 'styled-components/native';

const Wrapper = styled.View`
  padding: 20px;
  background-color: ${({ theme }) => theme.colors.lochmara};
`;

const Text = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s18};
  color: ${({ theme }) => theme.colors.white};
`;

/** How far a purchase is. */
export const StepBar = ({ stepNumber, steps }: { stepNumber: number; steps: number }) => (
  <Wrapper>
    <Text>
      Paso {stepNumber} de {steps}
    </Text>
  </Wrapper>
);
