import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useIsFocused } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import axios from 'axios';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { sandboxAdapter } from '../../../sandbox/adapter';
import { memberPassword } from '../../../sandbox/world/members';
import { getApi } from '../../api/client';
import { setApiToken } from '../../api/token';
import { FeatureFlags } from '../../components/FeatureFlags';
import { renderInTest } from '../../components/renderInTest';
import { defaultFeatureFlagValues, type Features } from '../../config/featureFlags';
import { createStore } from '../../store';

const Tab = createBottomTabNavigator();

const WhileFocused = ({ children }: { children: ReactNode }) => (useIsFocused() ? children : null);

/** What was asked of the airline, as "post /v3/gds-loyalty/login". */
export const requests: string[] = [];
export const signIns = () => requests.filter((request) => request.includes('gds-loyalty')).length;

axios.defaults.adapter = (config) => {
  requests.push(`${config.method} ${config.url}`);
  return sandboxAdapter(config);
};

/** A small app for the tests: a tab with what is tested, and others to leave it for. */
export async function openCorner(corner: () => ReactNode, flags: Partial<Features> = {}) {
  requests.length = 0;
  const { store } = createStore();
  await setApiToken(store);
  await getApi(store);
  renderInTest(
    <FeatureFlags.Provider value={{ features: { ...defaultFeatureFlagValues, ...flags } }}>
      <NavigationContainer>
        <Tab.Navigator screenOptions={{ headerShown: false }}>
          <Tab.Screen name="HomeTab">{() => <Text>home</Text>}</Tab.Screen>
          <Tab.Screen name="SearchFlights">{() => <Text>search</Text>}</Tab.Screen>
          <Tab.Screen name="Loyalty" layout={({ children }) => <WhileFocused>{children}</WhileFocused>}>
            {corner}
          </Tab.Screen>
        </Tab.Navigator>
      </NavigationContainer>
    </FeatureFlags.Provider>,
    store,
  );
  await goTo('Loyalty');
  return store;
}

/** Presses, and lets what it starts come to its end. */
export const press = (target: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => {
    fireEvent.press(target);
  });

/** Lets slow answers come in. */
export const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

export const goTo = (tab: string) => press(screen.getByLabelText(new RegExp(`^${tab}, tab`)));

export async function typeCredentials(userNumber: string, password = memberPassword) {
  fireEvent.changeText(await screen.findByTestId('loyalty-user-number'), userNumber);
  fireEvent.changeText(screen.getByTestId('loyalty-password'), password);
  await press(screen.getByTestId('loyalty-login-submit'));
}

export async function typeCode(code: string) {
  for (const [place, digit] of [...code].entries()) {
    fireEvent.changeText(await screen.findByTestId(`code-${place}`), digit);
  }
  await press(screen.getByText('Continuar'));
}
