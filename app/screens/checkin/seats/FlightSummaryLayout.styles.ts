import styled from 'styled-components/native';

export const Summary = styled.ScrollView`
  flex: 1;
`;

export const Flights = styled.View`
  gap: 24px;
  padding: 15px;
`;
