import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useRequestEnd } from './useRequestEnd';

test.each([
  ['a request ends', [false, true, false], true, 1],
  ['it ends twice', [true, false, true, false], true, 2],
  ['nothing was asked for', [false, false], true, 0],
  ['another screen stands in front', [false, true, false], false, 0],
])('%s', (_, [first, ...later], focused, times) => {
  const act = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={{ isFocused: () => focused } as never}>
      {children}
    </NavigationContext.Provider>
  );
  const { rerender } = renderHook(
    ({ isFetching }: { isFetching: boolean }) => useRequestEnd(isFetching, act),
    { wrapper, initialProps: { isFetching: first as boolean } },
  );
  for (const isFetching of later) rerender({ isFetching });
  expect(act).toHaveBeenCalledTimes(times);
});
