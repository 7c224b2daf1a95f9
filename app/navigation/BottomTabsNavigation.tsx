import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type RouteProp,
  useNavigation,
  useNavigationState,
} from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { useDispatch } from 'react-redux';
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
import type { AppDispatch } from '@/store/types';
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

const item = (text: TextKey, icon: string, testID: string): BottomTabNavigationOptions => ({
  tabBarIcon: ({ focused }) => <TabBarIcon focused={focused} name={icon} />,
  tabBarLabel: ({ focused }) => <TabBarLabel focused={focused} text={text} />,
  tabBarButtonTestID: testID,
});

export function BottomTabsNavigation() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();

  useEffect(() => {
    const open = ({ url }: { url: string | null }) => {
      const tab = tabOfLink(getHost(url ?? '') ?? '');
      if (tab) navigation.navigate(tab);
    };
    getLaunchUrl().then(
      (url) => open({ url }),
      () => {},
    );
    return onIncomingUrl(open);
  }, [navigation]);

  return (
    <Tab.Navigator screenOptions={{ headerShown: false }}>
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
      />
      <Tab.Screen
        name="SearchFlights"
        options={{
          ...item('bottom-tabs-navigation.buy', IconNames.AirplaneUp, 'search-flights-tab'),
          tabBarStyle: hidden,
        }}
        listeners={{ tabPress: () => dispatch(trackSearchBox(EventOrigin.HOME)) }}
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
        {...discarded}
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
