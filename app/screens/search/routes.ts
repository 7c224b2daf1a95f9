import type { CitySuggestion } from '@/api/types/catalogs';
import type { FlightSegment } from '@/api/types/offers';
import type { NoResultsParams } from '@/components/errors/NoResults';
import type { PromotionOffer } from '@/store/home/promotions';
import type { FareConditionRow } from '@/store/shopping/brandConfigurations';

/** A search that a promotion has started. */
export interface PromotedSearchParams {
  promotion: PromotionOffer & { cabinClassValue: string };
  showHeader: boolean;
}

interface SearchResultsParams extends Partial<PromotedSearchParams> {
  /** The header leads on to the summary: there is one for the chosen fares. */
  allowNavigateToSummary?: boolean;
}

/** A field that takes a place. */
export interface CityPickerParams {
  field: 'from' | 'to';
  /** What the field holds. */
  value?: CitySuggestion | null;
  /** The id of the place at the other end: nobody flies from a city to itself. */
  filterItem?: string | null;
  /** Called once, with the chosen place. */
  handleLocationChange: (place: CitySuggestion) => void;
}

/** The flights of a leg, one after the other. */
export interface FlightItineraryParams {
  segments: readonly FlightSegment[];
  /** "ida", "vuelta" or "Tramo 2". */
  title?: string;
  headerTitle: string;
  /** Of the chosen fare. */
  brandId?: string;
}

/** What a fare includes. */
export interface FareConditionsParams {
  brandId: string;
  fareConditions: readonly FareConditionRow[];
}

/** The road from the search box to the flight summary. */
export type SearchRoutes = {
  /** Back from a sign-in, the search starts by itself. */
  SearchFlightsScreen: { autoSearch?: boolean } | undefined;
  CitySuggestionsScreen: CityPickerParams;
  Passengers: undefined;
  Dates: { leg: number };
  SearchResults: SearchResultsParams | undefined;
  Sorting: undefined;
  /** Opened by itself after a search that found nothing. */
  AlternativeOffers: { emptyResults?: boolean } | undefined;
  SearchResultsFlex: PromotedSearchParams | undefined;
  SearchNoResults: NoResultsParams;
  MilesAndCurrencySliderScreen: { shoppingId: string; offersId?: string[] };
  FlightSummary: undefined;
  FareBreakdown: undefined;
  FlightItinerary: FlightItineraryParams;
  FareRules: undefined;
  LackOfMilesMessage: { requiredMinMiles: number };
  FlightDetails: { segments: readonly FlightSegment[]; legIndex: number };
  FareConditions: FareConditionsParams;
  Checkout: undefined;
  WebViewScreen: undefined;
  SessionExpiredError: { exchangesFlow?: boolean } | undefined;
};
