import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useRequestEnd } from './useRequestEnd';

/** `steps` are what the store says, one drawing after the other. */
function run(steps: boolean[], { focused = true, own = false, sentBefore = false }) {
  const act = jest.fn();
  const navigation = { isFocused: () => focused } as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
  );
  const [first, ...rest] = steps;
  const { result, rerender } = renderHook(
    ({ isFetching }: { isFetching: boolean }) => useRequestEnd(isFetching, act, { sentBefore }),
    { wrapper, initialProps: { isFetching: first as boolean } },
  );
  if (own) result.current();
  for (const isFetching of rest) rerender({ isFetching });
  return act.mock.calls.length;
}

test.each([
  ['in front, a request ends', [false, true, false], {}, 1],
  ['in front, it ends twice', [true, false, true, false], {}, 2],
  ['in front, nothing was asked for', [false, false], {}, 0],
  ['below another screen, its request ends', [false, true, false], { focused: false }, 0],
  ['below another screen, our own request ends', [false, true, false], { focused: false, own: true }, 1],
  ['the answer was there before the screen', [false, false], { sentBefore: true }, 1],
  ['the answer comes after the screen', [true, false], { sentBefore: true }, 1],
])('%s', (_, steps, options, times) => {
  expect(run(steps, options)).toBe(times);
});
