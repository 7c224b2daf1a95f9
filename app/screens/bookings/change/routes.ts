import type { BookingSegment } from '@/api/types/booking';
import type { FlightSegment } from '@/api/types/offers';
import type { NoResultsParams } from '@/components/errors/NoResults';
import type { ServerErrorParams } from '@/components/errors/ServerErrorScreen';
import type { FareConditionsParams, FlightItineraryParams } from '@/screens/search/routes';
import type { ExchangeSearch } from '@/store/shopping/searchQueries';

/** The screens of a flight change. Some of those that other features draw go to them by these names. */
export const ExchangeScreen = {
  SelectDates: 'SelectDates',
  CalendarPicker: 'CalendarPicker',
  FlightResults: 'FlightResults',
  FlightItinerary: 'FlightItinerary',
  FareRules: 'FareRules',
  Sorting: 'Sorting',
  SearchNoResults: 'SearchNoResults',
  FlightSummaryExchangeScreen: 'FlightSummaryExchangeScreen',
  ExchangeFlightDetailsScreen: 'ExchangeFlightDetailsScreen',
  FareBreakdown: 'FareBreakdown',
  Checkout: 'Checkout',
  ServerError: 'ServerError',
  PaymentLoader: 'PaymentLoader',
  FareConditions: 'FareConditions',
  Terms: 'Terms',
  Confirm: 'Confirm',
  PurchaseDetails: 'PurchaseDetails',
  SessionExpiredError: 'SessionExpiredError',
} as const;

export type LegType = 'departure' | 'return';

/** "YYYY-MM-DD", by the flight that it is for. */
export type SelectedDates = Record<LegType, string | null>;

export type ExchangeRoutes = {
  /** `hasFailed`: the search that was sent from there got no answer. */
  SelectDates: { hasFailed?: boolean } | undefined;
  CalendarPicker: {
    onDateSelected?: (day: string) => void;
    selectedDates?: SelectedDates;
    legType?: LegType;
  };
  FlightResults: { flightsSearchData: ExchangeSearch };
  FlightItinerary: FlightItineraryParams;
  FareRules: undefined;
  Sorting: undefined;
  SearchNoResults: NoResultsParams;
  FlightSummaryExchangeScreen: undefined;
  ExchangeFlightDetailsScreen: { segments: readonly (FlightSegment | BookingSegment)[]; legIndex: number };
  FareBreakdown: undefined;
  /** Why the last attempt to pay has failed. */
  Checkout: { errorMessage?: string | null } | undefined;
  ServerError: ServerErrorParams;
  PaymentLoader: { exchangesWithoutCharge?: boolean } | undefined;
  FareConditions: FareConditionsParams;
  Terms: undefined;
  Confirm: undefined;
  PurchaseDetails: undefined;
  SessionExpiredError: { exchangesFlow?: boolean } | undefined;
};
