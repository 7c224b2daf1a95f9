import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import type { UsefulInfoRoutes } from '../routes';
import { LandingContainer } from './LandingContainer';
import { NoContentErrorScreen } from './NoContentErrorScreen';
import { UsefulInfoListScreen } from './UsefulInfoListScreen';

const Stack = createNativeStackNavigator<UsefulInfoRoutes>();

export const UsefulInfoNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
    <Stack.Screen name="UsefulInfoList" component={UsefulInfoListScreen} />
    <Stack.Screen name="LandingContainer" getComponent={() => LandingContainer} />
    <Stack.Screen
      name="ServerError"
      getComponent={() => NoContentErrorScreen}
      options={{ headerShown: false }}
    />
  </Stack.Navigator>
);
