import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { theme } from '../theme';
import { navigationHeaderScreen } from './headers';

interface Look {
  /** White on blue; grey on white otherwise. */
  blue?: boolean;
  /** What the arrow does in place of a step back. `null`: no arrow. */
  onBack?: (() => void) | null;
  /** What is drawn in place of the arrow. */
  icon?: string;
}

/** The header of a screen: its title, and the way back. What stands at its right stays as it is. */
export function useHeader(title?: string, { blue = false, onBack, icon }: Look = {}) {
  const navigation = useNavigation();
  const latest = useRef(onBack);
  latest.current = onBack;
  const hasArrow = onBack !== null;

  useLayoutEffect(() => {
    const { headerRight, ...options } = navigationHeaderScreen({
      title,
      ...(blue && {
        font: theme.fonts.semiBold(),
        backgroundColor: theme.colors.blue,
        color: theme.colors.white,
      }),
      headerLeft: hasArrow,
      customHeaderLeftIconName: icon,
      headerLeftOnPress: () => (latest.current ?? navigation.goBack)(),
    });
    navigation.setOptions(options);
  }, [navigation, title, blue, hasArrow, icon]);
}
