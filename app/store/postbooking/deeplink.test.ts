import { startInTest } from '../startInTest';
import { sendNotificationData } from './deeplink';

const { store } = startInTest();

const message = {
  notificationType: 'SEARCH_FLIGHT',
  id: 'entry-1',
  flexDates: 'false',
  awardBooking: 'true',
  flightType: 'ROUND_TRIP',
  cabinClassType: 'PREMIUM_ECONOMY',
  legs: JSON.stringify([
    { from: 'BUE', to: 'MDZ', departure: '20270301' },
    { from: 'MDZ', to: 'BUE', departure: '20270308' },
  ]),
  passengers: '{"ADT":2,"CHD":1,"INF":0}',
} as const;

test('a message fills the search box with its search, and the search waits to run', async () => {
  await store.dispatch(sendNotificationData(message));
  const { searchFilters, deeplink } = store.getState();
  expect(searchFilters).toMatchObject({
    flightType: 'ROUND_TRIP',
    cabinClass: { value: 'PremiumEconomy' },
    flexDates: false,
    awardBooking: true,
    passengers: { ADT: 2, CHD: 1, INF: 0 },
    legs: [
      { from: { cityCode: 'BUE' }, to: { cityCode: 'MDZ' }, departure: '20270301', arrival: '20270308' },
    ],
  });
  expect(deeplink).toMatchObject({
    searchingPushPromotion: true,
    pushNotificationId: 'entry-1',
    notificationType: 'SEARCH_FLIGHT',
  });
});

test.each([
  ['without a message', undefined],
  ['with flights that are no text', { ...message, legs: [] as never }],
  ['with an unknown cabin', { ...message, cabinClassType: 'FIRST' }],
])('%s nothing waits to run', async (_, broken) => {
  await store.dispatch(sendNotificationData(message));
  await store.dispatch(sendNotificationData(broken));
  expect(store.getState().deeplink).toEqual({
    error: null,
    isFetching: false,
    searchingPushPromotion: false,
    pushNotificationId: null,
    notificationType: null,
  });
});
