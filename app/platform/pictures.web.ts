import type { ImageSourcePropType } from 'react-native';

const scale = Math.min(3, Math.ceil(window.devicePixelRatio || 1));
const suffix = scale > 1 ? `@${scale}x` : '';

/** The browser would show every picture in its smallest size: blurred, where a point has several pixels. */
export const forThisScreen = <Pictures extends Record<string, ImageSourcePropType>>(
  pictures: Pictures,
): Pictures =>
  Object.fromEntries(
    Object.entries(pictures as Record<string, { uri: string }>).map(([name, picture]) => [
      name,
      { ...picture, uri: picture.uri.replace(/\.png$/, `${suffix}.png`) },
    ]),
  ) as Pictures;
