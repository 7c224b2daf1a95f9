import type { FlightType } from '@/config/flightTypes';
import type { Market } from '@/config/markets';
import type { PassengerTypeCode } from './catalogs';
import type { FareRule, FlightSegment } from './offers';

/** One reservation, as GET /v2/booking/reservations answers it. Date-times are the airport's own, without an offset. */
export interface Booking {
  bookingMetadata: BookingMetadata;
  /** In travel order. */
  legs: BookingLeg[];
  passengersData: BookingPassenger[];
  passengerSegments: PassengerSegment[];
  /** Only the first one is read. */
  fareRules: Pick<FareRule, 'brandConfigurations'>[];
  /** What the traveller may do with the booking now. */
  postBookingOptions: { option: string; enabled: boolean }[];
  /** The price of a booking paid in money. */
  priceBreakdown?: { total: number };
  /** The price of a booking paid in miles. */
  priceBreakdownMiles?: { total: number };
  payments: BookingPayment[];
  contactInformation: { emails: string[] };
  revenueData: { total: number; currency: string };
  ancillaryInformation: { ancillaryPassengers: PassengerAncillaries[] };
}

/** Any part may be missing from an answer. */
export type BookingResponse = Partial<Booking>;

export interface BookingMetadata {
  reservationCode: string;
  bookingStatus: 'CONFIRMED' | 'NOT_ISSUED' | 'MISSING_INFO' | (string & {});
  flightType: FlightType;
  /** Sold elsewhere: its payments are not shown. */
  external?: boolean;
  /** Some leg is not confirmed. */
  delayed?: boolean;
  /** The deadline of a booking that waits for its payment. */
  expirationDate?: string;
  /** One a leg: "AEP-MDZ". */
  routes: string[];
  cabinClass: string;
  /** The country it was sold in. */
  pcc: string;
  market: Market;
}

export interface BookingLeg {
  brandId: string;
  segments: BookingSegment[];
  /** Its flight can be changed. */
  exchangeable?: boolean;
  futureLeg?: boolean;
}

export interface BookingSegment extends FlightSegment {
  /** The reservation system's: "HK" confirmed, "WK" no longer flown as booked. */
  status: string;
}

export interface BookingPassenger {
  /** From 1. */
  passengerIndex: number;
  passengerType: PassengerTypeCode;
  firstName: string;
  lastName: string;
  document?: { documentType: string | string[]; documentNumber: string } | null;
  specialPreferences?: SpecialPreferences | null;
}

export interface SpecialPreferences {
  mealPreference?: { mealDescription: string } | null;
  specialServiceRequests?: { code: string; description: string }[];
}

/** Who sits where on one flight of the booking. */
export interface PassengerSegment {
  /** The answer to a purchase also says which flight it is. */
  segment: { origin: string; destination: string; flightNumber?: string; departure?: string };
  passengerDetails: { passengerIndex: number; ticketNumber: string | null; seatCode: string | null }[];
}

/** The extras that one passenger has. */
export interface PassengerAncillaries {
  passengerIndex: number;
  ancillaryGroups: {
    groupCode: string;
    ancillaryLegs: {
      leg: { origin: string; destination: string };
      ancillaries: { ancillaryCode: string; quantity: number }[];
    }[];
  }[];
}

export interface BookingPayment {
  paymentType: 'AFOP' | 'CREDIT_CARD' | 'EXTERNAL' | 'DEBIT_CARDS' | 'AWARD' | (string & {});
  /** A card brand, "MP", or a cash network such as "OP-102". */
  paymentCode: string;
  cardMask?: string | null;
  price: number;
  currency: string;
  /** The payment provider's operation number. */
  authorizationCode?: string | null;
  /** Only of a payment in cash. */
  afopInformation?: { status: string; transactionId: string } | null;
}
