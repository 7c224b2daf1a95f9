import { type NavigationProp, StackActions } from '@react-navigation/native';
import { getNetworkError, getServerError } from '@/api/failures';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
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
 * After a search that a lost connection or a failing server has ended, or that nobody has answered, it is not
 * known whether there are flights: it can be sent again from the box. True when that was so.
 */
export function leaveLostSearch(
  navigation: Navigation,
  state: RootState,
  /** Whatever the airline has answered in place of flights. */
  answer: unknown,
): boolean {
  const isServerDown = getServerError(state);
  if (!isServerDown && !getNetworkError(state) && answer) return false;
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
