import type { CitySuggestion } from '@/api/types/catalogs';
import type { NoResultsParams } from '@/components/errors/NoResults';
import { numeric } from '@/components/forms/patterns';
import { translate } from '@/i18n/translate';
import type { Reason } from '@/store/answer';

export const searchFlightMethods = [
  { label: translate('SEARCH_flightNumber'), value: 'FLIGHT_NUMBER' },
  { label: translate('SEARCH_route'), value: 'ROUTE' },
] as const;

export interface FlightSearch {
  searchFlightMethod: (typeof searchFlightMethods)[number]['value'];
  flightNumber?: string;
  flightDate: Date;
  from?: CitySuggestion;
  to?: CitySuggestion;
}

/** All flight numbers have so many digits; a leading zero counts. */
export const numberLength = 4;

export const getNumberError = (flightNumber = ''): string | null =>
  numeric.test(flightNumber) ? null : translate('validation.flight-number-numeric');

export const isSearchPossible = ({ searchFlightMethod, flightNumber = '', from, to }: FlightSearch) =>
  searchFlightMethod === 'ROUTE'
    ? Boolean(from && to)
    : flightNumber.length === numberLength && !getNumberError(flightNumber);

/** What the airline says when the source of its flight states doesn't answer. */
export const FlightStatusErrors = {
  failedQuery: 'gds.flight.psw-response-querying.flight-status.failed',
} as const;

export const isFailedQuery = (error?: Reason | null) =>
  error?.errorMessage === FlightStatusErrors.failedQuery;

/** There are no such flights. */
export const noFlights = (fromScreen: string): NoResultsParams => ({
  headerTitle: translate('status.header-title'),
  title: translate('errors.no-results.title'),
  subtitle: translate('errors.no-results.subtitle'),
  description: translate('errors.no-results.description'),
  fromScreen,
});
