/** The first six digits of card numbers: a list of them, or all from `start` to `end`. */
export type BinRule = { values: number[] } | { start: number; end: number };

/** What one card brand, or one bank with a brand, offers for a number of monthly payments. */
export interface PaymentPlan {
  /** Code of the payment-method catalog. */
  paymentMethod: string;
  /** The bank's code in the same catalog. */
  issuer?: string | null;
  /** The cards that it admits (none listed: all), and those that it refuses. */
  bins?: BinRule[];
  blockedBins?: BinRule[];
  installmentAmount?: number;
  interestRate?: number;
  totalInterest?: number;
  /** The price with its interest. */
  totalAmount?: number;
}

/** By number of monthly payments: "1", "3", "12". */
export type PlansByMonths = Record<string, PaymentPlan[]>;

export interface PaymentData {
  currency: string;
  amount: number;
}

/** The ways to pay an amount. */
export interface PaymentOptionsResponse {
  interestFreeInstallments?: PlansByMonths;
  fixedInstallments?: PlansByMonths;
  /** Codes of card brands. */
  debitCards?: string[];
  debitCardDetails?: PlansByMonths;
  /** `EXTERNAL` lists the providers that take the payment on a page of their own. */
  alternativeFormOfPayments?: Record<string, string[]>;
  paymentData?: PaymentData;
}

export interface PaymentSegment {
  origin: string;
  destination: string;
  operatingAirline?: string;
  flightNumber?: string;
  departureDate?: string;
  arrivalDate?: string;
}

/** What the ways to pay depend on. */
export interface PaymentOptionsRequest {
  segments?: PaymentSegment[];
  routes?: unknown;
  channel: { code: string };
  /** The seat purchase writes its amount as a text. */
  paymentData: { currency: string; amount: number | string };
  flightType?: string | null;
  adtCount?: number;
  chdCount?: number;
  infCount?: number;
  product?: string;
}

/** Where a channel shows a way to pay. */
export interface PaymentOptionOrderRule {
  active: boolean;
  name: string;
  /** "P1T" one card, "P2T" two cards, "MP" MercadoPago. */
  code: string;
  pointOfSale: string[];
  /** A whole number, written as a text. */
  order: string;
}
