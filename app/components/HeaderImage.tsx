import type { ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';
import { upright } from './theme';

const Header = styled.Image.attrs({ resizeMode: 'cover' })`
  width: 100%;
  height: ${upright.height * 0.3}px;
`;

/** The picture at the top of a screen: one of the app's own, or one with an address. */
export const HeaderImage = ({ asset }: { asset: ImageSourcePropType | string }) => (
  <Header source={typeof asset === 'string' ? { uri: asset } : asset} />
);
