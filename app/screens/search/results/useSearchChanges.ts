import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { noop } from '@/helpers/noop';
import { isFetchingLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import { isFetchingFlightSummary } from '@/store/shopping/flightSummary/selectors';
import { isFetchingSearchResults } from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';

const read = (state: RootState) => ({
  isSearching: isFetchingSearchResults(state),
  isFetchingSummary: isFetchingFlightSummary(state),
  isSigningIn: isFetchingLoyaltyLoginMiles(state),
});

type SearchProgress = ReturnType<typeof read>;

/**
 * Tells the results of each step of the search, in order, also while other screens of their tab cover them: some
 * of those leave the next step to the results. While another tab is in front they are noted, not told: a search that
 * ended meanwhile is told on return.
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
    let before = { ...read(store.getState()), isSearching: true };
    const look = () => {
      const state = store.getState();
      const last = before;
      const now = read(state);
      if (isTabInFront()) {
        before = now;
        latest.current(last, now);
      } else {
        before = { ...now, isSearching: last.isSearching };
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
