import { navigationHeaderScreen } from '@/components/navigation/headers';
import { theme } from '@/components/theme';
import { type TextKey, translate } from '@/i18n/translate';

/** With a way back only where there is somewhere to go back to. */
export const header = (title: TextKey, goBack?: () => void) =>
  navigationHeaderScreen({
    title: translate(title) as string,
    font: theme.fonts.semiBold(),
    backgroundColor: theme.colors.headerBlue,
    color: theme.colors.white,
    headerLeft: Boolean(goBack),
    headerLeftOnPress: goBack,
  });
