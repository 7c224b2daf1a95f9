import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/**
 * Whether a swipe leads back. Where it doesn't, the stack around this one must not take it either: it would close
 * all its screens at once. Afterwards that one takes swipes again, so this is nothing for a flow that never does.
 */
export function useSwipeBack(isAllowed: boolean) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useLayoutEffect(() => {
    const around = navigation.getParent();
    navigation.setOptions({ gestureEnabled: isAllowed });
    around?.setOptions({ gestureEnabled: isAllowed });
    return () => around?.setOptions({ gestureEnabled: true });
  }, [navigation, isAllowed]);
}
