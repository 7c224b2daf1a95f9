import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { ServerErrorScreen } from '@/components/errors/ServerErrorScreen';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { CheckoutPurchaseConfirmationScreen } from '@/screens/confirmation/CheckoutPurchaseConfirmationScreen';
import { AncillariesScreen } from '@/screens/extras/checkout/AncillariesScreen';
import { TermsScreen } from '@/screens/info/TermsScreen';
import { emptyExtras } from '@/store/shopping/ancillaries/trip';
import type { AppDispatch } from '@/store/types';
import { PassengersFormScreen } from './passengerForm/PassengersFormScreen';
import { PassengersSelection } from './passengers/PassengersSelection';
import type { PassengersRoutes } from './routes';

const Stack = createNativeStackNavigator<PassengersRoutes>();

/** The first step of the checkout: who travels, and what comes along. */
export function PassengersNavigator() {
  const dispatch = useDispatch<AppDispatch>();
  // The extras of another trip have no place in this one, nor its own in the next.
  useEffect(() => {
    dispatch(emptyExtras());
    return () => void dispatch(emptyExtras());
  }, [dispatch]);

  return (
    <Stack.Navigator
      initialRouteName="PassengersSelection"
      UNSTABLE_router={returnToOpenRoute}
      screenOptions={{ headerTitleAlign: 'center' }}
    >
      <Stack.Screen name="PassengersSelection" getComponent={() => PassengersSelection} />
      <Stack.Screen name="PassengersForm" getComponent={() => PassengersFormScreen} />
      <Stack.Screen name="Ancillaries" getComponent={() => AncillariesScreen} />
      <Stack.Screen name="PurchaseConfirmation" getComponent={() => CheckoutPurchaseConfirmationScreen} />
      <Stack.Screen name="SelectableList" getComponent={() => SelectableListScreen} />
      <Stack.Screen name="Terms" getComponent={() => TermsScreen} />
      <Stack.Screen name="ServerError" component={ServerErrorScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
