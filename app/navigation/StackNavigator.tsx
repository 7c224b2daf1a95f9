import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LogBox, Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { NetworkErrorScreen } from '@/components/errors/NetworkErrorScreen';
import { ServerErrorScreen } from '@/components/errors/ServerErrorScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { UserReviewNavigator } from '@/screens/home/review/UserReviewNavigator';
import { UpdateAppErrorScreen } from '@/start/UpdateAppErrorScreen';
import { BottomTabsNavigation } from './BottomTabsNavigation';
import type { RootRoutes } from './routes';

const Stack = createNativeStackNavigator<RootRoutes>();

// As on a phone. A browser would only cover the tabs that were left, and the keyboard would still find them.
if (Platform.OS === 'web') enableScreens();

// Nobody stores where the traveller was: a route may be given a function.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/** The root: the tabs, and what covers them. */
export const StackNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerShown: false }}>
    <Stack.Screen name="BottomTabsNavigation" component={BottomTabsNavigation} />
    <Stack.Screen name="ServerErrorScreen" component={ServerErrorScreen} />
    <Stack.Screen name="NetworkErrorScreen" component={NetworkErrorScreen} />
    <Stack.Screen
      name="UpdateAppErrorScreen"
      getComponent={() => UpdateAppErrorScreen}
      options={{ gestureEnabled: false }}
    />
    <Stack.Screen name="UserReviewNavigator" getComponent={() => UserReviewNavigator} />
  </Stack.Navigator>
);
