import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { ActiveNotificationScreen } from './ActiveNotificationScreen';
import { NotificationTrayScreen } from './NotificationTrayScreen';
import type { NotificationsRoutes } from './routes';

const Stack = createNativeStackNavigator<NotificationsRoutes>();

export const NotificationsNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
    <Stack.Screen name="NotificationTrayScreen" component={NotificationTrayScreen} />
    <Stack.Screen name="ActiveNotification" getComponent={() => ActiveNotificationScreen} />
  </Stack.Navigator>
);
