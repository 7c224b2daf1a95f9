import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

const asked = ['PassengersSelection', 'PassengersForm', 'Ancillaries'];

/** The phone's back button asks before anything typed gets lost, also while a form lies above this screen. */
export function useBackQuestion(ask: () => void) {
  const navigation = useNavigation();
  const latest = useRef(ask);
  latest.current = ask;

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
      const isStepInFront = navigation.getParent()?.isFocused() ?? true;
      // A list of choices only closes.
      if (!isStepInFront || !asked.includes(routes[index]?.name ?? '')) return false;
      latest.current();
      return true;
    });
    return () => subscription.remove();
  }, [navigation]);
}
