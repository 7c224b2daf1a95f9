import { screen } from '@testing-library/react-native';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import * as browser from '@/platform/browser';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { startedStore } from '@/store/startInTest';
import { setFaults } from '../../../../../sandbox/faults';
import { SelectDates } from './SelectDates';

afterEach(() => setFaults([]));

test('a booking that another tab has emptied is read again, and once more where that fails', async () => {
  const store = await startedStore();
  store.dispatch(addParams({ pnr: 'VIAJES', lastName: 'Fernández' }));
  setFaults([{ path: '/v2/booking/reservations', status: 400, times: 1 }]);
  await openScreens({ SelectDates }, { store });
  await press(await screen.findByText('Reintentar'));
  expect(await screen.findAllByTestId('input')).toHaveLength(2);
  expect(screen.queryByText('Reintentar')).toBeNull();
});

test('where no flight can be changed, the page says so and whom to call', async () => {
  const openAddress = jest.spyOn(browser, 'openAddress').mockResolvedValue(true);
  const store = await startedStore();
  store.dispatch(addParams({ pnr: 'VARIAS', lastName: 'Ibarra' }));
  await openScreens({ SelectDates }, { store });
  await press(await screen.findByText('0810 555 0199'));
  expect(openAddress).toHaveBeenCalledWith('tel:08105550199');
  expect(screen.queryByTestId('input')).toBeNull();
  expect(screen.getByTestId('search-flights-button')).toBeDisabled();
});
