/*
 * Fetches the calendar of fares around a searched trip and reads it back from the store. The
 * request sends the query of parseFlightSearch to the endpoint that also serves the list of
 * offers, but the answer lands in a slice of its own, so neither search overwrites the other's
 * data. The selectors start from that answer, and the days of each direction are derived from it
 * by memoised selectors.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { ServerError } from '@/api/types/errors';
import type { CalendarOffer, FlightOffersResponse } from '@/api/types/offers';
import { endpoints } from '@/config/endpoints';
import { type Answer, answerOfFailure } from '../answer';
import { clientFirst, requestSlice } from '../requestSlice';
import type { RootState } from '../types';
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

/** The kinds of calendar that the airline answers. The first one ends in a letter, not in a zero. */
export const CalendarSearchType = {
  CALENDAR30: 'CALENDAR3O',
  /** Lies around the searched days: another day of departure needs another calendar. */
  FLEXCALENDAR: 'FLEXCALENDAR',
} as const;

/** A day as the calendar draws it. */
export interface CalendarDayOffer {
  departure: string;
  /** The day that was searched for. */
  userSelection: boolean;
  /** Nobody flies: the day has nothing but its date. */
  empty: boolean;
  bestOffer?: boolean;
  soldOut?: boolean;
  discounted?: boolean;
  total?: number;
  currency?: string;
  requiredMinMiles?: { amount: number };
}

/**
 * The currency belongs to the whole answer and not to a day, so it is handed in and copied onto
 * each day that has a fare. A missing list gives an empty one.
 */
export const mapFlexDatesOffers = (days?: CalendarOffer[] | null, currency?: string): CalendarDayOffer[] =>
  (days ?? []).map(({ departure, userSelection, bestOffer, soldOut, offerDetails }) => {
    // Details without a fare count the same as no details. Such a day loses its soldOut and
    // bestOffer flags too.
    if (!offerDetails?.fare) return { departure, userSelection, empty: true };
    const { fare, discounted, requiredMinMiles } = offerDetails;
    return {
      ...{ departure, userSelection, empty: false, bestOffer, soldOut },
      ...{ discounted, total: fare.total, currency, requiredMinMiles },
    };
  });

/**
 * One shared list, so that a state without routes gives the same reference on every call and
 * doesn't look like a change.
 */
const none: never[] = [];

export const isFetchingSearchFlexResults = (state: RootState) => state.searchFlexResults.isFetching;
export const getSearchResultsData = (state: RootState) => state.searchFlexResults.data;
export const getSearchResultsError = (state: RootState) => state.searchFlexResults.error;
export const getSearchResultsErrorMessage = (state: RootState) => {
  const error = getSearchResultsError(state);
  // Null means that there is no error; undefined means an error that came without a message.
  return error ? error.data?.errorMessage : null;
};

const getSearchMetadata = (state: RootState) => getSearchResultsData(state)?.searchMetadata;
export const getSearchMetadataShoppingId = (state: RootState) => getSearchMetadata(state)?.shoppingId ?? null;
export const getSearchMetadataRoutes = (state: RootState) => getSearchMetadata(state)?.routes ?? none;
export const getSearchMetadataFlightType = (state: RootState) => getSearchMetadata(state)?.flightType;
export const getSearchMetadataSearchType = (state: RootState) => getSearchMetadata(state)?.searchType;

/**
 * The direction is an index into calendarOffers, 0 for the way out and 1 for the way back. Each
 * call makes a selector with its own cache, recomputed when the answer is replaced. A direction
 * that the answer lacks gives an empty list.
 */
const daysOf = (direction: number) =>
  createSelector(getSearchResultsData, (answer) =>
    mapFlexDatesOffers(answer?.calendarOffers?.[direction], answer?.searchMetadata?.currency),
  );
export const getOutboundCalendarOffers = daysOf(0);
export const getInboundCalendarOffers = daysOf(1);
