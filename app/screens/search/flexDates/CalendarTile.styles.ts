import styled from 'styled-components/native';
import type { Theme } from '@/components/theme';
import { text } from '@/components/theme';

interface Look {
  $selected: boolean;
  /** The best price of the month. */
  $best: boolean;
  /** The best price, or a discount. */
  $notable: boolean;
}

const font = ({ fonts }: Theme, strong: boolean) => (strong ? fonts.semiBold() : fonts.regular());

/** Seven sevenths are more than the row in a phone's 32-bit numbers. */
export const dayWidth = '14.28%';

export const Cell = styled.Pressable<{ $dimmed: boolean }>`
  width: ${dayWidth};
  opacity: ${({ $dimmed }) => ($dimmed ? 0.3 : 1)};
`;

export const Box = styled.View<Look>`
  flex-grow: 1;
  min-height: ${({ theme }) => theme.size(85)};
  align-items: center;
  justify-content: space-between;
  padding: ${({ $selected }) => ($selected ? '9px 2px' : '10px 3px')};
  border: ${({ theme: { colors }, $selected }) =>
    $selected ? `2px solid ${colors.blue}` : `1px solid ${colors.mercury}`};
  border-radius: ${({ $selected }) => ($selected ? 3 : 0)}px;
  background-color: ${({ theme: { colors }, $selected, $notable }) =>
    $notable && !$selected ? colors.zumthor : colors.white};
`;

export const Mark = styled.View`
  position: absolute;
  top: 10px;
  right: 3px;
`;

/** At the left: the mark is at the right. */
export const DayNumber = styled.Text<Look & { $soldOut: boolean }>`
  align-self: flex-start;
  margin-left: 3px;
  ${({ theme, $selected }) => font(theme, $selected)}
  font-size: ${({ theme }) => theme.sizes.s12};
  text-decoration-line: ${({ $soldOut }) => ($soldOut ? 'line-through' : 'none')};
  color: ${({ theme: { colors }, $selected, $notable }) =>
    $selected || $notable ? colors.blue : colors.doveGray};
`;

const fareColor = ({ theme: { colors }, $selected, $best }: Look & { theme: Theme }) =>
  $selected || $best ? colors.blue : colors.doveGray;

/** Whole at any text size of the phone: without its last figures a price is another one. */
export const Price = styled.Text.attrs({ numberOfLines: 1, adjustsFontSizeToFit: true })<
  Look & { $tooMany: number }
>`
  ${({ theme, $selected, $notable }) => font(theme, $selected || $notable)}
  font-size: ${({ theme, $tooMany }) => theme.scaledFontSize(theme.sizeNumber(14), $tooMany, 1.4)}px;
  color: ${fareColor};
`;

export const Currency = styled.Text<Look>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s11};
  text-align: center;
  color: ${fareColor};
`;

export const Fare = styled.View`
  align-items: center;
`;

export const SoldOut = styled.Text`
  ${text('regular', 's11', 'doveGray')}
  margin-bottom: 8px;
  text-align: center;
`;
