import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Field = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', activeOpacity: 0.6 })<{
  $width: number;
  $next: boolean;
  $enabled: boolean;
}>`
  flex-direction: row;
  align-items: center;
  width: ${({ $width }) => $width}%;
  min-height: 60px;
  padding: 8px 14px;
  border: 1px solid ${({ theme, $next }) => ($next ? theme.colors.blue : theme.colors.mercury)};
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.white};
  opacity: ${({ $enabled }) => ($enabled ? 1 : 0.5)};
`;

export const Texts = styled.View<{ $freeEnd: number }>`
  flex: 1;
  margin-right: ${({ $freeEnd }) => $freeEnd}px;
`;

/** What a filled field is about. */
export const Caption = styled.Text`
  ${text('regular', 's12', 'doveGray')}
`;

export const Value = styled.Text<{ $filled: boolean }>`
  ${({ theme, $filled }) => ($filled ? theme.fonts.semiBold() : theme.fonts.regular())}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ theme, $filled }) => ($filled ? theme.colors.madison : theme.colors.doveGray)};
`;

export const IconArea = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  padding: 14px;
`;
