import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Sheet = styled.View`
  padding: 15px 15px 30px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Information = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  margin: 5px 0 15px;
`;

export const PassengerRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: 10px;
`;

export const PassengerName = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
  flex-shrink: 1;
  margin-left: 10px;
`;

export const Note = styled.Text`
  ${text('regular', 's12', 'gray')}
  margin-bottom: 5px;
`;

export const Gender = styled.View`
  margin: 15px 0 5px;
`;

export const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
  margin: 15px 0 10px;
`;

export const SwitchText = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  flex-shrink: 1;
  margin-left: 10px;
`;

export const Save = styled.View`
  margin-top: 15px;
`;
