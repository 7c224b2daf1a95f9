import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Content = styled.ScrollView.attrs({
  contentContainerStyle: { alignItems: 'center', padding: 24 },
})``;

export const NumberRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin: 20px 0 28px;
`;

export const MembershipCode = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

export const Buttons = styled.View`
  width: 100%;
  gap: 8px;
`;
