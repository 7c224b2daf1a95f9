import type { ImageSourcePropType } from 'react-native';

/** A phone picks the size that suits its screen by itself. */
export const forThisScreen = <Pictures extends Record<string, ImageSourcePropType>>(
  pictures: Pictures,
): Pictures => pictures;
