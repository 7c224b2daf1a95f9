import AsyncStorage from '@react-native-async-storage/async-storage';
import axios from 'axios';
import { getServerError } from '@/api/failures';
import * as splash from '@/platform/splash';
import { getCombinableOffers } from '@/screens/search/results/offerSelectors';
import { tripTo } from '@/screens/search/testStack';
import { createStore, store } from '@/store';
import { fetchMissingCatalogs } from '@/store/catalogs';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getBrands } from '@/store/shopping/catalogs/brands';
import { fetchSearchResults } from '@/store/shopping/searchResults';
import { sandboxAdapter } from '../../sandbox/adapter';
import { setFaults } from '../../sandbox/faults';
import { fetchInitialData } from './InitialDataProvider';
import { checkLastOpened } from './InitialDevicePermissions';
import { initApp } from './initApp';

axios.defaults.adapter = sandboxAdapter;

const hideSplash = jest.spyOn(splash, 'hideSplash').mockImplementation(() => {});

beforeEach(async () => {
  hideSplash.mockClear();
  setFaults([]);
  await AsyncStorage.clear();
});

test('without a token the start goes on: the next request gets one', async () => {
  const onTokenFailed = jest.fn();
  setFaults([{ path: '/v1/auth/token', status: 0, times: 1 }]);
  await initApp(store, onTokenFailed);
  expect(onTokenFailed).toHaveBeenCalledTimes(1);
  expect(hideSplash).toHaveBeenCalledTimes(1);
  expect(store.getState().token.value).toBeNull();
});

test('the launch picture stays until everything was asked for, whatever fails', async () => {
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('storage'));
  setFaults([{ path: '/v1/catalog/brands', status: 0 }]);
  const loading = fetchInitialData(store as never);
  expect(hideSplash).not.toHaveBeenCalled();
  await loading;
  expect(hideSplash).toHaveBeenCalledTimes(1);
  const state = store.getState();
  expect(getAirports(state).length).toBeGreaterThan(0);
  expect(state.brands.error).toBe(true);
  expect(state.userReviewApp.userActivity).toBe(1);
});

test('a server that stays silent keeps the launch picture no longer than ten seconds', async () => {
  jest.useFakeTimers();
  setFaults([{ path: '/v1/catalog/countries', delay: 60_000 }]);
  const loading = fetchInitialData(createStore().store);
  await jest.advanceTimersByTimeAsync(9_900);
  expect(hideSplash).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(hideSplash).toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  await loading;
  jest.useRealTimers();
});

test('what was lost at the start is asked for again, once, and a search waits for its brands', async () => {
  const { dispatch, getState } = createStore().store;
  setFaults([{ path: '/v1/catalog/brands', status: 0, times: 1 }]);
  await dispatch(fetchMissingCatalogs());
  const { airports } = getState();
  expect(getBrands(getState())).toEqual([]);

  const again = dispatch(fetchMissingCatalogs());
  const onItsWay = getState().brands;
  dispatch(fetchMissingCatalogs());
  expect(getState().brands).toBe(onItsWay);
  await again;
  expect(getBrands(getState()).length).toBeGreaterThan(0);
  expect(getState().airports).toBe(airports);

  const search = { ...getState().searchFilters, legs: tripTo('MDZ').legs ?? [], flexDates: false };
  const other = createStore().store;
  await other.dispatch(fetchSearchResults({ ...search, passengers: { ADT: 1, CHD: 0, INF: 0 } }));
  expect(getCombinableOffers(other.getState())?.outbound.length).toBeGreaterThan(0);

  setFaults([{ path: '/v1/catalog/brands', status: 503 }]);
  const last = createStore().store;
  await last.dispatch(fetchSearchResults({ ...search, passengers: { ADT: 1, CHD: 0, INF: 0 } }));
  expect(getServerError(last.getState())).toBe(true);
});

const day = 86_400_000;

test.each([
  ['never', null, 1],
  ['five days ago', 5 * day, 0],
  ['a little more than five days ago', 5 * day + 1, 1],
])('a phone opened %s tells the airline: %s', async (_, age, sent) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000);
  if (age) await AsyncStorage.setItem('@tovi/lastOpened', JSON.stringify(new Date(Date.now() - age)));
  const dispatch = jest.fn();
  await checkLastOpened('device-1', dispatch);
  expect(dispatch).toHaveBeenCalledTimes(sent);
  now.mockRestore();
  const stored = JSON.parse((await AsyncStorage.getItem('@tovi/lastOpened')) ?? '');
  expect(Date.now() - new Date(stored).getTime()).toBeLessThan(day);
});
