import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PurchaseRoutes } from '@/screens/confirmation/routes';

/** The road from the passengers to the confirmed purchase; each step is a stack of its own. */
export type CheckoutRoutes = {
  Passengers: undefined;
  Ancillaries: undefined;
  Payments: undefined;
  MercadoPago: undefined;
  Purchase: NavigatorScreenParams<PurchaseRoutes> | undefined;
  AssistCardOffersScreen: { pnr: string };
  AssistCardErrorScreen: undefined;
};
