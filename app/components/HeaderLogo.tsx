import styled from 'styled-components/native';
import { images } from './images';

const Logo = styled.Image.attrs({
  source: images.logo_tovi_navbar,
  resizeMode: 'contain',
  accessibilityLabel: 'Corvana Solvane',
})<{ $width: number; $height: number }>`
  align-self: center;
  width: ${({ $width }) => $width}px;
  height: ${({ $height }) => $height}px;
`;

/** The airline's logo in a navigation bar. */
export const HeaderLogo = ({ width = 225, height = 30 }: { width?: number; height?: number }) => (
  <Logo $width={width} $height={height} testID="header-logo-image" />
);
