import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { flightTypes } from '@/config/flightTypes';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { setItem } from '@/platform/storage';
import { getNoFlightsParams } from '@/screens/search/noFlights';
import { chooseFare } from '@/screens/search/results/chooseFare';
import { getCombinableOffers, getSelectedOffer } from '@/screens/search/results/offerSelectors';
import type { ResultsListHandle } from '@/screens/search/results/ResultsList';
import { useSearchChanges } from '@/screens/search/results/useSearchChanges';
import { getAnalyticsExchangesFlow } from '@/store/analytics';
import { hasLooked } from '@/store/answer';
import { getFlightSummaryErrorMessage } from '@/store/shopping/flightSummary/selectors';
import { fetchFlightExchangeSummary } from '@/store/shopping/flightSummary/slice';
import type { ExchangeSearch } from '@/store/shopping/searchQueries';
import * as searchResults from '@/store/shopping/searchResults';
import {
  type FareOffer,
  getSearchMetadataShoppingId,
  resetSelectedOffers,
} from '@/store/shopping/searchResults';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import type { ExchangeRoutes } from '../routes';
import { isReaccommodation } from './reaccommodation';

const { ONE_WAY, ROUND_TRIP } = flightTypes;
const { FLIGHT, BOOKING } = SessionExpiredError;

const isExpired = (message?: unknown) => message === FLIGHT || message === BOOKING;

const trackOffers = (): AppThunk => (_, getState) => {
  const reacomm = isReaccommodation(getState());
  trackEventAnalytics(
    NameEvent.EXCHANGE_FLIGHT_OFFERS,
    { [ParamsEvent.TYPE]: TypeEvent.SCREEN_VIEW, [ParamsEvent.FLOW]: FlowEvent.EXCHANGES },
    { ...getAnalyticsExchangesFlow(getState()), reacomm },
  );
};

/** How a search for other flights ended. Only an answer of the airline can say that there are none. */
function getSearchEnd(state: RootState, changesBoth: boolean): 'found' | 'none' | 'expired' | 'lost' {
  const failure = searchResults.getSearchResultsError(state);
  const metadata = searchResults.getSearchResultsSearchMetadata(state);
  if (failure) {
    const message = searchResults.getSearchResultsErrorMessage(state);
    if (isExpired(message)) return 'expired';
    return message && hasLooked(failure.status) ? 'none' : 'lost';
  }
  if (!metadata) return 'lost';
  if (metadata.infoMessages?.includes('gds.flights.info.emptyResults')) return 'none';
  const offers = getCombinableOffers(state);
  const needsInbound = changesBoth && metadata.flightType === ROUND_TRIP;
  if (!offers?.outbound.length || (needsInbound && offers.inbound.length === 0)) return 'none';
  // Without it nobody can ask what they cost.
  return metadata.shoppingId ? 'found' : 'lost';
}

/** What the results of a change do: each answer and each choice leads on to the next step. */
export function useFlightResults({ departureDate, returnDate }: ExchangeSearch) {
  const navigation = useNavigation<NavigationProp<ExchangeRoutes>>();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const changesBoth = Boolean(departureDate && returnDate);
  const [isSearching, setSearching] = useState(true);
  const [isPricing, setPricing] = useState(false);
  /** Of the price of the chosen flights. */
  const [outcome, setOutcome] = useState<'none' | 'ready' | 'failed'>('none');
  const [opened, setOpened] = useState({ outbound: true, inbound: false });
  const list = useRef<ResultsListHandle>(null);

  useEffect(() => {
    dispatch(resetSelectedOffers());
    dispatch(trackOffers());
  }, [dispatch]);

  useSearchChanges((before, now) => {
    if (!before.isSearching || now.isSearching) return;
    const state = getState();
    const end = getSearchEnd(state, changesBoth);
    if (end === 'expired') navigation.navigate('SessionExpiredError', { exchangesFlow: true });
    if (end === 'lost') navigation.navigate('SelectDates', { hasFailed: true });
    if (end === 'none') {
      navigation.navigate('SearchNoResults', { ...getNoFlightsParams(), fromScreen: 'SelectDates' });
    }
    if (end !== 'found') return;
    const shoppingId = getSearchMetadataShoppingId(state);
    if (shoppingId) setItem('@tovi/shoppingId', String(shoppingId)).catch(noop);
    setSearching(false);
  }, 'MyBookings');

  const lastPriced = useRef(0);
  /** Asks what the change costs, once every flight that changes is chosen. */
  const fetchSummary = async () => {
    const priced = ++lastPriced.current;
    setPricing(false);
    setOutcome('none');
    const state = getState();
    const [outbound, inbound] = [getSelectedOffer(state, false), getSelectedOffer(state, true)];
    const shoppingId = getSearchMetadataShoppingId(state);
    const needsInbound = changesBoth && searchResults.getSearchMetadataFlightType(state) === ROUND_TRIP;
    if (!shoppingId || !outbound || (needsInbound && !inbound)) return;

    setPricing(true);
    const offers = [outbound, inbound].flatMap((fare) => fare?.id ?? []);
    const { success } = await dispatch(fetchFlightExchangeSummary(shoppingId, offers));
    // Of two quick presses only the second one has its price in the store.
    if (priced !== lastPriced.current) return;
    setPricing(false);
    setOutcome(success ? 'ready' : 'failed');
    if (!navigation.isFocused()) return;
    if (success) navigation.navigate('FlightSummaryExchangeScreen');
    else if (isExpired(getFlightSummaryErrorMessage(getState()))) {
      navigation.navigate('SessionExpiredError', { exchangesFlow: true });
    }
  };

  const onFare = (fare: FareOffer, inbound: boolean) => {
    dispatch(chooseFare(fare, inbound));
    if (!inbound) {
      const isAlone = !changesBoth || searchResults.getSearchMetadataFlightType(getState()) === ONE_WAY;
      setOpened({ outbound: isAlone, inbound: !isAlone });
      list.current?.scrollToTop();
    }
    fetchSummary();
  };

  return {
    isSearching,
    isPricing,
    outcome,
    opened,
    /** Opens one way of the trip and closes the other. There is no way back before there is a way out. */
    toggle: (way: 'outbound' | 'inbound') => {
      if (!getSelectedOffer(getState(), false)) return;
      setOpened({ outbound: way === 'outbound', inbound: way === 'inbound' });
      list.current?.scrollToTop();
    },
    onFare,
    fetchSummary,
    list,
  };
}
