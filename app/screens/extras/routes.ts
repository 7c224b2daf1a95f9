import type { ServerErrorParams } from '@/components/errors/ServerErrorScreen';
import type { SelectableListParams } from '@/components/forms/SelectableListScreen';
import type { TermsParams } from '@/screens/info/TermsScreen';
import type { BookingId } from './offer/extrasTrip';

/** Extras for a booking that is there already: chosen, paid by card or with miles, confirmed. */
export type AncillariesRoutes = {
  AncillariesBooking: undefined;
  AncillariesSummary: BookingId;
  AncillariesCheckout: ExtrasCheckoutParams;
  AncillariesPurchaseConfirmation: BookingId;
  PurchaseDetails: undefined;
  ServerError: ServerErrorParams;
  SelectableList: SelectableListParams;
  Terms: TermsParams;
};

interface ExtrasCheckoutParams extends BookingId {
  product: string;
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
