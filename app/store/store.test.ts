import AsyncStorage from '@react-native-async-storage/async-storage';
import { createStore } from '.';
import { trackUserActivity } from './home/userReviewApp';
import { addAlert, updateAlert } from './postbooking/alerts';

const written = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => AsyncStorage.clear());

test('alerts and the rating survive a restart, and nothing else is written', async () => {
  const first = createStore();
  await first.restored;
  first.store.dispatch(addAlert('ABC123'));
  first.store.dispatch(updateAlert('ABC123'));
  first.store.dispatch(trackUserActivity());
  await written();

  const second = createStore();
  await second.restored;
  expect(second.store.getState().alerts.values).toEqual([{ code: 'ABC123', isOpen: false }]);
  expect(second.store.getState().userReviewApp.userActivity).toBe(1);
  expect(await AsyncStorage.getAllKeys()).toHaveLength(2);
});

test('a record that can not be read is left behind, and the other one comes back', async () => {
  await AsyncStorage.setItem('@tovi/root/alerts', '{"values": [');
  await AsyncStorage.setItem('@tovi/root/userReviewApp', '{"userActivity": 7}');
  const { store, restored } = createStore();
  await restored;
  expect(store.getState().alerts).toEqual({ values: [] });
  expect(store.getState().userReviewApp).toMatchObject({ userActivity: 7, hasRatedApp: false });
});
