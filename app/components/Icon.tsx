import { Platform, Text } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import styled from 'styled-components/native';
import glyphs from '@/assets/fonts/icomoon.json';
import { IconNames } from '@/config/icons';
import { MercadoPago } from './IconMercadoPago';
import { theme } from './theme';

interface Props {
  /** A value of `IconNames`. It may come as data: a name without a glyph leaves its place empty. */
  name: string;
  size?: number;
  color?: string;
  onPress?: () => void;
  left?: number;
  right?: number;
  testID?: string;
  accessibilityLabel?: string;
}

const codes: Record<string, number> = glyphs;
const glyphOf = (name: string) => (Object.hasOwn(codes, name) ? String.fromCodePoint(codes[name] ?? 0) : '');

// iOS finds a font by the name inside its file.
const fontFamily = Platform.OS === 'ios' ? 'Material Design Icons' : 'icomoon';

/** The font's airplane climbs: along a line of stops it flies level. */
const level = { transform: [{ rotate: '45deg' }] };

interface Margins {
  $left?: number;
  $right?: number;
}

const margins = ({ $left, $right }: Margins) => ({
  ...($left ? { marginLeft: $left } : {}),
  ...($right ? { marginRight: $right } : {}),
});

const Frame = styled.View<Margins>`
  align-items: center;
  justify-content: center;
  ${margins}
`;

const PressableFrame = styled.TouchableOpacity<Margins>`
  align-items: center;
  justify-content: center;
  ${margins}
`;

export function Icon({
  name,
  size = 24,
  color = theme.colors.blue,
  onPress,
  left,
  right,
  testID = name,
  accessibilityLabel,
}: Props) {
  const glyph = (
    <Text
      style={[{ fontFamily, fontSize: size, color }, name === IconNames.AirplaneHorizontal && level]}
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      testID={`${name}-icon`}
    >
      {glyphOf(name)}
    </Text>
  );

  if (!onPress) {
    return (
      <Frame $left={left} $right={right} testID={testID} accessibilityLabel={accessibilityLabel}>
        {glyph}
      </Frame>
    );
  }
  // A finger needs some 44 points, whatever the size of the glyph.
  const reach = Math.max(0, (44 - size) / 2);
  return (
    <PressableFrame
      $left={left}
      $right={right}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      hitSlop={reach}
      onPress={onPress}
      testID={testID}
    >
      {glyph}
    </PressableFrame>
  );
}

export const IconSVGName = { MercadoPago: 'MercadoPago' } as const;

/** Pictures for which a glyph will not do: they keep their own colours, and load when one is first drawn. */
export const IconsSVG: Record<string, (props: SvgProps) => React.JSX.Element> = {
  MercadoPago: (props) => <MercadoPago {...props} />,
};

const SvgFrame = styled.View`
  align-items: center;
  justify-content: center;
`;

export function IconSVG({ name, color = theme.colors.blue, ...picture }: SvgProps & { name: string }) {
  const Picture = Object.hasOwn(IconsSVG, name) ? IconsSVG[name] : undefined;
  if (!Picture) return null;
  return (
    <SvgFrame testID={`${name}-svg-icon`}>
      <Picture color={color} {...picture} />
    </SvgFrame>
  );
}
