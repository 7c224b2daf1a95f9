import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInTest } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import type { TabRoutes } from '@/navigation/routes';
import { fetchPromotions } from '@/store/home/promotions';
import { fetchAirports } from '@/store/shopping/catalogs/airports';
import { startedStore } from '@/store/startInTest';
import { HomeNavigator } from './HomeNavigator';
import { UserReviewNavigator } from './review/UserReviewNavigator';

const Root = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

/** Where a promotion led last. */
export let search: TabRoutes['SearchFlights'];

const Search = ({ route }: { route: RouteProp<TabRoutes, 'SearchFlights'> }) => {
  search = route.params;
  return <Text>search</Text>;
};

const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="HomeTab" component={HomeNavigator} />
    <Tab.Screen name="MyBookings">{() => <Text>trips</Text>}</Tab.Screen>
    <Tab.Screen name="SearchFlights" component={Search as never} />
  </Tab.Navigator>
);

/** A store that has what the home screen shows. */
export async function loadedStore() {
  const store = await startedStore();
  await store.dispatch(fetchPromotions());
  await store.dispatch(fetchAirports());
  return store;
}

/** The home tab, with what it leads to. */
export async function openHome(
  store: Awaited<ReturnType<typeof loadedStore>>,
  flags: Partial<Features> = {},
) {
  renderInTest(
    <NavigationContainer navigationInChildEnabled>
      <Root.Navigator screenOptions={{ headerShown: false }}>
        <Root.Screen name="BottomTabsNavigation" component={Tabs} />
        <Root.Screen name="UserReviewNavigator" component={UserReviewNavigator} />
      </Root.Navigator>
    </NavigationContainer>,
    store,
    flags,
  );
  // The stored trips are read.
  await act(async () => {});
  return store;
}
