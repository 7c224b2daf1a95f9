import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Content = styled.ScrollView.attrs({ contentContainerStyle: { padding: 15 } })`
  flex: 1;
`;

export const AlertArea = styled.View`
  margin-bottom: 16px;
`;

export const Instruction = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  margin: 4px 0 16px;
`;

export const LegTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's18', 'blue')}
`;

export const LegRoute = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
`;

export const LegWay = styled.Text`
  ${text('regular', 's14', 'grayCenizo')}
  margin-bottom: 10px;
`;
