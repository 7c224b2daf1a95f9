import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Bar = styled.Pressable`
  flex-direction: row;
  align-items: center;
  min-height: 52px;
  padding: 6px 14px;
`;

export const Amounts = styled.View`
  flex: 1;
`;

export const AmountLine = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 5px;
`;

export const Quiet = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

export const Amount = styled.Text`
  ${text('bold', 's22', 'blue')}
`;

export const Lowest = styled.Text`
  ${text('semiBold', 's12', 'greenLeaf')}
`;

export const CommonBar = styled.View`
  padding: 10px 14px;
`;

export const CommonRow = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
`;

export const SelectSpace = styled.View`
  width: 40%;
`;
