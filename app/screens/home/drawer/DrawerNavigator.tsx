import { createDrawerNavigator } from '@react-navigation/drawer';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { ContactScreen } from '@/screens/info/contact/ContactScreen';
import { HomeScreen } from '../HomeScreen';
import type { DrawerRoutes } from '../routes';
import { Drawer } from './Drawer';

const Navigator = createDrawerNavigator<DrawerRoutes>();

export const DrawerNavigator = () => (
  <Navigator.Navigator
    drawerContent={(props) => <Drawer {...props} />}
    screenOptions={{
      headerShown: false,
      drawerStyle: { backgroundColor: theme.colors.alabaster },
      overlayAccessibilityLabel: translate('label.close'),
    }}
  >
    <Navigator.Screen name="Home" component={HomeScreen} />
    <Navigator.Screen name="Contact" getComponent={() => ContactScreen} />
  </Navigator.Navigator>
);
