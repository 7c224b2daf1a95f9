import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Cities = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
`;

export const SmallText = styled.Text`
  ${text('regular', 's12', 'doveGray')}
  margin-top: 6px;
`;

export const Conditions = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const ConditionsLabel = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 5px;
`;

export const Ends = styled.View`
  flex-direction: row;
  column-gap: 15px;
  margin-top: 8px;
`;

export const End = styled.View`
  flex: 1;
`;

export const DetailLink = styled.View`
  align-items: center;
  margin-top: 15px;
`;
