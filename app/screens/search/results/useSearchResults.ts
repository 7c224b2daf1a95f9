import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { useFeatures } from '@/components/FeatureFlags';
import type { ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { flightTypes } from '@/config/flightTypes';
import { noop } from '@/helpers/noop';
import { setItem } from '@/platform/storage';
import { getRefusal } from '@/screens/loyalty/security/securityRules';
import { useSecurityDialogs } from '@/screens/loyalty/security/useSecurityDialogs';
import { getAvailableMiles } from '@/store/postbooking/loyalty/login';
import { getFlightSummaryData, getFlightSummaryError } from '@/store/shopping/flightSummary/selectors';
import { fetchFlightSummary } from '@/store/shopping/flightSummary/slice';
import { resetMilesAndCurrencySelect } from '@/store/shopping/milesAndCurrency';
import { getFilters, getPayingPassengers } from '@/store/shopping/searchFilters';
import * as searchResults from '@/store/shopping/searchResults';
import {
  type FareOffer,
  getSearchMetadataCurrency,
  resetSelectedOffers,
} from '@/store/shopping/searchResults';
import type { AppDispatch, RootState } from '@/store/types';
import { leaveExpiredSearch, leaveLostSearch } from '../lostSearch';
import { getNoFlightsParams } from '../noFlights';
import type { SearchRoutes } from '../routes';
import { chooseFare } from './chooseFare';
import { getCombinableOffers, getSelectedOffer } from './offerSelectors';
import { completePromotedSearch } from './promotionsFilter';
import type { ResultsListHandle } from './ResultsList';
import { getSummaryStep } from './summaryStep';
import { trackResults } from './trackResults';
import { useSearchChanges } from './useSearchChanges';

type Props = NativeStackScreenProps<SearchRoutes, 'SearchResults'>;

const isRoundTrip = (state: RootState) =>
  searchResults.getSearchMetadataFlightType(state) === flightTypes.ROUND_TRIP;

/** A way of the trip has no flight that can be taken. */
function isEmptyResults(state: RootState): boolean {
  const offers = getCombinableOffers(state);
  return !offers?.outbound.length || (isRoundTrip(state) && offers.inbound.length === 0);
}

/** What the results do: each answer and each choice leads on to the next step. */
export function useSearchResults({ navigation, route: { params } }: Props) {
  // The screen's own navigation knows the routes of its stack, this one also those over the tabs.
  const rootNavigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const features = useFeatures();
  const security = useSecurityDialogs();
  const [opened, setOpened] = useState({ outbound: true, inbound: false });
  const [hasFailed, setFailed] = useState(false);
  const list = useRef<ResultsListHandle>(null);
  const combinationError = useRef<ConfirmationModalHandle>(null);
  /** The fares whose miles are still to be shared out, if that is the next step. */
  const offersToShare = useRef<string[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the search that opened the screen
  useEffect(() => {
    dispatch(resetSelectedOffers());
    if (params?.promotion) dispatch(completePromotedSearch(params.promotion));
    dispatch(trackResults());
  }, []);

  const requestSummary = () => {
    // The price of the trip that was chosen before is none of this one's.
    setFailed(false);
    navigation.setParams({ allowNavigateToSummary: false });
    const state = getState();
    const [outbound, inbound] = [getSelectedOffer(state, false), getSelectedOffer(state, true)];
    const shoppingId = searchResults.getSearchMetadataShoppingId(state);
    if (!shoppingId || !outbound || (isRoundTrip(state) && !inbound)) return;
    const next = getSummaryStep({
      fares: inbound ? [outbound, inbound] : [outbound],
      currency: getSearchMetadataCurrency(state),
      balance: getAvailableMiles(features.login_comarch)(state),
      payingPassengers: getPayingPassengers(state),
      features,
    });
    if ('requiredMinMiles' in next) {
      navigation.navigate('LackOfMilesMessage', next);
      return;
    }
    offersToShare.current = next.combinable ? next.offersId : [];
    if (!next.combinable) dispatch(resetMilesAndCurrencySelect());
    dispatch(fetchFlightSummary(shoppingId, next.offersId));
  };

  /** Takes a fare, and goes on to the other way or to the price. False when a member has to sign in first. */
  const choose = (fare: FareOffer, inbound: boolean): boolean => {
    if (!dispatch(chooseFare(fare, inbound))) return false;
    if (!inbound) {
      const isOneWay = searchResults.getSearchMetadataFlightType(getState()) === flightTypes.ONE_WAY;
      setOpened({ outbound: isOneWay, inbound: !isOneWay });
      list.current?.scrollToTop();
    }
    requestSummary();
    return true;
  };

  const onSearchEnd = () => {
    const state = getState();
    const goToEmptyResults = () => navigation.navigate('SearchNoResults', getNoFlightsParams());
    if (searchResults.getSearchResultsErrorMessage(state) === SessionExpiredError.FLIGHT) {
      dispatch(leaveExpiredSearch(rootNavigation));
    } else if (!searchResults.getSearchResultsData(state)) {
      if (!leaveLostSearch(rootNavigation, state, state.searchResults)) goToEmptyResults();
    } else {
      navigation.setParams({ showHeader: true });
      if (!isEmptyResults(state)) {
        setItem('@tovi/shoppingId', String(searchResults.getSearchMetadataShoppingId(state))).catch(noop);
      } else if (
        searchResults.getSearchMetadataFlightType(state) === flightTypes.MULTIDESTINY ||
        getFilters(state).awardBooking
      ) {
        goToEmptyResults();
      } else {
        navigation.navigate('AlternativeOffers', { emptyResults: true });
      }
    }
  };

  const onSummaryEnd = () => {
    const state = getState();
    // A search for other days has ended the request: there is no price to see.
    if (!getFlightSummaryData(state) && !getFlightSummaryError(state)) return;
    const failed = Boolean(getFlightSummaryError(state));
    const offersId = offersToShare.current;
    if (offersId.length === 0) {
      setFailed(failed);
      navigation.setParams({ allowNavigateToSummary: !failed });
      if (!failed) navigation.navigate('FlightSummary');
    } else if (failed) {
      combinationError.current?.showModal();
    } else if (navigation.isFocused()) {
      // Where the miles are shared out, the price is asked for again: that screen leads on by itself.
      const shoppingId = searchResults.getSearchMetadataShoppingId(state) ?? '';
      navigation.navigate('MilesAndCurrencySliderScreen', { shoppingId, offersId });
    }
  };

  useSearchChanges((before, now) => {
    if (before.isSigningIn && !now.isSigningIn) {
      security.explain(getRefusal(getState().loyaltyLoginMiles, features.login_comarch));
    }
    if (!before.isSearching && now.isSearching) {
      navigation.setParams({ showHeader: false });
      setFailed(false);
      // A search for other days has taken the chosen fares back, and the price with them; another order keeps them.
      if (!getSelectedOffer(getState(), false)) {
        navigation.setParams({ allowNavigateToSummary: false });
        setOpened({ outbound: true, inbound: false });
      }
    }
    if (before.isSearching && !now.isSearching) onSearchEnd();

    if (before.isFetchingSummary && !now.isFetchingSummary) onSummaryEnd();
  });

  return {
    opened,
    /** Opens one way of the trip and closes the other. There is no way back before there is a way out. */
    toggle: (way: 'outbound' | 'inbound') => {
      if (!getSelectedOffer(getState(), false)) return;
      setOpened({ outbound: way === 'outbound', inbound: way === 'inbound' });
      list.current?.scrollToTop();
    },
    hasFailed,
    choose,
    requestSummary,
    list,
    combinationError,
    security,
  };
}
