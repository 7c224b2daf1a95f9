import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import { cmsApi, cmsEndpoints } from '@/api/cmsClient';
import type { HomePage, PromotionEntry } from '@/api/types/promotions';
import { buildConfig } from '@/config/buildConfig';
import { formatDate } from '@/helpers/dates';
import { arrayUnique } from '@/helpers/lists';
import { numberWithoutDecimals } from '@/helpers/numbers';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import type { AppThunk, RootState } from '../types';

/** How many promotions a list shows. */
export const LIMIT_PROMOTIONS = { GEOLOCATED: 8, DEFAULT: 4 } as const;

export const PROMOTION_MARKETS = { NATIONAL: '0', INTERNATIONAL: '1', REGIONAL: '2' } as const;

/** Buenos Aires can always be chosen as origin; what leaves from there is in the lists of the markets. */
export const CODE = { BUE: 'BUE' } as const;

interface PromotionsState {
  data: HomePage[] | null;
  error: true | null;
  isFetching: boolean;
}

export const fetchPromotionsSuccess = createAction('FETCH_PROMOTIONS_SUCCESS', (data: HomePage[]) => ({
  payload: { data },
}));
export const fetchPromotionsError = createAction('FETCH_PROMOTIONS_ERROR', (failure: unknown) => ({
  payload: failure,
  error: true,
}));

// The one request goes out with the start of the app: the slice counts as fetching from then on.
const initial: PromotionsState = { data: null, error: null, isFetching: true };

export const promotions = createReducer(initial, (builder) =>
  builder
    .addCase(fetchPromotionsSuccess, (_, { payload }) => ({
      data: payload.data,
      error: null,
      isFetching: false,
    }))
    .addCase(fetchPromotionsError, () => ({ data: null, error: true, isFetching: false })),
);

export const fetchPromotions =
  (params?: QueryParams): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const { data } = await cmsApi.get(withQuery(cmsEndpoints.PROMOTIONS, params));
      dispatch(fetchPromotionsSuccess(data));
    } catch (failure) {
      dispatch(fetchPromotionsError(failure));
    }
  };

/** A promotion as the home screen shows it and the search takes it. Dates are texts such as "20240305". */
export interface PromotionOffer {
  ADT: number;
  CHD: number;
  INF: number;
  popular_image: string;
  alt?: string;
  cabinClass: string;
  currency: string;
  fare: string;
  destinationLabel: string;
  originLabel: string;
  priority?: string;
  departure: string;
  /** Not there when it is one way. */
  arrival?: string;
  iataDestination: string;
  iataOrigin: string;
  market: string;
  flexDates?: boolean;
}

const count = (text?: string) => Number.parseInt(text ?? '', 10) || 0;

const required = [
  'popular_image',
  'popular_cabin_class',
  'popular_currency',
  'popular_fare',
  'popular_destination_text',
  'popular_origin_text',
  'popular_departure_date',
  'popular_iata_destinaton',
  'popular_iata_origin',
] as const satisfies (keyof PromotionEntry)[];

/** What the editors left half done is not shown. */
export const formatFilteredPromotions = (entries: PromotionEntry[]): PromotionOffer[] =>
  entries
    .filter((entry) => required.every((field) => entry[field]))
    .map((entry) => ({
      ADT: count(entry.popular_adt) || 1,
      CHD: count(entry.popular_chd),
      INF: count(entry.popular_inf),
      popular_image: `${buildConfig.CMS_API_BASE_URL}${entry.popular_image}`,
      alt: entry.popular_alt_text,
      cabinClass: entry.popular_cabin_class,
      currency: entry.popular_currency,
      fare: numberWithoutDecimals(entry.popular_fare),
      destinationLabel: entry.popular_destination_text,
      originLabel: entry.popular_origin_text,
      priority: entry.popular_priority,
      departure: entry.popular_departure_date,
      arrival: entry.popular_arrival_date,
      iataDestination: entry.popular_iata_destinaton,
      iataOrigin: entry.popular_iata_origin,
      market: entry.popular_market,
      flexDates: entry.popular_flex_dates,
    }));

const none: never[] = [];
const getData = (state: RootState) => state.promotions.data;
const getEntries = (state: RootState) => getData(state)?.[0]?.destinationsReference ?? none;

export const isFetchingPromotions = (state: RootState) => state.promotions.isFetching;
export const hasPromotionsData = createSelector(getData, (data) => Array.isArray(data) && data.length > 0);

/** The limit comes first: an entry that is half done takes its place in the list with it. */
const getPromotionsByMarket = (market: string) =>
  createSelector([getEntries, (_: RootState, onlyDefault: boolean) => onlyDefault], (entries, onlyDefault) =>
    formatFilteredPromotions(
      entries
        .filter((entry) => entry.popular_market === market && (!onlyDefault || entry.popular_default_offer))
        .slice(0, LIMIT_PROMOTIONS.DEFAULT),
    ),
  );

export const getNationalPromotions = getPromotionsByMarket(PROMOTION_MARKETS.NATIONAL);
export const getRegionalPromotions = getPromotionsByMarket(PROMOTION_MARKETS.REGIONAL);
export const getInternationalPromotions = getPromotionsByMarket(PROMOTION_MARKETS.INTERNATIONAL);

/** What leaves from the city that the traveller chose, given as a list of one code. */
export const getGeolocatedPromotions = createSelector(
  [getEntries, (_: RootState, origin?: readonly string[]) => origin?.[0]],
  (entries, origin) =>
    !origin || origin === CODE.BUE
      ? none
      : formatFilteredPromotions(
          entries
            .filter((entry) => entry.popular_iata_origin === origin && !entry.popular_default_offer)
            .slice(0, LIMIT_PROMOTIONS.GEOLOCATED),
        ),
);

/** The cities that a promotion still leaves from, and Buenos Aires. */
export const getOriginOfGeolocatedPromotions = createSelector([getData, getEntries], (data, entries) => {
  if (!data) return none;
  const today = formatDate(new Date(), 'YYYYMMDD');
  const origins = entries
    .filter((entry) => !entry.popular_default_offer && entry.popular_departure_date > today)
    .flatMap(({ popular_iata_origin: origin }) => (origin ? [origin.toUpperCase()] : []));
  return arrayUnique([...origins, CODE.BUE]);
});
