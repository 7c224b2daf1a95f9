import type { FlightType } from '@/config/flightTypes';
import type { Market } from '@/config/markets';

export type ResultType = 'BRANDED' | 'INTERLINE' | 'MULTIDESTINY';

/** One flight number from take-off to landing. Times are those of the clock at the airport. */
export interface FlightSegment {
  origin: string;
  destination: string;
  /** Such as "2024-03-05T08:30:00". */
  departure: string;
  arrival: string;
  airline: string;
  airlineCode: string;
  operatingAirline: string;
  flightNumber: string;
  aircraft: string;
  /** Minutes in the air. */
  duration: number;
  /** Minutes of waiting at the origin before this flight. */
  layoverDuration: number;
}

export interface FlightLeg {
  segments: FlightSegment[];
  stops: number;
  /** Minutes from the first take-off to the last landing. */
  totalDuration: number;
}

/** One fare of an itinerary, as the airline answers it. */
export interface FlightOffer {
  offerId: string;
  brand: { id: string };
  /** The offers of the other direction that may be bought together with this one. */
  combinableOffers: string[];
  /** For one passenger: money, or miles in a search paid in miles. */
  fare: { total: number; taxes?: number };
  seatAvailability: { lowAvailability: boolean; seats: number };
  requiredMinMiles?: { amount: number };
}

/** One itinerary with its fares. */
export interface FlightOfferGroup {
  bestOffer: boolean;
  legs: FlightLeg[];
  offers: FlightOffer[];
}

/** What a fare family includes, as the airline's editors describe it. */
export interface FareOption {
  icon: string;
  enabled?: boolean;
  detail?: string;
  includedDefaultText?: string;
  nonIncludedDefaultText?: string;
  fareName?: string;
  priority?: number | string | null;
}

export interface BrandConfiguration {
  fareOptionConfiguration?: Record<string, FareOption>;
  checkedBaggageEnabled?: boolean;
  carryOnBaggageEnabled?: boolean;
  skyPriority?: boolean;
  brandConfigurationDetail?: { skyPriorityDetails?: string };
}

/** By brand code. */
export type BrandConfigurations = Record<string, BrandConfiguration>;

export interface FareRule {
  brandConfigurations: BrandConfigurations;
  /** The rules as a text with markup. */
  comments: string;
}

/** A day near the searched one, in a one-way search. */
export interface AlternateOffer {
  date: string;
  lowestFare: number | null;
  userSelection: boolean;
  bestOffer: boolean;
}

/** A day of the calendar of flexible dates. */
export interface CalendarOffer {
  departure: string;
  /** Nothing on a day without flights. */
  offerDetails?: {
    fare: { total: number };
    discounted: boolean;
    requiredMinMiles?: { amount: number };
  };
  bestOffer: boolean;
  userSelection: boolean;
  soldOut: boolean;
}

interface SortingOption {
  /** The key of its text. */
  label: string;
  /** What a search sends to be answered in this order. */
  code: string;
}

interface SearchMetadata {
  shoppingId: string;
  market: Market;
  currency: 'ARS' | 'MILES';
  flightType: FlightType;
  /** Such as "BUE-MDZ". */
  routes: string[];
  infoMessages: string[];
  resultType: ResultType;
  /** The kind of calendar: "CALENDAR3O" (its last character is a letter) or "FLEXCALENDAR". */
  searchType?: 'CALENDAR3O' | 'FLEXCALENDAR';
}

export interface FlightOffersResponse {
  searchMetadata: SearchMetadata;
  /** First the itineraries out, then those back, whatever the keys are called. */
  brandedOffers?: Record<string, FlightOfferGroup[]>;
  fareRules?: FareRule[];
  fareFamilies?: { id: string }[];
  sortingOptions?: SortingOption[];
  alternateOffers?: AlternateOffer[][];
  /** In a search with flexible dates: the days out, then the days back. */
  calendarOffers?: CalendarOffer[][];
}

type OfferAvailability = 'SOLD_OUT' | 'AVAILABLE' | 'UNAVAILABLE';

/** The lowest fare of a pair of dates. */
export interface MatrixOffer {
  returningDate: string;
  status: OfferAvailability;
  bestOffer: boolean;
  fare: { total: number | null };
}

export interface MatrixOffersResponse {
  searchMetadata: { currency: string; infoMessages: string[] };
  /** By date of departure. */
  matrixOffers: Record<string, MatrixOffer[]>;
}

/** An amount of miles and the money that goes with it. */
export interface AwardMoneyTick {
  awardAmount: { amount: number };
  moneyAmount: { amount: number };
}

export interface MilesAndCurrencyCombinations {
  fareSlider: { awardMoneyTicks: AwardMoneyTick[] };
  cashTotal?: { amount?: number; currency: string };
}
