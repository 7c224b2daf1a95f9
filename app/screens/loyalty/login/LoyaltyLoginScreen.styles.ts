import styled from 'styled-components/native';

export const Links = styled.View`
  align-items: center;
  gap: 24px;
`;

export const Space = styled.View`
  height: 20px;
`;
