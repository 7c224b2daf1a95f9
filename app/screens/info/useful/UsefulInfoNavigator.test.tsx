import { screen } from '@testing-library/react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import * as network from '@/platform/network';
import { setFaults } from '../../../../sandbox/faults';
import { UsefulInfoNavigator } from './UsefulInfoNavigator';

afterEach(() => setFaults([]));

test.each([
  ['ServerError', 'is missing', true],
  ['UsefulInfoList', 'was lost with the connection', false],
])('%s follows a page that %s', async (route, _, isConnected) => {
  const { navigation } = await openScreens(
    { UsefulInfo: UsefulInfoNavigator },
    { beside: ['NetworkErrorScreen'] },
  );
  jest.spyOn(network, 'isConnected').mockResolvedValue(isConnected);
  setFaults([{ path: '/api/landing_pages', status: 0 }]);
  await press(screen.getByText('Mascotas'));
  await settle();
  expect(navigation.getRootState()?.routes[0]?.state?.routes.at(-1)?.name).toBe(route);
});
