import type { ServerErrorParams } from '@/components/errors/ServerErrorScreen';
import type { SelectableListParams } from '@/components/forms/SelectableListScreen';
import type { TermsParams } from '@/screens/info/TermsScreen';

/** Extras for a booking that is there already: chosen, paid by card or with miles, confirmed. */
export type AncillariesRoutes = {
  AncillariesBooking: undefined;
  AncillariesSummary: undefined;
  AncillariesCheckout: ExtrasCheckoutParams;
  AncillariesPurchaseConfirmation: undefined;
  PurchaseDetails: undefined;
  ServerError: ServerErrorParams;
  SelectableList: SelectableListParams;
  Terms: TermsParams;
};

export interface ExtrasCheckoutParams {
  product: string;
  reservationCode: string;
  /** Of the booking's first passenger. */
  lastName: string;
  /** Why the last payment failed, where the form can put it right. */
  errorMessage?: string;
}

/** An error that tells the whole story in the words of whoever opens it. */
export interface GenericErrorParams {
  headerTitle: string;
  errorTitle: string;
  errorDescription: string;
  buttonText: string;
  /** Without one, the arrow of the header leads back. Missing means yes. */
  showButton?: boolean;
}
