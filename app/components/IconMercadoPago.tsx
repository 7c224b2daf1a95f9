import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

/** Our own sign for paying with the wallet: a hand and a coin. */
export const MercadoPago = (props: SvgProps) => (
  <Svg width={26} height={21} viewBox="0 0 24 19" {...props}>
    <Circle cx={13.5} cy={4.8} r={4.3} fill="#ebb845" />
    <Path d="M13.5 2.8V6.8" stroke="#ffffff" strokeWidth={1.3} strokeLinecap="round" />
    <Rect x={0.5} y={9.8} width={3.8} height={8.2} rx={1} fill="#093662" />
    <Path
      fill="#1279bf"
      d="M5.3 11.2C7.6 9.9 9.6 10.2 11.2 11.4H15.2A1.5 1.5 0 0 1 15.2 14.4H11.6V15.2H15.6Q16.3 15.2 16.9 14.8L21 12A1.55 1.55 0 0 1 22.8 14.5L17.6 18Q16.6 18.6 15.4 18.4L5.3 16.8Z"
    />
  </Svg>
);
