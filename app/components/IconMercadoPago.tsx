import Svg, { Ellipse, Path, type SvgProps } from 'react-native-svg';

/** The wallet's payments are known by a handshake: this is our own drawing of one. */
export const MercadoPago = (props: SvgProps) => (
  <Svg width={26} height={21} viewBox="0 0 24 19" {...props}>
    <Ellipse cx={12} cy={9.5} rx={11.4} ry={8.8} fill="#1279BF" />
    <Path d="M3 7 h18 v5 h-18 z" fill="#ffffff" />
  </Svg>
);
