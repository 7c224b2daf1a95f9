import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { NetworkErrorScreen } from './components/errors/NetworkErrorScreen';
import { FeatureFlagsProvider } from './components/FeatureFlags';
import { theme } from './components/theme';
import { StackNavigator } from './navigation/StackNavigator';
import { loadFonts } from './platform/fonts';
import { keepSplash } from './platform/splash';
import { windowMetrics } from './platform/windowMetrics';
import { ForceToUpdateScreen } from './start/ForceToUpdateScreen';
import { InitialDataProvider } from './start/InitialDataProvider';
import { InitialDevicePermissions } from './start/InitialDevicePermissions';
import { initApp } from './start/initApp';
import { NavigationBoundary } from './start/NavigationBoundary';
import { PushNotificationHandler } from './start/PushNotificationHandler';
import { restored, store } from './store';

keepSplash();
loadFonts();

let isRestored = false;
restored.finally(() => {
  isRestored = true;
});

/** True once what the device kept of the last run is back in the store, or is known to be lost. */
function useRestored() {
  const [ready, setReady] = useState(isRestored);
  useEffect(() => {
    restored.finally(() => setReady(true));
  }, []);
  return ready;
}

export function App() {
  const navRef = useNavigationContainerRef();
  const [hasToken, setHasToken] = useState(false);
  const [splashNetworkError, setSplashNetworkError] = useState(false);
  const ready = useRestored();

  useEffect(() => {
    initApp(store, () => setSplashNetworkError(true)).then(() => setHasToken(true));
  }, []);

  return (
    <FeatureFlagsProvider>
      <Provider store={store}>
        <InitialDataProvider hasToken={hasToken}>
          {/* Headers are white, and there is no dark mode. */}
          <StatusBar barStyle="dark-content" />
          {ready && (
            <ThemeProvider theme={theme}>
              <SafeAreaProvider initialMetrics={windowMetrics}>
                <KeyboardProvider>
                  <InitialDevicePermissions>
                    <PushNotificationHandler navRef={navRef}>
                      <ForceToUpdateScreen>
                        {splashNetworkError ? (
                          <NetworkErrorScreen inSplash />
                        ) : (
                          <NavigationBoundary>
                            <NavigationContainer ref={navRef} navigationInChildEnabled>
                              <StackNavigator />
                            </NavigationContainer>
                          </NavigationBoundary>
                        )}
                      </ForceToUpdateScreen>
                    </PushNotificationHandler>
                  </InitialDevicePermissions>
                </KeyboardProvider>
              </SafeAreaProvider>
            </ThemeProvider>
          )}
        </InitialDataProvider>
      </Provider>
    </FeatureFlagsProvider>
  );
}
