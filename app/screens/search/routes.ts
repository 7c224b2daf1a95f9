import type { NoResultsParams } from '../../components/errors/NoResults';
import type { PromotionOffer } from '../../store/home/promotions';

/** A search that a promotion has started. */
export interface PromotedSearchParams {
  promotion: PromotionOffer & { cabinClassValue: string };
  showHeader: boolean;
}

/** The road from the search box to the flight summary. */
export type SearchRoutes = {
  SearchFlightsScreen: undefined;
  CitySuggestionsScreen: undefined;
  Passengers: undefined;
  Dates: undefined;
  SearchResults: PromotedSearchParams | undefined;
  Sorting: undefined;
  /** Opened by itself after a search that found nothing. */
  AlternativeOffers: { emptyResults?: boolean } | undefined;
  SearchResultsFlex: PromotedSearchParams | undefined;
  SearchNoResults: NoResultsParams;
  MilesAndCurrencySliderScreen: undefined;
  FlightSummary: undefined;
  FareBreakdown: undefined;
  FlightItinerary: undefined;
  FareRules: undefined;
  LackOfMilesMessage: undefined;
  FlightDetails: undefined;
  FareConditions: undefined;
  Checkout: undefined;
  WebViewScreen: undefined;
  SessionExpiredError: { exchangesFlow?: boolean } | undefined;
};
