/** What every catalog answers: its records, in the airline's order. */
export interface Catalog<Item> {
  resources: Item[];
}

export interface Airline {
  iataCode: string;
  name: string;
  /** Sells tickets together with us. */
  teamMember?: boolean;
}

export interface Airport {
  iataCode: string;
  name: string;
  city?: {
    iataCode: string;
    name: string;
    country?: { code: string; name: string };
  };
}

export type BrandType = 'REVENUE' | 'FIXED' | 'DYNAMIC';

/** A fare family, such as Promo or Plus. */
export interface Brand {
  code: string;
  name: string;
  /** "#" and six hexadecimal digits. */
  color: string;
  /** Sold for money, for miles, or for miles and money in the traveller's own mix. */
  brandType: BrandType;
  cabin?: { code: string };
}

export interface Cabin {
  code: string;
  name: string;
  active: boolean;
}

export interface Charge {
  code: string;
  description: string;
}

export interface Country {
  /** Two letters, such as "AR". */
  code: string;
  /** The three digits of ISO 3166, as text. */
  isoCode: string;
  name: string;
  areaCode: string;
}

export interface City {
  iataCode: string;
  name: string;
  country?: { code: string; name: string; areaCode: string };
}

export interface Province {
  name: string;
}

export interface DocumentType {
  code: string;
  /** What the booking system calls it, where that differs. */
  codeGds?: string;
  name: string;
  active: boolean;
  showInCheckout?: boolean;
  showInPassengerData?: boolean;
  validationExpression: string;
  minDigits: number;
  maxDigits: number;
  expires: boolean;
}

/** Adults, children and infants. */
export type PassengerTypeCode = 'ADT' | 'CHD' | 'INF';
export type PassengerCounts = Record<PassengerTypeCode, number>;

export interface PassengerType {
  code: PassengerTypeCode;
  active: boolean;
  frequentFlyerAllowed: boolean;
  ssrAllowed: boolean;
  earliestBirthdate: string;
  latestBirthdate: string;
}

export interface PaymentMethod {
  code: string;
  name: string;
  imageLogo: string;
  cardIsoCode: string;
  /** The lengths that a card number may have. */
  digitCount: number[];
  securityCodeDigitCount: number[];
  auxiliaryCode?: string;
}

export interface SpecialServiceRequest {
  code: string;
  name: string;
}

/** A place that can be flown to, as the search box offers it. */
export interface CitySuggestion {
  /** The place's code in lower case. */
  id: string;
  cityCode: string;
  cityName: string;
  /** What lists show; absent on a place that a promotion names. */
  display?: string;
}
