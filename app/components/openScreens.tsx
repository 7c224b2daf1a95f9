import { createNavigationContainerRef, NavigationContainer, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import type { Features } from '@/config/featureFlags';
import { startedStore } from '@/store/startInTest';
import { returnToOpenRoute } from './navigation/returnToOpenRoute';
import { renderInTest, settle } from './renderInTest';

type Params = Record<string, object | undefined>;

const Stack = createNativeStackNavigator<Params>();

/** A screen that is only there to be reached: it says its name. */
const Beside = ({ route }: { route: RouteProp<Params> }) => <Text>{route.name}</Text>;

interface Options {
  /** Routes that the tested screens lead to. */
  beside?: string[];
  /** The route that is open at first: else the first of the tested ones. */
  first?: string;
  /** What that route is given. */
  params?: object;
  flags?: Partial<Features>;
  store?: Awaited<ReturnType<typeof startedStore>>;
}

/**
 * Opens screens in a test, in one small stack with a started store:
 * `openScreens({ Terms: TermsScreen }, { beside: ['Passengers'] })`.
 */
export async function openScreens(
  tested: Record<string, ComponentType<never>>,
  { beside = [], first = Object.keys(tested)[0], params, flags, store }: Options = {},
) {
  const started = store ?? (await startedStore());
  const navigation = createNavigationContainerRef<Params>();
  const screens = { ...tested, ...Object.fromEntries(beside.map((name) => [name, Beside])) };
  renderInTest(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator initialRouteName={first} UNSTABLE_router={returnToOpenRoute}>
        {Object.entries(screens).map(([name, screen]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screen as ComponentType}
            initialParams={name === first ? params : undefined}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    started,
    flags,
  );
  await settle(0);
  return {
    store: started,
    navigation,
    /** The open routes, the one in front last. */
    routes: () => navigation.getRootState()?.routes.map(({ name }) => name),
  };
}
