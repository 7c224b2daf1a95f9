import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type RouteProp,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { useStore } from 'react-redux';
import { IconNames } from '../components/icons';
import { EventOrigin, FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '../helpers/analytics/events';
import { trackEventAnalytics } from '../helpers/analytics/tracker';
import { type TextKey, translate } from '../i18n/translate';
import { getLaunchUrl, onIncomingUrl } from '../platform/links';
import { addAnalyticsCheckoutData, getAnalyticsCheckoutFlow } from '../store/analytics';
import type { RootState } from '../store/types';
import { getHost, tabOfLink } from './appLinks';
import { PlainScreen } from './PlainScreen';
import type { TabRoutes } from './routes';
import { TabBarIcon, TabBarLabel } from './tabBar';

const Tab = createBottomTabNavigator<TabRoutes>();

const hidden = { display: 'none' } as const;

/** An untouched stack has no state yet: it counts as showing its first route. */
export const getTabBarVisibility = (route: RouteProp<TabRoutes>) =>
  route.name === 'HomeTab' ||
  (getFocusedRouteNameFromRoute(route) ?? 'SearchReservation') === 'SearchReservation'
    ? undefined
    : hidden;

/** A tab that is discarded when left: the next visit starts at its first screen. */
const WhileFocused = ({ children }: { children: ReactNode }) => (useIsFocused() ? children : null);
const discarded = {
  layout: ({ children }: { children: ReactNode }) => <WhileFocused>{children}</WhileFocused>,
};

const item = (text: TextKey, icon: string, testID: string): BottomTabNavigationOptions => ({
  tabBarIcon: ({ focused }) => <TabBarIcon focused={focused} name={icon} />,
  tabBarLabel: ({ focused }) => <TabBarLabel focused={focused} text={text} />,
  tabBarButtonTestID: testID,
});

export function BottomTabsNavigation() {
  const navigation = useNavigation();
  const store = useStore<RootState>();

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

  const trackBuy = () => {
    const record = { ...getAnalyticsCheckoutFlow(store.getState()), [ParamsEvent.ORIGIN]: EventOrigin.HOME };
    store.dispatch(addAnalyticsCheckoutData(record));
    trackEventAnalytics(
      NameEvent.SEARCH_BOX,
      { type: TypeEvent.UI_INTERACTION, flow: FlowEvent.BUY },
      record,
    );
  };

  return (
    <Tab.Navigator screenOptions={{ headerShown: false }}>
      <Tab.Screen name="HomeTab" options={item('bottom-tabs-navigation.home', IconNames.Home, 'home-tab')}>
        {() => <PlainScreen title={translate('bottom-tabs-navigation.home')} />}
      </Tab.Screen>
    </Tab.Navigator>
  );
}
