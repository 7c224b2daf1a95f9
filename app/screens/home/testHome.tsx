import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent } from '@testing-library/react-native';
import axios from 'axios';
import { Text } from 'react-native';
import { sandboxAdapter } from '../../../sandbox/adapter';
import { getApi } from '../../api/client';
import { cmsApi } from '../../api/cmsClient';
import { setApiToken } from '../../api/token';
import type { MobileReview } from '../../api/types/review';
import { FeatureFlags } from '../../components/FeatureFlags';
import { renderInTest } from '../../components/renderInTest';
import { endpoints } from '../../config/endpoints';
import { defaultFeatureFlagValues, type Features } from '../../config/featureFlags';
import type { TabRoutes } from '../../navigation/routes';
import { createStore } from '../../store';
import { fetchPromotions } from '../../store/home/promotions';
import { fetchAirports } from '../../store/shopping/catalogs/airports';
import { HomeNavigator } from './HomeNavigator';
import { UserReviewNavigator } from './review/UserReviewNavigator';

const Root = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

/** What was asked of the airline, as "get /v1/flights/offers?...". */
export const requests: string[] = [];
/** The comments on the app. */
export const reviews: MobileReview[] = [];

axios.defaults.adapter = (config) => {
  requests.push(`${config.method} ${config.url}`);
  if (config.url === endpoints.MOBILE_REVIEWS) reviews.push(JSON.parse(config.data));
  return sandboxAdapter(config);
};
cmsApi.defaults.adapter = axios.defaults.adapter;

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

/** A store that has what the start of the app loads. */
export async function startedStore() {
  requests.length = 0;
  reviews.length = 0;
  const { store, restored } = createStore();
  await restored;
  await setApiToken(store);
  await getApi(store);
  await store.dispatch(fetchPromotions());
  await store.dispatch(fetchAirports());
  return store;
}

/** The home tab, with what it leads to. */
export async function openHome(
  store: Awaited<ReturnType<typeof startedStore>>,
  flags: Partial<Features> = {},
) {
  renderInTest(
    <FeatureFlags.Provider value={{ features: { ...defaultFeatureFlagValues, ...flags } }}>
      <NavigationContainer navigationInChildEnabled>
        <Root.Navigator screenOptions={{ headerShown: false }}>
          <Root.Screen name="BottomTabsNavigation" component={Tabs} />
          <Root.Screen name="UserReviewNavigator" component={UserReviewNavigator} />
        </Root.Navigator>
      </NavigationContainer>
    </FeatureFlags.Provider>,
    store,
  );
  // The stored trips are read.
  await act(async () => {});
  return store;
}

/** Presses, and lets what it starts come to its end. */
export const press = (target: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => {
    fireEvent.press(target);
  });
