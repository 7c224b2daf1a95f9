import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { UsefulInfoNavigator } from '../info/useful/UsefulInfoNavigator';
import { NotificationsNavigator } from '../notifications/NotificationsNavigator';
import { FlightStatusNavigator } from '../status/FlightStatusNavigator';
import { DrawerNavigator } from './drawer/DrawerNavigator';
import { drawerNavigationOptions } from './drawer/drawerNavigationOptions';
import type { HomeRoutes } from './routes';

const Stack = createNativeStackNavigator<HomeRoutes>();

export const HomeNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={drawerNavigationOptions}>
    <Stack.Screen name="DrawerNavigator" component={DrawerNavigator} />
    <Stack.Screen
      name="FlightStatus"
      getComponent={() => FlightStatusNavigator}
      options={({ route }) => ({
        // It can't be swiped away: the swipe would close the search with it.
        gestureEnabled: getFocusedRouteNameFromRoute(route) !== 'FlightStatusNoResults',
      })}
    />
    <Stack.Screen name="UsefulInfo" getComponent={() => UsefulInfoNavigator} />
    <Stack.Screen
      name="Notification"
      getComponent={() => NotificationsNavigator}
      // A swipe over a message is for its button: only one from the edge leads back.
      options={{ fullScreenGestureEnabled: false }}
    />
    <Stack.Screen name="SelectableList" getComponent={() => SelectableListScreen} />
  </Stack.Navigator>
);
