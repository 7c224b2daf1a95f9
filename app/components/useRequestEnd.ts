import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

interface Options {
  /** The request was sent by the screen before, for this one: its answer may be there already. */
  sentBefore?: boolean;
}

/**
 * Acts on the end of a request. Screens below the one in front stay mounted and see the same store, so a
 * screen acts while it is in front, or when the request is its own: call the function given back before
 * sending it.
 */
export function useRequestEnd(isFetching: boolean, act: () => void, { sentBefore = false }: Options = {}) {
  const navigation = useNavigation();
  const latest = useRef(act);
  latest.current = act;
  const own = useRef(sentBefore);
  // Counts as running until its end was seen.
  const wasFetching = useRef(sentBefore);

  useEffect(() => {
    const ended = wasFetching.current && !isFetching;
    wasFetching.current = isFetching;
    if (!ended || !(own.current || navigation.isFocused())) return;
    own.current = false;
    latest.current();
  }, [isFetching, navigation]);

  return useRef(() => {
    own.current = true;
  }).current;
}
