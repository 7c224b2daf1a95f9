import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { StepBack } from '@/components/navigation/StepBack';
import { ErrorMercadoPagoPayment } from './mercadoPago/ErrorMercadoPagoPayment';
import type { PaymentRoutes } from './routes';
import { PaymentDataScreen } from './step/PaymentDataScreen';
import { PaymentLoaderScreen } from './wait/PaymentLoaderScreen';

const Stack = createNativeStackNavigator<PaymentRoutes>();

/** The payment of a trip with a card, and the wait for its end. */
export const PaymentsNavigator = () => (
  <Stack.Navigator
    initialRouteName="PaymentData"
    UNSTABLE_router={returnToOpenRoute}
    screenOptions={{ gestureEnabled: false, headerTitleAlign: 'center' }}
  >
    <Stack.Screen name="PaymentData" getComponent={() => PaymentDataScreen} />
    <Stack.Screen name="PaymentLoader" getComponent={() => PaymentLoaderScreen} />
    <Stack.Screen
      name="SelectableList"
      getComponent={() => SelectableListScreen}
      layout={({ children }) => <StepBack>{children}</StepBack>}
    />
    <Stack.Screen name="ErrorMercadoPagoPayment" getComponent={() => ErrorMercadoPagoPayment} />
  </Stack.Navigator>
);
