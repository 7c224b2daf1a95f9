import type { ServerError } from '../../api/types/errors';
import type { MatrixOffersResponse } from '../../api/types/offers';
import { endpoints } from '../../config/endpoints';
import { type Answer, answerOfFailure } from '../answer';
import { requestSlice } from '../requestSlice';
import type { SearchFilters } from './searchFilters';
import { parseAlternativeOffersSearch } from './searchQueries';

/** The fares of a round trip on the days around. */
export const alternativeOffers = requestSlice<
  MatrixOffersResponse,
  MatrixOffersResponse,
  Answer<ServerError>
>('FETCH_ALTERNATIVE_OFFERS', { error: answerOfFailure, reset: 'RESET_ALTERNATIVE_OFFERS' });
export const {
  start: fetchAlternativeOffersStart,
  success: fetchAlternativeOffersSuccess,
  error: fetchAlternativeOffersError,
  reset: resetAlternativeOffers,
} = alternativeOffers;

export const fetchAlternativeOffers = (filters: SearchFilters) =>
  alternativeOffers.request((api) =>
    api.get(`${endpoints.ALTERNATIVE_OFFERS}${parseAlternativeOffersSearch(filters)}`),
  );
