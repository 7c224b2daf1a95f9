import styled from 'styled-components/native';
import { text } from '@/components/theme';

/** The switch between money and miles. */
export const Header = styled.View`
  padding: 15px 20px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const SwitchLabel = styled.Text`
  ${text('semiBold', 's16', 'astral')}
  flex-shrink: 1;
`;

export const ButtonWrapper = styled.View`
  padding: 20px;
`;
