import type { NavigationProp, NavigationState, ParamListBase } from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'getParent'>;

/** The tabs as they are, for a screen that lies somewhere in one of them. */
export function tabsAround(navigation: Navigation): NavigationState | undefined {
  const parent = navigation.getParent();
  const state = parent?.getState();
  return !parent || state?.type === 'tab' ? state : tabsAround(parent);
}
