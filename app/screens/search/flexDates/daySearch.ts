import { appConstants } from '@/config/appConstants';
import { flightTypes } from '@/config/flightTypes';
import { forgetChosenTrip } from '@/store/shopping/flightSummary/slice';
import {
  createEmptyLeg,
  getFilters,
  selectDates,
  setSortingFields,
  updateFilters,
} from '@/store/shopping/searchFilters';
import * as searchFlexResults from '@/store/shopping/searchFlexResults';
import {
  type CalendarDayOffer,
  CalendarSearchType,
  fetchSearchFlexResults,
  getSearchMetadataSearchType,
} from '@/store/shopping/searchFlexResults';
import { fetchSearchResults } from '@/store/shopping/searchResults';
import type { AppThunk, RootState } from '@/store/types';
import type { Step } from './FlexDatesItineraryDetails';

/** The searched leg of a one-way or round trip: it is the only one. */
const getLeg = (state: RootState) => getFilters(state).legs[0] ?? createEmptyLeg();

/** A calendar that lies around the searched days moves with the day of departure. */
export const refreshFlexCalendar =
  (step: Step, { departure: day }: CalendarDayOffer): AppThunk =>
  (dispatch, getState) => {
    const movesAlong =
      getSearchMetadataSearchType(getState()) === CalendarSearchType.FLEXCALENDAR &&
      searchFlexResults.getSearchMetadataFlightType(getState()) === flightTypes.ROUND_TRIP;
    if (!movesAlong) return;
    const { departure, arrival } = getLeg(getState());
    if (step === appConstants.INBOUND) {
      dispatch(selectDates(0, departure, day));
      return;
    }
    dispatch(selectDates(0, day, arrival));
    dispatch(fetchSearchFlexResults(getFilters(getState())));
  };

/** Searches for the flights of the chosen days. The search box goes on with these days. */
export const searchChosenDays =
  (outbound: CalendarDayOffer, inbound?: CalendarDayOffer): AppThunk =>
  (dispatch, getState) => {
    const flightType =
      searchFlexResults.getSearchMetadataFlightType(getState()) ?? getFilters(getState()).flightType;
    const arrival =
      flightType === flightTypes.ROUND_TRIP && inbound ? inbound.departure : getLeg(getState()).arrival;
    dispatch(selectDates(0, outbound.departure, arrival));

    const { filters: _, ...filters } = getFilters(getState());
    const search = { ...filters, flexDates: false, flightType };
    dispatch(forgetChosenTrip());
    dispatch(setSortingFields(null));
    dispatch(fetchSearchResults(search));
    dispatch(updateFilters(search));
  };
