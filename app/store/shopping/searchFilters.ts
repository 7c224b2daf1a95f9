import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { CitySuggestion, PassengerCounts } from '@/api/types/catalogs';
import { cabinClasses } from '@/config/cabinClasses';
import { type FlightType, flightTypes } from '@/config/flightTypes';
import { isEmpty } from '@/helpers/isEmpty';
import type { RootState } from '../types';
import { getMinPassengersByType } from './rules/searchBoxRules';

/** A date, or a text that the date library reads; the empty text while none is chosen. */
export type SearchDate = Date | string;

export interface SearchLeg {
  from: CitySuggestion | null;
  to: CitySuggestion | null;
  departure: SearchDate;
  /** The way back of a round trip. */
  arrival: SearchDate;
}

export interface CabinChoice {
  label?: string;
  value: string;
}

/** The order of the results, by the codes that the last answer offered; an empty text is a choice taken back. */
export type SortChoice = Partial<Record<'orderBy' | 'departingOrderBy' | 'returningOrderBy', string>>;

/** The search box: every search, calendar and notice is asked for from this record. */
export interface SearchFilters {
  legs: SearchLeg[];
  /** Null in a trip with several destinations, as `awardBooking`: neither is then part of the search. */
  flexDates: boolean | null;
  promotionCode: boolean;
  flightType: FlightType;
  cabinClass: CabinChoice;
  passengers: PassengerCounts | null;
  sorting: SortChoice | null;
  /** Paid in miles. */
  awardBooking: boolean | null;
  /** Of the member's session, sent with searches in miles. */
  shoppingId: string | null;
  /** The last search that was started from the calendar of flexible dates. */
  filters?: SearchFilters;
}

type Direction = 'from' | 'to';

export const createEmptyLeg = (): SearchLeg => ({ from: null, to: null, departure: '', arrival: '' });

export const selectFlightType = createAction<FlightType>('SELECT_FLIGHT_TYPE');
export const toggleField = createAction<'flexDates' | 'awardBooking' | 'promotionCode'>('TOGGLE_FIELD');
export const selectSuggestion = createAction(
  'SELECT_SUGGESTION',
  (value: CitySuggestion | null, field: Direction, legNumber: number) => ({
    payload: { value, field, legNumber },
  }),
);
export const addLeg = createAction('ADD_LEG');
export const removeLeg = createAction<number>('REMOVE_LEG');
export const selectPassengers = createAction(
  'SELECT_PASSENGERS',
  (cabinClass: CabinChoice, passengers: PassengerCounts) => ({ payload: { cabinClass, passengers } }),
);
export const selectDates = createAction(
  'SELECT_DATES',
  (legNumber: number, departure: SearchDate, arrival: SearchDate) => ({
    payload: { legNumber, departure, arrival },
  }),
);
export const swapFields = createAction<number>('SWAP_FIELDS');
export const setSortingFields = createAction<SortChoice | null>('SET_SORTING_FIELDS');
export const setSelectedCabin = createAction<string>('SET_SELECTED_CABIN');
export const setSelectedPassengers = createAction(
  'SET_SELECTED_PASSENGERS',
  (ADT: number, CHD: number, INF: number) => ({ payload: { ADT, CHD, INF } }),
);
export const setByPromotion = createAction<Partial<SearchFilters>>('SET_BY_PROMOTION');
export const updateFilters = createAction<SearchFilters>('UPDATE_FILTERS');
export const setShoppingId = createAction<string | null>('SET_SHOPPING_ID');
export const setFilters = createAction(
  'SET_FILTERS',
  (flexDates: boolean | null, awardBooking: boolean | null, legs: SearchLeg[]) => ({
    payload: { flexDates, awardBooking, legs },
  }),
);
export const resetSearchFilters = createAction('RESET_SEARCH_FILTERS');

const initial: SearchFilters = {
  legs: [createEmptyLeg()],
  flexDates: true,
  promotionCode: false,
  flightType: flightTypes.ROUND_TRIP,
  cabinClass: cabinClasses.ECONOMY,
  passengers: null,
  sorting: null,
  awardBooking: false,
  shoppingId: '',
};

function changeFlightType(state: SearchFilters, flightType: FlightType): SearchFilters {
  if (flightType === state.flightType) return state;
  const first = { ...(state.legs[0] ?? createEmptyLeg()), departure: '', arrival: '' };
  return flightType === flightTypes.MULTIDESTINY
    ? { ...state, flightType, flexDates: null, awardBooking: null, legs: [first, createEmptyLeg()] }
    : { ...state, flightType, legs: [first] };
}

