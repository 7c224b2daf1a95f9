/*
 * Searches for flights, for a new trip or for a change to a booking, and keeps the answer together
 * with the fares picked from it. Both searches run through one shared thunk and one slice, so the
 * latest replaces the other's offers, while the picked fares stay until they are changed or reset.
 * The reducer handles the picks itself and leaves the rest to the request slice. The selectors
 * read down from the answer, with fixed fallbacks for what it lacks.
 */
import { createAction, createSelector, type Reducer } from '@reduxjs/toolkit';
import { setHeaders } from '@/api/client';
import type { ServerError } from '@/api/types/errors';
import type { BrandConfigurations, FlightOffersResponse } from '@/api/types/offers';
import { appConstants } from '@/config/appConstants';
import { channelId } from '@/config/buildConfig';
import { endpoints } from '@/config/endpoints';
import { flightTypes } from '@/config/flightTypes';
import { type Answer, answerOfFailure } from '../answer';
import { clientFirst, type Outcome, type RequestState, requestSlice } from '../requestSlice';
import type { AppThunk, RootState } from '../types';
import { mapBrandConfigurations } from './brandConfigurations';
import { needBrands } from './catalogs/brands';
import {
  type ExchangeSearch,
  type FlightSearch,
  parseFlightExchangeSearch,
  parseFlightSearch,
} from './searchQueries';

/** A fare as the results show it. */
export interface FareOffer {
  /**
   * What the combinableOffers of the other direction's fares are compared with.
   */
  id: string;
  /** The fares of the other direction that can be bought with this one. */
  combinableOffers: string[];
  /** Money, or miles in a search paid in miles. */
  total: number;
  lowAvailability: boolean;
  seats: number | null;
  brand?: string;
  requiredMinMiles?: number | null;
  taxes?: number | null;
}

type Direction = typeof appConstants.OUTBOUND | typeof appConstants.INBOUND;

/**
 * The two picks lie beside the request's own fields, so a new search doesn't clear them by itself.
 */
interface SearchResults extends RequestState<FlightOffersResponse, Answer<ServerError>> {
  outbound: FareOffer | null;
  inbound: FareOffer | null;
}

const search = requestSlice<FlightOffersResponse, FlightOffersResponse, Answer<ServerError>>(
  'FETCH_SEARCH_RESULTS',
  { error: answerOfFailure },
);
export const {
  start: fetchSearchResultsStart,
  success: fetchSearchResultsSuccess,
  error: fetchSearchResultsError,
} = search;

export const selectOffer = createAction(
  'SELECT_OFFER',
  (offer: FareOffer | null, selectedField: Direction) => ({ payload: { offer, selectedField } }),
);
export const resetSelectedOffers = createAction('RESET_SELECTED_OFFERS');

const initial: SearchResults = {
  data: null,
  error: null,
  isFetching: false,
  inbound: null,
  outbound: null,
};

/** Only the fare chosen now says which ones it can be combined with. */
function choose(state: SearchResults, offer: FareOffer | null, field: Direction): SearchResults {
  // Whatever isn't the way back is treated as the way out.
  const otherField = field === appConstants.INBOUND ? appConstants.OUTBOUND : appConstants.INBOUND;
  const other = state[otherField];
  // Clearing a pick never clears the other one. Otherwise the new fare decides: if A names X but X
  // doesn't name A, picking A keeps X, while picking X drops A.
  const fits = !offer || !other || offer.combinableOffers.includes(other.id);
  return { ...state, [otherField]: fits ? other : null, [field]: offer };
}

/** The offers of the last search, of a trip or of a flight change, and the fares chosen among them. */
export const searchResults: Reducer<SearchResults> = (state = initial, action) => {
  if (selectOffer.match(action)) {
    return choose(state, action.payload.offer, action.payload.selectedField);
  }
  if (resetSelectedOffers.match(action)) return { ...state, outbound: null, inbound: null };
  // The slice knows only its request fields. Spreading its result over the state keeps outbound
  // and inbound, and returning the old state when nothing changed spares subscribers a needless
  // update.
  const next = search.reducer(state, action);
  return next === state ? state : { ...state, ...next };
};

type Search = AppThunk<Promise<Outcome<FlightOffersResponse>>>;

/**
 * The address comes as a function so that it is built within the request: a query builder that
 * throws on an incomplete search then makes the request fail, where a ready string would throw at
 * the caller.
 */
const find =
  (address: () => string, isSoldWhole: boolean, beforeStart: () => void): Search =>
  (dispatch) =>
    dispatch(
      search.request(async (api) => {
        // The brands are awaited before the offers are asked for, except for a trip of several
        // destinations, which skips them.
        if (!isSoldWhole) await dispatch(needBrands());
        return api.get(address());
      }, beforeStart),
    );

/**
 * The trip's kind is read when the thunk is made, the rest of the filters when the address is
 * built.
 */
