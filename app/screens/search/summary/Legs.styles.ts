import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const PlainWrapper = styled.View.attrs({ testID: 'wrapper-leg-id' })``;

export const TouchableWrapper = styled.TouchableOpacity.attrs({
  testID: 'wrapper-leg-id',
  accessibilityRole: 'button',
})``;

export const LegInformationWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 8px;
`;

export const Stops = styled.Text`
  ${text('regular', 's14', 'gray')}
`;

export const Cities = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  margin-bottom: 4px;
`;
