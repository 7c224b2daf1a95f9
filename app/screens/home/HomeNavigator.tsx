import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { PlainRoute } from '@/components/navigation/PlainScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { DrawerNavigator } from './drawer/DrawerNavigator';
import { drawerNavigationOptions } from './drawer/drawerNavigationOptions';
import type { HomeRoutes } from './routes';

const Stack = createNativeStackNavigator<HomeRoutes>();

export const HomeNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={drawerNavigationOptions}>
    <Stack.Screen name="DrawerNavigator" component={DrawerNavigator} />
    <Stack.Screen name="FlightStatus" component={PlainRoute} />
    <Stack.Screen name="UsefulInfo" component={PlainRoute} />
    <Stack.Screen name="Notification" component={PlainRoute} />
    <Stack.Screen name="SelectableList" getComponent={() => SelectableListScreen} />
  </Stack.Navigator>
);
