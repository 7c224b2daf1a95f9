import AsyncStorage from '@react-native-async-storage/async-storage';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import axios from 'axios';
import { loadAsync } from 'expo-font';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { AppRegistry, Platform } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import styled, { ThemeProvider } from 'styled-components/native';

preventAutoHideAsync();
AsyncStorage.getItem('empty');
if (Platform.OS === 'web') {
  loadAsync({ regular: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf') });
}
axios.create();

/** What an app of these libraries costs before it does anything: a menu, five tabs and one word. */
const store = configureStore({ reducer: { word: (state = 'Inicio') => state } });
const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Drawer = createDrawerNavigator();
const Word = styled.Text`
  color: ${({ theme }) => theme.colors.blue};
`;

const Home = () => (
  <Animated.View>
    <Word>Inicio</Word>
  </Animated.View>
);
const Menu = () => (
  <Drawer.Navigator screenOptions={{ headerShown: false }}>
    <Drawer.Screen name="Home" component={Home} />
  </Drawer.Navigator>
);
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Menu" component={Menu} options={{ tabBarButtonTestID: 'home-tab' }} />
    {['Second', 'Third', 'Fourth', 'Fifth'].map((name) => (
      <Tab.Screen key={name} name={name} component={Home} />
    ))}
  </Tab.Navigator>
);

const App = () => (
  <Provider store={store}>
    <ThemeProvider theme={{ colors: { blue: '#1279BF' } } as never}>
      <SafeAreaProvider>
        <KeyboardProvider>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Tabs" component={Tabs} />
            </Stack.Navigator>
          </NavigationContainer>
        </KeyboardProvider>
      </SafeAreaProvider>
    </ThemeProvider>
  </Provider>
);

AppRegistry.registerComponent('empty', () => App);
if (Platform.OS === 'web') {
  AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
}
