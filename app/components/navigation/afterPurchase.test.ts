import type { RootState } from '@/store/types';
import { afterPurchase } from './afterPurchase';

const sending = (inBuyTab: boolean, inMyTrips: boolean) => ({
  getState: () =>
    ({
      purchaseGeneration: { isFetching: inBuyTab },
      myTrips: { purchaseGeneration: { isFetching: inMyTrips } },
    }) as RootState,
});

/** A trip that can be paid at the provider for some minutes more. */
const atProvider = (minutes: number) => ({
  getState: () => {
    const externalInformation = { epochExpirationDate: Date.now() + minutes * 60_000 };
    const purchase = { reservationCode: 'ABCDEF', payments: [{ externalInformation }] };
    const bookingMetadata = { reservationCode: 'ABCDEF', bookingStatus: 'NOT_ISSUED' };
    return {
      purchaseGeneration: { isFetching: false, data: { data: purchase } },
      booking: { data: { bookingMetadata } },
    } as unknown as RootState;
  },
});

/** The tabs, and a way to change the one in front. */
function tabs(name: string, page = '') {
  const listeners = new Set<(event: { data: { state: object } }) => void>();
  const stateOf = (tab: string) => ({
    routes: [
      { name: 'Tabs', state: { index: 0, routes: [{ name: tab, state: { routes: [{ name: page }] } }] } },
    ],
  });
  const navigation = {
    getState: () => stateOf(name),
    addListener: (_: 'state', listener: never) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
  const go = (tab: string) => {
    for (const listener of [...listeners]) listener({ data: { state: stateOf(tab) } });
  };
  return { navigation, go, listeners };
}

afterEach(() => jest.useRealTimers());

test.each<[string, string, [boolean, boolean], string[], number, number]>([
  ['nothing is being sent', 'SearchFlights', [false, false], [], 0, 1],
  ['the purchase is sent in a tab that was left', 'HomeTab', [true, false], [], 0, 1],
  ['still in front of it', 'SearchFlights', [true, false], ['SearchFlights'], 0, 0],
  ['home after it', 'SearchFlights', [true, false], ['SearchFlights', 'HomeTab', 'HomeTab'], 0, 1],
  ['home after seats for a booking', 'MyBookings', [false, true], ['MyBookings', 'HomeTab'], 0, 1],
  ['on to the booking instead', 'SearchFlights', [true, false], ['MyBookings', 'HomeTab'], 0, 0],
  ['home half an hour later', 'SearchFlights', [true, false], ['HomeTab'], 30, 0],
])('%s', (_, tab, [inBuyTab, inMyTrips], way, minutes, times) => {
  jest.useFakeTimers();
  const { navigation, go, listeners } = tabs(tab);
  const lead = jest.fn();
  afterPurchase(sending(inBuyTab, inMyTrips), navigation as never, lead);
  jest.setSystemTime(Date.now() + minutes * 60_000);
  for (const next of way) go(next);
  expect(lead).toHaveBeenCalledTimes(times);
  expect(listeners.size).toBe(way.at(-1) === tab ? 1 : 0);
});

test.each([
  ['an offer waits until it is paid', 'InstructionsPayment', 20, true, 0],
  ['an offer waits for the news of a payment in the last minute', 'PaymentLoader', -5, true, 0],
  ['an offer leads on once nobody can have paid', 'InstructionsPayment', -15, true, 1],
  ['an offer leads on where a new search is offered anyway', 'ExpiredReservation', -5, true, 1],
  ['an offer leads on from the confirmation, also of an unread booking', 'Purchase', 20, true, 1],
  ['a link to another tab leaves the checkout as it is', 'InstructionsPayment', 20, false, 1],
])('a trip at the provider: %s', (_, page, minutes, closesCheckout, times) => {
  const lead = jest.fn();
  afterPurchase(atProvider(minutes), tabs('SearchFlights', page).navigation as never, lead, {
    closesCheckout,
  });
  expect(lead).toHaveBeenCalledTimes(times);
});
