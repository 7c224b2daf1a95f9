/*
 * Asks for the notices about the searched routes and offers their texts by kind. The search is
 * turned into a request body, the answer goes into a slice of its own, and one memoised selector
 * for each kind picks the texts to show. Since the slice holds a single answer, asking for another
 * category replaces the notices of the one before.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { ServerError } from '@/api/types/errors';
import type { NoticeCategory, SearchNotice } from '@/api/types/rules';
import { buildConfig } from '@/config/buildConfig';
import { endpoints } from '@/config/endpoints';
import { type Answer, answerOfFailure } from '../answer';
import { clientFirst, requestSlice } from '../requestSlice';
import type { RootState } from '../types';
import type { SearchFilters } from './searchFilters';
import { parseSearchResultsNotifications } from './searchQueries';

/** What the airline has to say about the searched routes. */
export const searchResultsNotifications = requestSlice<SearchNotice[], SearchNotice[], Answer<ServerError>>(
  'FETCH_SEARCH_RESULTS_NOTIFICATIONS',
  { error: answerOfFailure },
);
export const {
  start: fetchSearchResultsNotificationsStart,
  success: fetchSearchResultsNotificationsSuccess,
  error: fetchSearchResultsNotificationsError,
} = searchResultsNotifications;

/**
 * The body is built inside the request, so a search without passengers or places makes the request
 * fail and doesn't throw at the caller.
 */
export const fetchSearchResultsNotifications = (search: SearchFilters & { category: NoticeCategory }) =>
  searchResultsNotifications.request(
    (api) => api.post(endpoints.SEARCH_BOX_RULES_NOTIFICATIONS, parseSearchResultsNotifications(search)),
    clientFirst,
  );

export const isFetchingSearchResultsNotifications = (state: RootState) =>
  state.searchResultsNotifications.isFetching;
export const getSearchResultsNotificationsData = (state: RootState) => state.searchResultsNotifications.data;

/** The texts of one kind, in our language; nothing when there is none to show. */
const textsOf = (category: NoticeCategory) =>
  createSelector(getSearchResultsNotificationsData, (notices) => {
    // Without notices the answer may be empty: not even a list.
    const texts = (Array.isArray(notices) ? notices : [])
      .filter((notice) => notice.category === category)
      .flatMap(
        ({ message }) => message.find(({ locale }) => locale === buildConfig.DEFAULT_LOCALE)?.value ?? [],
      );
    // A notice without a text in the default locale yielded [], which flatMap dissolves. If no
    // text is left the result is null, so a reader can test it directly, without a look at the
    // length.
    return texts.length > 0 ? texts : null;
  });
/**
 * Each kind has its own selector and cache, so reading one doesn't throw out the other's result.
 */
export const getSearchResultsNotificationsFlightOffers = textsOf('FLIGHT_OFFERS');
export const getSearchResultsNotificationsCalendarOffers = textsOf('CALENDAR_OFFERS');
