import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { navigationHeaderScreen } from './headers';
import { theme } from './theme';

/** The blue header of a screen: its title, and the way back. */
export function useBlueHeader(title: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions(
      navigationHeaderScreen({
        title,
        font: theme.fonts.semiBold(),
        backgroundColor: theme.colors.blue,
        color: theme.colors.white,
        headerLeftOnPress: navigation.goBack,
      }),
    );
  }, [navigation, title]);
}
