import { useWindowDimensions } from 'react-native';

/** Between two cards. */
export const gap = 15;

/** A card leaves a glimpse of the next one. */
export function useCardSize() {
  const { width } = useWindowDimensions();
  return { width: width * 0.7, height: width * 0.58 };
}
