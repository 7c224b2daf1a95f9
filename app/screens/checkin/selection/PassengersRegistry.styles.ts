import styled from 'styled-components/native';

export const Choice = styled.View`
  flex-direction: row;
  width: 22px;
  min-height: 44px;
  align-items: center;
  justify-content: center;
`;
