import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { addAnalyticsCheckoutData, getAnalyticsCheckoutFlow } from '@/store/analytics';
import { searchingPushPromotion, trackPushMessage } from '@/store/postbooking/deeplink';
import {
  getLoyaltyMemberCode,
  getLoyaltyMemberEmail,
  getLoyaltyMemberTier,
} from '@/store/postbooking/loyalty/member';
import { forgetChosenTrip } from '@/store/shopping/flightSummary/slice';
import { getMinPassengersByType } from '@/store/shopping/rules/searchBoxRules';
import {
  getFilters,
  getSearchFiltersTotalPassengers,
  getSearchFiltersTotalPassengersString,
  type SearchFilters,
  selectAreFiltersValid,
  setSelectedPassengers,
  setSortingFields,
} from '@/store/shopping/searchFilters';
import { fetchSearchFlexResults } from '@/store/shopping/searchFlexResults';
import { fetchSearchResults } from '@/store/shopping/searchResults';
import { fetchSearchResultsNotifications } from '@/store/shopping/searchResultsNotifications';
import type { AppThunk } from '@/store/types';

/** The screen that shows what a search finds. */
type Results = 'SearchResults' | 'SearchResultsFlex';

const search =
  (filters: SearchFilters): AppThunk<Results> =>
  (dispatch) => {
    dispatch(forgetChosenTrip());
    dispatch(fetchSearchResultsNotifications({ ...filters, category: 'FLIGHT_OFFERS' }));
    if (filters.flexDates) {
      dispatch(fetchSearchFlexResults(filters));
      return 'SearchResultsFlex';
    }
    dispatch(fetchSearchResults(filters));
    dispatch(setSortingFields(null));
    return 'SearchResults';
  };

/** The searched trip goes along with all that is reported of the purchase from here on. */
const trackSearch = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { legs, flexDates } = getFilters(state);
  const [first] = legs;
  const record = {
    ...getAnalyticsCheckoutFlow(state),
    loyaltyMember: {
      email: getLoyaltyMemberEmail(state),
      membershipCode: getLoyaltyMemberCode(state),
      tier: getLoyaltyMemberTier(state),
    },
    searchFlight: {
      totalPassengers: getSearchFiltersTotalPassengers(state),
      departure: first?.departure,
      arrival: first?.arrival,
      flexDatesToggle: flexDates,
      flightOrigin: first?.from?.cityCode,
      fligthDestination: first?.to?.cityCode,
      passengerType: getSearchFiltersTotalPassengersString(state),
    },
    flow: FlowEvent.BUY,
  };
  dispatch(addAnalyticsCheckoutData(record));
  trackEventAnalytics(
    NameEvent.SEARCH_FLIGHT_BUTTON,
    { type: TypeEvent.SCREEN_VIEW, flow: FlowEvent.BUY },
    record,
  );
};

/** Searches for what the box holds. */
export const startFlightSearch = (): AppThunk<Results> => (dispatch, getState) => {
  dispatch(trackSearch());
  return dispatch(search(getFilters(getState())));
};

/** The search that the traveller signed in for, on the chosen days: the switch of flexible dates stays. */
export const searchAfterSignIn = (): AppThunk<Results> => (dispatch, getState) =>
  dispatch(search({ ...getFilters(getState()), flexDates: false }));

/** The search that came with a message. One that lacks something waits in the box for the traveller. */
export const searchFromMessage = (): AppThunk<Results | null> => (dispatch, getState) => {
  const passengers: Partial<SearchFilters['passengers']> = getFilters(getState()).passengers;
  const [adults, children, infants] = getMinPassengersByType(getState());
  dispatch(
    setSelectedPassengers(passengers?.ADT ?? adults, passengers?.CHD ?? children, passengers?.INF ?? infants),
  );
  const results = selectAreFiltersValid(getState()) ? dispatch(startFlightSearch()) : null;
  dispatch(searchingPushPromotion(false));

  trackPushMessage(NameEvent.SEARCH_BOX_PUSH, getState());
  return results;
};
