import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Card = styled.View<{ $color: string }>`
  margin: 0 4% 14px;
  border: 1px solid ${({ $color }) => $color};
  border-radius: 4px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Header = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })<{ $color: string }>`
  flex-direction: row;
  align-items: center;
  min-height: 52px;
  padding: 8px 14px;
  background-color: ${({ $color }) => $color};
`;

export const Code = styled.Text`
  ${text('semiBold', 's18', 'white')}
  margin-left: 10px;
`;

export const Name = styled.Text.attrs({ numberOfLines: 1 })`
  ${text('italic', 's14', 'white')}
  flex: 1;
  margin: 0 8px;
`;

export const Content = styled.View`
  padding: 14px;
`;

export const Buttons = styled.View`
  row-gap: 10px;
  margin-top: 14px;
`;

export const Failure = styled.Text.attrs({ accessibilityRole: 'alert' })`
  ${text('regular', 's14', 'doveGray')}
`;
