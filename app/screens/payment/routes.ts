import type { SelectableListParams } from '@/components/forms/SelectableListScreen';

/** The payment with a card, or with miles and a card. */
export type PaymentRoutes = {
  /** Why the last try to pay did not work out. */
  PaymentData: { errorMessage?: string | null } | undefined;
  /** A flight change may cost nothing: then nothing is said of a payment. */
  PaymentLoader: { exchangesWithoutCharge?: boolean } | undefined;
  SelectableList: SelectableListParams;
  /** Which of the provider's failures it was, where it said so. */
  ErrorMercadoPagoPayment: { errorDescription?: string } | undefined;
};

/** The payment on the provider's own page. */
export type MercadoPagoRoutes = {
  FormPayment: { errorMessage?: string | null } | undefined;
  InstructionsPayment: undefined;
  ExpiredReservation: undefined;
};
