import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useIsFocused } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { press, renderInTest } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import { requests, startedStore } from '@/store/startInTest';
import { memberPassword } from '../../../sandbox/world/members';

const Tab = createBottomTabNavigator();

const WhileFocused = ({ children }: { children: ReactNode }) => (useIsFocused() ? children : null);

export const signIns = () => requests.filter((request) => request.includes('gds-loyalty')).length;

/** A small app for the tests: a tab with what is tested, and others to leave it for. */
export async function openCorner(corner: () => ReactNode, flags: Partial<Features> = {}) {
  const store = await startedStore();
  renderInTest(
    <NavigationContainer>
      <Tab.Navigator screenOptions={{ headerShown: false }}>
        <Tab.Screen name="HomeTab">{() => <Text>home</Text>}</Tab.Screen>
        <Tab.Screen name="SearchFlights">
          {({ route }) => <Text>{(route.params as { screen?: string } | undefined)?.screen}</Text>}
        </Tab.Screen>
        <Tab.Screen name="Loyalty" layout={({ children }) => <WhileFocused>{children}</WhileFocused>}>
          {corner}
        </Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
    store,
    flags,
  );
  await goTo('Loyalty');
  return store;
}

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
