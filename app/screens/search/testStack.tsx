import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import dayjs from 'dayjs';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { press, renderInTest, settle } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import { type SearchFilters, setByPromotion } from '@/store/shopping/searchFilters';
import { requests, startedStore } from '@/store/startInTest';
import type { SearchRoutes } from './routes';

export { press, requests };

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator<SearchRoutes>();

type Route = keyof SearchRoutes;

/** Two months from now, so that every day of the month is there to be chosen. */
export const dayOfTrip = (day: number) => dayjs().add(2, 'month').date(day).format('YYYYMMDD');

/** Out on the 10th, back on the 17th. */
export const tripTo = (code: string, extra: Partial<SearchFilters> = {}): Partial<SearchFilters> => ({
  legs: [
    {
      from: { id: 'bue', cityCode: 'BUE', cityName: 'Buenos Aires' },
      to: { id: code.toLowerCase(), cityCode: code, cityName: code },
      departure: dayOfTrip(10),
      arrival: dayOfTrip(17),
    },
  ],
  passengers: { ADT: 1, CHD: 0, INF: 0 },
  ...extra,
});

/** The buy tab with the tested screen; every other one only says its name. */
export async function openBuyTab(
  tested: Partial<Record<Route, ComponentType<never>>>,
  filters: Partial<SearchFilters>,
  flags: Partial<Features> = {},
) {
  const store = await startedStore();
  store.dispatch(setByPromotion(filters));
  const navigation = createNavigationContainerRef<SearchRoutes>();
  const plain: Route[] = [
    'SearchFlightsScreen',
    'SearchResults',
    'SearchResultsFlex',
    'SearchNoResults',
    'SessionExpiredError',
  ];
  const others = plain.filter((name) => !tested[name]);
  renderInTest(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator initialRouteName="SearchFlights" screenOptions={{ headerShown: false }}>
        <Tab.Screen name="HomeTab">{() => <Text>HomeTab</Text>}</Tab.Screen>
        <Tab.Screen name="SearchFlights">
          {() => (
            <Stack.Navigator initialRouteName="SearchFlightsScreen">
              {others.map((name) => (
                <Stack.Screen key={name} name={name} options={{ headerShown: false }}>
                  {() => <Text>{name}</Text>}
                </Stack.Screen>
              ))}
              {Object.entries(tested).map(([name, screen]) => (
                <Stack.Screen key={name} name={name as Route} component={screen as ComponentType} />
              ))}
            </Stack.Navigator>
          )}
        </Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
    store,
    flags,
  );
  // The tabs come to rest.
  await settle();
  return { store, navigation };
}
