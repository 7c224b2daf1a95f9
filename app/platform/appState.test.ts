import { AppState, type AppStateStatus } from 'react-native';
import { onForeground } from './appState';

test.each<[string, AppStateStatus[], number]>([
  ['a glance at the notices', ['inactive', 'active'], 0],
  ['an iPhone that was left', ['inactive', 'background', 'inactive', 'active'], 1],
  ['Android that was left twice', ['background', 'active', 'background', 'active'], 2],
])('%s', (_, states, times) => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const listener = jest.fn();
  onForeground(listener);
  const change = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  for (const state of states) change(state);
  expect(listener).toHaveBeenCalledTimes(times);
});
