import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Panel = styled.View`
  padding: 12px 14px 4px;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.colors.mercury};
`;

export const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's18', 'blue')}
`;

export const Description = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  margin: 2px 0 10px;
`;

export const Rows = styled.View`
  row-gap: 10px;
  margin-bottom: 12px;
`;

export const Row = styled.Pressable<{ $color: string; $selected: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 10px;
  min-height: 56px;
  padding: 8px 12px;
  border-radius: 5px;
  border: 2px solid ${({ $color }) => $color};
  background-color: ${({ theme, $color, $selected }) => ($selected ? theme.colors.transparent : $color)};
`;

export const Family = styled.View`
  flex-shrink: 1;
`;

export const Price = styled.View`
  flex-shrink: 1;
  align-items: flex-end;
`;

export const Line = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Name = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  flex-shrink: 1;
  font-size: ${({ theme }) => theme.sizes.s18};
  color: ${({ $color }) => $color};
`;

export const Amount = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.bold()}
  font-size: ${({ theme }) => theme.sizes.s18};
  text-align: right;
  color: ${({ $color }) => $color};
`;

export const Currency = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
`;

export const Small = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
  text-align: right;
  color: ${({ $color }) => $color};
`;

export const Included = styled.View`
  flex-direction: row;
  column-gap: 6px;
  margin-top: 4px;
`;

export const Condition = styled.View<{ $enabled: boolean }>`
  opacity: ${({ $enabled }) => ($enabled ? 1 : 0.35)};
`;

export const Conditions = styled.View`
  align-items: center;
  padding: 4px 0 12px;
`;
