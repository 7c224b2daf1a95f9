import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Content = styled.View`
  padding: 0 20px 20px;
`;

export const Notices = styled.View`
  gap: 8px;
  margin-bottom: 12px;
`;

export const Intro = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  margin-bottom: 8px;
`;

export const LinkRow = styled.View`
  align-items: flex-start;
  margin: 4px 0 8px;
`;

export const Action = styled.View`
  margin-top: 16px;
`;
