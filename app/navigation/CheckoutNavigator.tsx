import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { StepBack } from '@/components/navigation/StepBack';
import { PassengersNavigator } from '@/screens/checkout/PassengersNavigator';
import type { CheckoutRoutes } from '@/screens/checkout/routes';
import { PurchaseNavigator } from '@/screens/confirmation/PurchaseNavigator';
import { AssistCardOffersScreen } from '@/screens/extras/assistance/AssistCardOffersScreen';
import { GenericErrorScreen } from '@/screens/extras/assistance/GenericErrorScreen';
import { AncillariesScreen } from '@/screens/extras/checkout/AncillariesScreen';
import { MercadoPagoNavigator } from '@/screens/payment/MercadoPagoNavigator';
import { PaymentsNavigator } from '@/screens/payment/PaymentsNavigator';
import { resetPurchaseGeneration } from '@/store/shopping/purchaseGeneration/slice';
import type { AppDispatch } from '@/store/types';

const Stack = createNativeStackNavigator<CheckoutRoutes>();

/** The checkout is left by its own buttons, never by a swipe. */
export function CheckoutNavigator() {
  const dispatch = useDispatch<AppDispatch>();
  // A reservation that an earlier checkout has left unpaid is none of this one's.
  useEffect(() => void dispatch(resetPurchaseGeneration()), [dispatch]);

  return (
    <Stack.Navigator
      initialRouteName="Passengers"
      UNSTABLE_router={returnToOpenRoute}
      screenOptions={{ headerShown: false, gestureEnabled: false }}
    >
      <Stack.Screen name="Ancillaries" getComponent={() => AncillariesScreen} />
      <Stack.Screen name="Payments" getComponent={() => PaymentsNavigator} />
      <Stack.Screen name="MercadoPago" getComponent={() => MercadoPagoNavigator} />
      <Stack.Screen name="Passengers" getComponent={() => PassengersNavigator} />
      <Stack.Screen name="Purchase" getComponent={() => PurchaseNavigator} />
      <Stack.Group
        screenOptions={{ headerShown: true, headerTitleAlign: 'center' }}
        screenLayout={({ children }) => <StepBack>{children}</StepBack>}
      >
        <Stack.Screen name="AssistCardOffersScreen" getComponent={() => AssistCardOffersScreen} />
        <Stack.Screen name="AssistCardErrorScreen" getComponent={() => GenericErrorScreen} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
