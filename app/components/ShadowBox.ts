import styled from 'styled-components/native';

/** The base of every card: other pieces extend it with their own layout. */
export const ShadowBox = styled.View`
  border: 1px solid ${({ theme }) => theme.colors.mercury};
  shadow-color: ${({ theme }) => theme.colors.gray};
  shadow-offset: 0 2px;
  shadow-opacity: 0.5;
  shadow-radius: 3px;
  elevation: 1;
`;
