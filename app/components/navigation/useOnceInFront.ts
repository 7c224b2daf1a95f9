import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * For what follows a request however it ends: a failure may have opened an error screen, and whoever is back from
 * there goes on.
 */
export function useOnceInFront() {
  const navigation = useNavigation();
  const waiting = useRef<(() => void) | null>(null);

  useFocusEffect(
    useCallback(() => {
      const act = waiting.current;
      waiting.current = null;
      act?.();
    }, []),
  );

  return (act: () => void) => {
    if (navigation.isFocused()) act();
    else waiting.current = act;
  };
}
