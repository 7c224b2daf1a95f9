import type { NavigationAction, ParamListBase, Router, TabNavigationState } from '@react-navigation/native';

/** The tabs in which something may be bought. */
const purchases = ['SearchFlights', 'MyBookings'];

/**
 * The rule of the tabs: who starts afresh in one, or leaves it for home, finds the purchase in the other as it was
 * left.
 */
export function keepOtherPurchase<Routes extends ParamListBase, Action extends NavigationAction>(
  original: Router<TabNavigationState<Routes>, Action>,
): Partial<Router<TabNavigationState<Routes>, Action>> {
  return {
    getStateForAction(state, action, options) {
      const reset =
        action.type === 'RESET' ? (action.payload as Partial<TabNavigationState<Routes>>) : undefined;
      if (!reset?.routes) return original.getStateForAction(state, action, options);
      const begun = [state.routes[state.index]?.name, reset.routes[reset.index ?? 0]?.name];
      const kept = state.routes.filter(({ name }) => purchases.includes(name) && !begun.includes(name));
      const others = reset.routes.filter(({ name }) => kept.every((route) => route.name !== name));
      return original.getStateForAction(
        state,
        { ...action, payload: { ...reset, routes: [...others, ...kept] } },
        options,
      );
    },
  };
}
