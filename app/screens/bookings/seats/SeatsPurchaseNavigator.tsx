import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { PaymentLoaderScreen } from '@/screens/payment/wait/PaymentLoaderScreen';
import { CheckoutScreen } from './CheckoutScreen';
import { ConfirmationScreen } from './ConfirmationScreen';
import { ErrorPayment } from './ErrorPayment';
import { PurchaseDetailsScreen } from './PurchaseDetailsScreen';
import type { SeatsPurchaseRoutes } from './routes';
import { SeatSelection } from './SeatSelection';
import { SegmentSelection } from './SegmentSelection';
import { ServerErrorScreen } from './ServerErrorScreen';

const Stack = createNativeStackNavigator<SeatsPurchaseRoutes>();

/** What a swipe would lose, or lead back to, is left by its buttons only. */
const withoutSwipe = { gestureEnabled: false };

/** Seats for a booking. */
export const SeatsPurchaseNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
    <Stack.Screen name="SegmentSelection" component={SegmentSelection} options={withoutSwipe} />
    <Stack.Screen name="SeatSelection" getComponent={() => SeatSelection} options={withoutSwipe} />
    <Stack.Screen name="Checkout" getComponent={() => CheckoutScreen} options={withoutSwipe} />
    <Stack.Screen
      name="ServerError"
      getComponent={() => ServerErrorScreen}
      options={{ headerShown: false, gestureEnabled: false }}
    />
    <Stack.Screen name="PaymentLoader" getComponent={() => PaymentLoaderScreen as never} />
    <Stack.Screen name="Confirm" getComponent={() => ConfirmationScreen} options={withoutSwipe} />
    <Stack.Screen name="PurchaseDetails" getComponent={() => PurchaseDetailsScreen} />
    <Stack.Screen name="ErrorPayment" getComponent={() => ErrorPayment} options={withoutSwipe} />
  </Stack.Navigator>
);
