import { flightTypes } from '@/config/flightTypes';
import { getFilters, type SortChoice, setSortingFields } from '@/store/shopping/searchFilters';
import { fetchSearchResults } from '@/store/shopping/searchResults';
import type { AppThunk } from '@/store/types';

/** What can have an order of its own. Each name is also that of the search's parameter. */
export const SortingSections = {
  DEPARTING_ORDER_BY: 'departingOrderBy',
  RETURNING_ORDER_BY: 'returningOrderBy',
  ORDER_BY: 'orderBy',
} as const satisfies Record<string, keyof SortChoice>;

export type Section = keyof SortChoice;

export const getSortingSections = (flightType?: string | null): Section[] =>
  flightType === flightTypes.ROUND_TRIP
    ? [SortingSections.DEPARTING_ORDER_BY, SortingSections.RETURNING_ORDER_BY]
    : [SortingSections.ORDER_BY];

/** A second press takes a choice back. */
export const choose = (values: SortChoice | null, section: Section, code: string): SortChoice => ({
  ...values,
  [section]: values?.[section] === code ? '' : code,
});

/** The same search in another order. The airline sorts: the app only asks. */
export const searchInOrder =
  (values: SortChoice): AppThunk =>
  (dispatch, getState) => {
    const filters = getFilters(getState());
    // A search that began in the calendar keeps its switch on, but it is flights that are sorted here.
    const flexDates = filters.flexDates ? false : filters.flexDates;
    dispatch(setSortingFields(values));
    dispatch(fetchSearchResults({ ...filters, flexDates, ...values }));
  };
