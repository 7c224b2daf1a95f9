import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { ExpiredReservation } from './mercadoPago/ExpiredReservation';
import { FormPayment } from './mercadoPago/FormPayment';
import { InstructionsPayment } from './mercadoPago/InstructionsPayment';
import type { MercadoPagoRoutes } from './routes';

const Stack = createNativeStackNavigator<MercadoPagoRoutes>();

/** The payment on the provider's own page. */
export const MercadoPagoNavigator = () => (
  <Stack.Navigator
    initialRouteName="FormPayment"
    UNSTABLE_router={returnToOpenRoute}
    screenOptions={{ gestureEnabled: false, headerTitleAlign: 'center' }}
  >
    <Stack.Screen name="FormPayment" getComponent={() => FormPayment} />
    <Stack.Screen name="InstructionsPayment" getComponent={() => InstructionsPayment} />
    <Stack.Screen name="ExpiredReservation" getComponent={() => ExpiredReservation} />
  </Stack.Navigator>
);
