import type { FlightType } from '@/config/flightTypes';
import type { Market } from '@/config/markets';
import type { FareRule, FlightLeg, ResultType } from './offers';

export interface Money {
  currency: string;
  amount: number;
}

/** A number in a fare paid in money; in one paid in miles, the miles and the money that goes with them. */
export type FareAmount = number | Money[];

export interface FarePart {
  price: FareAmount;
  /** By passenger type or by charge. */
  details?: { detailLabel: string; price: FareAmount }[];
}

export interface ProductBreakdown {
  airBreakdown?: {
    baseFare?: FarePart;
    taxes?: FarePart;
    surcharges?: FarePart;
    discount?: FarePart;
    total: FareAmount;
  };
  /** Of a flight change. */
  changeFeeBreakdown?: { fee: Money[] };
  changeFeeTotal?: number;
  total: FareAmount;
}

export interface SelectedOffer {
  brandId: string;
  cabinClass: string;
  bookingClass?: string;
}

export interface PassengerCount {
  adtCount: number;
  chdCount: number;
  infCount: number;
}

/** The chosen flights with their price. */
export interface FlightSummaryResponse {
  flightInformation: { offersSelected: SelectedOffer[]; legs: FlightLeg[] };
  /** One of the two: of a fare paid in money, or in miles. */
  productBreakdown?: ProductBreakdown;
  productBreakdownMiles?: ProductBreakdown;
  passengers: PassengerCount;
  summaryMetadata: {
    shoppingId: string;
    flightType: FlightType;
    /** One a leg: "BUE-MDZ". */
    routes: string[];
    summaryType: ResultType;
    currency: 'ARS' | 'FFCURRENCY' | 'MILES';
    /** When the last flight lands. */
    arrivalDate: string;
    market: Market;
  };
  /** Only the first one is read. */
  fareRules: FareRule[];
  /** The price in money. */
  total?: number;
  /** The money part of a price in miles. */
  totalCurrency?: number;
  totalMiles?: number;
  /** The least that the first of two cards has to pay. */
  minimumFirstCardPayment?: number;
}

export interface FlightSummaryRequest {
  shoppingId: string;
  /** The offer out and the offer back. */
  selectedFlights: string[];
}
