import { DrawerActions, type NavigationProp, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import styled from 'styled-components/native';
import { HeaderLogo } from '@/components/HeaderLogo';
import { withoutGlass } from '@/components/navigation/headers';
import { translate } from '@/i18n/translate';
import type { HomeRoutes } from '../routes';
import { MenuIcon } from './icons';

const MenuButton = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', hitSlop: 12 })``;

/** These have headers of their own. */
const withoutHeader: string[] = ['FlightStatus', 'UsefulInfo', 'UpdateAppErrorScreen', 'Notification'];

/** The menu and the logo, for as long as nothing is open above the drawer. */
export function drawerNavigationOptions({
  route,
  navigation,
}: {
  route: RouteProp<HomeRoutes>;
  navigation: NavigationProp<HomeRoutes>;
}): NativeStackNavigationOptions {
  return {
    headerShown: navigation.getState().index === 0 && !withoutHeader.includes(route.name),
    headerTitleAlign: 'center',
    headerTitle: () => <HeaderLogo />,
    ...withoutGlass,
    headerLeft: () => (
      <MenuButton
        accessibilityLabel={translate('label.menu')}
        onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
        testID="header-left"
      >
        <MenuIcon />
      </MenuButton>
    ),
    headerRight: () => null,
  };
}
