import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Area = styled.ScrollView`
  flex: 1;
`;

export const Hint = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  padding: 15px;
`;

export const Flight = styled.View`
  padding: 0 15px;
`;

export const Tabs = styled.View`
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

export const Retry = styled.View`
  padding: 15px;
`;

export const Counter = styled.Text`
  ${text('regular', 's14', 'gray')}
  margin-bottom: 10px;
`;

export const Count = styled.Text`
  ${text('semiBold', 's14', 'blue')}
`;
