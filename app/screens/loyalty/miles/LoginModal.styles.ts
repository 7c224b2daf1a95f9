import styled from 'styled-components/native';

export const Content = styled.View`
  padding: 0 20px 20px;
`;

export const Notices = styled.View`
  gap: 8px;
  margin-bottom: 12px;
`;

export const Intro = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  margin-bottom: 8px;
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ theme }) => theme.colors.doveGray};
`;

export const LinkRow = styled.View`
  align-items: flex-start;
  margin: 4px 0 8px;
`;

export const Action = styled.View`
  margin-top: 16px;
`;
