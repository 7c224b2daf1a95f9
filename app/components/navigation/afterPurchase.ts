import { findFocusedRoute, type NavigationState, type PartialState } from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { noop } from '@/helpers/noop';
import { isProviderAwaited } from '@/store/shopping/purchaseMercadoPago';
import type { RootState } from '@/store/types';

type State = NavigationState | PartialState<NavigationState>;

interface RootNavigation {
  getState(): State | undefined;
  addListener(event: 'state', react: (event: { data: { state?: State } }) => void): () => void;
}

/** After this long in front of it, a traveller has seen how a purchase ended while the phone was away. */
const glance = 5_000;
/** Nobody expects a link to open that was followed longer ago. */
const longestWait = 10 * 60_000;

/** The app as it was when the phone was put away: what was being sent then may have ended unseen. */
let putAway: RootState | undefined;

/** Whether the provider still had to answer when the buy tab was left: its answer comes there unseen. */
let wasLeftAwaiting = false;

export const leaveBuyTab = ({ getState }: Pick<Store<RootState>, 'getState'>) => {
  wasLeftAwaiting = isProviderAwaited(getState());
};

/** Has to run as long as the tabs are there; gives the function that ends it. */
export function watchPutAway({ getState }: Pick<Store<RootState>, 'getState'>): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const subscription = AppState.addEventListener('change', (state) => {
    clearTimeout(timer);
    if (state === 'background') putAway = getState();
    if (state === 'active') {
      timer = setTimeout(() => {
        putAway = undefined;
      }, glance);
    }
  });
  return () => {
    clearTimeout(timer);
    putAway = undefined;
    wasLeftAwaiting = false;
    subscription.remove();
  };
}

const isSending = ({ purchaseGeneration, myTrips }: RootState, tab?: string) =>
  (tab === 'SearchFlights' && purchaseGeneration.isFetching) ||
  (tab === 'MyBookings' && myTrips.purchaseGeneration.isFetching);

/** Whether a purchase is being sent in this tab, or its traveller can't have seen yet how it ended. */
export const isPurchaseOpen = (state: RootState, tab?: string) =>
  isSending(state, tab) || Boolean(putAway && isSending(putAway, tab));

const nameOfTab = (tabs?: State) => tabs?.routes[tabs.index ?? 0]?.name;

/** Where travellers wait for the end of their payment at the provider, or read why it failed. */
const waitPages = ['InstructionsPayment', 'PaymentLoader', 'ErrorMercadoPagoPayment'];
/** A stack has no page of its own to name until somebody has moved in it. */
const confirmations = ['Purchase', 'PurchaseConfirmation'];

/** Whether the buy tab, in front or not, still has to tell how a purchase ends: no search may close it. */
export function isTripAwaited(state: RootState, tabs?: State): boolean {
  const buyTab = tabs?.routes.find(({ name }) => name === 'SearchFlights')?.state;
  const page = (buyTab && findFocusedRoute(buyTab)?.name) ?? '';
  // A confirmation is news only to whoever had looked away before it came.
  const wasAwaiting =
    nameOfTab(tabs) === 'SearchFlights'
      ? putAway !== undefined && isProviderAwaited(putAway)
      : wasLeftAwaiting;
  return (
    state.purchaseGeneration.isFetching ||
    (waitPages.includes(page) && isProviderAwaited(state)) ||
    (confirmations.includes(page) && wasAwaiting)
  );
}

/** The tabs, also below an error screen that covers them. */
const tabsOf = (root?: State) => root?.routes[0]?.state;
const tabOf = (root?: State) => nameOfTab(tabsOf(root));

let forget = noop;

/**
 * Leads where a message or a link wants to. Over a purchase that is being sent it waits: who misses the end may pay
 * again. However that ends, the traveller stays with it, to read it or to try another card, and is led on from home.
 * Who goes elsewhere, or comes home much later, has other plans; and only the last message or link counts.
 */
export function afterPurchase(
  { getState }: Pick<Store<RootState>, 'getState'>,
  navigation: RootNavigation,
  lead: () => void,
  { closesCheckout = false } = {},
) {
  forget();
  const root = navigation.getState();
  const payingTab = tabOf(root);
  // A payment at the provider takes its time: only what closes the checkout has to wait for it.
  const isOpen =
    isPurchaseOpen(getState(), payingTab) ||
    (closesCheckout && payingTab === 'SearchFlights' && isTripAwaited(getState(), tabsOf(root)));
  if (!isOpen) {
    lead();
    return;
  }
  const end = Date.now() + longestWait;
  forget = navigation.addListener('state', ({ data: { state } }) => {
    const tab = tabOf(state);
    if (tab === payingTab) return;
    forget();
    if (tab === 'HomeTab' && Date.now() < end) lead();
  });
}
