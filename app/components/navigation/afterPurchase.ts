import type { NavigationState, PartialState } from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import type { RootState } from '@/store/types';

/** The tab in which a purchase is being sent at the moment. */
export const getPayingTab = ({ purchaseGeneration, myTrips }: RootState) =>
  (purchaseGeneration.isFetching && 'SearchFlights') ||
  (myTrips.purchaseGeneration.isFetching && 'MyBookings') ||
  undefined;

interface RootNavigation {
  addListener(
    event: 'state',
    react: (event: { data: { state?: NavigationState | PartialState<NavigationState> } }) => void,
  ): () => void;
}

/**
 * Leads where a message or a link wants to. While a purchase is being sent that waits until the traveller has seen how
 * it ended, and has left its tab: who misses the end may pay again.
 */
export function afterPurchase(
  store: Pick<Store<RootState>, 'getState'>,
  navigation: RootNavigation,
  lead: () => void,
) {
  const payingTab = getPayingTab(store.getState());
  if (!payingTab) {
    lead();
    return;
  }
  const end = navigation.addListener('state', ({ data: { state } }) => {
    const tabs = state?.routes[0]?.state;
    if (tabs?.routes[tabs.index ?? 0]?.name === payingTab) return;
    end();
    lead();
  });
}
