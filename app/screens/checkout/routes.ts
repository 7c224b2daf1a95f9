import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PassengerTypeCode } from '@/api/types/catalogs';
import type { ServerErrorParams } from '@/components/errors/ServerErrorScreen';
import type { SelectableListParams } from '@/components/forms/SelectableListScreen';
import type { PurchaseRoutes } from '@/screens/confirmation/routes';
import type { GenericErrorParams } from '@/screens/extras/routes';
import type { TermsParams } from '@/screens/info/TermsScreen';
import type { PaymentRoutes } from '@/screens/payment/routes';
import type { PassengerEntry } from '@/store/shopping/passengersData';

/** The road from the passengers to the confirmed purchase; each step is a stack of its own. */
export type CheckoutRoutes = {
  Passengers: NavigatorScreenParams<PassengersRoutes> | undefined;
  Ancillaries: undefined;
  Payments: NavigatorScreenParams<PaymentRoutes> | undefined;
  MercadoPago: undefined;
  Purchase: NavigatorScreenParams<PurchaseRoutes> | undefined;
  AssistCardOffersScreen: { pnr: string };
  AssistCardErrorScreen: GenericErrorParams;
};

/** One passenger of the trip, as the list has it. */
export interface PassengerFormParams {
  /** In the whole list, from 0. */
  index: number;
  type: PassengerTypeCode;
  /** Among the passengers of the same type, from 1. */
  typeIndex: number;
  passengerFormValues: PassengerEntry['passengerFormValues'];
}

/** Who travels, and what comes along. */
export type PassengersRoutes = {
  PassengersSelection: undefined;
  PassengersForm: PassengerFormParams;
  Ancillaries: undefined;
  PurchaseConfirmation: undefined;
  SelectableList: SelectableListParams;
  Terms: TermsParams;
  ServerError: ServerErrorParams;
};