/** Changes one leg; a number that no leg has changes nothing. */
function changeLeg(state: SearchFilters, index: number, change: (leg: SearchLeg) => SearchLeg) {
  if (!state.legs[index]) return state;
  return { ...state, legs: state.legs.map((leg, place) => (place === index ? change(leg) : leg)) };
}

export const searchFilters = createReducer(initial, (builder) =>
  builder
    .addCase(selectFlightType, (state, { payload }) => changeFlightType(state, payload))
    .addCase(toggleField, (state, { payload }) => ({ ...state, [payload]: !state[payload] }))
    .addCase(selectSuggestion, (state, { payload: { value, field, legNumber } }) =>
      changeLeg(state, legNumber, (leg) => ({ ...leg, [field]: value })),
    )
    .addCase(addLeg, (state) => ({ ...state, legs: [...state.legs, createEmptyLeg()] }))
    .addCase(removeLeg, (state, { payload }) => ({
      ...state,
      legs: state.legs.filter((_, place) => place !== payload),
    }))
    .addCase(selectPassengers, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(selectDates, (state, { payload: { legNumber, departure, arrival } }) =>
      changeLeg(state, legNumber, (leg) => ({ ...leg, departure, arrival })),
    )
    .addCase(swapFields, (state, { payload }) =>
      changeLeg(state, payload, (leg) => ({ ...leg, from: leg.to, to: leg.from })),
    )
    .addCase(setSortingFields, (state, { payload }) =>
      payload === state.sorting ? state : { ...state, sorting: payload },
    )
    .addCase(setSelectedCabin, (state, { payload }) => ({ ...state, cabinClass: { value: payload } }))
    .addCase(setSelectedPassengers, (state, { payload }) => ({ ...state, passengers: payload }))
    .addCase(setByPromotion, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(updateFilters, (state, { payload }) => ({ ...state, filters: payload }))
    .addCase(setShoppingId, (state, { payload }) => ({ ...state, shoppingId: payload }))
    .addCase(setFilters, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(resetSearchFilters, () => initial),
);

export const getFilters = (state: RootState) => state.searchFilters;

/** The legs whose two ends are chosen. A new list after any change of the search: its rules are asked for anew. */
export const getFilledRoutes = createSelector(getFilters, ({ legs }) =>
  legs.filter(({ from, to }) => !isEmpty(from) && !isEmpty(to)),
);

export const getSearchFiltersLegs = (state: RootState) => state.searchFilters.legs;
export const getSearchFiltersPassengers = (state: RootState) => state.searchFilters.passengers;
export const getSearchFiltersCabinClass = (state: RootState): CabinChoice =>
  state.searchFilters.cabinClass ?? cabinClasses.ECONOMY;

/** Adults, children and infants; as few as may travel until the search box has its own. */
const getCounts = createSelector(
  [getSearchFiltersPassengers, getMinPassengersByType],
  (passengers, minimums) =>
    passengers ? ([passengers.ADT, passengers.CHD, passengers.INF] as const) : minimums,
);
export const getSearchFiltersTotalPassengers = createSelector(
  getCounts,
  ([adults, children, infants]) => adults + children + infants,
);
/** Such as 2ADT-0CHD-1INF. */
export const getSearchFiltersTotalPassengersString = createSelector(
  getCounts,
  ([adults, children, infants]) => `${adults}ADT-${children}CHD-${infants}INF`,
);

/** Infants travel on somebody's lap. */
export const getPayingPassengers = (state: RootState) => {
  const passengers = getSearchFiltersPassengers(state);
  return passengers ? passengers.ADT + passengers.CHD : 0;
};

/** What a leg can't do without, in the order of the search box. */
export const missingField = (leg: SearchLeg, flightType: FlightType) => {
  const fields = ['from', 'to', 'departure', 'arrival'] as const;
  return fields.find(
    (field) => !leg[field] && (field !== 'arrival' || flightType === flightTypes.ROUND_TRIP),
  );
};

export const selectAreFiltersValid = createSelector(
  [getFilters, getSearchFiltersTotalPassengers],
  ({ legs, flightType }, total) => legs.every((leg) => !missingField(leg, flightType)) && total > 0,
);
