import AsyncStorage from '@react-native-async-storage/async-storage';
import * as tracker from '@/helpers/analytics/tracker';
import { startInTest } from '@/store/startInTest';
import { trackExtras } from './trackExtras';

const { dispatch, getState } = startInTest();
const track = jest.spyOn(tracker, 'trackEventAnalytics').mockResolvedValue(undefined);

test('bags of each kind are told, and kept for the payment, also on a phone that is full', async () => {
  const chosen = {
    additionalOrigin: 2,
    additionalDestination: 1,
    specialOrigin: 0,
    specialDestination: 0,
    price: 9,
    travel: 'AEP-MDZ',
  };
  await dispatch(trackExtras(chosen, 'buy'));
  expect(JSON.parse((await AsyncStorage.getItem('@tovi/ancillary-number')) ?? '')).toEqual(chosen);
  expect(track.mock.calls).toEqual([
    [
      'additionalLuggage',
      { type: 'ui_interaction', flow: 'buy', quantity_origin: 2, quantity_destination: 1 },
      { searchFlight: { additionalLuggage: 3, luggage: true } },
    ],
  ]);
  expect(getState().analytics.data.flow.checkout).toEqual({
    searchFlight: { additionalLuggage: 3, luggage: true },
  });

  track.mockClear();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await dispatch(
    trackExtras({ ...chosen, additionalOrigin: 0, additionalDestination: 0, specialDestination: 1 }, 'buy'),
  );
  expect(track.mock.calls.map(([name]) => name)).toEqual(['specialLuggage']);
});
