/** What may be searched: for every route, or for the routes asked about. */
interface SearchBoxRule {
  dateLimits?: { earliest: string; latest: string };
  /** Codes of the cabin catalog. */
  availableCabins?: string[];
  passengerLimits?: PassengerLimits;
}

interface PassengerLimits {
  minAdt: number;
  minChd: number;
  minInf: number;
  maxAdt: number;
  maxChd: number;
  maxInf: number;
  maxPassengers: number;
  maxInfPerAdt: number;
}

export interface SearchBoxRules {
  searchBoxRule: SearchBoxRule;
}

/** A document that may be travelled with on the routes. */
export interface RuleDocumentType {
  code: string;
  name: string;
  /** Chosen in place of the code when this is the only document. */
  auxiliaryCode?: string;
}

export interface DocumentTypesRules {
  documentTypes: RuleDocumentType[];
}

export interface SpecialPreference {
  code: string;
  name: string;
}

export interface SpecialPreferencesRules {
  ssrTypes: { type: 'SPECIAL_REQUEST' | 'MEAL'; availableSSRs: SpecialPreference[] }[];
}

/** The forms that the destination asks for: address at destination, emergency contact, redress number. */
export interface PassengerDataRules {
  advancedPassengerInformation: { code: 'DOCA' | 'PCTC' | 'RTSA' }[];
}

export interface RuleRoute {
  origin: string;
  destination: string;
}

export interface AncillariesRulesRequest {
  routes?: RuleRoute[];
  milesFlow: boolean;
}

/** The extras sold on a route. */
interface RouteAncillaries {
  ancillaries: { code: string }[];
  ancillariesGroups: { code: string }[];
}

export interface AncillariesRules {
  /** By route, such as "BUE-MDZ". */
  ancillaryRules: Record<string, RouteAncillaries>;
}

export type NoticeCategory = 'CALENDAR_OFFERS' | 'FLIGHT_OFFERS';

export interface SearchNoticesRequest {
  routes: RuleRoute[];
  adtCount: number;
  infCount: number;
  chdCount: number;
  cabinClass: string;
  flightType: string;
  category: NoticeCategory;
}

/** A notice about the searched routes, in each language. */
export interface SearchNotice {
  category: NoticeCategory;
  message: { locale: string; value: string }[];
}
