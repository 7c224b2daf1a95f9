import { theme } from '@/components/theme';

const { colors } = theme;

/** By price band; the first one is free. */
export const rangeSeatColors: readonly string[] = [
  colors.seafoam,
  colors.iceBlue,
  colors.skyBlue,
  colors.tealStone,
  colors.limeGlow,
  colors.goldenRod,
  colors.bronze,
  colors.cobaltBlue,
  colors.deepIndigo,
  colors.midnightBlack,
];

/** A seat that costs something belongs at least to the first band. */
export const seatColor = (total?: number, rangeIndex?: number): string =>
  rangeSeatColors[total ? rangeIndex || 1 : 0] ?? colors.white;
