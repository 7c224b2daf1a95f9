import styled from 'styled-components/native';
import { text } from '../theme';

export const Wrapper = styled.View`
  flex: 1 1 0%;
`;

export const Row = styled.View`
  flex-direction: row;
`;

export const CheckBoxWrapper = styled.TouchableOpacity<{
  $checked: boolean;
  $invalid: boolean;
  $beside: boolean;
}>`
  width: 20px;
  height: 20px;
  align-items: center;
  justify-content: center;
  margin-right: ${({ $beside }) => ($beside ? 14 : 0)}px;
  border: 2px solid ${({ theme, $invalid }) => ($invalid ? theme.colors.alizarinCrimson : theme.colors.blue)};
  background-color: ${({ theme, $checked }) => ($checked ? theme.colors.blue : theme.colors.transparent)};
`;

export const CheckBoxLabel = styled.Text`
  ${text('regular', 's14', 'gray')}
  flex: 1;
`;

export const CheckBoxError = styled(CheckBoxLabel)`
  color: ${({ theme }) => theme.colors.alizarinCrimson};
  margin: 10px 0;
`;
