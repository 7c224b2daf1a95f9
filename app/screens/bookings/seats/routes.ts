import type { ServerErrorParams } from '@/components/errors/ServerErrorScreen';

/** Seats for a booking: chosen flight by flight, priced, paid. */
export type SeatsPurchaseRoutes = {
  SegmentSelection: undefined;
  SeatSelection: undefined;
  /** Why the last attempt to pay has failed. */
  Checkout: { errorMessage?: string | null } | undefined;
  ServerError: ServerErrorParams;
  PaymentLoader: undefined;
  Confirm: undefined;
  PurchaseDetails: undefined;
  ErrorPayment: undefined;
};
