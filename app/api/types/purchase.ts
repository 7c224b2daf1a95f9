import type {
  BookingLeg,
  BookingMetadata,
  BookingPassenger,
  BookingPayment,
  PassengerAncillaries,
  PassengerSegment,
} from './booking';
import type { ServerError } from './errors';
import type { ContactPhone } from './passengers';

/** One card of a purchase. */
export interface CardRequest {
  cardCode: string;
  number: string;
  cvc: string;
  /** "MM-YYYY". */
  expirationDate: string;
  holderName: string;
  /** Only when it is paid in more than one month. */
  installment?: { months: number | string; interestAmount?: number };
  currency: string;
  cardIsoCode?: string;
  /** The card's part of the price; absent where one card pays it all. */
  amount?: number | string;
}

export interface BillingAddressRequest {
  country: string;
  province: string;
  city: string;
  street: string;
  number: string;
  zipCode: string;
  floor?: string;
  apartment?: string;
  phone?: ContactPhone;
}

export interface DocumentRequest {
  documentType: string;
  documentNumber: string;
}

/** What every payment tells of who pays. */
interface PayerRequest {
  billingAddress: BillingAddressRequest;
  documents: DocumentRequest[];
}

interface InvoiceRequest extends PayerRequest {
  email?: string;
  gender?: string;
  taxPayerCategory?: string;
}

export interface CardPurchaseRequest extends InvoiceRequest {
  paymentType: 'CREDIT_CARD';
  /** The second card goes first. */
  creditCards: CardRequest[];
  document: { type: string[]; number: string };
  taxPayer: { category: string[]; number: string };
  amount: number;
  currency: string;
}

export interface ExternalPurchaseRequest extends InvoiceRequest {
  paymentType: 'EXTERNAL';
  amount: number;
  currency: string;
}

export interface ExchangePurchaseRequest extends PayerRequest {
  creditCards: CardRequest[];
  amount: number;
  currency: string;
}

export interface AncillariesPurchaseRequest extends ExchangePurchaseRequest {
  paymentType: 'CREDIT_CARD';
}

/** Its amounts are texts with two decimals: "1500.00". */
export interface SeatsPurchaseRequest extends PayerRequest {
  paymentType: 'CREDIT_CARD';
  creditCards: CardRequest[];
  taxPayerCategory?: string;
  amount: string;
  currency: string;
}

export interface PurchasePayment extends BookingPayment {
  installment?: { numberOfInstallments: number; interestRate?: number; installmentAmount?: number };
  /** Of a payment that is still to be made on the provider's page. */
  externalInformation?: {
    redirectUrl: string;
    creationDate: string;
    expirationDate: string;
    /** The deadline in milliseconds since 1970. */
    epochExpirationDate: number;
  };
}

/** What any purchase answers. A refused card may come in here too, as `authorization` or as a warning. */
export interface PurchaseResponse {
  reservationCode?: string;
  lastName?: string;
  authorization?: { messageCode: string; details?: string };
  /** Of a seat purchase: it is through, perhaps with warnings. */
  success?: boolean;
  bookingMetadata?: Partial<BookingMetadata> & { warnMessages?: string[]; infoMessages?: string[] };
  /** Of a seat purchase. */
  baseMetadata?: { warnMessages?: string[] };
  passengersData?: BookingPassenger[];
  legs?: BookingLeg[];
  passengerSegments?: PassengerSegment[];
  ancillaryInformation?: { ancillaryPassengers: PassengerAncillaries[] };
  payments?: PurchasePayment[];
  totalMiles?: number;
  contactInformation?: { emails: string[] };
  revenueData?: { paymentMethod?: string; installments?: number; total?: number; currency?: string };
}

export interface PurchaseFailure extends ServerError {
  /** A reservation that is kept although its payment failed. */
  reservationCode?: string;
  /** The refused card, masked. */
  cardNumber?: string;
}

/** The provider's payments for a reservation. */
export interface MercadoPagoConfirmation {
  payments?: { paymentCode: string; authorizationCode: string; currency: string; price: number }[];
}

export interface MercadoPagoRefusal extends ServerError {
  /** The provider's operation, or operations. */
  paymentId?: number | string;
  paymentsId?: (number | string)[];
}
