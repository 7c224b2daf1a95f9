import type { RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { MyBookingsErrorScreen } from '../MyBookingsErrorScreen';
import type { MyBookingsRoutes } from '../routes';
import { ChangeSeatFlightSummary } from './ChangeSeatFlightSummary';
import { ChangeSeatSuccessScreen } from './ChangeSeatSuccessScreen';
import type { ChangeSeatRoutes } from './routes';
import { SelectSeatsScreen } from './SelectSeatsScreen';

const Stack = createNativeStackNavigator<ChangeSeatRoutes>();

interface Props {
  route: RouteProp<MyBookingsRoutes, 'ChangeSeatNavigator'>;
}

/** From a booking that is checked in to another seat, and back to its passes. */
export const ChangeSeatNavigator = ({ route }: Props) => (
  <Stack.Navigator
    initialRouteName="ChangeSeatFlightSummary"
    UNSTABLE_router={returnToOpenRoute}
    screenOptions={{ headerTitleAlign: 'center', gestureEnabled: false }}
  >
    <Stack.Screen
      name="ChangeSeatFlightSummary"
      component={ChangeSeatFlightSummary}
      initialParams={route.params}
    />
    <Stack.Screen name="SelectSeats" getComponent={() => SelectSeatsScreen} />
    <Stack.Screen name="ErrorScreen" getComponent={() => MyBookingsErrorScreen} />
    <Stack.Screen name="ChangeSeatSuccess" getComponent={() => ChangeSeatSuccessScreen} />
  </Stack.Navigator>
);
