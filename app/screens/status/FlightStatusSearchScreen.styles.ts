import styled from 'styled-components/native';
import { text } from '@/components/theme';

/** A band below the picture. */
export const Message = styled.Text`
  ${text('regular', 's16', 'tundora')}
  padding: 14px 20px;
  background-color: ${({ theme }) => theme.colors.zumthor};
`;

export const Form = styled.View`
  padding: 16px 20px 24px;
`;
