import { type NavigationProp, StackActions } from '@react-navigation/native';
import { getNetworkError, getServerError } from '@/api/failures';
import { type Answer, hasLooked } from '@/store/answer';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
import type { RequestState } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch' | 'isFocused' | 'navigate'>;

/** Below the screens of a failure lies the filled search box: what was searched for holds nothing to go back to. */
function leaveFor(
  route: 'ServerErrorScreen' | 'NetworkErrorScreen' | 'SessionExpiredError',
  navigation: Navigation,
) {
  navigation.dispatch(StackActions.popTo('SearchFlightsScreen'));
  navigation.navigate(route);
}

/**
 * After a search that a lost connection has ended, or a server that is busy or down, it is not known whether there
 * are flights: it can be sent again from the box. True when that was so.
 */
export function leaveLostSearch(
  navigation: Navigation,
  state: RootState,
  { data, error }: Pick<RequestState<unknown, Answer<unknown>>, 'data' | 'error'>,
): boolean {
  const isServerDown = getServerError(state) || Boolean(error && !hasLooked(error.status));
  if (!isServerDown && !getNetworkError(state) && (data || error)) return false;
  leaveFor(isServerDown ? 'ServerErrorScreen' : 'NetworkErrorScreen', navigation);
  return true;
}

/** The airline no longer knows the search, nor the member that it was for. */
export const leaveExpiredSearch =
  (navigation: Navigation): AppThunk =>
  (dispatch) => {
    dispatch(endMemberSession());
    leaveFor('SessionExpiredError', navigation);
  };
