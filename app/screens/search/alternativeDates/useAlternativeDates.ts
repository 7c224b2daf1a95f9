import { createSelector } from '@reduxjs/toolkit';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { flightTypes } from '@/config/flightTypes';
import { getCityNameByIataCode } from '@/helpers/airports';
import {
  type DateOffer,
  fetchAlternativeOffers,
  getAlternativeOffers,
  getAlternativeOffersCurrency,
  getAlternativeOffersForGrid,
  getSelectedDateOffer,
  isEmptyResults,
  isFetchingAlternativeOffers,
} from '@/store/shopping/alternativeOffers';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getFilters } from '@/store/shopping/searchFilters';
import * as searchResults from '@/store/shopping/searchResults';
import type { AppDispatch, RootState } from '@/store/types';
import { isSamePair, searchOnDays } from './datePairs';

const isRoundTrip = (state: RootState) =>
  searchResults.getSearchMetadataFlightType(state) === flightTypes.ROUND_TRIP;

/** The ends of the searched route, "BUE-MDZ". */
const getStops = createSelector(
  [searchResults.getSearchMetadataRoutes, getAirports],
  ([route = ''], airports) => {
    const codes = route.split('-');
    const stop = (iataCode = '') => ({
      airport: { iataCode, city: { name: getCityNameByIataCode(iataCode, airports) } },
    });
    return { departure: stop(codes[0]), arrival: stop(codes.at(-1)) };
  },
);

const getSearchedTrip = createSelector(
  [isRoundTrip, getStops, getAlternativeOffersForGrid, getSelectedDateOffer],
  (roundTrip, stops, grid, searched) => ({ roundTrip, stops, grid, searched }),
);

/** The fares of the days around. The searched days are marked until others are pressed. */
export function useAlternativeDates() {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [pressed, setPressed] = useState<DateOffer | null>(null);

  // A new search empties what is shown here, and the screen is still in sight while it slides away.
  const isLeaving = useRef(false);
  const trip = useSelector(getSearchedTrip, (shown, next) => isLeaving.current || shown === next);

  const load = useCallback(() => {
    if (isRoundTrip(getState())) dispatch(fetchAlternativeOffers(getFilters(getState())));
  }, [dispatch, getState]);
  // Before the first drawing: the stored fares may be those of another search.
  useLayoutEffect(load, [load]);

  const isFetching = useSelector(isFetchingAlternativeOffers);
  const hasAnswer = Boolean(useSelector(getAlternativeOffers));

  const search = useCallback(
    (pair: DateOffer) => {
      isLeaving.current = true;
      dispatch(searchOnDays(pair));
    },
    [dispatch],
  );

  return {
    ...trip,
    marked: pressed ?? trip.searched,
    mark: setPressed,
    /** Other days than the searched ones: they can be searched for. */
    newPair: isSamePair(pressed, trip.searched) ? null : pressed,
    search,
    currency: useSelector(getAlternativeOffersCurrency),
    isFetching,
    /** Nobody has said that there are no flights on the days around. */
    hasFailed: trip.roundTrip && !isFetching && !hasAnswer,
    load,
    hasNoFlights: useSelector(isEmptyResults) && trip.roundTrip,
  };
}
