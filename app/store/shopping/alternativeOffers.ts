import { createSelector } from '@reduxjs/toolkit';
import type { ServerError } from '@/api/types/errors';
import type { MatrixOffer, MatrixOffersResponse } from '@/api/types/offers';
import { currencyTypes } from '@/config/currencies';
import { endpoints } from '@/config/endpoints';
import { flightTypes } from '@/config/flightTypes';
import { type Answer, answerOfFailure } from '../answer';
import { requestSlice } from '../requestSlice';
import type { RootState } from '../types';
import type { SearchFilters } from './searchFilters';
import { parseAlternativeOffersSearch } from './searchQueries';
import * as searchResults from './searchResults';
import { getAlternativeOffersForOneWaySearch, offerAvailabilityStatus } from './searchResults';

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

/** The lowest fare of a day, or of a pair of days. */
export interface DateOffer extends MatrixOffer {
  departingDate: string;
}

/** One row a day of return, with one cell a day of departure; a one-way search has the single row "NA". */
export type DateGrid = Record<string, DateOffer[]>;

const emptyGrid: DateGrid = {};

export const isFetchingAlternativeOffers = (state: RootState) => state.alternativeOffers.isFetching;
export const getAlternativeOffers = (state: RootState) => state.alternativeOffers.data;
export const getAlternativeOffersMatrix = (state: RootState) => getAlternativeOffers(state)?.matrixOffers;
export const getAlternativeOffersSearchMetadata = (state: RootState) =>
  getAlternativeOffers(state)?.searchMetadata;
export const getAlternativeOffersCurrency = (state: RootState) =>
  getAlternativeOffersSearchMetadata(state)?.currency ?? currencyTypes.ARS;
export const isEmptyResults = (state: RootState) =>
  getAlternativeOffersSearchMetadata(state)?.infoMessages?.includes('gds.flights.info.emptyResults') ?? false;

/** The days of return are those of the first departure. A pair that the answer lacks keeps its place. */
export const getAlternativeOffersForRoundTripSearch = createSelector(
  getAlternativeOffersMatrix,
  (matrix): DateGrid => {
    const departures = Object.entries(matrix ?? {}).filter(([, offers]) => offers);
    const [, firstOffers = []] = departures[0] ?? [];
    return Object.fromEntries(
      firstOffers.map(({ returningDate }) => [
        returningDate,
        departures.map(([departingDate, offers]) => ({
          ...(offers.find((offer) => offer.returningDate === returningDate) ?? {
            returningDate,
            status: offerAvailabilityStatus.UNAVAILABLE,
            bestOffer: false,
            fare: { total: null },
          }),
          departingDate,
        })),
      ]),
    );
  },
);

export const getAlternativeOffersForGrid = createSelector(
  [
    searchResults.getSearchMetadataFlightType,
    getAlternativeOffersForRoundTripSearch,
    getAlternativeOffersForOneWaySearch,
  ],
  (flightType, roundTrip, { NA }): DateGrid => {
    if (flightType === flightTypes.ROUND_TRIP) return roundTrip;
    return flightType && NA ? { NA } : emptyGrid;
  },
);

/** The searched days: the answer holds as many days before them as after. */
export const getSelectedDateOffer = createSelector(getAlternativeOffersForGrid, (grid) => {
  const rows = Object.values(grid);
  return (rows[1] ?? rows[0])?.[1] ?? null;
});
