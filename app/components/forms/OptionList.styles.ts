import styled from 'styled-components/native';
import { text } from '../theme';

export const OptionsListWrapper = styled.View`
  flex: 1;
`;

export const SeparatorLine = styled.View`
  width: 100%;
  height: 1px;
  background-color: ${({ theme }) => theme.colors.alto};
`;

export const OptionContainer = styled.TouchableOpacity`
  flex-direction: row;
  align-items: center;
  padding: 20px 0;
`;

export const OptionTextContainer = styled.View`
  flex: 1;
`;

export const OptionIconContainer = styled.View`
  margin: 0 10px;
`;

export const CircleSelected = styled.View`
  width: 20px;
  height: 20px;
  align-items: center;
  justify-content: center;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.astral};
`;

export const CircleNotSelected = styled.View`
  width: 20px;
  height: 20px;
  border: 1px solid ${({ theme }) => theme.colors.alto};
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.concrete};
`;

export const Text = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;
