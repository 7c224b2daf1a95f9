import type { NoResultsParams } from '../../components/errors/NoResults';

/** The road from the search box to the flight summary. */
export type SearchRoutes = {
  SearchFlightsScreen: undefined;
  CitySuggestionsScreen: undefined;
  Passengers: undefined;
  Dates: undefined;
  SearchResults: undefined;
  Sorting: undefined;
  AlternativeOffers: undefined;
  SearchResultsFlex: undefined;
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
