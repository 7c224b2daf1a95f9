import type { ServerError } from '../../api/types/errors';
import type { FlightOffersResponse } from '../../api/types/offers';
import { endpoints } from '../../config/endpoints';
import { type Answer, answerOfFailure } from '../answer';
import { clientFirst, requestSlice } from '../requestSlice';
import { type FlightSearch, parseFlightSearch } from './searchQueries';

/** The days of the calendar of flexible dates. */
export const searchFlexResults = requestSlice<
  FlightOffersResponse,
  FlightOffersResponse,
  Answer<ServerError>
>('FETCH_SEARCH_FLEX_RESULTS', { error: answerOfFailure });
export const {
  start: fetchSearchFlexResultsStart,
  success: fetchSearchFlexResultsSuccess,
  error: fetchSearchFlexResultsError,
} = searchFlexResults;

export const fetchSearchFlexResults = (filters: FlightSearch) =>
  searchFlexResults.request(
    (api) => api.get(`${endpoints.SEARCH_RESULTS}${parseFlightSearch(filters)}`),
    clientFirst,
  );
