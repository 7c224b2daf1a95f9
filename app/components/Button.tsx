import type { PressableProps } from 'react-native';
import { Content, Description, Frame, Label, Texts } from './Button.styles';
import { Icon, IconSVG, IconsSVG } from './Icon';
import { theme } from './theme';

interface Props extends Omit<PressableProps, 'disabled' | 'onPress'> {
  text: string;
  /** A second, smaller line. */
  description?: string;
  onPress?: () => void;
  primary?: boolean;
  /** Anything but a boolean counts as true: a condition that is not known yet keeps the button off. */
  disabled?: unknown;
  /** The outlined look, or the greyed one. */
  toggled?: boolean;
  icon?: string;
  iconColored?: boolean;
  padding?: string;
  fontSize?: number;
  transparentBackground?: boolean;
}

interface Look {
  primary: boolean;
  disabled: boolean;
  toggled: boolean;
  transparentBackground: boolean;
}

const { colors } = theme;

/** The first rule that applies wins. */
function buttonColors({ primary, disabled, toggled, transparentBackground }: Look) {
  const label = (quiet: string) => {
    if (disabled && !primary) return colors.toggleGray;
    return primary ? colors.white : quiet;
  };
  const background = () => {
    if (transparentBackground) return colors.transparent;
    if (primary) return disabled ? colors.mercury : colors.blue;
    return toggled ? `${colors.white}00` : colors.concrete;
  };
  const border = () => {
    if (disabled) return colors.mercury;
    return toggled ? colors.blue : colors.toggleGray;
  };
  return {
    background: background(),
    border: border(),
    label: label(toggled ? colors.blue : colors.gray),
    description: label(colors.gray),
  };
}

export function Button({
  text,
  description,
  onPress,
  primary = false,
  disabled: off = false,
  toggled = true,
  icon,
  iconColored = false,
  padding = '10px 0',
  fontSize = theme.sizeNumber(14),
  transparentBackground = false,
  ...frame
}: Props) {
  const disabled = off !== false;
  const look = buttonColors({ primary, disabled, toggled, transparentBackground });
  const align = icon ? 'left' : 'center';

  return (
    <Frame
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      {...frame}
      disabled={disabled}
      onPress={() => onPress?.()}
      $background={look.background}
      $border={look.border}
      $padding={padding}
    >
      {({ pressed }) => (
        <Content $centered={!icon} $pressed={pressed}>
          {icon && icon in IconsSVG && <IconSVG name={icon} />}
          {icon && !(icon in IconsSVG) && (
            <Icon name={icon} size={20} color={toggled || iconColored ? colors.blue : colors.gray} />
          )}
          <Texts $beside={Boolean(icon)}>
            <Label $color={look.label} $size={fontSize} $align={align}>
              {text}
            </Label>
            {description ? (
              <Description $color={look.description} $align={align}>
                {description}
              </Description>
            ) : null}
          </Texts>
        </Content>
      )}
    </Frame>
  );
}
