import styled from 'styled-components/native';

export const FlightSummaryWrapper = styled.View`
  padding: 15px 10px;
  row-gap: 15px;
`;

export const BoxWrapper = styled.View`
  width: 100%;
`;
