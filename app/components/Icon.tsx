import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { SvgProps } from 'react-native-svg';
import styled from 'styled-components/native';
import { glyphNames } from './IconGlyphs';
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

const glyphMap: Record<string, unknown> = MaterialCommunityIcons.glyphMap;

type Glyph = keyof typeof MaterialCommunityIcons.glyphMap;

/** The name in the icon font, if it has that glyph. */
export function glyphOf(name: string): Glyph | undefined {
  const glyph = Object.hasOwn(glyphNames, name) ? glyphNames[name] : name;
  return glyph !== undefined && Object.hasOwn(glyphMap, glyph) ? (glyph as Glyph) : undefined;
}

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
    <MaterialCommunityIcons
      name={glyphOf(name) ?? ('' as Glyph)}
      size={size}
      color={color}
      style={{ minWidth: size, lineHeight: size }}
      accessible={false}
      testID={`${name}-icon`}
    />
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

/** Pictures for which a glyph will not do: they keep their own colours. */
export const IconsSVG: Record<string, (props: SvgProps) => React.JSX.Element> = { MercadoPago };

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
