import { configureStore, type Store } from '@reduxjs/toolkit';
import { act, fireEvent, render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { networkError, serverError } from '@/api/failures';
import { defaultFeatureFlagValues, type Features } from '@/config/featureFlags';
import { alerts } from '@/store/postbooking/alerts';
import { FeatureFlags } from './FeatureFlags';
import { theme } from './theme';

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 780 },
  insets: { top: 24, bottom: 16, left: 0, right: 0 },
};

const createSmallStore = () => configureStore({ reducer: { alerts, networkError, serverError } });

/** Draws a piece with what the app has around it, for its tests. */
export function renderInTest(
  piece: ReactElement,
  store: Store = createSmallStore(),
  flags: Partial<Features> = {},
) {
  const value = { features: { ...defaultFeatureFlagValues, ...flags } };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <FeatureFlags.Provider value={value}>
      <Provider store={store}>
        <ThemeProvider theme={theme}>
          <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    </FeatureFlags.Provider>
  );
  return { store, ...render(piece, { wrapper }) };
}

/** Presses, and lets what it starts come to its end. */
export const press = (target: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => {
    fireEvent.press(target);
  });

/** Lets slow answers come in. */
export const settle = (milliseconds = 50) =>
  act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));
