import { createSelector } from '@reduxjs/toolkit';
import type { SearchBoxRules } from '@/api/types/rules';
import { cabinClasses } from '@/config/cabinClasses';
import { endpoints } from '@/config/endpoints';
import { withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { getCabins } from '../catalogs/cabins';

/** What may be searched. The rules in force stay so while those for new routes are on their way. */
export const searchBoxRules = requestSlice<SearchBoxRules>('FETCH_SEARCH_BOX_RULES', {
  keepDataWhileFetching: true,
});
export const {
  start: fetchSearchBoxRulesStart,
  success: fetchSearchBoxRulesSuccess,
  error: fetchSearchBoxRulesError,
} = searchBoxRules;

/** For routes such as "BUE-MDZ"; without any, the rules for every route. */
export const fetchSearchBoxRules = (routes: string[] = []) =>
  searchBoxRules.request((api) =>
    api.get(withQuery(endpoints.SEARCH_BOX_RULES, { route: routes.map((route) => route.toUpperCase()) })),
  );

// In force whenever the airline's own are missing.
const builtInCabins: string[] = [cabinClasses.ECONOMY.value, cabinClasses.BUSINESS.value];
const builtInLimits = {
  minAdt: 1,
  minChd: 0,
  minInf: 0,
  maxAdt: 8,
  maxChd: 8,
  maxInf: 8,
  maxPassengers: 9,
  maxInfPerAdt: 1,
};

export const isFetchingSearchBoxRules = (state: RootState) => state.searchBoxRules.isFetching;
export const getSearchBoxRules = (state: RootState) => state.searchBoxRules.data?.searchBoxRule ?? null;

export const getEarliestDate = (state: RootState) => getSearchBoxRules(state)?.dateLimits?.earliest ?? null;
export const getLatestDate = (state: RootState) => getSearchBoxRules(state)?.dateLimits?.latest ?? null;

const getLimits = (state: RootState) => getSearchBoxRules(state)?.passengerLimits ?? builtInLimits;
export const getMinAdt = (state: RootState) => getLimits(state).minAdt;
export const getMinChd = (state: RootState) => getLimits(state).minChd;
export const getMinInf = (state: RootState) => getLimits(state).minInf;
export const getMaxAdt = (state: RootState) => getLimits(state).maxAdt;
export const getMaxChd = (state: RootState) => getLimits(state).maxChd;
export const getMaxInf = (state: RootState) => getLimits(state).maxInf;
export const getMaxPassengers = (state: RootState) => getLimits(state).maxPassengers;
export const getMaxInfPerAdt = (state: RootState) => getLimits(state).maxInfPerAdt;

type Counts = [adults: number, children: number, infants: number];

// A new list of minimums sets the traveller's passengers anew: there is one only when a number changes.
export const getMinPassengersByType = createSelector(
  [getMinAdt, getMinChd, getMinInf],
  (...counts): Counts => counts,
);
export const getMaxPassengersByType = createSelector(
  [getMaxAdt, getMaxChd, getMaxInf],
  (...counts): Counts => counts,
);

/** Nothing where the rules name no cabins: then every one is available. */
export const getAvailableCabins = (state: RootState) => {
  const rules = getSearchBoxRules(state);
  return rules ? rules.availableCabins : builtInCabins;
};

/** The cabins of the search box. The rules only take out active ones. */
export const getMappedActiveCabins = createSelector([getCabins, getAvailableCabins], (cabins, available) =>
  cabins
    .filter(({ active, code }) => !active || !available || available.includes(code))
    .map(({ name, code }) => ({ label: name, value: code })),
);
