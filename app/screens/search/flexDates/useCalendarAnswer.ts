import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getNetworkError, getServerError } from '@/api/failures';
import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { useRequestEnd } from '@/components/navigation/useRequestEnd';
import { noop } from '@/helpers/noop';
import { setItem } from '@/platform/storage';
import * as searchFlexResults from '@/store/shopping/searchFlexResults';
import { getOutboundCalendarOffers, isFetchingSearchFlexResults } from '@/store/shopping/searchFlexResults';
import type { AppDispatch, RootState } from '@/store/types';
import { leaveExpiredSearch, leaveLostSearch } from '../lostSearch';
import { getNoFlightsParams } from '../noFlights';

const hasNoDays = (state: RootState) => getOutboundCalendarOffers(state).length === 0;

/**
 * Goes on to where an answer without days leads; with days, the calendar can be shown. Gives whether the search
 * has started: it does so a moment after it was sent, and until then the store holds the answer to another one.
 */
export function useCalendarAnswer(onDays: () => void): boolean {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [hasStarted, setStarted] = useState(false);
  useEffect(() => {
    const start = setTimeout(() => setStarted(true));
    return () => clearTimeout(start);
  }, []);

  // Whoever has gone to another tab meanwhile is not called back: the answer waits for them.
  const isInFront = useIsFocused();
  const isFetching = useSelector(isFetchingSearchFlexResults);

  useEffect(() => {
    // An error screen may be in front: this can't wait for the calendar to be back there.
    const state = getState();
    const isDown = getServerError(state) || getNetworkError(state);
    if (hasStarted && !isFetching && isDown && hasNoDays(state)) {
      leaveLostSearch(navigation, state, state.searchFlexResults);
    }
  }, [hasStarted, isFetching, navigation, getState]);

  useRequestEnd(!hasStarted || isFetching || !isInFront, () => {
    const state = getState();
    if (searchFlexResults.getSearchResultsErrorMessage(state) === SessionExpiredError.FLIGHT) {
      dispatch(leaveExpiredSearch(navigation));
    } else if (hasNoDays(state)) {
      if (leaveLostSearch(navigation, state, state.searchFlexResults)) return;
      navigation.navigate('SearchNoResults', getNoFlightsParams());
    } else {
      setItem('@tovi/shoppingId', String(searchFlexResults.getSearchMetadataShoppingId(state))).catch(noop);
      onDays();
    }
  });
  return hasStarted;
}
