import { setItem } from '@/platform/storage';
import { getMyBookingByPnr, getMyBookings } from './myBookings';

test('the trips that the phone remembers', async () => {
  expect(await getMyBookings()).toEqual([]);
  const booking = { pnr: 'ABC123', lastName: 'Paz' };
  await setItem('@tovi/my-bookings', JSON.stringify([booking]));
  expect(await getMyBookingByPnr('ABC123')).toEqual(booking);
  expect(await getMyBookingByPnr('abc123')).toBeUndefined();
});
