import { act } from '@testing-library/react-native';
import axios from 'axios';
import { getApi } from '@/api/client';
import { setApiToken } from '@/api/token';
import { renderInTest, settle } from '@/components/renderInTest';
import * as location from '@/platform/location';
import { store } from '@/store';
import { sandboxAdapter } from '../../sandbox/adapter';
import { InitialDevicePermissions } from './InitialDevicePermissions';

axios.defaults.adapter = sandboxAdapter;

test('a position that is known before there is a client is sent all the same', async () => {
  jest.spyOn(location, 'requestLocationPermission').mockResolvedValue(true);
  jest.spyOn(location, 'getPosition').mockResolvedValue({ latitude: -34.6, longitude: -58.4 });
  renderInTest(<InitialDevicePermissions>{null}</InitialDevicePermissions>, store);
  await settle();
  await act(() => setApiToken(store));
  await settle();
  await getApi(store);
  await settle();
  expect(store.getState().geolocation).toMatchObject({ error: null, data: { totalElements: 5 } });
});
