import {
  type NavigationAction,
  type ParamListBase,
  type Router,
  TabActions,
  type TabNavigationState,
} from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import type { RootState } from '@/store/types';
import { isTripAwaited } from './afterPurchase';

/** The tabs in which something may be bought. */
const purchases = ['SearchFlights', 'MyBookings'];

/**
 * The rule of the tabs: who starts afresh in one, or leaves it for home, finds the purchase in the other as it was
 * left. Who comes to the buy tab for a search finds a trip that still waits there for its payment.
 */
export const keepOtherPurchase =
  ({ getState }: Pick<Store<RootState>, 'getState'>) =>
  <Routes extends ParamListBase, Action extends NavigationAction>(
    original: Router<TabNavigationState<Routes>, Action>,
  ): Partial<Router<TabNavigationState<Routes>, Action>> => ({
    getStateForAction(state, action, options) {
      const reset =
        action.type === 'RESET' ? (action.payload as Partial<TabNavigationState<Routes>>) : undefined;
      const from = state.routes[state.index]?.name;
      const target = reset ? reset.routes?.[reset.index ?? 0] : (action.payload as { name?: string });
      const to = target?.name;
      if (to === 'SearchFlights' && from !== to && isTripAwaited(getState(), state)) {
        return original.getStateForAction(state, TabActions.jumpTo(to) as never, options);
      }
      if (!reset?.routes) return original.getStateForAction(state, action, options);
      const kept = state.routes.filter(
        ({ name }) => purchases.includes(name) && name !== from && name !== to,
      );
      const others = reset.routes.filter(({ name }) => kept.every((route) => route.name !== name));
      return original.getStateForAction(
        state,
        { ...action, payload: { ...reset, routes: [...others, ...kept] } },
        options,
      );
    },
  });
