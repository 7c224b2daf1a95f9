import styled from 'styled-components/native';

export const CalendarWrapper = styled.View`
  flex: 1;
  margin-top: 20px;
`;

export const Chosen = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
  text-align: center;
  color: ${({ theme }) => theme.colors.madison};
  padding-top: 12px;
`;

export const ButtonWrapper = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  width: 92%;
  margin: 12px 4% 20px;
`;
