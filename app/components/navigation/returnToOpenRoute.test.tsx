import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { press, renderInTest } from '../renderInTest';
import { returnToOpenRoute } from './returnToOpenRoute';

const Stack = createNativeStackNavigator();
const names = ['Search', 'Results', 'Summary'];

const Page = ({ navigation, route }: NativeStackScreenProps<ParamListBase>) => (
  <>
    <Text>{`In front: ${route.name}`}</Text>
    <Text onPress={() => navigation.goBack()}>back</Text>
    {names.map((name) => (
      <Text key={name} onPress={() => navigation.navigate(name)}>
        {`to ${name}`}
      </Text>
    ))}
  </>
);

const front = () => screen.getByText(/^In front/).props.children.slice(10);

beforeEach(async () => {
  renderInTest(
    <NavigationContainer>
      <Stack.Navigator UNSTABLE_router={returnToOpenRoute}>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await press(screen.getByText('to Results'));
  await press(screen.getByText('to Summary'));
});

test('two quick presses go back one screen', async () => {
  const back = screen.getByText('back');
  await act(async () => {
    fireEvent.press(back);
    fireEvent.press(back);
  });
  expect(front()).toBe('Results');
  await press(screen.getByText('back'));
  expect(front()).toBe('Search');
});

test('a screen that is open already is gone back to', async () => {
  await press(screen.getByText('to Search'));
  await press(screen.getByText('to Summary'));
  await press(screen.getByText('back'));
  expect(front()).toBe('Search');
});
