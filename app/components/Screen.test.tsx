import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { setNetworkError, setServerError } from '@/api/failures';
import { NetworkErrorScreen } from './errors/NetworkErrorScreen';
import { ServerErrorScreen } from './errors/ServerErrorScreen';
import { openScreens } from './openScreens';
import { IsAboveTabBar, Screen } from './Screen';

function Field() {
  const [text, setText] = useState('');
  return <TextInput value={text} onChangeText={setText} placeholder="Nombre" />;
}

const Page = ({ route }: { route: { name: string } }) => (
  <Screen shouldNotBlockOnError={route.name === 'Picker'}>
    <Text>{route.name}</Text>
    {route.name === 'Second' && <Field />}
  </Screen>
);

/** Three screens, the last of which has its own way to show a lost connection. */
async function open() {
  const { store, navigation, routes } = await openScreens({
    First: Page,
    Second: Page,
    Picker: Page,
    ServerErrorScreen,
    NetworkErrorScreen,
  });
  const go = (name: string) => act(() => navigation.navigate(name));
  return { store, go, routes };
}

test('a failing server opens one error screen, whose button leads back to the start', async () => {
  const { store, go, routes } = await open();
  go('Second');
  act(() => {
    store.dispatch(setServerError(true));
  });
  expect(routes()).toEqual(['First', 'Second', 'ServerErrorScreen']);
  fireEvent.press(screen.getByText('Reintentar'));
  expect(routes()).toEqual(['First']);
  expect(store.getState().serverError.serverError).toBe(false);
});

test('a lost connection covers the screen in front, which comes back as it was', async () => {
  const { store, go, routes } = await open();
  go('Second');
  fireEvent.changeText(screen.getByPlaceholderText('Nombre'), 'Lucía');
  act(() => {
    store.dispatch(setNetworkError(true));
  });
  expect(routes()).toEqual(['First', 'Second', 'NetworkErrorScreen']);
  fireEvent.press(screen.getByText('Reintentar'));
  expect(routes()).toEqual(['First', 'Second']);
  expect(screen.getByPlaceholderText('Nombre')).toHaveDisplayValue('Lucía');
});

test('a screen that shows a lost connection itself keeps its place', async () => {
  const { store, go, routes } = await open();
  go('Picker');
  act(() => {
    store.dispatch(setNetworkError(true));
  });
  expect(routes()).toEqual(['First', 'Picker']);
  expect(screen.getByText('Picker')).toBeTruthy();
});

const InTab = ({ route }: { route: { params: { hasBar: boolean } } }) => (
  <IsAboveTabBar value={route.params.hasBar}>
    <Page route={{ name: 'First' }} />
  </IsAboveTabBar>
);

test.each([
  ['leaves the edge below it to a tab bar', true, ['left', 'right']],
  ['keeps clear of the edge where the bar is hidden', false, ['left', 'right', 'bottom']],
])('a screen %s', async (_, hasBar, edges) => {
  await openScreens({ InTab }, { params: { hasBar } });
  expect(screen.UNSAFE_getByType(SafeAreaView).props.edges).toEqual(edges);
});
