import { configureStore, type Store } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { networkError, serverError } from '../api/failures';
import { alerts } from '../store/postbooking/alerts';
import { theme } from './theme';

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 780 },
  insets: { top: 24, bottom: 16, left: 0, right: 0 },
};

const createSmallStore = () => configureStore({ reducer: { alerts, networkError, serverError } });

/** Draws a piece with what the app has around it, for its tests. */
export function renderInTest(piece: ReactElement, store: Store = createSmallStore()) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ThemeProvider theme={theme}>
        <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
      </ThemeProvider>
    </Provider>
  );
  return { store, ...render(piece, { wrapper }) };
}