export const fetchSearchResults = (filters: FlightSearch) =>
  find(
    () => `${endpoints.SEARCH_RESULTS}${parseFlightSearch(filters)}`,
    filters.flightType === flightTypes.MULTIDESTINY,
    clientFirst,
  );

/** The new flights for a booking. Its headers stay in force until they are replaced again. */
export const fetchExchangeFlightSearchResults = (
  exchange: ExchangeSearch,
  accessToken: string | null,
  bookingToken: string,
) =>
  find(
    () => `${endpoints.SEARCH_RESULTS_EXCHANGES}${parseFlightExchangeSearch(exchange)}`,
    exchange.flightType === flightTypes.MULTIDESTINY,
    () =>
      setHeaders({
        common: {
          Authorization: `Bearer ${accessToken}`,
          'X-CHANNEL-ID': channelId.MOBILE_QY,
          'X-Booking-Session': `Bearer ${bookingToken}`,
        },
      }),
  );

/**
 * Shared fallbacks: a new list or object per call would be a new reference each time, and would
 * defeat the memoised selectors built on them.
 */
const none: never[] = [];
const noConfigurations: BrandConfigurations = {};

export const isFetchingSearchResults = (state: RootState) => state.searchResults.isFetching;
export const getSearchResultsData = (state: RootState) => state.searchResults.data;
export const getSearchResultsError = (state: RootState) => state.searchResults.error;
export const getSearchResultsErrorMessage = (state: RootState) => {
  const error = getSearchResultsError(state);
  // Undefined, and not null, when there is an error but no message in it.
  return error ? error.data?.errorMessage : null;
};
/**
 * Null for no answer as well as for an answer without rules; the lists below fall back to an empty
 * list.
 */
export const getSearchResultsFareRules = (state: RootState) => getSearchResultsData(state)?.fareRules ?? null;
export const getFareFamilies = (state: RootState) => getSearchResultsData(state)?.fareFamilies ?? none;
export const getSortingOptions = (state: RootState) => getSearchResultsData(state)?.sortingOptions ?? none;

export const getSearchResultsSearchMetadata = (state: RootState) =>
  getSearchResultsData(state)?.searchMetadata ?? null;
export const getSearchResultsMarket = (state: RootState) =>
  getSearchResultsSearchMetadata(state)?.market ?? null;
export const getSearchMetadataShoppingId = (state: RootState) =>
  getSearchResultsSearchMetadata(state)?.shoppingId ?? null;
export const getSearchMetadataInfoMessages = (state: RootState) =>
  getSearchResultsSearchMetadata(state)?.infoMessages ?? none;
export const getSearchMetadataRoutes = (state: RootState) =>
  getSearchResultsSearchMetadata(state)?.routes ?? none;
export const getSearchMetadataFlightType = (state: RootState) =>
  getSearchResultsSearchMetadata(state)?.flightType ?? null;
export const getSearchMetadataCurrency = (state: RootState) =>
  getSearchResultsSearchMetadata(state)?.currency ?? null;
export const getSearchMetadataResultType = (state: RootState) =>
  getSearchResultsSearchMetadata(state)?.resultType ?? null;

/**
 * Only the first set of rules is read; further ones are ignored.
 */
export const getBrandConfigurations = (state: RootState) =>
  getSearchResultsFareRules(state)?.[0]?.brandConfigurations ?? noConfigurations;
/**
 * Recomputed when the configurations are another object, so a new search recalculates it but a
 * pick of a fare doesn't.
 */
export const mapFareRules = createSelector(getBrandConfigurations, mapBrandConfigurations);

export const offerAvailabilityStatus = {
  SOLD_OUT: 'SOLD_OUT',
  AVAILABLE: 'AVAILABLE',
  UNAVAILABLE: 'UNAVAILABLE',
} as const;

/**
 * Null until an answer brings other days, which the selector below turns into an empty object.
 */
export const getAlternativeOffers = (state: RootState) =>
  getSearchResultsData(state)?.alternateOffers ?? null;

/** The searched day between the day before and the day after: the middle of the week that the answer holds. */
export const getAlternativeOffersForOneWaySearch = createSelector(getAlternativeOffers, (alternateOffers) => {
  // Only the first list counts. The three days are taken by position, not by userSelection: of
  // seven days, slice(2, 5) takes the third to the fifth, and a list of another length would put
  // the searched day elsewhere.
  const days = alternateOffers?.[0];
  // Without days there is no NA key, so a reader must allow for its absence.
  if (!days) return {};
  return {
    NA: days.slice(2, 5).map(({ date, lowestFare, userSelection, bestOffer }) => ({
      departingDate: date,
      returningDate: 'NA',
      userSelection,
      bestOffer,
      status: lowestFare == null ? offerAvailabilityStatus.UNAVAILABLE : offerAvailabilityStatus.AVAILABLE,
      fare: { total: lowestFare },
    })),
  };
});
