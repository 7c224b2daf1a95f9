import styled from 'styled-components/native';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

const badge = 28;

export const Wrapper = styled(ShadowBox)<{ $color: string }>`
  width: 60%;
  margin-top: ${badge / 2}px;
  border-color: ${({ $color }) => $color};
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Header = styled.View`
  align-items: center;
  height: ${badge}px;
`;

/** Sits on the card's upper edge. */
export const IconWrapper = styled.View`
  position: absolute;
  top: -${badge / 2}px;
  width: ${badge}px;
  height: ${badge}px;
  align-items: center;
  justify-content: center;
  border-radius: ${badge / 2}px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Body = styled.View`
  align-items: center;
  padding: 0 12px 20px;
`;

const Line = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  text-align: center;
`;

export const Category = styled(Line)<{ $color: string }>`
  ${({ theme }) => theme.fonts.bold()}
  letter-spacing: 2px;
  color: ${({ $color }) => $color};
`;

export const Name = styled(Line)`
  font-size: ${({ theme }) => theme.sizes.s16};
  margin-top: 4px;
`;

/** A fortune still fits in one line: it is large enough for everyone, and grows with nobody's text size. */
export const Miles = styled(Line).attrs({ maxFontSizeMultiplier: 1 })<{ $length: number }>`
  ${({ theme }) => theme.fonts.bold()}
  font-size: ${({ theme, $length }) => theme.size(theme.scaledFontSize(35, Math.max(0, $length - 9), 3))};
  color: ${({ theme }) => theme.colors.tundora};
  margin-top: 8px;
`;

export const MilesLabel = Line;

export const Expiration = styled(Line)`
  font-size: ${({ theme }) => theme.sizes.s12};
  margin-top: 12px;
`;
