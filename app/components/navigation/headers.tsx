import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import styled from 'styled-components/native';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { type TextKey, translate } from '@/i18n/translate';
import { ButtonIcon } from '../ButtonIcon';
import { Icon } from '../Icon';
import { theme, upright } from '../theme';

const { colors, fonts } = theme;

const HeaderText = styled.Text<{ $color: string; $font?: string }>`
  ${({ theme, $font }) => $font ?? theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s20};
  color: ${({ $color }) => $color};
`;

const TextButton = styled.TouchableOpacity`
  min-height: 44px;
  justify-content: center;
  padding: 10px;
  margin-right: 10px;
`;

const ButtonText = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ $color }) => $color};
`;

interface HeaderScreenOptions {
  title?: string;
  font?: string;
  backgroundColor?: string;
  color?: string;
  headerLeft?: unknown;
  headerLeftIconName?: string;
  customHeaderLeftIconName?: string;
  /** There is no automatic step back: without a handler a press does nothing. */
  headerLeftOnPress?: () => void;
}

type HeaderOptions = Pick<
  NativeStackNavigationOptions,
  | 'headerStyle'
  | 'headerTintColor'
  | 'headerTitle'
  | 'headerLeft'
  | 'headerBackVisible'
  | 'headerRight'
  | 'headerLeftBackgroundVisible'
  | 'headerRightBackgroundVisible'
>;

/** Where the button at the left leads, if not back. */
const labels: Record<string, TextKey> = {
  [IconNames.Close]: 'label.close',
  [IconNames.Home]: 'screenNames.home',
};

/** An iPhone would put the buttons of a header into glass. */
export const withoutGlass = { headerLeftBackgroundVisible: false, headerRightBackgroundVisible: false };

/** The header of one screen: a title in the middle and a way back at the left. */
export function navigationHeaderScreen({
  title,
  font = fonts.regular(),
  backgroundColor = colors.white,
  color = colors.doveGray,
  headerLeft = true,
  headerLeftIconName = IconNames.ChevronLeft,
  customHeaderLeftIconName,
  headerLeftOnPress,
}: HeaderScreenOptions = {}): HeaderOptions {
  const icon = customHeaderLeftIconName ?? headerLeftIconName;
  return {
    headerStyle: { backgroundColor },
    headerTintColor: color,
    headerTitle: () => (
      <HeaderText $color={color} $font={font} numberOfLines={1} accessibilityRole="header">
        {title}
      </HeaderText>
    ),
    headerLeft: () =>
      headerLeft ? (
        <ButtonIcon
          name={icon}
          size={28}
          color={color}
          // The house fills its square, the arrow leaves room at its sides.
          left={icon === IconNames.Home ? 8 : undefined}
          onPress={headerLeftOnPress}
          testID="header-left"
          accessibilityLabel={translate(labels[icon] ?? 'label.back')}
        />
      ) : null,
    // Or the phone would put an arrow of its own where there is to be none.
    headerBackVisible: false,
    headerRight: () => null,
    ...withoutGlass,
  };
}

interface HeaderRightOptions {
  /** With an icon, only what a screen reader says. */
  headerRightText?: string | null;
  headerRightIcon?: string;
  headerRightOnPress?: () => void;
  color?: string;
  enabled?: boolean;
}

export function headerRight({
  headerRightText = translate('label.accept'),
  headerRightIcon,
  headerRightOnPress,
  color = colors.doveGray,
  enabled = true,
}: HeaderRightOptions = {}) {
  const onPress = enabled ? headerRightOnPress : noop;
  if (headerRightIcon) {
    return (
      <Icon
        name={headerRightIcon}
        size={28}
        right={12}
        color={color}
        onPress={onPress}
        testID="header-right-icon"
        accessibilityLabel={headerRightText ?? undefined}
      />
    );
  }
  if (!headerRightText) return null;
  return (
    <TextButton
      accessibilityRole="button"
      accessibilityState={{ disabled: !enabled }}
      activeOpacity={enabled ? 0.5 : 1}
      onPress={onPress}
      testID="header-right-text"
    >
      <ButtonText $color={color}>{headerRightText}</ButtonText>
    </TextButton>
  );
}

const longTitle = 20;

/** What an arrow and a word leave of the header, with the title in the middle: a long one takes two lines. */
const TitleBetweenButtons = styled(HeaderText).attrs({ numberOfLines: 2, maxFontSizeMultiplier: 1.2 })<{
  $isLong: boolean;
}>`
  max-width: ${upright.width - 170}px;
  ${({ theme, $isLong }) => $isLong && `font-size: ${theme.sizes.s14};`}
  text-align: center;
`;

export const headerTitle = (text?: string, color: string = colors.doveGray) =>
  text ? (
    <TitleBetweenButtons
      $color={color}
      $isLong={text.length > longTitle}
      testID="header-title"
      accessibilityRole="header"
    >
      {text}
    </TitleBetweenButtons>
  ) : null;

export const headerStyle = (extra?: object) => ({ backgroundColor: colors.white, ...extra });
