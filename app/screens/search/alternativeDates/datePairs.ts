import dayjs from 'dayjs';
import { flightTypes } from '@/config/flightTypes';
import { formatDate, formatDay } from '@/helpers/dates';
import type { DateGrid, DateOffer } from '@/store/shopping/alternativeOffers';
import { forgetChosenTrip } from '@/store/shopping/flightSummary/slice';
import { getFilters, selectDates } from '@/store/shopping/searchFilters';
import * as searchResults from '@/store/shopping/searchResults';
import { fetchSearchResults } from '@/store/shopping/searchResults';
import type { AppThunk } from '@/store/types';

/** The place of the searched day among the days around it. */
export const searchedPlace = 1;

/** The searched day is written whole, the ones around it short: Jueves 12/03/2026, Viernes 13. */
export const getDayLabel = (date: string, place: number): string =>
  `${formatDay(date)} ${place === searchedPlace ? formatDate(date, 'DD/MM/YYYY') : dayjs(date).date()}`;

export const isSamePair = (a?: DateOffer | null, b?: DateOffer | null): boolean =>
  Boolean(a && b) && a?.departingDate === b?.departingDate && a?.returningDate === b?.returningDate;

export const hasDays = (grid: DateGrid): boolean => Object.values(grid).some((row) => row.length > 0);

/** Searches again on other days. They stay in the search box; a calendar is not asked for this time. */
export const searchOnDays =
  ({ departingDate, returningDate }: DateOffer): AppThunk =>
  (dispatch, getState) => {
    const isRoundTrip = searchResults.getSearchMetadataFlightType(getState()) === flightTypes.ROUND_TRIP;
    const arrival = isRoundTrip ? returningDate : (getFilters(getState()).legs[0]?.arrival ?? '');
    dispatch(selectDates(0, departingDate, arrival));
    dispatch(forgetChosenTrip());
    const filters = getFilters(getState());
    // In the order that the results have now.
    dispatch(fetchSearchResults({ ...filters, flexDates: false, ...filters.sorting }));
  };
