import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Acts on the end of a request. Screens below the one in front stay mounted and see the same store: only the
 * one in front acts.
 */
export function useRequestEnd(isFetching: boolean, act: () => void) {
  const navigation = useNavigation();
  const latest = useRef(act);
  latest.current = act;
  const wasFetching = useRef(isFetching);

  useEffect(() => {
    const ended = wasFetching.current && !isFetching;
    wasFetching.current = isFetching;
    if (ended && navigation.isFocused()) latest.current();
  }, [isFetching, navigation]);
}
