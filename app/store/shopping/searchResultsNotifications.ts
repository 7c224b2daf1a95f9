import type { ServerError } from '../../api/types/errors';
import type { NoticeCategory, SearchNotice } from '../../api/types/rules';
import { endpoints } from '../../config/endpoints';
import { type Answer, answerOfFailure } from '../answer';
import { clientFirst, requestSlice } from '../requestSlice';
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

export const fetchSearchResultsNotifications = (search: SearchFilters & { category: NoticeCategory }) =>
  searchResultsNotifications.request(
    (api) => api.post(endpoints.SEARCH_BOX_RULES_NOTIFICATIONS, parseSearchResultsNotifications(search)),
    clientFirst,
  );
