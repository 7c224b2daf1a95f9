import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { isTripAwaited } from '@/components/navigation/afterPurchase';
import { tabsAround } from '@/components/navigation/tabsAround';
import { fetchMissingCatalogs } from '@/store/catalogs';
import {
  clearPushNotificationId,
  isSearchingPushPromotion,
  searchingPushPromotion,
} from '@/store/postbooking/deeplink';
import { getLoyaltyLoginMilesShoppingId } from '@/store/postbooking/loyalty/login';
import {
  fetchSearchBoxRules,
  getAvailableCabins,
  getMinPassengersByType,
} from '@/store/shopping/rules/searchBoxRules';
import {
  getFilledRoutes,
  getSearchFiltersCabinClass,
  getSearchFiltersPassengers,
  setSelectedCabin,
  setSelectedPassengers,
  setShoppingId,
  setSortingFields,
} from '@/store/shopping/searchFilters';
import type { AppDispatch, RootState } from '@/store/types';
import type { SearchRoutes } from '../routes';
import { searchAfterSignIn, searchFromMessage } from './startSearch';

/** Searches that begin without a press: one that a message brought, and one that waited for a sign-in. */
function useStartedSearches() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { params } = useRoute<RouteProp<SearchRoutes, 'SearchFlightsScreen'>>();
  const autoSearch = Boolean(params?.autoSearch);
  const isPending = useSelector(isSearchingPushPromotion);

  useEffect(() => {
    if (!isPending) return;
    // The message's places took a while to be found: whoever pays meanwhile has to hear how that ends.
    if (isTripAwaited(getState(), tabsAround(navigation))) {
      dispatch(searchingPushPromotion(false));
      return;
    }
    const results = dispatch(searchFromMessage());
    if (!results) return;
    // A checkout that is open above the box has lost its trip.
    navigation.dispatch(StackActions.popTo('SearchFlightsScreen'));
    navigation.navigate(results);
  }, [isPending, navigation, dispatch, getState]);

  useEffect(() => {
    if (!autoSearch) return;
    // The next sign-in searches again.
    navigation.setParams({ autoSearch: false });
    navigation.navigate(dispatch(searchAfterSignIn()));
  }, [autoSearch, navigation, dispatch]);
}

/** Keeps the search within what the chosen routes allow, also while other screens cover the box. */
function useRouteRules() {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const routes = useSelector(getFilledRoutes);
  const minimums = useSelector(getMinPassengersByType);
  const hasPassengers = Boolean(useSelector(getSearchFiltersPassengers));
  const shoppingId = useSelector(getLoyaltyLoginMilesShoppingId) ?? null;
  const cabins = useSelector(getAvailableCabins);
  const lastMinimums = useRef(minimums);
  const lastCabins = useRef(cabins);

  useEffect(() => {
    if (routes.length > 0) {
      dispatch(fetchSearchBoxRules(routes.map(({ from, to }) => `${from?.id}-${to?.id}`)));
    }
  }, [routes, dispatch]);

  useEffect(() => {
    // Passengers that were there before the box are those of a running search.
    if (!hasPassengers || lastMinimums.current !== minimums) dispatch(setSelectedPassengers(...minimums));
    lastMinimums.current = minimums;
  }, [minimums, hasPassengers, dispatch]);

  useEffect(() => {
    dispatch(setShoppingId(shoppingId));
  }, [shoppingId, dispatch]);

  useEffect(() => {
    // The cabin of a running search stays, too: the rules that the box opens with may be those of other routes.
    if (lastCabins.current === cabins) return;
    lastCabins.current = cabins;
    const [first] = cabins ?? [];
    if (first && !cabins?.includes(getSearchFiltersCabinClass(getState()).value)) {
      dispatch(setSelectedCabin(first));
    }
  }, [cabins, getState, dispatch]);
}

/** What the search box does besides being filled in. */
export function useSearchBox() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        dispatch(setSortingFields(null));
        dispatch(clearPushNotificationId());
        dispatch(fetchMissingCatalogs());
      }),
    [navigation, dispatch],
  );
  useStartedSearches();
  useRouteRules();
}
