import type { Action, Reducer, Store } from '@reduxjs/toolkit';
import { clearLoyaltyLoginMiles } from './postbooking/loyalty/login';
import type { AppDispatch, RootState } from './types';

// A trip can be bought in one tab while something is bought for a booking in my trips. Each side has its own search,
// price, payment and outcome, and finds them as it has left them.

const isOfMyTrips = (action: Action) =>
  Boolean((action as { meta?: { isOfMyTrips?: true } }).meta?.isOfMyTrips);

/** There is one member for both sides: neither keeps what was in the name of who has signed out. */
const only =
  <State>(reducer: Reducer<State>, isMeant: (action: Action) => boolean): Reducer<State> =>
  (state, action) =>
    state === undefined || isMeant(action) || clearLoyaltyLoginMiles.match(action)
      ? reducer(state, action)
      : state;

export const inMyTrips = <State>(reducer: Reducer<State>) => only(reducer, isOfMyTrips);

/** Slices that nothing reaches that is done in my trips. */
export const unlessInMyTrips = <Slices extends Record<string, Reducer>>(slices: Slices) =>
  Object.fromEntries(
    Object.entries(slices).map(([name, reducer]) => [name, only(reducer, (action) => !isOfMyTrips(action))]),
  ) as Slices;

/**
 * The store as my trips see it: with their own purchase in the place of the one in the buy tab. An action that goes
 * on after an answer still sees and changes its own, whichever tab is in front by then.
 */
export function storeOfMyTrips(store: Store<RootState>): Store<RootState> {
  let last: RootState | undefined;
  let seen: RootState;
  const getState = () => {
    const state = store.getState();
    if (state !== last) {
      last = state;
      seen = { ...state, ...state.myTrips };
    }
    return seen;
  };
  const dispatch = ((action: Action | Parameters<AppDispatch>[0]) =>
    typeof action === 'function'
      ? action(dispatch, getState, undefined)
      : store.dispatch({
          ...action,
          meta: { ...(action as { meta?: object }).meta, isOfMyTrips: true },
        })) as AppDispatch;
  return { ...store, getState, dispatch };
}
