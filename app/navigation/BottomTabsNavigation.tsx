import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type RouteProp,
  useNavigation,
  useNavigationState,
} from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Provider, useDispatch, useStore } from 'react-redux';
import { afterPurchase, leaveBuyTab, watchPutAway } from '@/components/navigation/afterPurchase';
import { keepOtherPurchase } from '@/components/navigation/keepOtherPurchase';
import { IsAboveTabBar } from '@/components/Screen';
import { getHost } from '@/config/appLinks';
import { IconNames } from '@/config/icons';
import { EventOrigin } from '@/helpers/analytics/events';
import type { TextKey } from '@/i18n/translate';
import { getLaunchUrl, onIncomingUrl } from '@/platform/links';
import { MyBookingsNavigator } from '@/screens/bookings/MyBookingsNavigator';
import { CheckInNavigator } from '@/screens/checkin/CheckInNavigator';
import { HomeNavigator } from '@/screens/home/HomeNavigator';
import { LoyaltyNavigator } from '@/screens/loyalty/LoyaltyNavigator';
import { trackSearchBox } from '@/store/analytics';
import { storeOfMyTrips } from '@/store/myTrips';
import type { AppDispatch, RootState } from '@/store/types';
import { tabOfLink } from './appLinks';
import type { TabRoutes } from './routes';
import { SearchFlightsNavigator } from './SearchFlightsNavigator';
import { TabBarIcon, TabBarLabel } from './tabBar';

const Tab = createBottomTabNavigator<TabRoutes>();

const hidden = { display: 'none' } as const;

/** The check-in hides the bar once it is under way. An untouched stack counts as showing its first route. */
export const getTabBarVisibility = (route: RouteProp<TabRoutes>) =>
  (getFocusedRouteNameFromRoute(route) ?? 'SearchReservation') === 'SearchReservation' ? undefined : hidden;

/** An error screen that covers the tabs leaves the chosen one as it is. */
const WhileChosen = ({ name, children }: { name: string; children: ReactNode }) =>
  useNavigationState(({ routes, index }) => routes[index]?.name) === name ? children : null;

/** A tab that is discarded when left: the next visit starts at its first screen. */
const discarded = {
  layout: ({ route, children }: { route: { name: string }; children: ReactNode }) => (
    <WhileChosen name={route.name}>{children}</WhileChosen>
  ),
};

/** What is done for a booking is no business of the checkout in the buy tab, nor the other way round. */
function MyTrips({ children }: { children: ReactNode }) {
  const store = useStore<RootState>();
  const [own] = useState(() => storeOfMyTrips(store));
  return <Provider store={own}>{children}</Provider>;
}

const item = (text: TextKey, icon: string, testID: string): BottomTabNavigationOptions => ({
  tabBarIcon: ({ focused }) => <TabBarIcon focused={focused} name={icon} />,
  tabBarLabel: ({ focused }) => <TabBarLabel focused={focused} text={text} />,
  tabBarButtonTestID: testID,
});

export function BottomTabsNavigation() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();

  useEffect(() => watchPutAway(store), [store]);

  useEffect(() => {
    const open = ({ url }: { url: string | null }) => {
      const tab = tabOfLink(getHost(url ?? '') ?? '');
      if (tab) afterPurchase(store, navigation, () => navigation.navigate(tab));
    };
    getLaunchUrl().then(
      (url) => open({ url }),
      () => {},
    );
    return onIncomingUrl(open);
  }, [navigation, store]);

  return (
    <Tab.Navigator
      UNSTABLE_router={keepOtherPurchase(store)}
      screenOptions={{ headerShown: false }}
      layout={({ state, descriptors, children }) => {
        const chosen = descriptors[state.routes[state.index]?.key ?? ''];
        return <IsAboveTabBar value={chosen?.options.tabBarStyle !== hidden}>{children}</IsAboveTabBar>;
      }}
    >
      <Tab.Screen
        name="HomeTab"
        options={item('bottom-tabs-navigation.home', IconNames.Home, 'home-tab')}
        component={HomeNavigator}
      />
      <Tab.Screen
        name="MyBookings"
        options={{
          ...item('bottom-tabs-navigation.my-bookings', IconNames.Tag, 'my-bookings-tab'),
          tabBarStyle: hidden,
        }}
        getComponent={() => MyBookingsNavigator}
        layout={({ children }) => <MyTrips>{children}</MyTrips>}
      />
      <Tab.Screen
        name="SearchFlights"
        options={{
          ...item('bottom-tabs-navigation.buy', IconNames.AirplaneUp, 'search-flights-tab'),
          tabBarStyle: hidden,
        }}
        listeners={{
          tabPress: () => dispatch(trackSearchBox(EventOrigin.HOME)),
          blur: () => leaveBuyTab(store),
        }}
        getComponent={() => SearchFlightsNavigator}
      />
      <Tab.Screen
        name="CheckInTab"
        options={({ route }) => ({
          ...item('bottom-tabs-navigation.check-in', IconNames.Briefcase, 'check-in-tab'),
          tabBarStyle: getTabBarVisibility(route),
        })}
        // No screen of the last visit is carried into the next one.
        listeners={({ navigation: tab }) => ({ blur: () => tab.setParams({ screen: undefined }) })}
        getComponent={() => CheckInNavigator}
        layout={(props) => <MyTrips>{discarded.layout(props)}</MyTrips>}
      />
      <Tab.Screen
        name="Loyalty"
        options={item('bottom-tabs-navigation.my-miles', IconNames.Account, 'loyalty-tab')}
        getComponent={() => LoyaltyNavigator}
        {...discarded}
      />
    </Tab.Navigator>
  );
}
