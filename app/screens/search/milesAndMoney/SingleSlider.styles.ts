import PhoneSlider from '@react-native-community/slider';
import styled from 'styled-components/native';
import { text } from '@/components/theme';

const thumb = 20;

export const Block = styled.View`
  width: 100%;
`;

export const Bubble = styled.View<{ $shift: number }>`
  width: 50%;
  align-items: center;
  padding: 8px 4px;
  border: 2px solid ${({ theme }) => theme.colors.blue};
  border-radius: 5px;
  background-color: ${({ theme }) => theme.colors.white};
  transform: translateX(${({ $shift }) => $shift}px);
`;

/** A triangle: the border of a box without content. */
const Triangle = styled.View<{ $size: number; $color: string }>`
  width: 0;
  height: 0;
  border-left-width: ${({ $size }) => $size}px;
  border-right-width: ${({ $size }) => $size}px;
  border-top-width: ${({ $size }) => $size}px;
  border-left-color: transparent;
  border-right-color: transparent;
  border-top-color: ${({ $color }) => $color};
`;

export const Pointer = styled(Triangle).attrs(({ theme }) => ({
  $size: 12,
  $color: theme.colors.blue,
}))<{ $left: number }>`
  margin-top: -2px;
  margin-left: ${({ $left }) => $left}px;
`;

/** Opens the bubble's border above the pointer. */
export const PointerInside = styled(Triangle).attrs(({ theme }) => ({
  $size: 9,
  $color: theme.colors.white,
}))`
  position: absolute;
  top: -12px;
  left: -9px;
`;

export const MilesText = styled.Text`
  ${text('bold', 's16', 'doveGray')}
`;

export const PesosText = styled.Text`
  ${text('regular', 's12', 'gray')}
`;

export const TrackArea = styled.View`
  height: 44px;
  justify-content: center;
`;

export const Track = styled.View`
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.mercury};
`;

/** The part left of the thumb. */
export const Passed = styled.View<{ $position: number }>`
  width: ${({ $position }) => $position * 100}%;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

/** The thumb travels between the ends of the track. */
export const ThumbWay = styled.View`
  position: absolute;
  left: 0;
  right: ${thumb}px;
`;

export const Thumb = styled.View<{ $position: number }>`
  left: ${({ $position }) => $position * 100}%;
  width: ${thumb}px;
  height: ${thumb}px;
  border: 1px solid ${({ theme }) => theme.colors.silver};
  border-radius: ${thumb / 2}px;
  background-color: ${({ theme }) => theme.colors.white};
`;

/**
 * The phone's own slider takes the finger and the screen reader, over a track that looks the same everywhere.
 * Fully transparent, iOS would not let it be touched.
 */
export const Slider = styled(PhoneSlider)`
  position: absolute;
  width: 100%;
  height: 44px;
  opacity: 0.02;
`;

export const Bounds = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

export const Bound = styled.View<{ $last?: boolean }>`
  align-items: ${({ $last }) => ($last ? 'flex-end' : 'flex-start')};
`;

export const BoundMiles = styled(PesosText)`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s13};
`;

export const TaxText = styled.Text`
  ${text('italic', 's12', 'gray')}
  margin-top: 15px;
`;
