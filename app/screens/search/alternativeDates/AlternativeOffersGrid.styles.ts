import styled from 'styled-components/native';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

interface Layout {
  /** A round trip has a column more: the days of return. */
  $roundTrip: boolean;
}

export const Block = styled.View<Layout>`
  width: ${({ $roundTrip }) => ($roundTrip ? 100 : 90)}%;
  align-self: center;
  padding: 12px 0 20px;
`;

/** One day of return. However many days of departure there are, each keeps its column. */
export const Line = styled.View`
  flex-direction: row;
  justify-content: space-evenly;
`;

export const Item = styled.View<Layout>`
  width: ${({ $roundTrip }) => ($roundTrip ? 23 : 31)}%;
`;

export const OutboundDay = styled(Item)`
  align-items: center;
  justify-content: flex-end;
`;

export const InboundDay = styled(Item)`
  align-items: flex-end;
  justify-content: center;
  padding-top: 19px;
`;

export const Direction = styled.Text`
  ${text('semiBold', 's12', 'blue')}
`;

export const DayLabel = styled.Text.attrs({ maxFontSizeMultiplier: 1.3 })<{
  $searched: boolean;
  $right?: boolean;
}>`
  ${({ theme, $searched }) => ($searched ? theme.fonts.semiBold() : theme.fonts.regular())}
  font-size: ${({ theme }) => theme.sizes.s13};
  text-align: ${({ $right }) => ($right ? 'right' : 'center')};
  color: ${({ theme: { colors }, $searched }) => ($searched ? colors.blue : colors.doveGray)};
`;

export const Cell = styled.Pressable<Layout & { $faded: boolean }>`
  width: ${({ $roundTrip }) => ($roundTrip ? 23 : 31)}%;
  opacity: ${({ $faded }) => ($faded ? 0.3 : 1)};
`;

/** As high as the icon, so that the boxes of a row stay in line. */
export const Mark = styled.View`
  height: 19px;
  align-items: center;
  justify-content: center;
`;

export const Box = styled(ShadowBox)<{ $selected: boolean; $best: boolean }>`
  flex-grow: 1;
  min-height: ${({ theme }) => theme.size(100)};
  align-items: center;
  justify-content: center;
  padding: 2px;
  border-color: ${({ theme: { colors }, $selected }) => ($selected ? colors.blue : colors.mercury)};
  background-color: ${({ theme: { colors }, $best }) => ($best ? colors.zumthor : colors.white)};
`;

const FareText = styled.Text<{ $strong: boolean }>`
  ${({ theme, $strong }) => ($strong ? theme.fonts.semiBold() : theme.fonts.regular())}
  color: ${({ theme: { colors }, $strong }) => ($strong ? colors.blue : colors.doveGray)};
`;

const roomyLength = 9;

/** In one line: a long amount is smaller. */
export const Price = styled(FareText).attrs({ numberOfLines: 1, adjustsFontSizeToFit: true })<{
  $length: number;
}>`
  font-size: ${({ theme, $length }) =>
    theme.scaledFontSize(theme.sizeNumber(15), Math.min(Math.max(0, $length - roomyLength), 4), 1)}px;
`;

export const Currency = styled(FareText)`
  font-size: ${({ theme }) => theme.sizes.s12};
`;

export const SoldOut = styled.Text<{ $selected: boolean }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s12};
  text-align: center;
  color: ${({ theme: { colors }, $selected }) => ($selected ? colors.blue : colors.doveGray)};
`;
