import styled from 'styled-components/native';

/** Under the passengers' tabs, and under a legend. */
export const Line = styled.View.attrs({ testID: 'line' })`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.alto};
`;
