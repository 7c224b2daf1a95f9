import { Dimensions, Platform } from 'react-native';

const colors = {
  alizarinCrimson: '#DF1A2C',
  black: '#000000',
  white: '#ffffff',
  alabaster: '#fafafa',
  alto: '#D6D6D6',
  mercury: '#e9e9e9',
  concrete: '#f3f3f3',
  dustyGray: '#979797',
  toggleGray: '#DDDDDD',
  gray: '#808080',
  doveGray: '#696969',
  grayScorpion: '#909090',
  mediumGray: '#919191',
  lightGray: '#F2F2F2',
  cloudGray: '#9F9F9F',
  zumthor: '#edf6ff',
  blue: '#1279BF',
  madison: '#093662',
  blueLagoon: '#068089',
  lochmara: '#007bc7',
  funBlue: '#1b5eb6',
  fuchsiaBlue: '#7654c9',
  royalBlue: '#454fe3',
  mulledWine: '#4f406a',
  transparent: '#00000000',
  pickledBluewood: '#34495E',
  astral: '#396FA5',
  visVis: '#ffec9e',
  tundora: '#4d4d4d',
  pippin: '#ffe2e6',
  monza: '#D0021B',
  silver: '#c5c5c5',
  silverChalice: '#b2b2b2',
  anakiwa: '#a9d4ff',
  kidnapper: '#e7efde',
  greenLeaf: '#417505',
  denim: '#1279BF',
  havelockBlue: '#5294D6',
  woodsmoke: '#131517',
  stormDust: '#71716f',
  butteredRum: '#a98813',
  galliano: '#DBB310',
  headerBlue: '#0077c2',
  grayCenizo: '#808080',
  platinumGray: '#D8D8D8',
  lightGrey: '#E9EFF6',
  almostWhite: '#F9F9F9',
  lightSilver: '#D7D7D7',
  lightBlueTerciaryBackground: '#EDF6FF',
  darkGray: '#5A5A5A',
  skyPriorityRed: '#DF1B2B',
  azureBlue: '#3478BD',
  seafoam: '#6CC2A2',
  iceBlue: '#CEF3FD',
  skyBlue: '#62D6F6',
  tealStone: '#3A7F93',
  limeGlow: '#F5FF52',
  goldenRod: '#EBB845',
  bronze: '#A27D2A',
  cobaltBlue: '#3341AB',
  deepIndigo: '#0E175D',
  midnightBlack: '#01083F',
} as const;

const shadows = {
  black10: 'rgba(0, 0, 0, 0.10)',
  black20: 'rgba(0, 0, 0, 0.20)',
  black25: 'rgba(0, 0, 0, 0.25)',
  black30: 'rgba(0, 0, 0, 0.30)',
  black50: 'rgba(0, 0, 0, 0.50)',
  mineShaft28: 'rgba(48, 48, 48, 0.28)',
  white05: 'rgba(255, 255, 255, 0.05)',
  white30: 'rgba(255, 255, 255, 0.30)',
  white80: 'rgba(255, 255, 255, 0.80)',
  white200: 'rgba(255, 255, 255, 2)',
} as const;

const designWidth = 380;
const tabletWidth = 450;
const smallestUnit = 0.5;

/** Layouts are drawn for a window 380 points wide: they grow with it, and more slowly on tablets. */
export function calculateREMforDevice({ width }: { width: number; height?: number }) {
  const rem = width / designWidth;
  const damping = width > tabletWidth ? 1 + ((width - tabletWidth) / 318) * (0.7 - 1) : 1;
  return Math.max(rem * damping, smallestUnit);
}

type FontStyle = { fontFamily: string; fontWeight?: '600' | '800'; fontStyle?: 'italic' };
interface Font {
  (asText?: true): string;
  (asText: false): FontStyle;
}

/** iOS finds a font by its own name and weight, Android and the browser by the name of its file. */
function font(ios: boolean, androidFamily: string, variant: Omit<FontStyle, 'fontFamily'> = {}): Font {
  const style: FontStyle = ios
    ? { fontFamily: 'Source Sans Pro', ...variant }
    : { fontFamily: androidFamily };
  const text = Object.entries(style)
    .map(([name, value]) => `${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}: ${value};`)
    .join(' ');
  return ((asText = true) => (asText ? text : style)) as Font;
}

function createTheme(window: { width: number; height?: number }, platform: string) {
  const ios = platform === 'ios';
  const rem = calculateREMforDevice(window);
  const sizeNumber = (n: number) => n * rem * (ios ? 1.1 : 1);
  const size = (n: number) => `${sizeNumber(n)}px`;

  return {
    colors,
    shadows,
    sizes: {
      s10: size(10),
      s11: size(11),
      s12: size(12),
      s13: size(13),
      s14: size(14),
      s15: size(15),
      s16: size(16),
      s17: size(17),
      s18: size(18),
      s20: size(20),
      s22: size(22),
      s24: size(24),
      s25: size(25),
      s30: size(30),
      s35: size(35),
      s40: size(40),
      s50: size(50),
      s60: size(60),
    },
    size,
    scale: size,
    sizeNumber,
    /** The height of a bar at the bottom, as a share of the window's height. */
    sizeBottomButton: (n: number) => `${n * rem * (ios ? 0.48 : 0.52)}px`,
    spacing: (n: number) => `${n * 8}px`,
    fonts: {
      regular: font(ios, 'regular'),
      semiBold: font(ios, 'SemiBold', { fontWeight: '600' }),
      bold: font(ios, 'Bold', { fontWeight: '800' }),
      italic: font(ios, 'Italic', { fontStyle: 'italic' }),
    },
    /** Shrinks a long text: `step` points less for each of `steps` characters too many. */
    scaledFontSize: (base: number, steps: number, step: number) => base - steps * step,
  };
}

export type Theme = ReturnType<typeof createTheme>;

const { width, height } = Dimensions.get('window');
/** The window of the phone held upright. It may lie on its side when the app starts. */
export const upright = { width: Math.min(width, height), height: Math.max(width, height) };
export const theme = createTheme(upright, Platform.OS);

/** How a text looks: its font, size and colour. */
export const text =
  (font: keyof Theme['fonts'], size: keyof Theme['sizes'], color: keyof Theme['colors']) =>
  ({ theme: { fonts, sizes, colors } }: { theme: Theme }) =>
    `${fonts[font]()} font-size: ${sizes[size]}; color: ${colors[color]};`;
