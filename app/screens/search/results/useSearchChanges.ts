import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { noop } from '@/helpers/noop';
import { isFetchingLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import { isFetchingFlightSummary } from '@/store/shopping/flightSummary/selectors';
import * as searchResults from '@/store/shopping/searchResults';
import { isFetchingSearchResults } from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';

const read = (state: RootState) => ({
  answer: searchResults.getSearchResultsData(state),
  isSearching: isFetchingSearchResults(state),
  isFetchingSummary: isFetchingFlightSummary(state),
  isSigningIn: isFetchingLoyaltyLoginMiles(state),
});

export type SearchProgress = ReturnType<typeof read> & {
  /** The last search was sent while another tab was in front. */
  isReplaced: boolean;
};

/**
 * Tells the results of each step of the search, in order, also while other screens of their tab cover them: some
 * of those leave the next step to the results. In another tab, of buying or of my trips, other results go through
 * the same steps in the same place of the store: they are noted, not told. A search that ended meanwhile is told
 * on return, and so is an answer that another one has taken the place of.
 */
export function useSearchChanges(
  react: (before: SearchProgress, now: SearchProgress) => void,
  ownTab: 'SearchFlights' | 'MyBookings' = 'SearchFlights',
) {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const latest = useRef(react);
  latest.current = react;

  useEffect(() => {
    let tab = navigation.getParent();
    while (tab && !tab.getState()?.routes.some(({ name }) => name === ownTab)) tab = tab.getParent();
    const isTabInFront = () => {
      const tabs = tab?.getState();
      return !tabs || tabs.routes[tabs.index]?.name === ownTab;
    };
    // Whoever opens the results has sent the search for them.
    let before = { ...read(store.getState()), isSearching: true, isReplaced: false };
    let question: number | undefined;
    const look = () => {
      const state = store.getState();
      const last = before;
      const now = { ...read(state), isReplaced: last.isReplaced };
      const asked = state.searchResults.question;
      if (asked && asked !== question) {
        question = asked;
        now.isReplaced = !isTabInFront();
      }
      if (isTabInFront()) {
        before = now;
        latest.current(last, now);
      } else {
        before = { ...now, isSearching: last.isSearching, answer: last.answer };
      }
    };
    // A search starts a moment after it was sent. Until then the store holds the answer to the one before.
    let ends: (() => void)[] = [];
    const start = setTimeout(() => {
      look();
      ends = [store.subscribe(look), tab?.addListener('focus', look) ?? noop];
    });
    return () => {
      clearTimeout(start);
      for (const end of ends) end();
    };
  }, [navigation, store, ownTab]);
}
