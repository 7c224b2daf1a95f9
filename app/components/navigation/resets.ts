import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;
type Routes = PartialState<NavigationState>['routes'];

/** The navigator that has all these routes starts afresh with them, wherever the caller is. */
const reset = (navigation: Navigation, index: number, ...routes: Routes) =>
  navigation.dispatch(CommonActions.reset({ index, routes }));

const toMyBookings = (navigation: Navigation, name: string) =>
  reset(navigation, 1, { name: 'HomeTab' }, { name: 'MyBookings', state: { index: 0, routes: [{ name }] } });

/** At the end of a purchase, or when it is given up: to the home tab ("Home") or to another one. */
export const resetCheckoutNavigator = (navigation: Navigation, name: string) =>
  reset(navigation, 0, { name: name === 'Home' ? 'HomeTab' : name }, { name: 'SearchFlights' });

/** To one screen of my trips, the only one of its stack. */
export const resetExchangeNavigator = toMyBookings;
export const resetCheckinNavigator = toMyBookings;
export const resetAncillariesNavigator = toMyBookings;

export const resetNoResultsNavigator = (navigation: Navigation, name: string) =>
  reset(navigation, 1, { name: 'HomeTab' }, { name });

export const resetSearchFlightsNavigator = (navigation: Navigation) =>
  reset(navigation, 0, { name: 'HomeTab' });

export const resetToSearchFlights = (navigation: Navigation, params?: object) =>
  reset(navigation, 0, { name: 'SearchFlights', params });

export const resetToSelectDatesExchange = (navigation: Navigation) =>
  reset(navigation, 0, { name: 'SelectDates' });
