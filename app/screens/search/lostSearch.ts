import { type NavigationProp, StackActions } from '@react-navigation/native';
import { getNetworkError, getServerError } from '../../api/failures';
import type { RootState } from '../../store/types';

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch' | 'isFocused' | 'navigate'>;

/**
 * After a search that a lost connection or a failing server has ended, nobody knows whether there are flights:
 * it can be sent again from the box. True when that was so.
 */
export function leaveLostSearch(navigation: Navigation, state: RootState): boolean {
  const isServerDown = getServerError(state);
  if (!isServerDown && !getNetworkError(state)) return false;
  navigation.dispatch(StackActions.popTo('SearchFlightsScreen'));
  navigation.navigate(isServerDown ? 'ServerErrorScreen' : 'NetworkErrorScreen');
  return true;
}
