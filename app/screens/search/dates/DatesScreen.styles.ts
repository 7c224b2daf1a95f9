import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const CalendarWrapper = styled.View`
  flex: 1;
  margin-top: 20px;
`;

export const Chosen = styled.Text`
  ${text('semiBold', 's16', 'madison')}
  text-align: center;
  padding-top: 12px;
`;

export const ButtonWrapper = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  width: 92%;
  margin: 12px 4% 20px;
`;
